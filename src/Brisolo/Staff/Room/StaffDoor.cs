using Game.Staff;
using Game.Tutorial;

namespace Game.StaffRoom;

/// <summary>The ways into the staff screen and out of it, and its button at the edge of the screen, which comes with the staff office.</summary>
public sealed class StaffDoor : IFeature
{
    public const string ButtonName = "StaffRoomButton";

    SceneObject? hrRoomButton;
    SceneObject? redDot;
    Routine? waitingForOffice;

    static SceneObject? Office => gameManager.CurStage.GetHrOpenArea(out HRUpgradeAreaOpenArea? pad) ? pad.hrUpgradeArea.Object : null;

    static EPopupView Popup => StaffManager.IsOn ? EPopupView.STAFF : EPopupView.STAFF_ROOM;

    static bool HasScreen => gameManager.ABStaffRoom > 0 && !gameManager.IsEventStage();

    static bool IsTutorial => TutorialManager.IsPlayingType(ETutorialType.StaffRoom);

    /// <summary>A blocked wish is forgotten, and <paramref name="complete"/> is not called.</summary>
    public static void Open(bool isForceOpen, bool behindDoors, Action? complete)
    {
        if (HasScreen && Common.Helper.ShowEnable(isForceOpen, IsTutorial))
            TransitionManager.Pass(behindDoors, () => uiManager.PopupView.Open(Popup, isStack: true, complete: complete));
    }

    public static void Close(bool behindDoors, Action? complete) => TransitionManager.Pass(behindDoors, () =>
    {
        uiManager.PopupView.Close(Popup);
        complete?.Invoke();
    });

    /// <summary>Shows or hides the button. Unless it is only restored, it pops in.</summary>
    public void ShowButton(bool isShown, bool isLoadReward)
    {
        hrRoomButton ??= uiManager.Places.Left.AddHudButton(ButtonName, "IconStaff", static () => uiManager.StaffUIOpen(isForceOpen: false)).Object;
        redDot ??= hrRoomButton.AddRedDot();
        hrRoomButton.Active = isShown && HasScreen;
        if (!isLoadReward && hrRoomButton.Active)
            uiManager.ShowBtn(hrRoomButton.Get<UiRect>()!);
        if (hrRoomButton.Active && gameManager.ABStaffRoom == Switches.StaffRoom)
            TutorialManager.StartWhenFree(ETutorialType.StaffRoom);
        RedDotCheck();
    }

    /// <summary>The dot says that the next one in turn can be paid for; where staff is drawn, that there is a reason to look.</summary>
    public void RedDotCheck()
    {
        IReadOnlyList<StaffRoomInst> staff = StaffRoomManager.CurStageStaff;
        int next = 0;
        while (next < staff.Count && staff[next].IsUnlock)
            next++;
        redDot?.Active = StaffManager.IsOn ? StaffManager.HasNews : next < staff.Count && StaffPrices.CanAfford(staff[next]);
    }

    void IFeature.Load()
    {
        gameManager.MoneyChange += RedDotCheck;
        gameManager.JewelChange += RedDotCheck;
        gameManager.TokenChange += RedDotCheck;
    }

    void IFeature.OpenStage()
    {
        if (Office is { ActiveInHierarchy: false } office)
            waitingForOffice = gameManager.StartRoutine(WaitFor(office));
    }

    void IFeature.LeaveStage()
    {
        waitingForOffice?.Stop();
        hrRoomButton?.Active = false;
    }

    static async Steps WaitFor(SceneObject office)
    {
        while (!office.ActiveInHierarchy)
            await Wait.NextFrame;
        gameManager.ActiveHrRoomButton(isLoadReward: false);
        StaffRoomManager.StaffUpdate(init: false);
    }
}
