namespace Brisolo;

/// <summary>The screens that fill everything.</summary>
public enum EContents
{
    Store,
    StaffInventory,
    SkinShop,
    StaffDraw,
    WorldMap,
    DrawStore,
    RollingOffer,
}
