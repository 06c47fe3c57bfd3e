using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>Decides when the next customer comes, and who. How he gets into a line is in CustomerSpawner.Arrivals.cs.</summary>
public sealed partial class CustomerSpawner : Singleton<CustomerSpawner>, IFeature, ITellsState
{
    readonly Channel counters = new();

    static Stage Stage => gameManager.CurStage;

    /// <summary>The restaurant is open.</summary>
    public void SpawnStart()
    {
        counters.Start();
        kiosk.Start();
        takeOutTable.Start();
    }

    /// <summary>Nobody comes any more. Those who are here stay.</summary>
    public void SpawnStop()
    {
        counters.Stop();
        kiosk.Stop();
        takeOutTable.Stop();
    }

    void IFeature.OpenStage() => SpawnStart();

    void IFeature.LeaveStage() => SpawnStop();

    protected override void OnWake() => Singletons.customerSpawner = this;

    protected override void OnFrame()
    {
        if (!IsOpen(Zone.Zone_1))
            return;
        if (WantedByPhone is { } caller && (caller == OrderCustomerType.DeliveryCustomer || IsDue()))
            SpawnPhoneOrderCustomer(caller);

        // While every line is full, the next customer does not come any nearer.
        if (WantedByPhone == null && ShortestLine() is { } counter && IsDue())
            SpawnNext(counter);
        SpawnForSelfService();
    }

    bool IsDue() => counters.IsDue(Stage.customerSpawnTime);

    void SpawnNext(Counter counter)
    {
        if (counters.DrawVip())
            SpawnCustomerVIP(Dice.Pick(Stage.customerVIPType), counter);
        else
            SpawnCustomer(Dice.Pick(Stage.customerType), counter);
    }

    static bool IsOpen(Zone zone) => gameManager.ZoneCounters[(int)zone].Exists(static counter => counter.Object.ActiveInHierarchy);

    void ITellsState.TellState(JsonObject state)
    {
        ObjectPoolManager pools = objectPoolManager;
        state["customers"] = Stage.customerType.Distinct().Sum(pools.UsedCount) + Stage.customerVIPType.Distinct().Sum(pools.UsedCount);
        state["waiting"] = gameManager.ZoneCounters.Sum(zone => zone.Sum(counter => counter.Line.Members.Count));
        state["tablesTaken"] = gameManager.ZoneTables.Sum(zone => zone.Count(table => table.customerList.Count > 0));
    }
}
