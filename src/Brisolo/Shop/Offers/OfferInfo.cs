/*
 * Ties each offer to its product, its duration and its window in one fixed table. OfferManager
 * looks offers up in All by their OfferInfoType, to learn the countdown, the family to skip or the
 * pack limit.
 */
using Vantrel.Liftdeck.IAP_v2;
using static Brisolo.OfferInfoType;
using static Vantrel.Liftdeck.IAP_v2.EProductName;

namespace Brisolo;

/// <summary>An offer: what it sells, for how long, and in which window.</summary>
/// <param name="Hours">0 for one that is not saved and lasts until the game ends; -1 for one that is saved and lasts the day.</param>
public sealed record OfferInfo(OfferType offerType, EProductName productName, int Hours, EPopupView Popup)
{
    /// <summary>
    /// RollingPopup and IsSoldOut index this table directly and would throw for an offer without a
    /// row. STARTERPACK_50 has the type ADSFREEPACK, so OfferManager's loading takes it up again
    /// under that family.
    /// </summary>
    public static IReadOnlyDictionary<OfferInfoType, OfferInfo> All { get; } = new Dictionary<OfferInfoType, OfferInfo>
    {
        [ADSFREEPACK_0] = new(OfferType.ADSFREEPACK, s7adsfreepack, -1, EPopupView.ADSFREEPACK),
        [ADSFREEPACK_15] = new(OfferType.ADSFREEPACK, s7adsfreepackoff15, 5, EPopupView.ADSFREEPACK_15PERCENT),
        [ADSFREEPACK_30] = new(OfferType.ADSFREEPACK, s7adsfreepackoff30, 8, EPopupView.ADSFREEPACK_30PERCENT),
        [STARTERPACK_50] = new(OfferType.ADSFREEPACK, s7starterpacktd, 5, EPopupView.STARTERPACK_TIMEDEAL),
        [PREMIUM_0] = new(OfferType.PREMIUM, s7premiumpro, 0, EPopupView.PREMIUM),
        [PREMIUM_10] = new(OfferType.PREMIUM, s7premiumprooff10, 8, EPopupView.PREMIUM_10PERCENT),
        [PREMIUM_20] = new(OfferType.PREMIUM, s7premiumprooff20, 8, EPopupView.PREMIUM_20PERCENT),
        [VIPSUBSCRIPTIONPACK_0] = new(OfferType.VIPSUBSCRIPTIONPACK, s7allinoneweek, 0, EPopupView.VIPSUBSCRIPTIONPACK),
        [JEWEL_20] = new(OfferType.JEWEL, s7gem75off20, 5, EPopupView.JEWEL75_20PERCENT),
        [JEWEL_30] = new(OfferType.JEWEL, s7gem350off40, 5, EPopupView.JEWEL350_30PERCENT),
        [JEWEL_40] = new(OfferType.JEWEL, s7gem150off30, 5, EPopupView.JEWEL150_40PERCENT),
        [JEWEL_50] = new(OfferType.JEWEL, s7gem330off50, 5, EPopupView.JEWEL330_50PERCENT),
        [DRAW_JUNIOR] = new(OfferType.DRAW, s9charpackj, 6, EPopupView.DRAW_JUNIOR),
        [DRAW_SENIOR] = new(OfferType.DRAW, s9charpacks, 24, EPopupView.DRAW_SENIOR),
        [DRAW_JUNIOR_30] = new(OfferType.DRAW, s9charpackj30p, 6, EPopupView.DRAW_JUNIOR30),
        [DRAW_SENIOR_50] = new(OfferType.DRAW, s9charpacks30p, 24, EPopupView.DRAW_SENIOR50),
    };

    /// <summary>In seconds.</summary>
    public int durationTime => Hours * 3600;
}
