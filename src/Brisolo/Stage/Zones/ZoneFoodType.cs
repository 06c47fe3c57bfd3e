namespace Brisolo;

/// <summary>What one zone sells.</summary>
public sealed class ZoneFoodType
{
    /// <summary>The item that is cooked for each place on the menu.</summary>
    public SortedDictionary<EFoodType, ItemType> FoodTypes { get; } = [];

    /// <summary>The box in which it is packed; <see cref="ItemType.Total"/> for none.</summary>
    public ItemType PackageType { get; set; } = ItemType.Total;
}
