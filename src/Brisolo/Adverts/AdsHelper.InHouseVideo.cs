/*
 * Shows a rewarded video through AdManager and reports to doneCallback whether the reward was
 * earned. _ShowRewardedVideo takes one of three ways: the cheat answers true without an advert, a
 * missing advert answers false after a toast, and a ready one is shown, its result code passing
 * through End.
 */
using Vantrel.Ads;
using Vantrel.Core;
using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Vantrel.Liftdeck.Ads;

public static partial class AdsHelper
{
    /// <summary>The way to a video without a publisher, through our own <see cref="AdManager"/>. Unlike the other, it also answers with false.</summary>
    public static partial class RewardedVideo
    {
        const float LongestLoading = 5;     // seconds

        public static bool IsAdReady => AdManager.IsRewardedAdReady();

        public static void _ShowRewardedVideo(string placement, Action<bool>? doneCallback)
        {
            Print("Begin. placement: " + placement);
            if (IsOnSkippedCheat)
            {
                Print("End. Is on skipped cheat. placement: " + placement);
                doneCallback?.Invoke(true);
            }
            else if (IsAdReady)
            {
                Print("Try show ad. placement: " + placement);
                // Taken before the advert opens, since losing and regaining focus could otherwise
                // let PausedAdController ask for another advert on top. End releases it.
                AdsHelper_Paused.SetLock(AdsHelper_Paused.ELockPlacement.AdsRewardedVideo, true);
                AdManager.ShowRewardedVideo(code => End(placement, code, doneCallback), placement, waitUntilLoaded: true, LongestLoading);
            }
            else
            {
                Print("STOP. Not ready ad. placement: " + placement);
                SimpleToastMessage.Show(LocaleKey.TOAST_MSG_NO_RV.Locale());
                doneCallback?.Invoke(false);
            }
        }

        static void End(string placement, AdManager.Code code, Action<bool>? doneCallback)
        {
            Print($"Callback from show ad. placement: {placement},  result: {code}");
            Print("End. placement: " + placement);
            // Released before the handler runs, so that an exception there can't leave the lock
            // set.
            AdsHelper_Paused.SetLock(AdsHelper_Paused.ELockPlacement.AdsRewardedVideo, false);
            // Any other code leaves User.IsRewardShown as it was and answers false.
            if (code == AdManager.Code.REWARED)
                User.IsRewardShown = true;
            doneCallback?.Invoke(code == AdManager.Code.REWARED);
        }

        static void Print(string log) => PrintLog(ELogClassName.RewardedVideo, nameof(_ShowRewardedVideo), log);
    }
}
