namespace Brisolo.Shop;

/// <summary>Products that are the same thing at different prices. Each family has one offer button.</summary>
public enum ProductFamily
{
    None,
    Ads,
    StarterPack,
    Premium,
    Jewel,
    VIP,
    DrawJunior,
    DrawSenior,
}
