namespace Brisolo;

/// <summary>What the restaurants earn while nobody plays.</summary>
public sealed partial class GameManager
{
    public int OfflineMinMinutes => 5;              // a shorter absence earns nothing

    public int OfflineMaxMinutes => 360;            // a longer one no more

    /// <summary>How long the player was away.</summary>
    public int OfflineSeconds { get; set; }

    /// <summary>What waits in the present restaurant. Events earn nothing by themselves.</summary>
    public int CurStageOfflineReward
    {
        get => IsEventStage() ? 0 : Preferences.GetInt(OfflineRewardKey);
        set
        {
            if (IsEventStage())
                return;
            Preferences.SetInt(OfflineRewardKey, value);
            if (value == 0)
                CurInstanceData?.lastConnectTime = Calendar.Now;
        }
    }

    string OfflineRewardKey => $"Stage_{GetStageIndex()}_offlineReward";
}
