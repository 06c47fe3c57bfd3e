namespace Brisolo;

/// <summary>Notices that the player goes and comes back, and then offers him what the restaurant has earned meanwhile.</summary>
public sealed class WelcomeBack : Component, IFeature
{
    static GameManager Game => Singletons.gameManager;

    public static void OfflineRewardCheck()
    {
        if (Game.CurStageOfflineReward > 0)
            Singletons.uiManager.Windows.OpenWhenFree<OfflineRewardView>();
    }

    void IFeature.OpenStage() => OfflineRewardCheck();

    protected override void OnFocus(bool focused)
    {
        if (!focused)
        {
            Game.SaveGate.SaveAll();
            Game.Offline.PlayerLeaves();
            return;
        }

        VirtualJoystick.Instance?.JoystickClear();
        Game.Offline.PlayerReturns(leastSeconds: Game.OfflineMinMinutes * 60);
        Game.Offline.StageOfflineRewardInit();
        if (!Game.isLoading)
            OfflineRewardCheck();
    }
}
