using System.Collections;

namespace Brisolo;

/// <summary>Out of his line a customer finds his own way, round tables and round others.</summary>
public sealed partial class CustomerMovement
{
    const float LastSteps = 0.8f;           // metres
    const float SecondsToMakeRoom = 0.5f;   // before the next in the line steps up
    const float SecondsToPopUp = 0.6f;      // for a table that has just been built
    const float SecondsToTurn = 0.1f;

    static readonly string[] Seated = ["Sit", "SofaSit", "BarSit", "GroundSit"];

    static GameManager Game => Singletons.gameManager;

    /// <summary>Goes to his chair. His place in the line stays his until he is well on his way.</summary>
    public void MoveToTable() => StartRoutine(ICounterCustomerMove(customer.TargetTable!));

    /// <summary>Walks to a place and stands there.</summary>
    public IEnumerator WalkTo(Vector3 place)
    {
        SetOff(place);
        yield return Reach(place);
    }

    /// <summary>The same where nobody else may walk.</summary>
    public IEnumerator StepStraightTo(Vector3 place)
    {
        StandInTheWay(true);
        SetWaiting(false);
        while (!StepTo(place))
            yield return null;
        SetWaiting(true);
    }

    IEnumerator ICounterCustomerMove(Table table)
    {
        if (table.Object.LocalScale != Vector3.One)
            yield return Yielders.WaitForSeconds(SecondsToPopUp);
        Vector3 chair = table.chairs[customer.chairIndex].chairTargetTransform.Position;
        SetOff(chair);
        yield return Yielders.WaitForSeconds(SecondsToMakeRoom);
        customer.LeaveLine();
        yield return Reach(chair);
        customer.Sit();
        yield return customer.FoodToTable();
        customer.EatReady();
    }

    IEnumerator MoveToExit()
    {
        yield return WalkTo(WayOut());
        yield return Object.TweenScale(Speck, SecondsToFade).Ease(Ease.InBack);
        customer.GoHome();
    }

    // He takes the last steps straight: in long frames, those who dodge each other would circle their goal for ever.
    IEnumerator Reach(Vector3 place)
    {
        while (customer.navAgent.RemainingDistance > LastSteps)
            yield return null;
        yield return StepStraightTo(place);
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
        int zone = Array.FindIndex(Game.ZoneTables, tables => tables.Contains(customer.TargetTable!));
        Counter counter = zone >= 0 && Game.ZoneCounters[zone] is [var first, ..] ? first : customer.targetCounter;
        return counter.customerOutPoint;
    }
}
