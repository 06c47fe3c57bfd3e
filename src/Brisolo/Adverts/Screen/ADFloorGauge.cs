/*
 * Shows on a ring over a pad whether its offer costs jewels or a video. Build makes the parts, and
 * Refresh picks icon and colour whenever the view is enabled or the jewels change.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>The time that is left of a pad's offer, around what it is had for.</summary>
public sealed class ADFloorGauge : ObjectGauge
{
    const float RingSize = 84;
    const float IconSize = 48;

    static readonly Vector3 OverPlate = new(0, 0.55f, 0);

    /// <summary>The marks of an advert, and of jewels.</summary>
    public SceneObject[] GO_Icons = [];

    public static ADFloorGauge Build(SceneObject parent)
    {
        SceneObject place = parent.AddWorldCanvas("ADFloorGauge", OverPlate);
        return place.Add<ADFloorGauge>(view =>
        {
            view.gaugeObject = place;
            view.gauge = place.AddRing("Ring", Inks.Blue, RingSize);
            // Refresh relies on this order: advert first, jewel second.
            view.GO_Icons = [place.AddPicture("Advert", "IconAd", IconSize).Object, place.AddPicture("Jewel", "IconJewel", IconSize).Object];
        });
    }

    public void Refresh()
    {
        bool hasEnough = AdvertOrJewels.HasEnoughJewels;
        (GO_Icons[0].Active, GO_Icons[1].Active) = (!hasEnough, hasEnough);
        gauge.Color = hasEnough ? Inks.Pink : Inks.Blue;
    }

    protected override void OnWake() => gameManager.JewelChange += Refresh;

    protected override void OnEnable() => Refresh();

    /// <summary>
    /// Ends what OnWake began, or the event would go on calling a destroyed view. The manager may
    /// already be gone by then.
    /// </summary>
    protected override void OnDestroy() => gameManager?.JewelChange -= Refresh;
}
