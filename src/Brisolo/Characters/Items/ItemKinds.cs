namespace Brisolo;

/// <summary>What can be said of an item by its kind alone.</summary>
public static class ItemKinds
{
    static readonly HashSet<ItemType> Packages =
        [.. Enum.GetValues<ItemType>().Where(kind => kind.ToString().Contains("Package", StringComparison.Ordinal))];

    /// <summary>A box or a bag with other items in it.</summary>
    public static bool IsPackage(this ItemType kind) => Packages.Contains(kind);

    /// <summary>On the menu of the restaurant that is open.</summary>
    public static bool IsFood(this ItemType kind) => Common.Helper.GetEFoodType(kind) != EFoodType.None;

    public static int CountOf(this List<Item> items, ItemType kind)
    {
        int count = 0;
        foreach (Item item in items)
            count += item.itemType == kind ? 1 : 0;
        return count;
    }
}
