/*
 * Shows a level's gains and rewards and hands the player's choice to callbacks. Build creates
 * lists and buttons, Init stores the callbacks, and Refresh fills the window and decides which
 * buttons show. The window pays out nothing itself: each button only calls its action. ShowEffect
 * works on the currency cards of the last Refresh, so it has to come after it.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Celebrates a new star level: the star itself, what came into the purses, and what opens now. The very first time the
/// player gets twice as much for nothing; later a video or some jewels double it.
/// </summary>
public sealed class StarLevelUpView : Window
{
    const float StarSize = 200;
    const int Icons = 5;

    Label TMP_Level = null!;
    ViewList<CurrencyRewardView> _currencyRewardViewList = null!;
    ViewList<StarLevelUpRewardView> _starLevelUpRewardViewList = null!;
    OfferButton BTN_GetButton = null!, BTN_AdButton = null!, BTN_Jewel = null!, BTN_Close = null!;
    Action? _doubleAction, _leaveAction, _closeAction;
    Action<bool>? _doubleAdAction;

    /// <summary>
    /// <paramref name="leaveAction"/> is called when the player takes it as it is, <paramref name="closeAction"/> however the
    /// window closes; <paramref name="doubleAdAction"/> is told whether it is for a video.
    /// </summary>
    public void Init(Action doubleAction, Action<bool> doubleAdAction, Action leaveAction, Action closeAction) =>
        (_doubleAction, _doubleAdAction, _leaveAction, _closeAction) = (doubleAction, doubleAdAction, leaveAction, closeAction);

    /// <summary>
    /// The very first time only BTN_GetButton shows. Later BTN_Close shows, with the jewel offer if
    /// the level can be doubled, and the video offer if a video is ready as well.
    /// </summary>
    public void Refresh(LevelUp level, bool isVideoReady)
    {
        // Levels count from 0 in the data and from 1 on the screen: level 0 reads 1.
        TMP_Level.Text = $"{level.Level + 1}";
        _currencyRewardViewList.Show(level.Gains, static (card, gain) => card.Init(gain.Currency, gain.Amount));
        _starLevelUpRewardViewList.Show(level.Rewards, static (card, reward) => card.Init(reward));

        string once = GainsOf(level, times: 1), twice = GainsOf(level, times: 2);
        BTN_GetButton.Show(twice, level.IsVeryFirst);
        bool isOffered = !level.IsVeryFirst && level.CanBeDoubled;
        BTN_AdButton.Show(twice, isOffered && isVideoReady);
        BTN_Jewel.Show(twice, isOffered);
        BTN_Close.Show(once, !level.IsVeryFirst);
        // BTN_Close is hidden the very first time, so the button that closes has to be the one on
        // show.
        CloseButton = (level.IsVeryFirst ? BTN_GetButton : BTN_Close).Button;
    }

    /// <summary>Sends icons from each currency's card to where it is counted.</summary>
    public void ShowEffect(bool isDouble)
    {
        foreach (CurrencyRewardView card in _currencyRewardViewList.Shown)
        {
            // A currency whose counter has no effect, or a switched-off one, is passed over.
            // Others send 5 icons, or 10 when doubled.
            if (uiManager.BoxOf(card.CurrencyType).Fx is { Object.Active: true } effector)
                effector.Play(isDouble ? 2 * Icons : Icons, spreadPoint: card.Object);
        }

        soundManager.PlayFX(SoundId.GetMoney);
    }

    public override void FillWithSample() => Refresh(LevelUp.Now(0, StarLevelHelper.RowOf(0, 3)!), isVideoReady: true);

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.STAR_LEVEL_UP.Locale(), "RibbonRed", hasCross: false, width: 600);
        Frame!.AddCelebration();
        // Sets TMP_Level, which Refresh and OnOpen rely on.
        AddStar(body.AddBox("Honour").Sized(StarSize, StarSize).Object);
        _currencyRewardViewList = new(body.AddRow("Currencies"), CurrencyRewardView.Build);
        _starLevelUpRewardViewList = new(body.AddGrid("Rewards", StarLevelUpRewardView.Size.X, StarLevelUpRewardView.Size.Y), StarLevelUpRewardView.Build);

        BTN_GetButton = OfferButton.Free(body, "GetButton");
        BTN_AdButton = OfferButton.ForVideo(body, "AdButton");
        BTN_Jewel = OfferButton.ForJewels(body, "JewelButton", GameManager.AD_JEWEL_USE_VALUE);
        BTN_Close = OfferButton.Free(body, "CloseButton");
        // The handlers look up the actions when pressed, so Init may come after Build, and an
        // action not set does nothing. These three don't close the window; that is left to the
        // action.
        BTN_GetButton.Button.Clicked += () => _doubleAction?.Invoke();
        BTN_AdButton.Button.Clicked += () => _doubleAdAction?.Invoke(true);
        BTN_Jewel.Button.Clicked += () => _doubleAdAction?.Invoke(false);
        // The leave action is attached ahead of Close, and Close leads to the close action in
        // OnClose.
        CloseButton = BTN_Close.Button.OnClick(() => _leaveAction?.Invoke()).OnClick(Close);
    }

    protected override void OnOpen()
    {
        soundManager.PlayFX(SoundId.Upgrade);
        // The label's parent is the large star's picture, so star and number pop up together.
        TMP_Level.Object.Parent!.PopUp(0.6f).RealTime().Id(Kit.TweenId);
    }

    protected override void OnClose() => _closeAction?.Invoke();

    /// <summary>
    /// Joins a heading and each gain times the factor: for a gain of 50, twice reads ×2 and then
    /// the amount of 100, while once starts with the word for taking it.
    /// </summary>
    static string GainsOf(LevelUp level, int times) =>
        (times > 1 ? $"×{times}" : LocaleKey.Get.Locale())
        + string.Concat(level.Gains.Select(gain => $"  {Amounts.Of(gain.Currency, times * gain.Amount)}"));

    void AddStar(SceneObject place)
    {
        place.AddPicture("Glow", "Glow", 1.7f * StarSize).Color = Inks.Yellow.WithAlpha(0.7f);
        // The small stars stand 0.76 × 200 = 152 units left and right of the middle, tilted 18
        // degrees in opposite directions. They are added before the large star, which therefore
        // lies over them.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            UiRect small = place.AddPicture("SmallStar", "IconStar", 0.42f * StarSize).Rect.Pin(Anchor.Center, side * 0.76f * StarSize, -0.14f * StarSize);
            small.Object.LocalAngles = new Vector3(0, 0, side * -18);
        }

        TMP_Level = place.AddPicture("Star", "IconStar", 1.1f * StarSize).Object.AddText("Level", "", 84).Rimmed(Inks.Deep(Inks.Yellow), 7);
    }
}
