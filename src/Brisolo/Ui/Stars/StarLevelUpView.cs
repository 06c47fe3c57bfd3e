using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Celebrates a new star level: the star itself, what came into the purses, and what opens now. The very first time the
/// player gets twice as much for nothing; later a video or some jewels double it. StarLevelUpView.Build.cs puts it up.
/// </summary>
public sealed partial class StarLevelUpView : Component
{
    const float ManyRewards = 4;
    const float SmallScale = 0.8f;
    const int Icons = 5;

    readonly List<CurrencyRewardView> _currencyRewardViewList = [];
    readonly List<StarLevelUpRewardView> _starLevelUpRewardViewList = [];

    public Button BTN_GetButton { get; private set; } = null!;

    public Button BTN_AdButton { get; private set; } = null!;

    public Button BTN_Jewel { get; private set; } = null!;

    public Button BTN_Close { get; private set; } = null!;

    static UIManager Ui => Singletons.uiManager;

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
        if (Ui.BoxOf(line.CurrencyType).Fx is { Object.Active: true } effector)
            effector.Play(icons, spreadPoint: line.Object);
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
