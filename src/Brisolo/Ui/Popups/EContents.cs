namespace Brisolo;

/// <summary>Screens that hide the one they were opened from, see <see cref="ContentsStack"/>.</summary>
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
