/*
 * Sells the weekly or monthly subscription and tells its opener how it ended. Buying and restoring
 * both go through StoreSide.Current, whose answer arrives in a callback; there the product is
 * applied first and the window closes after. OnClose then passes isBought to Hidden, which
 * VIPPackSubscriptionHelper.ShowPopupView sets once the window has opened.
 */
using Vantrel.Liftdeck.IAP_v2;
using Vantrel.Statics;
using Vantrel.UIv2;
using static Vantrel.Liftdeck.IAP_v2.EProductName;

namespace Brisolo.Shop.UI;

/// <summary>Offers the subscription by the week or the month. It opens only where somebody sells one.</summary>
public sealed class VIPPackSubscriptionView : Window
{
    // The newest product first.
    static readonly EProductName[] Weekly = [s7allinoneweek, Sub_Weekly_VipPackage2, Sub_Weekly_VipPackage];
    static readonly EProductName[] Monthly = [s7allinonemonth, Sub_Monthly_VipPackage2, Sub_Monthly_VipPackage];

    bool isBought;

    /// <summary>
    /// Owning any product of the VIP family is enough to end the offer, whether it runs by the week
    /// or the month.
    /// </summary>
    public static bool IsForSale => VIPPackSubscriptionHelper.IsSold && !Side.OwnsAny(ProductFamily.VIP);

    public override bool CanOpen => IsForSale;

    /// <summary>Is told once, when the window closes, whether something was bought in it.</summary>
    internal Action<bool>? Hidden { get; set; }

    static StoreSide Side => StoreSide.Current;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.SHOP_AIO_POPUP_TITLE.Locale());
        // Handlers already on the button are dropped, so that a tap goes through CloseUnlessBuying
        // alone and can't close the window in the middle of a purchase.
        CloseButton.ClearClicked();
        CloseButton.OnClick(CloseUnlessBuying);
        SceneObject card = body.AddCard("Pack", "CardGold");
        card.AddPicture("Icon", "IconMedal", 150);
        card.AddLabel(
            "Jewels", LocaleKey.SHOP_AIO_POPUP_DAILY.Locale(Amounts.Of(ECurrencyType.Jewel, VIPPackSubscriptionHelper.DailyJewels)), TextSizes.Amount);
        SceneObject abilities = body.AddColumn("Abilities", gap: 0);
        abilities.AddParagraph("Ability", LocaleKey.SHOP_AIO_POPUP_ABILITY.Locale());
        abilities.AddParagraph("Ability2", LocaleKey.SHOP_AIO_POPUP_ABILITY_2.Locale());

        SceneObject prices = body.AddRow("Prices");
        AddPrice(prices, "Weekly", LocaleKey.SHOP_AIO_POPUP_BTN_WEEKLY, Weekly);
        AddPrice(prices, "Monthly", LocaleKey.SHOP_AIO_POPUP_BTN_MONTHLY, Monthly);
        body.AddParagraph("Message", LocaleKey.SHOP_AIO_POPUP_MESSAGE.Locale(), TextSizes.Small).Soft();

        SceneObject small = body.AddRow("SmallPrint", gap: Layouts.Gap / 2);
        AddSmall(small, "RestoreButton", LocaleKey.SHOP_RESTORE).OnClick(Restore);
        AddPage(small, "PrivacyPolicy", LocaleKey.SHOP_AIO_POPUP_PRIVACYPOLICY);
        AddPage(small, "TermsofService", LocaleKey.SHOP_AIO_POPUP_TERMSOFUSE);

        Object.Add<InAppPopupTransition>(entrance =>
        {
            (entrance.TR_Popup, entrance.GO_Close) = (Frame!.Swelling, CloseButton.Object);
            (entrance.CG_CanvasGroups, entrance.CG_Button) = ([card.Add<CanvasGroup>(), abilities.Add<CanvasGroup>()], prices.Add<CanvasGroup>());
        });
    }

    /// <summary>
    /// Clears the answer of an earlier opening, which would otherwise be reported again.
    /// </summary>
    protected override void OnOpen() => isBought = false;

    protected override void OnClose()
    {
        (Action<bool>? hidden, Hidden) = (Hidden, null);
        // Hidden has been emptied before this call, so even if it leads back into OnClose, the
        // opener is told only once.
        uiManager.CloseVIPSubscriptionPopup();
        hidden?.Invoke(isBought);
    }

    static Button AddSmall(SceneObject row, string name, string textKey) =>
        row.AddButton(name, ButtonColor.White, textKey.Locale(), width: 184, height: 64);

    static void AddPage(SceneObject row, string path, string textKey)
    {
        // Where the store side names no web site, the button is left out altogether.
        if (Side.WebSite is { } site)
            SimpleOpenURLBtn.AddTo(AddSmall(row, $"{path}Button", textKey), $"{site}/{path}");
    }

    void AddPrice(SceneObject row, string name, string captionKey, EProductName[] products)
    {
        SceneObject card = row.AddCard(name);
        card.AddLabel("Caption", captionKey.Locale());
        // The product is picked at the tap, not when the window is built: the first in the list
        // that the store side sells at that moment. The price label gets the same list, so the
        // order of the arrays matters to both.
        Button buy = card.AddButton($"Buy{name}Button", ButtonColor.Green, 220, Buttons.UsualHeight)
            .OnClick(() => Buy(products.FirstOrDefault(Side.Sells)));
        AutoIapPriceSetter.AddTo(buy.Write("", TextSizes.Heading), products);
    }

    void Buy(EProductName product) => Side.Buy(product, isPaid =>
    {
        // Once true it stays true, so a later attempt that fails can't undo a purchase made in the
        // same opening.
        isBought |= isPaid;
        // Applied before the window closes, so that the opener hears of the purchase when the
        // product is already in place.
        if (isPaid)
            InAppProductRegistration.ApplyProduct(product);
        CloseIfSubscribed();
    });

    /// <summary>
    /// Restoring leaves isBought alone. If it brings back a subscription and nothing was bought,
    /// the window closes and Hidden hears false.
    /// </summary>
    void Restore() => Side.Restore(isRestored =>
    {
        if (isRestored)
            OwnedProducts.Apply();
        CloseIfSubscribed();
    });

    void CloseUnlessBuying()
    {
        // While a purchase runs the tap is ignored. The answer to it closes the window, or leaves
        // it open for another try.
        if (!Side.IsBuying)
            Close();
    }

    void CloseIfSubscribed()
    {
        // After a failed or cancelled attempt neither holds, and the window stays.
        if (isBought || Side.OwnsAny(ProductFamily.VIP))
            Close();
    }
}
