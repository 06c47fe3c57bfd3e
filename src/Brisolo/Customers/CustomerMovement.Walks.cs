namespace Brisolo;

/// <summary>Out of his line a customer finds his own way, round tables and round others.</summary>
public sealed partial class CustomerMovement
{
    const float LastSteps = 0.8f;           // metres
    const float CarsBeforeExit = 4;         // metres: so far before it, cars may cross the pavement
    const float SecondsToMakeRoom = 0.5f;   // before the next in the line steps up
    const float SecondsToPopUp = 0.6f;      // for a table that has just been built
    const float SecondsToTurn = 0.1f;

    static readonly string[] Seated = ["Sit", "SofaSit", "BarSit", "GroundSit"];

    /// <summary>Goes to his chair. His place in the line stays his until he is well on his way.</summary>
    public void MoveToTable() => StartRoutine(ICounterCustomerMove(customer.TargetTable!));

    /// <summary>Walks to a place and stands there.</summary>
    public async Steps WalkTo(Vector3 place)
    {
        SetOff(place);
        await Reach(place);
    }

    /// <summary>The same where nobody else may walk.</summary>
    public async Steps StepStraightTo(Vector3 place)
    {
        StandInTheWay(true);
        SetWaiting(false);
        while (!StepTo(place))
            await Wait.NextFrame;
        SetWaiting(true);
    }

    async Steps ICounterCustomerMove(Table table)
    {
        if (table.Object.LocalScale != Vector3.One)
            await Yielders.WaitForSeconds(SecondsToPopUp);
        Vector3 chair = table.chairs[customer.chairIndex].chairTargetTransform.Position;
        SetOff(chair);
        await Yielders.WaitForSeconds(SecondsToMakeRoom);
        customer.LeaveLine();
        await Reach(chair);
        customer.Sit();
        await customer.FoodToTable();
        customer.EatReady();
    }

    async Steps MoveToExit()
    {
        Vector3 end = gameManager.CurStage.StreetEnd;
        float street = Vector3.Distance(WayOut(), end);
        SetOff(end);
        while (Vector3.Distance(Object.Position, end) is var left && (left > street || CustomerSpawner.IsSeen(Object.Position)))
        {
            customer.navAgent.IsStopped = left < street + CarsBeforeExit && HasToWait(Object.Forward);
            await Wait.NextFrame;
        }

        customer.GoHome();
    }

    // He takes the last steps straight: in long frames, those who dodge each other would circle their goal for ever.
    async Steps Reach(Vector3 place)
    {
        while (customer.navAgent.RemainingDistance > LastSteps)
            await Wait.NextFrame;
        await StepStraightTo(place);
    }

    void SetOff(Vector3 place)
    {
        foreach (string pose in Seated)
            Animator.SetBool(pose, false);
        SetWaiting(false);
        StandInTheWay(false);
        customer.navAgent.SetDestination(place);
    }

    /// <summary>Each zone has its own way out: that of the zone in which he ate, or else that of his own line.</summary>
    Vector3 WayOut()
    {
        if (customer.SelfService is { } line)
            return line.Station.customerOutPoint;
        Counter counter = customer.TargetTable is { } table && gameManager.ZoneCounters[table.ZoneIndex] is [var first, ..]
            ? first
            : customer.targetCounter;
        return counter.customerOutPoint;
    }
}
