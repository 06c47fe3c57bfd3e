/*
 * Builds the screen's objects and hands them to MyLoginScene, which holds the state and decides
 * what shows. Taps on the login button, the consent box and the two links go to that scene's
 * methods. Its OnStart sets which parts are visible at first, so everything is built here without
 * regard to that.
 */
namespace Rv;

/// <summary>How <see cref="MyLoginScene"/> looks: a card in front of the shop. It comes before the tables are loaded, so its texts stand here.</summary>
public static class ConsentScreen
{
    const float CardWidth = 600;
    const float CardBottom = ShopFront.CounterHeight + 190;     // over the cook's hat
    const float BoxSize = 60;
    const float LinkWidth = 190;
    const float LinkHeight = 64;

    /// <summary>
    /// The fields are filled inside the setup callback because the scene relies on them itself:
    /// OnWake reads IsFirstLogin, and OnStart switches the objects.
    /// </summary>
    public static MyLoginScene Build(bool isFirstLogin) => Kit.AddScreen("Consent").Add<MyLoginScene>(scene =>
    {
        SceneObject screen = scene.Object;
        scene.IsFirstLogin = isFirstLogin;
        ShopFront.Build(screen);
        Title.Build(screen);
        AddTestersCorner(screen, Anchor.BottomLeft).Add<MultiTap5Button>();
        AddTestersCorner(screen, Anchor.BottomRight).Add<MarketingDebugButton>();

        scene.Bg = screen.AddCard("Card", "PanelCream").GetOrAdd<UiRect>().Pin(Anchor.Bottom, 0, CardBottom).Sized(CardWidth, 0).Object;
        scene.Bg.Get<RowLayout>()!.Padding = new Padding(30);
        scene.loginBtns = scene.Bg.AddColumn("Login");
        AddConsent(scene.loginBtns.AddRow("Consent", gap: Layouts.Gap / 2), scene);
        scene.loginBtns.AddButton("LoginButton", ButtonColor.Green, "登入").OnClick(() => scene.LoginBtnClick(isWx: false));

        // This notice and "Entering" are pinned to the same spot, so only one may show at a time.
        // OnStart hides both, and a successful login hides this one before it shows the other.
        scene.tip = AddNotice(screen, "Tip", "");
        scene.msgTipTxt = scene.tip.GetInChildren<Label>(includeHidden: true)!;
        scene.enterGameTxt = AddNotice(screen, "Entering", "準備開店中…");
    });

    static void AddConsent(SceneObject row, MyLoginScene scene)
    {
        Button box = row.AddButton("ConsentButton", ButtonColor.White, BoxSize, LinkHeight).OnClick(scene.ClickDuiGou);
        // The tick is a separate picture on the box, 0.75 * 60 = 45 wide, so that ClickDuiGou can
        // switch it without touching the button.
        scene.duigouImg = box.Face!.AddPicture("Tick", "IconTicked", 0.75f * BoxSize).Object;
        row.AddLabel("Text", "我同意", TextSizes.Small);
        row.AddButton("UserAgreementButton", ButtonColor.White, "使用者條款", width: LinkWidth, height: LinkHeight).OnClick(scene.ClickYHYX);
        row.AddButton("PrivacyPolicyButton", ButtonColor.White, "隱私權政策", width: LinkWidth, height: LinkHeight).OnClick(scene.ClickYSZC);
    }

    /// <summary>
    /// Returns the whole pill, so that switching it off hides the text too; the label is its child.
    /// </summary>
    static SceneObject AddNotice(SceneObject screen, string name, string text)
    {
        SceneObject pill = screen.AddPanel(name, "Pill").Rect.Pin(Anchor.Bottom, 0, 84).Sized(CardWidth, LinkHeight).Object;
        pill.AddText("Text", text);
        return pill;
    }

    /// <summary>Nothing shows there, but it can be tapped.</summary>
    static SceneObject AddTestersCorner(SceneObject screen, Anchor corner) =>
        screen.AddGround("TestersCorner", Color.Clear).Rect.Pin(corner).Sized(BoxSize, BoxSize).Object;
}
