namespace Brisolo;

/// <summary>A phone order on the screen: the button that counts its time down, and the camera's way to the customer and back.</summary>
public sealed class PhoneOrderHud
{
    const float SecondsBeforeTutorial = 0.5f;

    /// <summary>Lifts the customer above the window.</summary>
    static readonly Vector3 TRIGGER_TARGET_OFFSET = new(0, -2.5f, 0);

    readonly char[] _phoneOrderTimeArray = [.. "00m 00s"];
    Button? button;
    Label caption = null!;
    SceneObject redDot = null!;

    /// <summary>The time has changed.</summary>
    public event Action? Ticked;

    /// <summary>Some food was handed over.</summary>
    public event Action? Changed;

    /// <summary>The camera has left the cook for the customer, and stays there until the window closes.</summary>
    public bool IsFocusUp { get; private set; }

    public ReadOnlySpan<char> Time => _phoneOrderTimeArray;

    static PhoneOrderManager Manager => phoneOrderManager;

    public void OpenButton()
    {
        button ??= BuildButton();
        button.Object.Active = redDot.Active = true;
        uiManager.ShowBtn(button.Object.GetOrAdd<UiRect>());
    }

    public void CloseButton() => button?.Object.Active = false;

    public void RefreshTimer(int seconds)
    {
        _phoneOrderTimeArray.AsSpan().TryWrite($"{seconds / 60:00}m {seconds % 60:00}s", out _);
        caption.Write(Time);
        Manager.Waiting?.PhoneOrder.Balloon?.RefreshTimer(Time);
        Ticked?.Invoke();
    }

    public void Refresh() => Changed?.Invoke();

    public void OpenPopup(bool isFocusUp)
    {
        if (IsFocusUp || uiManager.Windows.IsOpen<PhoneOrderPopupView>())
            return;
        Rv.AD.CloseHutui();
        if (isFocusUp && Manager.Waiting is { } guest)
        {
            IsFocusUp = true;
            followCamera.Focus(
                new FocusInfo(guest.Object) { TargetOffset = TRIGGER_TARGET_OFFSET, IsBack = false, CompleteAction = OpenAfterVisit });
        }
        else if (Manager.IsExistPhoneOrderAllStage)
        {
            uiManager.Windows.OpenWhenFree(WindowTable.Find(Manager.IsExistPhoneOrderAtCurrentStage ? EPopupView.PHONEORDER : EPopupView.PHONEORDER2)!);
        }
    }

    /// <summary>For a tutorial: only once the screen is free, and only with the camera's visit.</summary>
    public async Steps WaitFocusPhoneOrder(bool isFocusUp)
    {
        await WindowStack.UntilScreenIsFree;
        await Yielders.WaitForSeconds(SecondsBeforeTutorial);
        if (isFocusUp && Manager.Waiting != null)
            OpenPopup(isFocusUp);
    }

    /// <summary>Closes whichever window is open or on its way, and brings the camera back.</summary>
    public void ClosePopup()
    {
        if (IsFocusUp && FollowCamera.Player is { } cook)
            followCamera.Focus(new FocusInfo(cook) { IsBack = false, FocusTime = 0 });
        IsFocusUp = false;
        uiManager.Windows.Close<PhoneOrderPopupView>();
        uiManager.Windows.Close<PhoneOrderPopupView2>();
    }

    /// <summary>The player has looked at the order.</summary>
    internal void OnPopupClosed()
    {
        if (button != null)
            redDot.Active = false;
        ClosePopup();
    }

    internal void StageChangeToPhoneOrder() => EventDoor.Leave(() =>
    {
        // The order may have ended while the player was asked.
        if (Manager.IsExistPhoneOrderAllStage)
            gameManager.StageChange(Manager.CurrentPhoneOrderStageId, () => OpenPopup(isFocusUp: true));
        else
            WorldMapManager.LeaveEvent();
    });

    internal void LeaveStage()
    {
        IsFocusUp = false;
        ClosePopup();
    }

    void OpenAfterVisit()
    {
        if (IsFocusUp)
            uiManager.Windows.OpenWhenFree<PhoneOrderPopupView>();
    }

    Button BuildButton()
    {
        Button built = uiManager.Places.Left.AddHudButton("PhoneOrderButton", "IconPhone", () => OpenPopup(isFocusUp: true));
        (caption, redDot) = (built.AddCaption(), built.Object.AddRedDot());
        return built;
    }
}
