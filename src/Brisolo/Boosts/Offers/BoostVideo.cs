using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>The video for which a gift, a boost, a ride or a slot is had.</summary>
static class BoostVideo
{
    /// <summary>Nothing is locked while it plays, so one that is not watched leaves the offer as it was.</summary>
    internal static void Show(EPlacement placement, Action grant) => AdsHelper.RewardedVideo.Show(placement, "", _ =>
    {
        grant();
        gameManager.CompleteRewardAd();
        VirtualJoystick.Instance?.JoystickClear();
    });
}
