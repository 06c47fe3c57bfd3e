namespace Brisolo;

/// <summary>Notices that the player goes and comes back, and then offers him what the restaurant has earned meanwhile.</summary>
public sealed class WelcomeBack : Component, IFeature
{
    DateTime lastAwake = Calendar.UtcNow;

    static GameManager Game => Singletons.gameManager;

    public static void OfflineRewardCheck()
    {
        if (Game.CurStageOfflineReward > 0)
            Singletons.uiManager.Windows.OpenWhenFree<OfflineRewardView>();
    }

    void IFeature.OpenStage() => OfflineRewardCheck();

    protected override void OnFrame() => NoticeSleep();

    protected override void OnFocus(bool focused)
    {
        // A lock screen may take the focus only after the computer has woken.
        NoticeSleep();
        if (focused)
        {
            Welcome();
            return;
        }

        Game.SaveGate.SaveAll();
        Game.Offline.PlayerLeaves();
    }

    static void Welcome()
    {
        VirtualJoystick.Instance?.JoystickClear();
        Game.Offline.PlayerReturns(leastSeconds: Game.OfflineMinMinutes * 60);
        Game.Offline.StageOfflineRewardInit();
        if (!Game.isLoading)
            OfflineRewardCheck();
    }

    /// <summary>A computer that sleeps tells nobody: the calendar has just jumped, and the next save would count that time as played.</summary>
    void NoticeSleep()
    {
        (DateTime before, lastAwake) = (lastAwake, Calendar.UtcNow);
        if ((lastAwake - before).TotalMinutes < Game.OfflineMinMinutes || !Game.Offline.IsBeingPlayed(Game.StageId))
            return;
        Game.Offline.PlayerLeaves();
        Welcome();
    }
}
