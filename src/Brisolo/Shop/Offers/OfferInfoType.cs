/*
 * Names the offers; each member but Total has a row in OfferInfo.All, and Total, standing last,
 * equals their count, 16.
 */
namespace Brisolo;

/// <summary>The offers. They are saved by name.</summary>
public enum OfferInfoType
{
    ADSFREEPACK_0,
    ADSFREEPACK_15,
    ADSFREEPACK_30,
    STARTERPACK_50,
    PREMIUM_0,
    PREMIUM_10,
    PREMIUM_20,
    VIPSUBSCRIPTIONPACK_0,
    JEWEL_20,
    JEWEL_30,
    JEWEL_40,
    JEWEL_50,
    DRAW_JUNIOR,
    DRAW_SENIOR,
    DRAW_JUNIOR_30,
    DRAW_SENIOR_50,
    Total,
}
