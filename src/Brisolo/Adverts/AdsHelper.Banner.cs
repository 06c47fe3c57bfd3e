/*
 * Keeps flags in front of AdManager's banner, so that it is loaded once and hidden only while
 * shown. Load must come before Show, which otherwise logs an error and does nothing. The flags
 * record what was asked for, not what AdManager achieved.
 */
using Vantrel.Ads;

namespace Vantrel.Liftdeck.Ads;

public static partial class AdsHelper
{
    /// <summary>Our own banner. It is loaded once for the whole run, then shown and hidden.</summary>
    public static class Banner
    {
        public static bool IsLoaded { get; private set; }

        public static bool IsVisibled { get; private set; }

        public static EBannerPosition BannerPositionEnum { get; private set; } = EBannerPosition.Bottom;

        public static void Load(EBannerPosition bannerPosition)
        {
            // A later Load with another position changes nothing, BannerPositionEnum included.
            if (IsLoaded)
                return;
            (IsLoaded, BannerPositionEnum) = (true, bannerPosition);
            AdManager.LoadBanner(bannerPosition == EBannerPosition.Bottom ? AdManager.BannerPosiiton.BOTTOM : AdManager.BannerPosiiton.TOP);
        }

        public static void Show()
        {
            if (!IsLoaded)
            {
                Log.Error("[AdsHelper_Banner.Show] 초기화 되지 않았습니다. 초기화를 먼저 진행하세요.");
                return;
            }

            IsVisibled = true;
            AdManager.ShowBanner();
        }

        public static void Hide()
        {
            if (!IsVisibled)
                return;
            IsVisibled = false;
            AdManager.HideBanner();
        }

        /// <summary>
        /// Clears the flags alone; the next Load asks AdManager for a banner again.
        /// </summary>
        internal static void Reset() => (IsLoaded, IsVisibled, BannerPositionEnum) = (false, false, EBannerPosition.Bottom);
    }
}
