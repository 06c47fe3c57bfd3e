using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>The ways to charge the robots. A video or jewels also make them better: first faster, then longer lasting.</summary>
public static class CleanerCharging
{
    static GameManager Game => Singletons.gameManager;

    static bool HasRobot => Game.CurStage.Cleaner.Count > 0;

    public static void ForVideo()
    {
        if (!HasRobot)
            return;
        AdsHelper.RewardedVideo.Show(EPlacement.cleaning, "", static _ =>
        {
            LevelUpAndCharge();
            Game.CompleteRewardAd();
        });
    }

    /// <summary>The button has taken the jewels.</summary>
    public static void ForJewels()
    {
        if (HasRobot)
            LevelUpAndCharge();
    }

    public static void LevelUpAndCharge()
    {
        Game.CleanerLevels.Raise();
        Add(0);
    }

    /// <summary>Adds seconds of work in this stage; 0 stands for one full charge.</summary>
    public static void Add(float seconds)
    {
        seconds = seconds == 0 ? Game.GetCleanerChargeTime : seconds;
        Game.CleanerBoostTimer.Current = (Cleaner.HasCharge ? Game.CleanerBoostTimer.Current : 0) + seconds;
        Game.CleanerChargeTimer.Current += seconds;
        foreach (Cleaner robot in Game.CurStage.Cleaner)
            robot.Charge();
        if (Singletons.uiManager.Windows.IsOpen<CleanerView>())
            Singletons.uiManager.Windows.Get<CleanerView>()!.ShowRefill();
    }
}
