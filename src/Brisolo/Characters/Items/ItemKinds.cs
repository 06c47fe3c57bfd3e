namespace Brisolo;

/// <summary>What can be said of an item by its kind alone.</summary>
public static class ItemKinds
{
    static readonly HashSet<ItemType> Packages =
        [.. Enum.GetValues<ItemType>().Where(kind => kind.ToString().Contains("Package", StringComparison.Ordinal))];

    /// <summary>A box or a bag with other items in it.</summary>
    public static bool IsPackage(this ItemType kind) => Packages.Contains(kind);
}
