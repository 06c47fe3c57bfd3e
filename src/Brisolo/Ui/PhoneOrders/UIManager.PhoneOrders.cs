/*
 * Gives the rest of the game one way to the phone order's button, timer and windows by passing
 * each call to a single PhoneOrderHud. The windows use that same hud for its time and events.
 */
namespace Brisolo;

/// <summary>The button and the windows of a phone order.</summary>
public sealed partial class UIManager
{
    public PhoneOrderHud PhoneOrders { get; } = new();

    public void OpenPhoneOrderButton() => PhoneOrders.OpenButton();

    public void ClosePhoneOrderButton() => PhoneOrders.CloseButton();

    public void RefreshPhoneOrderTimer(int seconds) => PhoneOrders.RefreshTimer(seconds);

    public void OpenPhoneOrderPopupUI(bool isFocusUp) => PhoneOrders.OpenPopup(isFocusUp);

    /// <summary>
    /// Runs as a routine, because the hud first waits for a free screen and a short pause; the call
    /// itself returns before the window opens.
    /// </summary>
    public void OpenPhoneOrderPopupUIForTutorial(bool isFocusUp) => StartRoutine(PhoneOrders.WaitFocusPhoneOrder(isFocusUp));

    public void ClosePhoneOrderPopupUI() => PhoneOrders.ClosePopup();
}
