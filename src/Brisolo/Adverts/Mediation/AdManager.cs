namespace Vantrel.Ads;

/// <summary>
/// Where an advert network of our own would be connected. There is none, so the answers are fixed: a video is always
/// ready and always fails, an interstitial is never ready and never closes by itself, a banner is never seen.
/// </summary>
public static class AdManager
{
    public enum Code
    {
        NONE,
        REWARED,
        SUCCESS,
        FAIL,
        CANCEL,
        LOAD_FAIL,
        TIME_OUT,
    }

    public enum BannerPosiiton
    {
        TOP,
        BOTTOM,
    }

    public static int CurrentAdCounter => 0;

    public static DateTime PrevTime => Calendar.UtcNow;

    public static bool IsRewardedAdReady() => true;

    public static void ShowRewardedVideo(Action<Code>? callback, string placement, bool waitUntilLoaded, float timeOut) => callback?.Invoke(Code.FAIL);

    public static bool IsInterstitialReady() => false;

    public static bool CheckInterstitial(int stage) => false;

    public static void ShowInterstitial(Action<bool>? callback, string placement, bool waitUntilLoaded, float timeOut) => callback?.Invoke(false);

    public static bool IsMRECReady() => false;

    public static void ShowInterstitialByCondition(Action callback, string placement)
    {
    }

    public static void LoadBanner(BannerPosiiton position)
    {
    }

    public static void ShowBanner()
    {
    }

    public static void HideBanner()
    {
    }
}
