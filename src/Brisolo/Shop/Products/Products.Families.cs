/*
 * Holds the templates from which rows of products are built: fixed ones as fields, and functions
 * where a restaurant, an amount or a discount varies. Product is a record, so each "with" makes a
 * changed copy and leaves the template as it was. What goes into Lasting is run again at every
 * start and must bear that; what goes into Effect, Money or Jewels is given only with the
 * purchase.
 */
using Game.Staff;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;
using static Vantrel.Liftdeck.Analytics.AnalyticsHelper;

namespace Brisolo.Shop;

/// <summary>What the products of one family have in common.</summary>
public static partial class Products
{
    /// <summary>
    /// Has no family and no offer of its own; TimeDeal adds both to a copy.
    /// </summary>
    static readonly Product Starter = new()
    {
        TitleKey = LocaleKey.SHOP_STARTERPACK_NAME,
        EffectKey = LocaleKey.SHOP_STARTERPACK_RM,
        Lasting = static game => game.SetEnableIapProduct_StarterPack(true),
        Money = 10000,
        HasBoosts = true,
        Report = "IAP_StarterPack",
        Flight = (0, 30),
    };

    /// <summary>
    /// Join belongs to the purchase alone, so it stands in Effect and is not repeated when the
    /// subscription is applied at a start.
    /// </summary>
    static readonly Product Club = new()
    {
        Family = ProductFamily.VIP,
        Icon = "IconMedal",
        TitleKey = LocaleKey.SHOP_SUBSCRIPTION_NAME,
        EffectKey = LocaleKey.SHOP_SUBSCRIPTION_EXABILITY,
        Lasting = static game => game.SetEnableIapProduct_Subscription(true),
        Effect = static _ => VIPPackSubscriptionHelper.Join(),
        Flight = (9, 0),
    };

    static readonly Product AdsFree = new()
    {
        Family = ProductFamily.Ads,
        Icon = "IconNoAds",
        TitleKey = LocaleKey.SHOP_ADSFREEPACK_NAME,
        EffectKey = LocaleKey.SHOP_NOADS_RM,
        Lasting = static game => game.SetEnableIapProduct_NoAds(true),
        Jewels = 55,
        Flight = (20, 0),
    };

    static readonly Product Premium = new()
    {
        Family = ProductFamily.Premium,
        Icon = "IconCrown",
        TitleKey = LocaleKey.SHOP_PREMIUMPRO_NAME,
        EffectKey = LocaleKey.SHOP_CAPACITY_SPEED_DOUBLE,
        Lasting = static game => game.SetEnableIapProduct_PremiumPro(true),
        Jewels = 55,
        ShowsStoreButton = true,
        Flight = (55, 0),
    };

    /// <summary>
    /// ProductEffects counts one more worker with each grant, which is why OwnedProducts calls
    /// CountWorkersAnew before it runs Lasting again.
    /// </summary>
    static readonly Product Growth = new()
    {
        Icon = "IconMoneyBag",
        TitleKey = LocaleKey.SHOP_GROWTH_NAME,
        EffectKey = LocaleKey.SHOP_GROWTH_HELPER,
        Lasting = static game => game.SetEnableIapProduct_GrowthOffer(true),
        Money = 10000,
        Report = "IAP_GrowthOffer",
        Flight = (0, 30),
    };

    static Product DecorationPack(int stageId, string titleKey) =>
        new() { Icon = "IconHeart", TitleKey = titleKey, EffectKey = LocaleKey.SHOP_DECO_EFFECT, Lasting = _ => decorationManager.GrantPack(stageId) };

    /// <summary>
    /// Keeps the starter pack's money and boosts, but Offered replaces its report name with
    /// IAP_STARTERPACK_TIMEDEAL. The mark is the flag that TimeDealManager raises and lowers.
    /// </summary>
    static Product TimeDeal() => Starter.Offered(50, nameof(IsTimeDealOffering), EOfferId.STARTERPACK_TIMEDEAL) with
    {
        Family = ProductFamily.StarterPack,
        ShowsStoreButton = true,
    };

    /// <summary>The product as an offer sells it. It is reported under the offer's name.</summary>
    static Product Offered(this Product product, int discount, string mark, EOfferId offer) =>
        product with { Discount = discount, Report = $"IAP_{offer}", Offer = (mark, offer) };

    /// <summary>
    /// The count is both the amount given and part of the report name: 300 is reported as
    /// IAP_Jewel300. The icons are chosen separately.
    /// </summary>
    static Product Jewels(int count, int icons) =>
        new() { Icon = "IconJewels", TitleKey = LocaleKey.SHOP_GEM_TITLE, Jewels = count, Report = $"IAP_Jewel{count}", Flight = (icons, 0) };

    /// <summary>
    /// Amount, icon and flight stay those of the pack passed in; the report name is replaced by the
    /// one given.
    /// </summary>
    static Product OnSale(Product jewels, int discount, string report, string mark, EOfferId offer) =>
        jewels with { Family = ProductFamily.Jewel, Discount = discount, Report = report, Offer = (mark, offer) };

    /// <summary>
    /// Packs at different discounts share one flag and the report name IAP_DrawJuniorPack; only the
    /// offer id tells them apart in the statistics.
    /// </summary>
    static Product JuniorPack(int discount, EOfferId offer) =>
        DrawPack(ProductFamily.DrawJunior, 10, static () => StaffManager.DrawJuniorPack(3)) with
        {
            Discount = discount,
            Offer = (nameof(IsJuniorPackOffering), offer),
        };

    static Product SeniorPack(int discount, EOfferId offer) =>
        DrawPack(ProductFamily.DrawSenior, 20, static () => StaffManager.DrawSeniorPack(1)) with
        {
            Discount = discount,
            Offer = (nameof(IsSeniorPackOffering), offer),
        };

    /// <summary>
    /// Drawing stands in Effect, as in Lasting it would hand out staff again at every start. A
    /// family other than DrawJunior gets the senior title.
    /// </summary>
    static Product DrawPack(ProductFamily family, int jewels, Action draw) => new()
    {
        Family = family,
        Icon = "IconStaff",
        TitleKey = family == ProductFamily.DrawJunior ? LocaleKey.DRAW_OFFER_Junior : LocaleKey.DRAW_OFFER_Senior,
        Effect = _ =>
        {
            // Counted before the draw, so whatever the draw sets off already sees the new number.
            GameFeatures.Get<OfferManager>().DrawPackCount++;
            draw();
        },
        Jewels = jewels,
        Report = $"IAP_{family}Pack",
        Flight = (jewels, 0),
    };

    /// <summary>
    /// Restaurants count from 0 in the code but from 1 in the report: stageId 0 becomes
    /// IAP_BattlePath1_S1.
    /// </summary>
    static Product FirstPassTier(int stageId) =>
        new() { Lasting = game => game.SetEnableIapProduct_BattlePath1(true, stageId), Report = $"IAP_BattlePath1_S{stageId + 1}" };

    static Product SecondPassTier(int stageId) => new()
    {
        Lasting = game => game.SetEnableIapProduct_BattlePath2(true, stageId),
        Effect = game =>
        {
            // Lasting has run by now and only unlocks the outfit; putting it on and showing it
            // happen once, so a later start does not change what the player wears. For stageId 2
            // the outfit is 19 + 2 = 21.
            game.ApplySkin(ProductEffects.PassSkinOf(stageId));
            RewardPopupManager.SkinUnlockOpen(ProductEffects.PassSkinOf(stageId));
        },
        Report = $"IAP_BattlePath2_S{stageId + 1}",
    };
}
