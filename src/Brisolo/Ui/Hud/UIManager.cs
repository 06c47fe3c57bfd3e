using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Game.Tutorial;

namespace Brisolo;

/// <summary>The front of everything that lies over the restaurant. It puts the parts up and forwards to them; they hold the state.</summary>
public sealed partial class UIManager : Singleton<UIManager>, ITellsState
{
    /// <summary>Where features add their buttons and icons.</summary>
    public HudPlaces Places { get; private set; } = null!;

    /// <summary>The star bar. Whoever counts the stars feeds it.</summary>
    public StarProgressUI ProgressUI { get; private set; } = null!;

    public StageProgressUI StageProgressUI { get; private set; } = null!;

    public OnlineReward OnlineReward { get; private set; } = null!;

    /// <summary>Shows or hides all of it but the windows; if asked to, the joystick too.</summary>
    public void ActiveUICanvasGroup(bool isActive, bool isOnOffJoystick) => Places.Show(isActive, isOnOffJoystick);

    public void OnlineRewardUIOpen() => OnlineReward.Offer();

    protected override void OnWake()
    {
        Singletons.uiManager = Instance;
        Places = new HudPlaces(Object);
        Counters = CurrencyCounters.Build(Places.Purses);
        SaveSign.Build(Places.Purses);
        ProgressUI = StarProgressUI.Build(Places.Edges);
        StageProgressUI = StageProgressUI.Build(Places.Edges);
        _guideText = GuideText.Build(Places.Edges);
        OnlineReward = Object.Add<OnlineReward>();
        _focusGoalButton = Places.Left.AddHudButton("FocusGoalButton", "IconFlag", static () => gameManager.FocusGoalButton());
        CloseFocusGoalButton();
        FeatureButtons = new FeatureButtons(Places.Right);
        Windows = WindowStack.Build(Object);
        Windows.AllClosed += JewelGuide.ReleaseJewels;
        PopupView = new PopupView(Windows);
        TransitionManager.Build(Object);
    }

    protected override void OnStart() => followCamera.AddCover(
        static () => TutorialManager.IsPlaying || gameManager.StageSwitch.IsSwitching || transitionManager.isTransitioning);

    void ITellsState.TellState(JsonObject state) =>
        state["popups"] = new JsonArray([.. Windows.Shown.Select(static window => window.Object.Name)]);
}
