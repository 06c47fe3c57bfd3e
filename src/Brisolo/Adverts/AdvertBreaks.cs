using Game.Tutorial;
using Rv;
using Vantrel.BuildTools;
using Vantrel.Core;
using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>The adverts that nobody asks for, the banner and interstitials, and when the player may be shown one.</summary>
public sealed class AdvertBreaks : IFeature
{
    const int BreaksInRound = 10;

    /// <summary>The interstitials of this session, for testers: 1 to 9, and then 0 again.</summary>
    public int interstitialCount { get; private set; }

    /// <summary>Past the first goals, and in the middle of nothing. Cut scenes and windows, the store too, keep the screen from being free.</summary>
    public bool InterstitialReady() =>
        gameManager.CheckInterstitialTime()
        && !TutorialManager.IsPlaying
        && TutorialManager.WaitingCount == 0
        && !gameManager.CurStage.Player.isAreaEnter
        && WindowStack.IsScreenFree;

    static void IFeature.Reset()
    {
        AdsHelper.Interstitial.Reset();
        AdsHelper.Banner.Reset();
        AdsHelper.AdsHelper_Paused.Reset();
    }

    public void ShowInterstitialAds(Action? doneCallback)
    {
        bool isFirst = !gameManager.ShowFirstInterstitial;
        gameManager.ShowFirstInterstitial = true;
        gameManager.StartRoutine(InterstitialBreak.OpenInterstitial(isFirst, doneCallback));
    }

    public void CountInterstitial()
    {
        if (!User.NoAds && Zt.WebRequest.IsInternetReachable)
            interstitialCount = (interstitialCount + 1) % BreaksInRound;
        IntersticialCheatInit();
    }

    public void IntersticialCheatInit()
    {
        if (BuildSetting.IS_DEV)
            Vantrel.Util.ScreenLogPrinter.Instance.GetPrinterHandler("Interstitials").Log = $"{interstitialCount}";
    }

    public async Steps WaitShowBanner()
    {
        AdsHelper.Banner.Load(EBannerPosition.Bottom);
        while (!AdsHelper.Banner.IsLoaded)
            await Wait.NextFrame;
        AdsHelper.Banner.Show();
    }

    /// <summary>Adverts were bought away, or that was taken back.</summary>
    public void PurchaseNoAds(bool enable)
    {
        gameManager.NoAdsTime.Forget();
        User.NoAds = enable;
        User.Save();
        if (!enable)
            return;
        gameManager.StopRoutine(nameof(WaitShowBanner));
        AdsHelper.Banner.Hide();
    }

    public void NoAdCheat()
    {
        if (!BuildSetting.IS_DEV)
            return;
        PurchaseNoAds(!User.NoAds);
        Log.Trace(User.NoAds ? "No Ads - Off" : "No Ads - On");
    }

    public void NoRewardAdCheat()
    {
        if (!BuildSetting.IS_DEV)
            return;
        AdsHelper.RewardedVideo.IsOnSkippedCheat ^= true;
        Log.Trace(AdsHelper.RewardedVideo.IsOnSkippedCheat ? "No RV - Off" : "No RV - On");
    }

    void IFeature.Load() => AdsHelper.AdsHelper_Paused.Init();

    void IFeature.EnterStage() => MyGameTj.HomeShow();

    void IFeature.AfterStart()
    {
        if (gameManager.CheckInterstitialTime() && !gameManager.IsNoBanner)
            gameManager.StartRoutine(WaitShowBanner());
    }
}
