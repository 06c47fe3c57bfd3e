/*
 * Ties each skill to the functions that read its level, raise it, price its steps and give its
 * value; SkillStep and the slots work through these alone. The functions read gameManager when
 * called, so the lists are built once and still follow the current restaurant. Total is made from
 * the rows of Player: Totalled changes the prices and reports, and each with-block then changes
 * level, raise and value. Player must stay above Total, because static initialisers run from top
 * to bottom, and its order matters, as Total picks its rows by index.
 */
using Vantrel.Liftdeck.Ads;
using static Brisolo.PlayerTotalUpgradeDatas;

namespace Brisolo;

/// <summary>Everything that the upgrade panels sell, in the order of their slots.</summary>
public static class SkillTable
{
    /// <summary>
    /// Replaces the default plaque of Skill in the worker rows.
    /// </summary>
    const string WorkerPlaque = "level_up";

    /// <summary>The player's skills in the restaurant that he is in.</summary>
    public static IReadOnlyList<Skill> Player { get; } =
    [
        new("Speed", SkillLook.Speed, EPlacement.player_speed, EWhereToUse.PlayerMoveSpeed)
        {
            // Levels count from 0, and the ladder's row at that index is the price of the next
            // step. With 5 rows, level 4 can still be raised and level 5 is the top.
            Level = static _ => gameManager.PlayerMoveSpeedLevel,
            Raise = static _ => gameManager.PlayerMoveSpeedLevel++,
            Ladder = static _ => new(PlayerPrices.PlayerSpeedCostDatas),
            Value = static (_, level) => At(PlayerValues.MoveSpeed, level),
            Report = "Upgrade_Player_Speed_Stage_{0}",
            ReportB = "Upgrade_B_Player_Speed_Stage_{0}",
        },
        new("Capacity", SkillLook.Capacity, EPlacement.player_capacity, EWhereToUse.PlayerCapacity)
        {
            Level = static _ => gameManager.PlayerMaxCountLevel,
            Raise = static _ => gameManager.PlayerMaxCountLevel++,
            Ladder = static _ => new(PlayerPrices.PlayerCapacityCostDatas),
            Value = static (_, level) => At(PlayerValues.MaxCount, level),
            Report = "Upgrade_Player_Capacity_Stage_{0}",
            ReportB = "Upgrade_B_Player_Capacity_Stage_{0}",
        },
        new("PriceUp", SkillLook.PriceUp, EPlacement.player_price, EWhereToUse.PlayerPriceUp)
        {
            Level = static _ => gameManager.PlayerPriceUpLevel,
            Raise = static _ => gameManager.PlayerPriceUpLevel++,
            Ladder = static _ => new(PlayerPrices.PlayerPriceCostDatas),
            Value = static (_, level) => At(PlayerValues.PriceUp, level),
            Report = "Upgrade_Player_PriceUp_Stage_{0}",
            ReportB = "Upgrade_B_Player_PriceUp_Stage_{0}",
        },
    ];

    /// <summary>The same three with his total levels, which are the ones that count on an event.</summary>
    public static IReadOnlyList<Skill> Total { get; } =
    [
        Totalled(Player[0], EWhereToUse.PlayerMoveSpeedTotal, "Upgrade_Total_Player_Speed_Stage_{0}", GetPlayerUpgradeSpeedCost) with
        {
            Level = static _ => gameManager.PlayerTotalMoveSpeedLevel,
            Raise = static _ => gameManager.PlayerTotalMoveSpeedLevel++,
            Value = static (_, level) => GetPlayerUpgradeSpeed(level),
        },
        Totalled(Player[1], EWhereToUse.PlayerCapacityTotal, "Upgrade_Total_Player_Capacity_Stage_{0}", GetPlayerUpgradeCapacityCost) with
        {
            Level = static _ => gameManager.PlayerTotalMaxCountLevel,
            Raise = static _ => gameManager.PlayerTotalMaxCountLevel++,
            Value = static (_, level) => GetPlayerUpgradeCapacity(level),
        },
        Totalled(Player[2], EWhereToUse.PlayerPriceUpTotal, "Upgrade_Total_Player_PriceUp_Stage_{0}", GetPlayerUpgradePriceCost) with
        {
            Level = static _ => gameManager.PlayerTotalPriceUpLevel,
            Raise = static _ => gameManager.PlayerTotalPriceUpLevel++,
            Value = static (_, level) => GetPlayerUpgradePrice(level),
        },
    ];

