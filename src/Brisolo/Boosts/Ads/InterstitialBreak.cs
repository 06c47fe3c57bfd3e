using System.Collections;
using Vantrel.Core;
using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>The screen's share in an interstitial of our own.</summary>
static class InterstitialBreak
{
    /// <summary>Whoever bought adverts away sees none, and <paramref name="doneCallback"/> is not called for him.</summary>
    public static IEnumerator OpenInterstitial(bool isFirst, Action? doneCallback)
    {
        if (User.NoAds)
            yield break;
        bool isOver = false;
        AdsHelper.Interstitial.Show(AdsHelper.Interstitial.EPlacement.morva_idle, () => isOver = true);
        yield return Wait.Until(() => isOver);
        AnalyticsForStageData.SetInterstitialAdCount();
        doneCallback?.Invoke();
    }
}
