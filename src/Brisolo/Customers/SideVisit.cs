namespace Brisolo;

/// <summary>Where a customer stops on his way home.</summary>
public enum SideVisit
{
    None,
    GoodsTable,
    RestRoom,
    SelfDrink,
}
