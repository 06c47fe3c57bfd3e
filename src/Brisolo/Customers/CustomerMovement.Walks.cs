using System.Collections;

namespace Brisolo;

/// <summary>Out of his line a customer finds his own way, round tables and round others.</summary>
public sealed partial class CustomerMovement
{
    const float NearEnough = 0.1f;          // metres
    const float NearExit = 0.7f;            // two who come together keep each other off the very spot
    const float LastSteps = 0.8f;           // metres
    const float SecondsToMakeRoom = 0.5f;   // before the next in the line steps up
    const float SecondsToPopUp = 0.6f;      // for a table that has just been built
    const float SecondsToTurn = 0.1f;

    static readonly string[] Seated = ["Sit", "SofaSit", "BarSit", "GroundSit"];

    static GameManager Game => Singletons.gameManager;

    bool HasArrived => customer.navAgent is { IsLive: true, PathPending: false, RemainingDistance: < NearEnough };

    /// <summary>Goes to his chair. His place in the line stays his until he is well on his way.</summary>
    public void MoveToTable() => StartRoutine(ICounterCustomerMove(customer.TargetTable!));

    /// <summary>Walks to a place and stands there. He takes the last steps straight, so that nobody can keep him from it.</summary>
    public IEnumerator WalkTo(Vector3 place)
    {
        SetOff(place);
        while (customer.navAgent.RemainingDistance > LastSteps)
            yield return null;
        yield return StepStraightTo(place);
    }

    /// <summary>The same where nobody else may walk.</summary>
    public IEnumerator StepStraightTo(Vector3 place)
    {
        customer.navAgent.Enabled = false;
        SetWaiting(false);
        while (!StepTo(place))
            yield return null;
        SetWaiting(true);
    }

    IEnumerator ICounterCustomerMove(Table table)
    {
        if (table.Object.LocalScale != Vector3.One)
            yield return Yielders.WaitForSeconds(SecondsToPopUp);
        SetOff(table.chairs[customer.chairIndex].chairTargetTransform.Position);
        yield return Yielders.WaitForSeconds(SecondsToMakeRoom);
        customer.LeaveLine();
        while (!HasArrived)
            yield return null;
        customer.Sit();
        yield return customer.FoodToTable();
        customer.Eat(isHappy: true);
    }

    IEnumerator MoveToExit()
    {
        Vector3 exit = WayOut();
        SetOff(exit);
        while (!HasArrived && Vector3.Distance(Object.Position, exit) > NearExit)
            yield return null;
        SetWaiting(true);
        yield return Object.TweenScale(Speck, SecondsToFade).Ease(Ease.InBack);
        customer.GoHome();
    }

    void SetOff(Vector3 place)
    {
        foreach (string pose in Seated)
            Animator.SetBool(pose, false);
        SetWaiting(false);
        customer.navAgent.Enabled = true;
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
