/*
 * Turns a product's name into a description of what buying it gives: money, jewels, boosts, a
 * lasting effect on the game, a report name, the offer it belongs to. Of tries its arms from the
 * top down, so a name's own row wins, then the two lists of pass tiers, then an empty Product.
 * Rows that differ little start from a common one, such as Club or Premium, and change a copy
 * using with. In goes the other way, from a family to its names, by asking Of about the enum's
 * values; StoreSide.OwnsAny relies on that.
 */
using Vantrel.Liftdeck.Analytics;
using Vantrel.Liftdeck.IAP_v2;
using Vantrel.Statics;
using static Vantrel.Liftdeck.Analytics.AnalyticsHelper;
using static Vantrel.Liftdeck.IAP_v2.EProductName;

namespace Brisolo.Shop;

/// <summary>What every product holds. Rows that are alike are made in Products.Families.cs.</summary>
public static partial class Products
{
    /// <summary>
    /// The place in this list is the number that Of passes to FirstPassTier, counted from 0:
    /// battlepass3t1 stands third and becomes FirstPassTier(2). New passes therefore go at the end,
    /// since one put in between would shift the number of those behind it. A name that also had a
    /// row of its own in Of would not get as far as this list.
    /// </summary>
    static readonly EProductName[] FirstPassTiers =
        [s7battlepasst1, battlepass2t1, battlepass3t1, battlepass4t1, battlepass5t1,
            battlepass6t1, battlepass7t1, battlepass8t1, battlepass9t1, battlepass10t1];

    /// <summary>
    /// Keeps the same order as FirstPassTiers, so that one number means the same pass in both:
    /// index 2 is battlepass3t1 there and battlepass3t2 here.
    /// </summary>
    static readonly EProductName[] SecondPassTiers =
        [s7battlepasst2, battlepass2t2, battlepass3t2, battlepass4t2, battlepass5t2,
            battlepass6t2, battlepass7t2, battlepass8t2, battlepass9t2, battlepass10t2];

    /// <summary>A product without a row of its own gives nothing.</summary>
    public static Product Of(EProductName name) => name switch
    {
        noads => new() { Icon = "IconNoAds", Lasting = static game => game.SetEnableIapProduct_NoAds(true), ShowsStoreButton = true, Report = "IAP_NoAds" },
        specialoffer =>
            new() { Lasting = static game => game.SetEnableIapProduct_SpecialOffer(true), Jewels = 55, Report = "IAP_SpecialOffer", Flight = (20, 0) },
        growthoffer or s7growthoffer => Growth,
        starterpack => Starter,
        starterpack2 => TimeDeal() with { Family = ProductFamily.None },
        StartPack_Timedeal or s7starterpacktd => TimeDeal(),
        boosters => new() { Money = 3000, HasBoosts = true, Report = "IAP_Boosters2", Flight = (0, 10) },
        stagepack1 => DecorationPack(0, LocaleKey.SHOP_DECO_STAGE1),
        stagepack2 => DecorationPack(1, LocaleKey.SHOP_DECO_STAGE2),

        Sub_Weekly_VipPackage or Sub_Monthly_VipPackage => Club,
        Sub_Weekly_VipPackage2 or Sub_Monthly_VipPackage2 or s7allinoneweek or s7allinonemonth =>
            Club.Offered(0, nameof(IsVIPOffering), EOfferId.VIP) with { Flight = (3, 0) },

        AdsFreePack or s7adsfreepack => AdsFree.Offered(0, nameof(IsAdsOffering), EOfferId.Ads),
        off15adsfreepack or s7adsfreepackoff15 => AdsFree.Offered(15, nameof(IsAds15Offering), EOfferId.Ads15),
        off30adsfreepack or s7adsfreepackoff30 => AdsFree.Offered(30, nameof(IsAds30Offering), EOfferId.Ads30),

        premiumpro => Premium.Offered(0, nameof(IsPremiumProOffering), EOfferId.PremiumPro) with { Money = 5000, Jewels = 25, Flight = (30, 30) },
        PremiumPro or s7premiumpro => Premium.Offered(0, nameof(IsPremiumProOffering), EOfferId.PremiumPro),
        off10premiumpro or s7premiumprooff10 => Premium.Offered(10, nameof(IsPremiumPro10Offering), EOfferId.PremiumPro10),
        off20premiumpro or s7premiumprooff20 => Premium.Offered(20, nameof(IsPremiumPro20Offering), EOfferId.PremiumPro20),

        s7gem25 => Jewels(25, icons: 25).Offered(0, nameof(IsJewelOffering), EOfferId.Jewel25),
        s7gem55 => Jewels(55, icons: 55),
        s7gem90 => Jewels(90, icons: 55),
        s7gem150 => Jewels(150, icons: 70),
        s7gem250 => Jewels(250, icons: 120),
        s7gem750 => Jewels(750, icons: 180),

        // Two of these say another discount than their names do: the offers' is the one that players see.
        s7gem75off20 => OnSale(Jewels(75, icons: 55), 20, "IAP_Jewel75_20Off", nameof(IsJewel20Offering), EOfferId.Jewel20Off75),
        s7gem350off40 => OnSale(Jewels(350, icons: 120), 30, "IAP_Jewel355_30Off", nameof(IsJewel30Offering), EOfferId.Jewel30Off350),
        s7gem150off30 => OnSale(Jewels(150, icons: 70), 40, "IAP_Jewel150_40Off", nameof(IsJewel40Offering), EOfferId.Jewel40Off150),
        s7gem330off50 => OnSale(Jewels(330, icons: 120), 50, "IAP_Jewel330_50Off", nameof(IsJewel50Offering), EOfferId.Jewel50Off330),

        s9charpackj => JuniorPack(0, EOfferId.Draw_Junior),
        s9charpackj30p => JuniorPack(30, EOfferId.Draw_Junior30),
        s9charpacks => SeniorPack(0, EOfferId.Draw_Senior),
        s9charpacks30p => SeniorPack(50, EOfferId.Draw_Senior30),

        _ when FirstPassTiers.Contains(name) => FirstPassTier(Array.IndexOf(FirstPassTiers, name)),
        _ when SecondPassTiers.Contains(name) => SecondPassTier(Array.IndexOf(SecondPassTiers, name)),
        _ => new(),
    };

    /// <summary>
    /// Nothing is stored: each walk through the result asks Of about the enum's values again, so a
    /// caller that needs it often should keep a list. Membership follows the finished row, after
    /// its with: starterpack2 is found under None, whatever family TimeDeal() sets. Names without a
    /// row come under the family that a new Product starts with.
    /// </summary>
    public static IEnumerable<EProductName> In(ProductFamily family) => Enum.GetValues<EProductName>().Where(name => Of(name).Family == family);
}
