/*
 * Creates the window's scene objects once and keeps those that are filled later in fields. The
 * static Build makes a switched-off screen, registers it with the popup view and adds the
 * component, whose own Build then lays out panel, rays, star, rows and buttons. The panel comes
 * first, as the rest is placed in it or ordered by it.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The window's parts: a large star over rays of light, a row of currencies, a row of what opens, and the buttons.</summary>
public sealed partial class StarLevelUpView
{
    const float Width = 600;
    const float Height = 700;
    const float ButtonHeight = 92;
    const float SecondsForRound = 24;           // of the rays behind the window

    CanvasGroup window = null!;
    SceneObject panel = null!;
    Label TMP_Level = null!;
    SceneObject TR_CurrencyRewardParent = null!;
    SceneObject TR_StarLevelRewardParent = null!;

    public static StarLevelUpView Build(SceneObject layer)
    {
        // The screen is switched off before anything is put into it, so the half-built window
        // isn't seen.
        SceneObject screen = layer.AddBox("StarLevelUpView").Stretch().Object;
        screen.Active = false;
        Ui.PopupView.Add(screen);
        return screen.Add<StarLevelUpView>(view => view.Build());
    }

    void Build()
    {
        window = Object.Add<CanvasGroup>();
        panel = Object.AddPopup(LocaleKey.STAR_LEVEL_UP.Locale(), Width, Height, "RibbonRed");
        Image rays = Object.AddPicture("Rays", "Rays", 1500);
        rays.Color = Inks.Yellow.WithAlpha(0.35f);
        // Taking the panel's place among the siblings pushes the panel one further, which puts the
        // rays behind it.
        rays.Object.SiblingIndex = panel.SiblingIndex;
        // A full turn in 24 seconds is 15 degrees a second. Linear easing keeps that speed even
        // where one round of the loop meets the next.
        rays.Object.TweenSpin(new Vector3(0, 0, 360), SecondsForRound).Ease(Ease.Linear).Loop().RealTime().Id(Kit.TweenId);

        UiRect star = panel.AddPicture("Star", "IconStar", 210).Rect.Pin(Anchor.Top, 0, 62);
        TMP_Level = star.Object.AddText("Level", "", 84).Rimmed(Inks.Deep(Inks.Yellow), 7);
        TR_CurrencyRewardParent = AddRow("Currencies", fromTop: 296);
        TR_StarLevelRewardParent = AddRow("Rewards", fromTop: 386);

        // All four buttons with their gaps would take 894 units, more than the panel's 600.
        // Without GetButton it is 170 + 200 + 150 + 2 × 18 = 556, which fits.
        SceneObject buttons = panel.AddBox("Buttons").Band(Anchor.Bottom, 34, ButtonHeight).Object;
        buttons.Add<RowLayout>().Spacing = 18;
        BTN_GetButton = buttons.AddButton("GetButton", ButtonColor.Green, 320, ButtonHeight);
        BTN_GetButton.Write($"{LocaleKey.Get.Locale()} ×2", 38);
        BTN_Close = buttons.AddButton("CloseButton", ButtonColor.White, 170, ButtonHeight);
        BTN_Close.Write(LocaleKey.Get.Locale(), 34);
        BTN_Jewel = buttons.AddButton("JewelButton", ButtonColor.Green, 200, ButtonHeight);
        BTN_Jewel.Write($"×2  <sprite=Picture/IconJewel>{GameManager.AD_JEWEL_USE_VALUE}", 34);
        BTN_AdButton = buttons.AddButton("AdButton", ButtonColor.Blue, 150, ButtonHeight);
        BTN_AdButton.Write("×2", 34, "IconAd");
    }

    /// <summary>
    /// Needs the panel. Cards hang from the top of a band 180 high; as the second row starts only
    /// 90 below the first, the bands overlap, and aligning to the top keeps their contents apart as
    /// long as the upper cards are low enough.
    /// </summary>
    SceneObject AddRow(string name, float fromTop)
    {
        SceneObject row = panel.AddBox(name).Band(Anchor.Top, fromTop, 180).Object;
        row.Add<RowLayout>(line => (line.Spacing, line.Align) = (14, Anchor.Top));
        return row;
    }
}
