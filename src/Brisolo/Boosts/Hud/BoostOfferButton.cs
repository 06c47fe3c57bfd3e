/*
 * Builds a hidden button for the boost column that, once its object is made active, offers
 * something until its gauge is empty. OnEnable refills the gauge, and OnFrame drains it and
 * switches the object off at zero, so activating the object is all it takes to start an offer. A
 * press only runs the callback and does not hide the button: for a boost, HudOffers.Give does that
 * after the video.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Offers a boost for a video. It comes in, shows its time running out, and leaves by itself.</summary>
public sealed class BoostOfferButton : Component
{
    const float adBoostUIRemainTimer = 15;      // seconds
    const float Width = 176;
    const float Height = 132;
    const float IconSize = 66;
    const float Margin = 10;
    const float AppearSeconds = 0.35f;

    Slider time = null!;

    internal static BoostOfferButton Build(SceneObject column, BoostKind kind) =>
        Build(column, kind.Name, kind.Icon, kind.PercentText, kind.TextKey,
            _ => BoostVideo.Show(kind.Placement, () => HudOffers.Give(kind)));

    internal static BoostOfferButton Build(
        SceneObject column, string boost, string icon, string gain, string textKey, Action<BoostOfferButton> pressed)
    {
        Button button = column.AddButton($"{boost}BoostADButton", ButtonColor.Blue, Width, Height);
        button.Object.Active = false;
        button.Object.Add<FadeOnTour>();
        SceneObject face = button.Face!;
        Color rim = Buttons.RimOf(ButtonColor.Blue);
        face.AddPicture("Icon", icon, IconSize).Rect.Pin(Anchor.TopLeft, Margin, Margin / 2);
        face.AddText("Gain", gain, TextSizes.Body).Rimmed(rim).Rect.Stretch(IconSize + Margin, Margin, Margin / 2, Height - IconSize - Margin);
        Label name = face.AddText("Name", textKey.Locale(), TextSizes.Small).Rimmed(rim);
        name.Shrinks = true;
        name.Rect.Stretch(Margin, IconSize + (Margin / 2), Margin, 2 * Margin);
        face.AddPicture("Video", "IconAd", 0.7f * IconSize).Rect.Pin(Anchor.TopRight, -1.6f * Margin, -1.6f * Margin);
        Slider time = face.AddGauge("Time");
        time.Object.GetOrAdd<UiRect>().Pin(Anchor.Bottom, 0, Margin / 2).Sized(Width - (3 * Margin), 1.6f * Margin);

        // The gauge is handed over while the component is being added, because OnEnable and
        // OnFrame both use it without a null check.
        BoostOfferButton offer = button.Object.Add<BoostOfferButton>(view => view.time = time);
        button.OnClick(() => pressed(offer));
        return offer;
    }

    protected override void OnEnable()
    {
        time.Value = 1;
        Object.PopUp(AppearSeconds).Id(Kit.TweenId);
    }

    /// <summary>
    /// A full gauge loses Delta / 15 a frame and so lasts 15 seconds. Time stands still only while
    /// a camera exists that is not following; without any camera it runs on.
    /// </summary>
    protected override void OnFrame()
    {
        // While the camera is away, it can't be pressed.
        if (followCamera.OrNull() is not { following: false })
            time.Value -= Clock.Delta / adBoostUIRemainTimer;
        // Switching off at zero also frees the rotation in HudOffers, which waits until no boost
        // button is active.
        Object.Active = time.Value > 0;
    }
}
