namespace Brisolo;

/// <summary>What the restaurants earn while nobody plays.</summary>
public sealed class OfflineEarnings : IFeature
{
    /// <summary>Money comes in steps of ten seconds.</summary>
    public const int StepsAMinute = 6;

    public int OfflineMinMinutes => 5;              // a shorter absence earns nothing

    public int OfflineMaxMinutes => 360;            // a longer one no more

    /// <summary>How long the player was away.</summary>
    public int OfflineSeconds { get; set; }

    /// <summary>What waits in the present restaurant. Events earn nothing by themselves.</summary>
    public int CurStageOfflineReward
    {
        get => Game.IsEventStage() ? 0 : Preferences.GetIntWithin(OfflineRewardKey, 0, int.MaxValue);
        set
        {
            if (Game.IsEventStage())
                return;
            Preferences.SetInt(OfflineRewardKey, value);
            if (value == 0)
                Game.CurInstanceData?.lastConnectTime = Calendar.Now;
        }
    }

    static GameManager Game => Singletons.gameManager;

    static string OfflineRewardKey => $"Stage_{Game.GetStageIndex()}_offlineReward";

    /// <summary>What an income of staff brings in one step. All restaurants share the table of levels, which counts in the first one's money.</summary>
    public static long InMoney(int income, int stageId) => (long)income * UnitOf(stageId) / UnitOf(0);

    static int UnitOf(int stageId) => Math.Max(1, Game.GetStageData(stageId)?.money_unit ?? 0);
}
