namespace Brisolo;

/// <summary>Notices that the player goes and comes back, and then offers him what the restaurant has earned meanwhile.</summary>
public sealed class WelcomeBack : Component, IFeature
{
    DateTime lastAwake = Calendar.UtcNow;

    public static void OfflineRewardCheck()
    {
        if (gameManager.CurStageOfflineReward > 0)
            uiManager.Windows.OpenWhenFree<OfflineRewardView>();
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

        gameManager.SaveGate.SaveAll();
        gameManager.Offline.PlayerLeaves();
    }

    static void Welcome()
    {
        VirtualJoystick.Instance?.JoystickClear();
        gameManager.Offline.PlayerReturns(leastSeconds: gameManager.OfflineMinMinutes * 60);
        gameManager.Offline.StageOfflineRewardInit();
        if (!gameManager.isLoading)
            OfflineRewardCheck();
    }

    /// <summary>A computer that sleeps tells nobody: the calendar has just jumped, and the next save would count that time as played.</summary>
    void NoticeSleep()
    {
        (DateTime before, lastAwake) = (lastAwake, Calendar.UtcNow);
        if ((lastAwake - before).TotalMinutes < gameManager.OfflineMinMinutes || !gameManager.Offline.IsBeingPlayed(gameManager.StageId))
            return;
        gameManager.Offline.PlayerLeaves();
        Welcome();
    }
}
