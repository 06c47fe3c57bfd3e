namespace Brisolo;

/// <summary>A box of food for people who take it along. An open one shows what lies in it.</summary>
public sealed class PackageItem : Item
{
    public const int PACKAGING_MAX_STEP = 4;

    /// <summary>The food in an open box, by its place.</summary>
    public Item?[] items { get; } = new Item?[PACKAGING_MAX_STEP];

    /// <summary>Gives the food back to the pool: the box itself goes there, too.</summary>
    public void Unpack()
    {
        foreach (ref Item? item in items.AsSpan())
        {
            if (item.Exists())
                item.PutAway();
            item = null;
        }
    }
}
