/*
 * Opens and closes the banner and the interstitials by name through ADManager, and keeps static
 * flags of what is showing. A plaque's result comes back to a local Report, which clears the flag
 * and lets Tell choose the callback; videos share the same Tell. Reset returns this state and that
 * of the slots, videos and listeners to the beginning.
 */
using Zt;

namespace Rv;

/// <summary>Every advert of the game goes through here. This file has the banner and the interstitials, which the publisher calls plaques.</summary>
public static partial class AD
{
    const int CallsPerPlaque = 3;

    static readonly string[] skip3AdName = ["level_win", "level_fail", "game_win", "game_fail", "activity_win", "activity_fail"];
    /// <summary>
    /// Calls counted for the name at the same index in skip3AdName. Asking SkipPlaqueFull3Times is
    /// what advances the count: 0 becomes 1 (skip), then 2 (skip), then 0 (show), so it should be
    /// asked once for each interstitial. A name that is not listed is neither counted nor skipped.
    /// </summary>
    static readonly int[] skip3Times = new int[skip3AdName.Length];

    public static bool isBannerShowing { get; private set; }

    public static bool showingPlaque { get; private set; }

    public static bool noAd { get; set; }

    /// <summary>
    /// The debug switch works only while both test mode and useAdDebug are on; AdDebug turns the
    /// latter off when it is disabled.
    /// </summary>
    public static bool haveNoAD => noAd || (GameTest.isEnabled && GameTest.useAdDebug && GameTest.debugNoAd);

    public static void OpenBanner()
    {
        if (GameTest.skipBanner || isBannerShowing)
            return;
        isBannerShowing = true;
        ADManager.Instance?.OpenAd(AdNames.Banner);
    }

    public static void CloseBanner()
    {
        if (!isBannerShowing)
            return;
        isBannerShowing = false;
        CloseAD(AdNames.Banner);
    }

    /// <summary>Always ends in one report: one of the first three callbacks, then <paramref name="onCompleted"/>.</summary>
    public static void OpenPlaque(
        string? adName, Action<bool>? onPlayed = null, Action? onFailed = null, Action? onNotReady = null, Action? onCompleted = null)
    {
        // Both checks only write to the log; the request goes on.
        if (showingPlaque)
            Log.Info("LT---上一个插屏还没播放完成呢");
        if (isVideoShowing)
            Log.Info("LT---视频广告正在播放中");

        if (string.IsNullOrEmpty(adName))
        {
            Report(ADResult.Failed, null);
        }
        else if (GameTest.isSkipPlaqueAd)
        {
            // Reports before OpenPlaque returns. Without details, onPlayed is given false.
            Report(ADResult.Success, null);
        }
        else
        {
            // Set before the call, because a report that came at once would otherwise be
            // overwritten and leave the flag standing.
            showingPlaque = true;
            ADManager.Instance?.OpenAd(adName, Report);
        }

        void Report(ADResult result, ADParam? details)
        {
            Log.Info($"=========> AD Plaque [{adName}] open result = {result}");
            // Cleared before the callbacks, so that one of them may open the next plaque without
            // having its flag wiped afterwards.
            showingPlaque = false;
            Tell(result, details, onPlayed, onFailed, onNotReady);
            onCompleted?.Invoke();
        }
    }

    public static void ClosePlaque(string? adName) => CloseAD(adName);

    public static void CloseAD(string? adName)
    {
        if (!string.IsNullOrEmpty(adName))
            ADManager.Instance?.CloseAd(adName);
    }

    /// <summary>For interstitials after a win or a loss, of which only every third is to be shown.</summary>
    public static bool SkipPlaqueFull3Times(string adName) =>
        Array.IndexOf(skip3AdName, adName) is >= 0 and int index && (skip3Times[index] = (skip3Times[index] + 1) % CallsPerPlaque) != 0;

    /// <summary>
    /// A new static field in any part of this class has to be added to the reset of that part, or
    /// its value outlives the reset.
    /// </summary>
    internal static void Reset()
    {
        isBannerShowing = showingPlaque = noAd = false;
        Array.Clear(skip3Times);
        ResetSlots();
        ResetVideos();
        ResetListeners();
    }

    static void Tell(ADResult result, ADParam? details, Action<bool>? onPlayed, Action? onFailed, Action? onNotReady)
    {
        // Whatever is neither Success nor Failed goes to onNotReady.
        if (result == ADResult.Success)
            onPlayed?.Invoke(details?.GetIsPlayAgain() == true);
        else
            (result == ADResult.Failed ? onFailed : onNotReady)?.Invoke();
    }
}
