using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Game.Tutorial;

namespace Brisolo;

/// <summary>
/// What lies on the screen around the restaurant. It has a file for each subject; this one tells how the screen is put
/// up, hidden, and shown again.
/// </summary>
public sealed partial class UIManager : Singleton<UIManager>, ITellsState
{
    SceneObject hud = null!;
    CanvasGroup _uiCanvasGroup = null!;

    public PopupView PopupView { get; private set; } = null!;

    static GameManager Game => Singletons.gameManager;

    /// <summary>Shows or hides all of it but the windows; if asked to, the joystick too.</summary>
    public void ActiveUICanvasGroup(bool isActive, bool isOnOffJoystick)
    {
        (_uiCanvasGroup.Alpha, _uiCanvasGroup.BlocksPresses) = (isActive ? 1 : 0, isActive);
        if (!isOnOffJoystick)
            return;
        if (!isActive)
            VirtualJoystick.Instance?.JoystickClear();
        Singletons.Joystick?.Object.Active = isActive;
    }

    protected override void OnWake()
    {
        Singletons.uiManager = Instance;
        SceneObject screen = Kit.AddScreen("Hud", parent: Object);
        _uiCanvasGroup = screen.Add<CanvasGroup>();
        hud = screen.AddBox("Edges").Stretch().Object;
        hud.Add<SafeArea>();
        BuildCurrencies();
        BuildProgress();
        BuildGuide();
        BuildOnlineReward();
        BuildFocusGoalButton();
        PopupView = PopupView.Build(Object);
    }

    protected override void OnEnable() => FollowCurrencies();

    protected override void OnStart()
    {
        ShowCurrencies();
        Singletons.followCamera.AddCover(() => OpenPopupCount > 0 || PopupView.IsActiveAnyone);
        Singletons.followCamera.AddCover(static () => TutorialManager.IsPlaying);
    }

    protected override void OnFrame() => CountOnlineTime();

    protected override void OnDisable() => LeaveCurrencies();

    void ITellsState.TellState(JsonObject state) =>
        state["popups"] = new JsonArray([.. openPopups.Concat(PopupView.Shown).Distinct().Select(popup => popup.Name)]);
}
