using Vantrel.Ads;
using Vantrel.BuildTools;
using Vantrel.Core;
using Vantrel.Statics;

namespace Vantrel.Liftdeck.Ads;

public static partial class AdsHelper
{
    /// <summary>Our own adverts over the whole screen. One caller waits at a time: a newer one takes the older one's place.</summary>
    public static class Interstitial
    {
        const string KEY_IS_SKIPPED_CHEAT = "ah_is_sk";
        const float TimeOutSeconds = 30;

        static Action? _doneCallback;
        static Routine? _coTimeOut;

        public enum EPlacement
        {
            Unknown,
            morva_idle,
            dynamic_interval,
        }

        /// <summary>A developer's switch, which players' builds ignore.</summary>
        public static bool IsOnSkippedCheat
        {
            get => BuildSetting.IS_DEV && Preferences.GetInt(KEY_IS_SKIPPED_CHEAT) == 1;
            set => Preferences.SetBool(KEY_IS_SKIPPED_CHEAT, value);
        }

        public static bool HasNoAds { get => User.NoAds; set => User.NoAds = value; }

        public static bool IsAdReady => AdManager.IsInterstitialReady();

        /// <summary>Calls back when the advert is over, when it has taken too long, or at once when there is none.</summary>
        public static void Show(EPlacement placement, Action? doneCallback) => _ShowInterstitial(placement.ToString(), doneCallback);

        /// <param name="probKey">The switch that holds the chance, in percent.</param>
        public static void ShowWithProb(EPlacement placement, string probKey, Action? doneCallback)
        {
            if (probKey.RemoteConfigAsInt() >= Dice.Range(1, 100))
                Show(placement, doneCallback);
            else
                doneCallback?.Invoke();
        }

        internal static void Reset() => (_doneCallback, _coTimeOut) = (null, null);

        static void _ShowInterstitial(string placement, Action? doneCallback)
        {
            Print("Begin.", placement);
            if (HasNoAds || IsOnSkippedCheat)
            {
                Print(HasNoAds ? "End. Has No ads." : "End. Is on skipped cheat.", placement);
                doneCallback?.Invoke();
                return;
            }

            _doneCallback = doneCallback;
            App.SwapCoroutine(ref _coTimeOut, Co_TimeOut());
            AdsHelper_Paused.SetLock(AdsHelper_Paused.ELockPlacement.AdsInterstitial, true);
            AdManager.ShowInterstitialByCondition(Close, placement);
            Print("End.", placement);
        }

        static async Steps Co_TimeOut()
        {
            await Yielders.WaitForSeconds(TimeOutSeconds);
            Close();
        }

        static void Close()
        {
            App.ReleaseCoroutine(ref _coTimeOut);
            AdsHelper_Paused.SetLock(AdsHelper_Paused.ELockPlacement.AdsInterstitial, false);
            Interlocked.Exchange(ref _doneCallback, null)?.Invoke();
        }

        static void Print(string step, string placement) =>
            PrintLog(ELogClassName.Interstitial, nameof(_ShowInterstitial), $"{step} placement: {placement}");
    }
}
