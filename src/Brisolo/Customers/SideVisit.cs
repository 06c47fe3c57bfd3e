namespace Brisolo;

/// <summary>Where a guest stops on his way home.</summary>
public enum SideVisit
{
    None,
    GoodsTable,
    RestRoom,
    SelfDrink,
}
