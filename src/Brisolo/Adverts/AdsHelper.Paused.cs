/*
 * Asks AppOpenAdManager for an advert when the player returns after at least Interval seconds and
 * no lock is held. Init reads the switches once and, if enabled, adds a PausedAdController that
 * outlives scene changes and gets the focus events. Other advert code sets a lock through SetLock
 * before it takes the player away and releases it afterwards.
 */
using Vantrel.Ads;
using Vantrel.Core;
using Vantrel.Statics;

namespace Vantrel.Liftdeck.Ads;

public static partial class AdsHelper
{
    /// <summary>
    /// An advert for whoever comes back to the game, where a switch asks for it. Never after another advert or a purchase
    /// took him away.
    /// </summary>
    public static class AdsHelper_Paused
    {
        const float UsualInterval = 5;      // seconds

        static ELockPlacement _lockPlacements;

        [Flags]
        public enum ELockPlacement
        {
            None = 0,
            AdsInterstitial = 1,
            AdsRewardedVideo = 2,
            InAppPurchase = 4,
        }

        public static bool IsInited { get; private set; }

        public static bool IsEnabled { get; private set; }

        public static DateTime LastTimePaused { get; private set; }

        /// <summary>When such an advert was last asked for, or the last lock was released.</summary>
        public static DateTime LastTimeShown { get; private set; }

        /// <summary>Seconds that the player must have been away.</summary>
        public static float Interval { get; private set; } = UsualInterval;

        public static void Init()
        {
            if (IsInited)
                return;
            IsInited = true;
            LastTimePaused = LastTimeShown = Calendar.UtcNow;
            IsEnabled = RemoteConfig.PD_ON.RemoteConfigAsInt() == 1 && !User.NoAds;
            if (!IsEnabled)
                return;
            // An empty setting keeps UsualInterval.
            if (RemoteConfig.PD_INTERVAL.RemoteConfigAsString().Length > 0)
                Interval = RemoteConfig.PD_INTERVAL.RemoteConfigAsFloat();
            new SceneObject("PausedAd").Add<PausedAdController>().Object.KeepAcrossScenes();
        }

        public static void SetLock(ELockPlacement placement, bool lockStatus)
        {
            // Each placement is one bit, so locks overlap: AdsInterstitial and AdsRewardedVideo
            // together make 3, and releasing the video leaves 1, which still blocks. Taking the
            // same lock twice needs just one release.
            _lockPlacements = lockStatus ? _lockPlacements | placement : _lockPlacements & ~placement;
            if (!lockStatus && _lockPlacements == ELockPlacement.None)
                LastTimeShown = Calendar.UtcNow;
        }

        /// <summary>
        /// Leaves both times alone, as Init sets them anew.
        /// </summary>
        internal static void Reset() => (IsInited, IsEnabled, Interval, _lockPlacements) = (false, false, UsualInterval, ELockPlacement.None);

        sealed class PausedAdController : Component
        {
            protected override void OnFocus(bool focused)
            {
                // Checked again at every focus change, as adverts may be bought away after Init.
                if (User.NoAds)
                    return;
                if (!focused)
                {
                    // Being away is timed from here: with an Interval of 5, a return after 4
                    // seconds asks for nothing, one after 5 does.
                    LastTimePaused = Calendar.UtcNow;
                }
                else if ((Calendar.UtcNow - LastTimePaused).TotalSeconds >= Interval && _lockPlacements == ELockPlacement.None)
                {
                    AppOpenAdManager.Instance.ShowAdIfAvailable();
                    LastTimeShown = Calendar.UtcNow;
                }
            }
        }
    }
}
