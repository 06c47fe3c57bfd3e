using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>Decides when the next customer comes, and who. How he gets into a line is in CustomerSpawner.Arrivals.cs.</summary>
public sealed partial class CustomerSpawner : Singleton<CustomerSpawner>, IFeature, ITellsState
{
    const float HasteWithTwoZones = 0.5f;       // of the time between two customers

    float countdownTimer = float.PositiveInfinity;

    /// <summary>The chance of a VIP in percent. It drops to 0 with each VIP, and grows again with every other customer.</summary>
    float customerVIPRate;

    static GameManager Game => Singletons.gameManager;

    static Stage Stage => Game.CurStage;

    static float SpawnTime => Stage.customerSpawnTime * (IsOpen(Zone.Zone_2) ? HasteWithTwoZones : 1);

    /// <summary>The restaurant is open.</summary>
    public void SpawnStart()
    {
        if (float.IsPositiveInfinity(countdownTimer))
            countdownTimer = 0;
        customerVIPRate = Stage.customerVIPRate;
        kiosk.Start();
        takeOutTable.Start();
    }

    /// <summary>Nobody comes any more. Those who are here stay.</summary>
    public void SpawnStop()
    {
        countdownTimer = float.PositiveInfinity;
        kiosk.Stop();
        takeOutTable.Stop();
    }

    void IFeature.OpenStage() => SpawnStart();

    void IFeature.LeaveStage() => SpawnStop();

    protected override void OnWake() => Singletons.customerSpawner = this;

    protected override void OnFrame()
    {
        // While every line is full, the next customer does not come any nearer.
        if (IsOpen(Zone.Zone_1) && ShortestLine() is { } counter && IsDue())
            SpawnNext(counter);
        SpawnForSelfService();
    }

    bool IsDue()
    {
        if (countdownTimer > 0)
        {
            countdownTimer = Math.Max(countdownTimer - Clock.Delta, 0);
            return false;
        }

        countdownTimer = SpawnTime;
        return true;
    }

    void SpawnNext(Counter counter)
    {
        bool mayBeVip = Game.CheckVIPCustomerTime;
        if (mayBeVip && Stage.customerVIPType.Count > 0 && customerVIPRate > Dice.Range(0, 100) && Game.CheckInterstitialTime())
        {
            SpawnCustomerVIP(Dice.Pick(Stage.customerVIPType), counter);
            customerVIPRate = 0;
            return;
        }

        SpawnCustomer(Dice.Pick(Stage.customerType), counter);
        if (mayBeVip)
            customerVIPRate = Math.Min(customerVIPRate + 1, Stage.customerVIPRate);
    }

    static bool IsOpen(Zone zone) => Game.ZoneCounters[(int)zone].Exists(static counter => counter.Object.ActiveInHierarchy);

    void ITellsState.TellState(JsonObject state)
    {
        ObjectPoolManager pools = Singletons.objectPoolManager;
        state["customers"] = Stage.customerType.Distinct().Sum(pools.UsedCount) + Stage.customerVIPType.Distinct().Sum(pools.UsedCount);
        state["waiting"] = Game.ZoneCounters.Sum(zone => zone.Sum(counter => counter.Line.Members.Count));
    }
}
