/*
 * Passes calls on and keeps no state of its own. Store and rolling offer buttons are reached
 * through the door objects that GameFeatures hands out, opening goes through static methods of
 * those doors, and popups are opened or closed by their EPopupView key.
 */
using Brisolo.Shop;
using Brisolo.Shop.UI;
using Game.RollingOffer;

namespace Brisolo;

/// <summary>Forwards: the store, the rolling offer and the notices about currencies.</summary>
public sealed partial class UIManager
{
    public void OpenStore(bool isForceOpen) => StoreDoor.IAPStoreOpen(isForceOpen);
    public void OpenStoreButtonUI(bool isAnimation) => GameFeatures.Get<StoreDoor>().OpenStoreButtonUI(isAnimation);
    public void CloseStoreButtonUI() => GameFeatures.Get<StoreDoor>().CloseStoreButtonUI();

    public UiRect? rollingOfferButtonRectTransform => GameFeatures.Get<RollingOfferDoor>().Button;
    public void OpenRollingOfferButtonUI(bool isAnimation) => GameFeatures.Get<RollingOfferDoor>().Unlock(isAnimation);
    public void CloseRollingOfferButton() => GameFeatures.Get<RollingOfferDoor>().Lock();
    public void RefreshRollingOfferTimer(float minutes) => GameFeatures.Get<RollingOfferDoor>().RefreshRollingOfferTimer(minutes);
    public void RollingOfferOpen(bool isForceOpen, Action? complete = null) => RollingOfferDoor.Open(isForceOpen, complete);
    public void RollingOfferClose() => PopupView.Close(EPopupView.ROLLING_OFFER);

    /// <summary>
    /// Runs the exchange in the view that Windows.Get hands back. When that is null the call ends
    /// silently, and no window is opened for it.
    /// </summary>
    public void TicketExchange() => Windows.Get<TicketExchangeView>()?.Exchange();
    public void CloseTicketExchangePopup() => PopupView.Close(EPopupView.TICKET_EXCHANGE);
    public void OpenCurrencyReformPopup() => PopupView.Open(EPopupView.CURRENCY_REFORM);
    public void CloseCurrencyReformPopup() => PopupView.Close(EPopupView.CURRENCY_REFORM);
}