    /// <summary>The hired workers of a zone. The level of the last row is their number.</summary>
    public static IReadOnlyList<Skill> Workers { get; } =
    [
        new("WorkerSpeed", SkillLook.Speed, EPlacement.worker_speed, EWhereToUse.WorkerMoveSpeed)
        {
            // Worker levels are kept per zone, with the enum's number as the index. Raising goes
            // through Crew, and SkillStep compares this level before and after to learn whether
            // the step was taken.
            Level = static zone => gameManager.ZoneWorkerMoveSpeedLevel[(int)zone],
            Raise = static zone => Crew.RaiseSpeed(zone),
            Ladder = static zone => new(WorkerPrices(zone).WorkerSpeedCostDatas),
            Value = static (zone, level) => At(WorkerValues(zone).MoveSpeed, level),
            Report = "Upgrade_Worker_Speed_Stage_{0}",
            ReportB = "Upgrade_B_Worker_MoveSpeed_Stage_{0}",
            NeedsWorker = true,
            Plaque = WorkerPlaque,
        },
        new("WorkerCapacity", SkillLook.Capacity, EPlacement.worker_capacity, EWhereToUse.WorkerCapacity)
        {
            Level = static zone => gameManager.ZoneWorkerMaxCountLevel[(int)zone],
            Raise = static zone => Crew.RaiseCapacity(zone),
            Ladder = static zone => new(WorkerPrices(zone).WorkerCapacityCostDatas),
            Value = static (zone, level) => At(WorkerValues(zone).MaxCount, level),
            Report = "Upgrade_Worker_Capacity_Stage_{0}",
            ReportB = "Upgrade_B_Worker_Capacity_Stage_{0}",
            NeedsWorker = true,
            Plaque = WorkerPlaque,
        },
        new("WorkerEmploy", SkillLook.Employ, EPlacement.worker_employ, EWhereToUse.WorkerEmploy)
        {
            Level = static zone => gameManager.ZoneWorkerCount[(int)zone],
            Raise = static zone => Crew.Hire(zone),
            Ladder = static zone => new(WorkerPrices(zone).WorkerEmployCostDatas, Crew.MostWorkers(zone)),
            Value = static (_, count) => count,
            Report = "Upgrade_Worker_Employ_Stage_{0}",
            ReportB = null,
            Plaque = WorkerPlaque,
        },
    ];

    /// <summary>
    /// Looked up at each call, never kept, so that a change of restaurant changes the prices. The
    /// current stage must have this table whenever a player's row is priced.
    /// </summary>
    static PlayerUpgradeData PlayerPrices => gameManager.CurStage.PlayerUpgradeData!;

    /// <summary>
    /// What the levels give, in arrays apart from the prices; their lengths need not match, because
    /// At stops at the last value.
    /// </summary>
    static PlayerData PlayerValues => gameManager.CurStage.PlayerData!;

    /// <summary>
    /// The zone must have an entry in WorkerDatas. For hiring, the rows are also capped by
    /// Crew.MostWorkers: 6 rows and a limit of 4 workers make 4 steps.
    /// </summary>
    static WorkerUpgradeData WorkerPrices(Zone zone) => gameManager.CurStage.WorkerDatas[(int)zone].WorkerUpgradeData!;

    static WorkerData WorkerValues(Zone zone) => gameManager.CurStage.WorkerDatas[(int)zone].WorkerData!;

    /// <summary>
    /// A level beyond the table gives the last value: with 4 values, level 7 reads index 3. The
    /// array must hold at least one value, since an empty one would be read at -1.
    /// </summary>
    static T At<T>(T[] values, int level) => values[Math.Min(level, values.Length - 1)];

    /// <summary>
    /// Copies a player's row, keeping its name, look and video placement, so the switch in
    /// IsOffered holds for the total speed as well. The costs are plain money, which Ladder doesn't
    /// multiply by the money unit. Both report names are set alike, so a purchase is reported the
    /// same in either layout. Level, Raise and Value still belong to the restaurant's skill here,
    /// and the caller has to replace them.
    /// </summary>
    static Skill Totalled(Skill skill, EWhereToUse whereToUse, string report, Func<int, int> cost) =>
        skill with { WhereToUse = whereToUse, Report = report, ReportB = report, Ladder = _ => new(cost, GetMaxUpgradeCount()) };
}
