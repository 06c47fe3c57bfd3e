using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Celebrates a new star level: the star itself, what came into the purses, and what opens now. The very first time the
/// player gets twice as much for nothing; later a video or some jewels double it.
/// </summary>
public sealed class StarLevelUpView : Component
{
    const float Width = 600;
    const float Height = 700;
    const float SecondsForRound = 24;           // of the rays behind the window
    const float ManyRewards = 4;
    const float SmallScale = 0.8f;
    const int Icons = 5;

    CanvasGroup window = null!;
    SceneObject panel = null!;
    Label TMP_Level = null!;
    SceneObject TR_CurrencyRewardParent = null!;
    SceneObject TR_StarLevelRewardParent = null!;

    readonly List<CurrencyRewardView> _currencyRewardViewList = [];
    readonly List<StarLevelUpRewardView> _starLevelUpRewardViewList = [];

    public Button BTN_GetButton { get; private set; } = null!;

    public Button BTN_AdButton { get; private set; } = null!;

    public Button BTN_Jewel { get; private set; } = null!;

    public Button BTN_Close { get; private set; } = null!;

    static UIManager Ui => Singletons.uiManager;

    public static StarLevelUpView Build(SceneObject layer)
    {
        SceneObject screen = layer.AddBox("StarLevelUpView").Stretch().Object;
        screen.Active = false;
        Ui.PopupView.Add(screen);
        return screen.Add<StarLevelUpView>(view => view.Build());
    }

    /// <summary>Whoever presses a button is done with the window. Buttons without an action don't show.</summary>
    public void Open(LevelUp level, Action? get, Action? watch, Action payJewels, Action close)
    {
        TMP_Level.Text = $"{level.Level + 1}";
        Fill(_currencyRewardViewList, TR_CurrencyRewardParent, level.Currencies, CurrencyRewardView.Build, static (line, reward) => line.Init(reward.Currency, reward.Value * UnitOf(reward.Currency)));
        Fill(_starLevelUpRewardViewList, TR_StarLevelRewardParent, level.Rewards, StarLevelUpRewardView.Build, static (card, reward) => card.Init(reward));
        TR_StarLevelRewardParent.LocalScale = new Vector3(level.Rewards.Count() < ManyRewards ? 1 : SmallScale);

        Bind(BTN_GetButton, get);
        Bind(BTN_AdButton, get == null ? watch : null);
        Bind(BTN_Jewel, get == null ? payJewels : null);
        Bind(BTN_Close, get == null ? close : null);
        Singletons.soundManager.PlayFX(SoundId.Upgrade);
        Ui.OpenPopup(window, panel);
    }

    public void Close(bool isDouble)
    {
        foreach (CurrencyRewardView line in _currencyRewardViewList.Where(static line => line.Object.Active))
            Fly(line, isDouble ? 2 * Icons : Icons);
        Singletons.soundManager.PlayFX(SoundId.GetMoney);
        Ui.ClosePopup(window, panel);
    }

    static int UnitOf(ECurrencyType currency) => currency is ECurrencyType.Money or ECurrencyType.Money_Event ? UIManager.MoneyUnit : 1;

    /// <summary>Sends icons from a line to where its currency is counted.</summary>
    static void Fly(CurrencyRewardView line, int icons)
    {
        CustomeCurrencyEffector effector = line.CurrencyType switch
        {
            ECurrencyType.Jewel => Ui.JewelEffector,
            ECurrencyType.Token => Ui.TokenEffector,
            ECurrencyType.Money_Event => Ui.EventMoneyEffector,
            _ => Ui.MoneyEffector,
        };
        if (effector.Object.Active)
            effector.Play(icons, spreadPoint: line.Object);
    }

    void Build()
    {
        window = Object.Add<CanvasGroup>();
        panel = Object.AddPopup(LocaleKey.STAR_LEVEL_UP.Locale(), Width, Height, "RibbonRed");
        Image rays = Object.AddPicture("Rays", "Rays", 1500);
        rays.Color = Inks.Yellow.WithAlpha(0.35f);
        rays.Object.SiblingIndex = panel.SiblingIndex;
        rays.Object.TweenSpin(new Vector3(0, 0, 360), SecondsForRound).Ease(Ease.Linear).Loop().RealTime().Id(Kit.TweenId);

        UiRect star = panel.AddPicture("Star", "IconStar", 210).Rect.Pin(Anchor.Top, 0, 62);
        TMP_Level = star.Object.AddText("Level", "", 84).Rimmed(Inks.Deep(Inks.Yellow), 7);
        TR_CurrencyRewardParent = AddRow("Currencies", fromTop: 296);
        TR_StarLevelRewardParent = AddRow("Rewards", fromTop: 386);

        BTN_GetButton = AddButton("GetButton", ButtonColor.Green, 0, 320);
        BTN_GetButton.Write($"{LocaleKey.Get.Locale()} ×2", 38);
        BTN_Close = AddButton("CloseButton", ButtonColor.White, -150, 230);
        BTN_Close.Write(LocaleKey.Get.Locale(), 34);
        BTN_Jewel = AddButton("JewelButton", ButtonColor.Green, 130, 270);
        BTN_Jewel.Write($"×2   {GameManager.AD_JEWEL_USE_VALUE}", 34, "IconJewel");
        BTN_AdButton = AddButton("AdButton", ButtonColor.Blue, 130, 270);
        BTN_AdButton.Write("×2", 34, "IconAd");
    }

    SceneObject AddRow(string name, float fromTop)
    {
        SceneObject row = panel.AddBox(name).Band(Anchor.Top, fromTop, 180).Object;
        row.Add<RowLayout>(line => (line.Spacing, line.Align) = (14, Anchor.Top));
        return row;
    }

    Button AddButton(string name, ButtonColor color, float x, float width)
    {
        Button button = panel.AddButton(name, color, width, 92);
        button.Object.Get<UiRect>()!.Pin(Anchor.Bottom, x, 34);
        return button;
    }

    static void Bind(Button button, Action? pressed)
    {
        button.Object.Active = pressed != null;
        button.ClearClicked();
        button.Clicked += pressed;
    }

    static void Fill<TView, TReward>(List<TView> views, SceneObject parent, IEnumerable<TReward> rewards, Func<SceneObject, TView> build, Action<TView, TReward> show)
        where TView : Component
    {
        int shown = 0;
        foreach (TReward reward in rewards)
        {
            if (shown == views.Count)
                views.Add(build(parent));
            views[shown].Object.Active = true;
            show(views[shown++], reward);
        }

        foreach (TView unused in views.Skip(shown))
            unused.Object.Active = false;
    }
}
