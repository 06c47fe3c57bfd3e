/*
 * Lays out the common offer sheet: a turning picture on a stand, the gain, the duration and one
 * button. Build takes the title and the button from the derived class and ties the button to Take.
 * Show then fills in the content and can be called again, but only after Build, which creates the
 * fields it writes to.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A sheet that shows a thing, what it gives and for how long, and one button. The cook may walk away from it at any time.</summary>
public abstract class OfferSheet : Window
{
    const float Width = 580;
    const float PictureSize = 200;
    const float GainSize = 58;
    const float SecondsForRound = 16;       // of the rays
    const float SecondsInMinute = 60;

    Image picture = null!;
    Label gain = null!, duration = null!;
    OfferButton take = null!;

    protected abstract string TitleKey { get; }

    /// <summary>
    /// Called from within Build, after the card is added, so a derived sheet can put more into the
    /// body, as FreeRideView does with its gauge.
    /// </summary>
    protected abstract OfferButton AddTakeButton(SceneObject body);

    /// <summary>
    /// Runs on a press. The sheet stays open unless the derived class closes it.
    /// </summary>
    protected abstract void Take();

    protected override void Build()
    {
        SceneObject body = AddFrame(TitleKey.Locale(), width: Width);
        SceneObject card = body.AddRowCard("Offer");
        SceneObject stand = card.AddPlate("Stand", PictureSize, Color.Mix(Inks.Purple, Color.White, 0.3f));
        stand.AddPicture("Rays", "Rays", PictureSize).Object.Spin(SecondsForRound);
        stand.AddPicture("Light", "Glow", PictureSize);
        picture = stand.AddPicture("Thing", "IconGift", 0.82f * PictureSize);
        SceneObject words = card.AddColumn("Words", Anchor.Center, Layouts.Gap / 4);
        gain = words.AddLabel("Gain", "", GainSize);
        duration = words.AddLabel("Duration", "", TextSizes.Heading).Soft();

        take = AddTakeButton(body);
        take.Button.OnClick(Take);
    }

    /// <param name="seconds">0 for what is kept.</param>
    protected void Show(string model, string gives, float seconds)
    {
        picture.Picture = GiftThings.PictureOf(model);
        gain.Text = gives;
        // A timed offer has just the word on its button; something kept has the gain there as
        // well.
        take.Show(seconds > 0 ? LocaleKey.Get.Locale() : $"{LocaleKey.Get.Locale()}  {gives}");
        duration.Object.Active = seconds > 0;
        // The division is in floats and written invariantly: 180 seconds read as 3, and 90 as 1.5.
        duration.Text = FormattableString.Invariant($"<sprite=Picture/IconClock> {seconds / SecondsInMinute} {LocaleKey.Boost_Timer.Locale()}");
    }

    protected static string WithIcon(BoostKind kind, string text) => $"<sprite=Picture/{kind.Icon}> {text}";
}
