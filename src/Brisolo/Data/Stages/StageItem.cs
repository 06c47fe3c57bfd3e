namespace Brisolo;

/// <summary>What a customer may order: an item, its price, and how many at a time.</summary>
public sealed class StageItem
{
    public ItemType itemType { get; set; }

    public int itemPrice { get; set; }

    public int minCount { get; set; } = 1;

    public int maxCount { get; set; } = 2;
}
