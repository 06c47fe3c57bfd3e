using Vantrel.Core;
using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>The screen's share in an interstitial of our own: afterwards the store is offered, where adverts can be bought away.</summary>
static class InterstitialBreak
{
    const float SecondsBeforeCount = 0.25f;

    /// <summary>Without a network, or with adverts bought away, there is none, and <paramref name="doneCallback"/> is not called.</summary>
    public static async Steps OpenInterstitial(bool isFirst, Action? doneCallback)
    {
        if (User.NoAds)
        {
            OfferStore(isFirst);
            return;
        }

        await Wait.NextFrame;
        if (!Zt.WebRequest.IsInternetReachable)
            return;
        VirtualJoystick.Instance?.JoystickClear();
        AdsHelper.Interstitial.Show(AdsHelper.Interstitial.EPlacement.morva_idle, () =>
        {
            AnalyticsForStageData.SetInterstitialAdCount();
            OfferStore(isFirst);
            doneCallback?.Invoke();
        });
        if (isFirst)
            gameManager.StartRoutine(gameManager.WaitShowBanner());
        await Yielders.WaitForSeconds(SecondsBeforeCount);
        gameManager.Breaks.CountInterstitial();
    }

    static void OfferStore(bool isFirst)
    {
        if (isFirst)
            GameFeatures.Get<OfferManager>().OfferAfterIntertial();
        uiManager.OpenStoreButtonUI(isAnimation: true);
    }
}
