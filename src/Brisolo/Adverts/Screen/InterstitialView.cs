/*
 * Builds a card with a picture and a gauge, then at each opening picks a picture at random and
 * empties the gauge, which only displays the time and closes nothing itself.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A short break before an interstitial, with one of a few pictures. The game stands still behind it.</summary>
public sealed class InterstitialView : Window
{
    const float PictureSize = 220;
    const float BreakSeconds = 3;

    static readonly string[] Variants = ["IconCoffee", "IconDonut", "IconIcecream"];

    Image picture = null!;
    Slider SL_InterstitialButtonGauge = null!;

    protected override void Build()
    {
        SceneObject card = AddFrame(LocaleKey.Ad_Break.Locale(), width: 480).AddCard("Break");
        picture = card.AddPicture("Treat", Variants[0], PictureSize);
        SL_InterstitialButtonGauge = card.AddGauge("Time");
        SL_InterstitialButtonGauge.Object.Wide().GetOrAdd<UiRect>().Sized(0, TextSizes.Body);
    }

    protected override void OnOpen() => (picture.Picture, SL_InterstitialButtonGauge.Value) = (Content.Pictures.Get(Dice.Pick(Variants)), 0);

    /// <summary>
    /// Unscaled time keeps the gauge moving while the game stands still; a frame of 0.03 seconds
    /// adds 0.01.
    /// </summary>
    protected override void OnFrame() => SL_InterstitialButtonGauge.Value += Clock.UnscaledDelta / BreakSeconds;
}
