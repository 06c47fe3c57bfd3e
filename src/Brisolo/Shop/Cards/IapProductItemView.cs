/*
 * Shows one product in the shop and sells it. The static Build makes the card and the instance
 * Build fills it; picture, texts, price and ownership are then looked up through _productName.
 * Whenever the card is enabled, a routine waits until the store is ready and calls Refresh, which
 * chooses between the buy button and the owned mark. A press on the button runs TryBuy, which
 * applies the product, refreshes the card and tells PurchaseCompleteEvent.
 */
using Vantrel.Liftdeck.IAP_v2;
using Vantrel.Statics;
using Vantrel.UIv2;

namespace Brisolo.Shop.UI;

/// <summary>The card of a product that is sold for real money: its price on a button, or a mark that it is owned.</summary>
public sealed class IapProductItemView : UIBase
{
    const float ButtonHeight = 72;
    const string NoPrice = "-";

    EProductName _productName;
    Image icon = null!;
    Label title = null!;
    Label contents = null!;
    Label TMP_ProductPrice = null!;
    Button BTN_TryBuy = null!;
    SceneObject GO_Purchased = null!;
    SceneObject GO_Waiting = null!;

    public event Action? PurchaseCompleteEvent;

    /// <summary>The whole card goes once its product is owned.</summary>
    public bool IsAutoClose { get; set; }

    static StoreSide Side => StoreSide.Current;

    Product Product => Products.Of(_productName);

    /// <summary>
    /// A product counts as owned by itself or, if it is marked IsOwnedWithFamily, through any other
    /// product of its family.
    /// </summary>
    bool IsOwned => Side.Owns(_productName) || (Product.IsOwnedWithFamily && Side.OwnsAny(Product.Family));

    public static IapProductItemView Build(SceneObject parent, EProductName product) =>
        parent.AddCard($"{product}Card").Add<IapProductItemView>(card => card.Build(product));

    public void SetProductName(EProductName product)
    {
        _productName = product;
        ShowProduct();
        Refresh();
    }

    /// <summary>
    /// Ownership is asked first, so an owned product needs no price. Without a listed price the
    /// foot stays as it is, which leaves a new card with its hourglass.
    /// </summary>
    public void Refresh()
    {
        // A limit below 1, such as the -1 of PackLimitOf, means that packs are not counted. With a
        // limit of 10, 3 bought packs add (3/10) to the price, and from 10 on the card looks
        // owned.
        int limit = OfferManager.PackLimitOf(Product.Family), bought = GameFeatures.Get<OfferManager>().DrawPackCount;
        if (IsOwned)
            ShowOwned();
        else if (Side.ListedPrice(_productName) is not { } listed)
            return;
        else if (limit < 1)
            ShowPrice(Side.LocalPrice(_productName) ?? listed);
        else if (bought < limit)
            ShowPrice($"{listed} <size=70%>({bought}/{limit})</size>");
        else
            ShowOwned();
    }

    public void Hide() => Object.Active = false;

    public void ApplyProduct() => InAppProductRegistration.ApplyProduct(_productName);

    public void ShowHasEffect()
    {
        (int jewels, int notes) = Product.Flight;
        RewardFlights.Jewels(jewels, BTN_TryBuy.Object);
        if (notes > 0)
            RewardFlights.Money(notes, BTN_TryBuy.Object);
    }

    protected override void OnEnable() => StartRoutine(RefreshWaitRestore());

    async Steps RefreshWaitRestore()
    {
        while (!Side.IsReady)
            await Wait.NextFrame;
        Refresh();
    }

    void TryBuy() => Side.Buy(_productName, isBought =>
    {
        if (!isBought)
            return;

        // The product is applied before Refresh, which reads ownership and the pack count again.
        // Listeners come last and find the card already up to date.
        ApplyProduct();
        if (IsLive)
            ShowHasEffect();
        Refresh();
        PurchaseCompleteEvent?.Invoke();
    });

    void ShowPrice(string price) => (TMP_ProductPrice.Text, BTN_TryBuy.Object.Active, GO_Purchased.Active, GO_Waiting.Active) = (price, true, false, false);

    void ShowOwned()
    {
        (BTN_TryBuy.Object.Active, GO_Purchased.Active, GO_Waiting.Active) = (false, true, false);
        if (IsAutoClose)
            Hide();
    }

    void ShowProduct()
    {
        icon.Picture = Content.Pictures.Get(Product.Icon);
        string money = Product.Money > 0 ? Amounts.OfStage(gameManager.Wallet.NewestStage, Product.Money) : "";
        string jewels = Product.Jewels > 0 ? Amounts.Of(ECurrencyType.Jewel, Product.Jewels) : "";
        // A product that gives jewels and has neither a lasting part nor an effect carries the
        // amount as its title. Its contents would only repeat that, so they stay empty and their
        // label is switched off.
        bool isOnlyJewels = Product is { Lasting: null, Effect: null, Jewels: > 0 };
        title.Text = isOnlyJewels ? jewels : Product.TitleKey.Locale();
        // Parts that are null or empty drop out here, so no stray gap is left between the others.
        contents.Text = isOnlyJewels ? "" : string.Join("  ", new[] { Product.EffectKey?.Locale(), money, jewels }.Where(static part => part?.Length > 0));
        contents.Object.Active = contents.Text.Length > 0;
    }

    void Build(EProductName product)
    {
        _productName = product;
        icon = Object.AddPicture("Icon", "IconGift", 104);
        title = Object.AddLabel("Title", "", TextSizes.Heading);
        contents = Object.AddLabel("Contents", "", TextSizes.Small).Soft();
        ShowProduct();

        SceneObject foot = Object.AddBox("Foot").Sized(0, ButtonHeight).Object.Wide();
        GO_Waiting = foot.AddPicture("Waiting", "IconHourglass", 48).Object;
        GO_Purchased = foot.AddText("Owned", LocaleKey.SHOP_BOUGHT.Locale()).Soft().Object;
        BTN_TryBuy = foot.AddButton($"{product}BuyButton", ButtonColor.Green, 0, ButtonHeight).OnClick(TryBuy);
        BTN_TryBuy.Object.Get<UiRect>()!.Stretch();
        TMP_ProductPrice = BTN_TryBuy.Write(NoPrice, TextSizes.Body);
        // Only the hourglass is left on, until ShowPrice or ShowOwned switches it off.
        BTN_TryBuy.Object.Active = GO_Purchased.Active = false;
    }
}
