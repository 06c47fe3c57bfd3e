namespace Brisolo;

/// <summary>The families of offers. One offer of each is saved, under the family's name.</summary>
public enum OfferType
{
    ADSFREEPACK,
    PREMIUM,
    VIPSUBSCRIPTIONPACK,
    JEWEL,
    DRAW,
    Total,
}
