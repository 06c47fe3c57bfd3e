using Game.Staff;
using Game.StaffRoom;

namespace Brisolo;

/// <summary>How fast a restaurant earns by itself, how much it can hold, and what it costs to make it earn more.</summary>
public static class OfflineIncome
{
    public const int OFFLINE_REWARD_UNIT = 10;              // seconds
    public const int OFFLINE_REWARD_MAX_UNIT = 60 / OFFLINE_REWARD_UNIT;     // units a minute
    public const int MostMinutes = 360;

    const int MostUnits = MostMinutes * OFFLINE_REWARD_MAX_UNIT;
    const int OFFLINE_UPGRADE_AD_BUTTON_INDEX = 4;          // every fourth upgrade is not sold for money

    /// <summary>Money for one unit: from the stage's staff where there is staff, otherwise from its upgrades.</summary>
    public static int GetOfflineRewardPlus(int stageId) => Math.Max(1, Amount.Fit(gameManager.ABStaffRoom switch
    {
        Switches.HiredWorkers => FromUpgrades(stageId),
        Switches.StaffDraws => InMoney(Math.Max(1, StaffManager.GetTotalIncome(stageId)), stageId),
        Switches.StaffRoom => InMoney(Math.Max(1, StaffRoomManager.GetTotalIncome(stageId)), stageId),
        _ => InMoney(1, stageId),
    }));

    public static int GetMaxReward(int stageId) => Amount.Fit((long)GetOfflineRewardPlus(stageId) * MostUnits);

    /// <summary>What an income of staff brings in one unit. All restaurants share the table of levels, which counts in the first one's money.</summary>
    public static long InMoney(int income, int stageId) =>
        (long)income * gameManager.StageManager.MoneyUnitOf(stageId) / gameManager.StageManager.MoneyUnitOf(0);

    /// <summary>Whole units; none for a time that is still to come.</summary>
    public static long UnitsSince(DateTime time) => Math.Max(0, (Calendar.UtcNow - time).Ticks / TimeSpan.TicksPerSecond / OFFLINE_REWARD_UNIT);

    /// <summary>What is stored when <paramref name="units"/> more have passed. What was earned stays, even if the rate has fallen since.</summary>
    public static int After(int stored, long units, int rate) =>
        Math.Max(stored, Amount.Fit(Math.Min(stored + (Math.Min(units, MostUnits) * rate), (long)MostUnits * rate)));

    public static int PriceOfUpgrade(int stageId) => gameManager.GetStageData(stageId) is { } row
        ? Amount.Fit(row.offline_reward_price_start + ((long)row.offline_reward_price_step * UpgradesOf(stageId)))
        : -1;

    public static bool IsNextUpgradeForVideo(int stageId) => (UpgradesOf(stageId) + 1) % OFFLINE_UPGRADE_AD_BUTTON_INDEX == 0;

    /// <summary>Raises a stage's income. Whoever calls it has taken the price.</summary>
    public static void StageOfflinePlus(int stageId)
    {
        // Counted first, or the hours in which it was full would fill the room that the raise makes.
        gameManager.Offline.StageOfflineRewardRefresh(stageId);
        InstanceSaveData record = gameManager.InstanceData[stageId];
        Preferences.SetInt($"Stage_{stageId}_offlineRewardPlusADCount", ++record.offlineRewardPlusADCount);
        record.Save();
    }

    static int UpgradesOf(int stageId) => gameManager.GetInstanceData(stageId)?.offlineRewardPlusADCount ?? 0;

    static long FromUpgrades(int stageId)
    {
        if (gameManager.GetStageData(stageId) is not { } row)
            return 0;
        long income = row.offline_reward_plus;
        for (long upgrade = UpgradesOf(stageId); upgrade > 0; upgrade--)
            income += Math.Min(upgrade * row.offline_reward_plus_step, row.offline_reward_plus_max);
        return income;
    }
}
