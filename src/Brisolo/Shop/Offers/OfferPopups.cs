using Brisolo.Shop;
using Brisolo.Shop.UI;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo;

/// <summary>The windows of offers. Only the subscription has one; the others are closed all the same when their time is over.</summary>
static class OfferPopups
{
    const float SecondsBeforeVip = 2.5f;

    internal static void OpenVip()
    {
        if (!VIPPackSubscriptionView.IsForSale)
            return;

        AnalyticsHelper.IsVIPOffering = true;
        AnalyticsHelper.Offer(EOfferId.VIP, EInteractionType.Seen);
        uiManager.PopupView.Open(EPopupView.VIPSUBSCRIPTIONPACK, SecondsBeforeVip);
    }

    internal static void OpenVipIfScreenIsFree()
    {
        if (WindowStack.IsScreenFree)
            OpenVip();
    }

    /// <summary>The window gives way to the offer's button, and to that of the store.</summary>
    internal static void Close(OfferInfoType member)
    {
        OfferInfo offer = OfferInfo.All[member];
        Close(offer.Popup, offer.productName);

        bool hasButton = member switch
        {
            OfferInfoType.PREMIUM_0 => false,
            OfferInfoType.VIPSUBSCRIPTIONPACK_0 => gameManager.ElapsedDay > 0,
            _ => true,
        };
        if (hasButton)
            uiManager.OpenOfferButton(offer.productName);
    }

    internal static void Close(EPopupView popup, EProductName productName)
    {
        Product product = Products.Of(productName);
        if (product.Offer is var (mark, _))
            AnalyticsHelper.EndOffering(mark);
        uiManager.PopupView.Close(popup);
        if (product.Family is not (ProductFamily.DrawJunior or ProductFamily.DrawSenior))
            uiManager.OpenStoreButtonUI(isAnimation: false);
    }
}
