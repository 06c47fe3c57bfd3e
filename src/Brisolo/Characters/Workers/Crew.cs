using Vantrel.Statics;

namespace Brisolo;

/// <summary>Hires and trains the workers of the open restaurant. Whoever calls it takes the money and saves.</summary>
public static class Crew
{
    static readonly Vector3 AtChest = new(0, 1, 0);

    static Stage Stage => gameManager.CurStage;

    /// <summary>For how many workers the zone has both a price and somebody to hire.</summary>
    public static int MostWorkers(Zone zone) =>
        (int)zone < Stage.ZoneWorkers.Count ? Math.Min(PricesOf(zone).WorkerEmployCostDatas.Length, Stage.ZoneWorkers[(int)zone].workers.Count) : 0;

    public static bool CanHire(Zone zone) => gameManager.ZoneWorkerCount[(int)zone] < MostWorkers(zone);

    public static bool CanRaiseCapacity(Zone zone) => gameManager.ZoneWorkerMaxCountLevel[(int)zone] < PricesOf(zone).WorkerCapacityCostDatas.Length;

    public static bool CanRaiseSpeed(Zone zone) => gameManager.ZoneWorkerMoveSpeedLevel[(int)zone] < PricesOf(zone).WorkerSpeedCostDatas.Length;

    /// <summary>The next worker appears, waves and starts. Null when there is none.</summary>
    public static Worker? Hire(Zone zone)
    {
        if (!CanHire(zone))
            return null;
        Worker worker = Stage.ZoneWorkers[(int)zone].workers[gameManager.ZoneWorkerCount[(int)zone]++];
        gameManager.CurInstanceData?.zoneWorkerCount[(int)zone] = gameManager.ZoneWorkerCount[(int)zone];
        worker.StartWork(isHired: true);
        Common.Helper.ParticlePlay(ParticleType.BuildEffect, worker.Object.Position + AtChest);
        return worker;
    }

    /// <summary>False at the top level.</summary>
    public static bool RaiseCapacity(Zone zone) => Raise(gameManager.ZoneWorkerMaxCountLevel, zone, CanRaiseCapacity(zone));

    public static bool RaiseSpeed(Zone zone) => Raise(gameManager.ZoneWorkerMoveSpeedLevel, zone, CanRaiseSpeed(zone));

    /// <summary>Whoever was hired comes to work, and whoever came with an outfit or a decoration.</summary>
    public static void Restore()
    {
        IEnumerable<Worker> hired = gameManager.IsStaffHired
            ? Stage.ZoneWorkers.Zip(gameManager.ZoneWorkerCount).SelectMany(static zone => zone.First.workers.Take(zone.Second))
            : [];
        int withOutfit = skinManager.BonusOf(ESkinAbilityType.StaffMore) > 0 ? 1 : 0;
        int withDecoration = decorationManager.ApplyDecorationStats(EDecorationAbilityType.StaffMore) > 0 ? 1 : 0;
        foreach (Worker worker in hired.Concat(Stage.SkinWorkers.Take(withOutfit)).Concat(Stage.DecorationWorkers.Take(withDecoration)))
            worker.StartWork();
    }

    static WorkerUpgradeData PricesOf(Zone zone) => Stage.WorkerDatas[(int)zone].WorkerUpgradeData!;

    static bool Raise(int[] levels, Zone zone, bool isPossible)
    {
        if (isPossible)
            levels[(int)zone]++;
        return isPossible;
    }
}
