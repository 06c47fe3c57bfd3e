using System.Collections;

namespace Brisolo;

/// <summary>Out of his line a customer finds his own way, round tables and round others.</summary>
public sealed partial class CustomerMovement
{
    const float NearEnough = 0.1f;          // metres
    const float SecondsToMakeRoom = 0.5f;   // before the next in the line steps up
    const float SecondsToPopUp = 0.6f;      // for a table that has just been built
    const float SecondsToTurn = 0.1f;
    const float SecondsToBuy = 1;
    const int BuyersPercent = 20;           // of the customers; VIPs always buy something

    static readonly string[] Seated = ["Sit", "SofaSit", "BarSit", "GroundSit"];

    static GameManager Game => Singletons.gameManager;

    bool HasArrived => customer.navAgent is { IsLive: true, PathPending: false, RemainingDistance: < NearEnough };

    /// <summary>Goes to his chair. His place in the line stays his until he is well on his way.</summary>
    public void MoveToTable() => StartRoutine(ICounterCustomerMove(customer.TargetTable!));

    /// <summary>Goes home. Some take a souvenir along.</summary>
    public void Exit() => StartRoutine(ChooseGoodsTable() is { } table ? MoveToGoodsTable(table) : MoveToExit());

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

    IEnumerator MoveToGoodsTable(GoodsTable table)
    {
        SetOff(table.CustomerTargtet.Position);
        while (!HasArrived)
            yield return null;
        SetWaiting(true);
        Object.TweenLookAt(table.Object.Position, SecondsToTurn);
        table.PickupGoods(customer);
        yield return Yielders.WaitForSeconds(SecondsToBuy);
        yield return MoveToExit();
    }

    IEnumerator MoveToExit()
    {
        SetOff(WayOut());
        while (!HasArrived)
            yield return null;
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

    /// <summary>The nearest one in his zone; null when there is none, or he does not feel like it.</summary>
    GoodsTable? ChooseGoodsTable()
    {
        GoodsTable? nearest = Game.ZoneGoodsTables[customer.targetCounter.ZoneIndex]
            .Where(table => table.Object.ActiveInHierarchy)
            .MinBy(table => Vector3.DistanceSquared(table.CustomerTargtet.Position, Object.Position));
        return nearest != null && (customer.IsVip || Dice.Range(0, 100) < BuyersPercent) ? nearest : null;
    }

    /// <summary>Each zone has its own way out: that of the zone in which he ate, or else that of his own line.</summary>
    Vector3 WayOut()
    {
        int zone = Array.FindIndex(Game.ZoneTables, tables => tables.Contains(customer.TargetTable!));
        Counter counter = zone >= 0 && Game.ZoneCounters[zone] is [var first, ..] ? first : customer.targetCounter;
        return counter.customerOutPoint;
    }
}
