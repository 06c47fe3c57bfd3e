/*
 * Builds the opening banner and takes it down again. Show returns the whole screen, which the
 * caller must keep and hand to Leave, since it has no time limit of its own.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.OnBoarding;

/// <summary>The name of the restaurant that opens, in large letters over the whole screen.</summary>
static class OpeningBanner
{
    const int OverEverything = 20;
    const float FromTop = 190;
    const float NameSize = 82;
    const float PopSeconds = 0.45f;
    const float LeaveSeconds = 0.25f;

    internal static SceneObject Show(string nameKey)
    {
        SceneObject screen = Kit.AddScreen("OpeningBanner", OverEverything);
        SceneObject sign = screen.AddBox("Sign").Pin(Anchor.Top, 0, FromTop).Sized(680, 230).Object;
        Image rays = sign.AddPicture("Rays", "Rays", 900);
        rays.Color = Color.White.WithAlpha(0.4f);
        // That is 22.5 degrees a second; the linear ease keeps the speed even where one turn
        // passes into the next.
        rays.Object.TweenSpin(new Vector3(0, 0, 360), 16).Ease(Ease.Linear).Loop();

        Label name = sign.AddText("Name", nameKey.Locale(), NameSize).Rimmed("#D8492F", 11);
        name.Shrinks = true;
        // Keeps the name clear of the ribbon, which takes the lowest 96 of the sign's 230.
        name.Rect.Stretch(bottom: 100);
        SceneObject ribbon = sign.AddPanel("Ribbon", "RibbonRed").Rect.Pin(Anchor.Bottom).Sized(380, 96).Object;
        ribbon.AddText("Words", LocaleKey.GRAND_OPENING.Locale(), 40).Rimmed(Inks.Deep(Inks.Coral), 4).Rect.Stretch(bottom: 16);

        name.Object.PopUp(PopSeconds);
        ribbon.PopUp(PopSeconds).Delay(PopSeconds / 2);
        return screen;
    }

    /// <summary>
    /// The scene calls this again when it ends, so null or a banner already destroyed is passed
    /// over.
    /// </summary>
    internal static void Leave(SceneObject? banner)
    {
        if (banner.Exists())
            banner.Find("Sign")!.TweenScale(0, LeaveSeconds).Ease(Ease.InBack).Id(Kit.TweenId).OnDone(banner.Destroy);
    }
}
