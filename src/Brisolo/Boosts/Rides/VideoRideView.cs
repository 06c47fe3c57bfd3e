/*
 * Offers the ride for a video: BoostVideo gets uiManager's method as callback, which starts the
 * segway trial and closes this window.
 */
using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>Another trial, for a video.</summary>
public sealed class VideoRideView : RideView
{
    protected override OfferButton AddTakeButton(SceneObject body) => OfferButton.ForVideo(body, "RideADButton");

    protected override void OnOpen() => Show(gameManager.BoostTime);

    protected override void Take() => BoostVideo.Show(EPlacement.boost_floor, uiManager.SegwayADExperienceNoAds);
}
