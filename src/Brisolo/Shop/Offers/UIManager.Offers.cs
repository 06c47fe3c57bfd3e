/*
 * Gives callers one method per offer window or button and passes each call on to OfferPopups,
 * PopupView or OfferButtonView. Opening an offer button ends here in a trace line, while closing
 * one does go through to the view. So when OfferPopups.Close asks for the offer's button after it
 * has closed a window, that request only adds to the log.
 */
using Vantrel.Liftdeck.IAP_v2;
using static Brisolo.OfferInfoType;

namespace Brisolo;

/// <summary>Forwards: the windows and buttons of paid offers.</summary>
public sealed partial class UIManager
{
    /// <summary>
    /// No check for a free screen here: RunningOffers waits for one before it calls.
    /// </summary>
    public void OpenVIPSubscriptionPopupOffer() => OfferPopups.OpenVip();
    /// <summary>
    /// Drops the request when the screen is not free; nothing queues it for later.
    /// </summary>
    public void OpenVIPSubscriptionPopup() => OfferPopups.OpenVipIfScreenIsFree();

    /// <summary>Offers don't get their buttons: nothing is sold.</summary>
    public void OpenOfferButton(EProductName product) => Log.Trace($"显示主界面礼包{product}");
    public void CloseOfferButton(EProductName product) => GameFeatures.Get<OfferButtonView>().Close(product);
    public void ShowTimeDealBtn() => OpenOfferButton(EProductName.s7starterpacktd);
    public void HideTimeDealBtn() => CloseOfferButton(EProductName.s7starterpacktd);
    public void CheckOpenNoADSUI() => Log.Trace("不展示内购");
    public void CloseNoADSUI() => OpenStoreButtonUI(isAnimation: false);

    public void CloseAdsFreePopup() => OfferPopups.Close(ADSFREEPACK_0);
    public void CloseAdsFreePopup15Per() => OfferPopups.Close(ADSFREEPACK_15);
    public void CloseAdsFreePopup30Per() => OfferPopups.Close(ADSFREEPACK_30);
    public void CloseTimeDealPopupView() => OfferPopups.Close(STARTERPACK_50);
    public void ClosePremiumProUI() => OfferPopups.Close(PREMIUM_0);
    public void ClosePremiumPro10UI() => OfferPopups.Close(PREMIUM_10);
    public void ClosePremiumPro20UI() => OfferPopups.Close(PREMIUM_20);
    public void CloseVIPSubscriptionPopup() => OfferPopups.Close(VIPSUBSCRIPTIONPACK_0);
    public void CloseJewel20Per75UI() => OfferPopups.Close(JEWEL_20);
    public void CloseJewel30Per350UI() => OfferPopups.Close(JEWEL_30);
    public void CloseJewel40Per150UI() => OfferPopups.Close(JEWEL_40);
    public void CloseJewel50Per330UI() => OfferPopups.Close(JEWEL_50);
    public void CloseDrawJuniorUIOffer() => OfferPopups.Close(DRAW_JUNIOR);
    public void CloseDrawSeniorUIOffer() => OfferPopups.Close(DRAW_SENIOR);
    public void CloseDrawJunior30UIOffer() => OfferPopups.Close(DRAW_JUNIOR_30);
    public void CloseDrawSenior50UIOffer() => OfferPopups.Close(DRAW_SENIOR_50);
    /// <summary>
    /// Goes straight to PopupView, so no offering flag is ended and the store button is left as it
    /// is.
    /// </summary>
    public void CloseStaffPackUs() => PopupView.Close(EPopupView.STAFF_PACK_1);

    public void CloseStaffPackFr() => PopupView.Close(EPopupView.STAFF_PACK_2);

    public void CloseStaffPackUk() => PopupView.Close(EPopupView.STAFF_PACK_3);

    /// <summary>
    /// Passes window and product directly: this overload reads no OfferInfo and asks for no offer
    /// button afterwards.
    /// </summary>
    public void CloseJewelUI() => OfferPopups.Close(EPopupView.JEWEL25, EProductName.s7gem25);
}
