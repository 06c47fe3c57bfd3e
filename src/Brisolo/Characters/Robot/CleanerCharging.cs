using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>The ways to charge the robots. A video or jewels also make them better: first faster, then longer lasting.</summary>
public static class CleanerCharging
{
    static bool HasRobot => gameManager.CurStage.Cleaner.Count > 0;

    public static void ForVideo()
    {
        if (!HasRobot)
            return;
        AdsHelper.RewardedVideo.Show(EPlacement.cleaning, "", static _ =>
        {
            LevelUpAndCharge();
            gameManager.CompleteRewardAd();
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
        soundManager.PlayFXWithTaptic(SoundId.Upgrade);
        foreach (Cleaner robot in gameManager.CurStage.Cleaner)
            Common.Helper.ParticlePlay(ParticleType.UpgradeEffect, robot.Object.Position, robot.Object);
        gameManager.CleanerLevels.Raise();
        Add(0);
    }

    /// <summary>Adds seconds of work in this stage; 0 stands for one full charge.</summary>
    public static void Add(float seconds)
    {
        seconds = seconds == 0 ? gameManager.GetCleanerChargeTime : seconds;
        gameManager.CleanerBoostTimer.Current = (Cleaner.HasCharge ? gameManager.CleanerBoostTimer.Current : 0) + seconds;
        gameManager.CleanerChargeTimer.Current += seconds;
        foreach (Cleaner robot in gameManager.CurStage.Cleaner)
            robot.Charge();
        if (uiManager.Windows.IsOpen<CleanerView>())
            uiManager.Windows.Get<CleanerView>()!.ShowRefill();
    }
}
