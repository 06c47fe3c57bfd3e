namespace Brisolo;

/// <summary>Where guests order by themselves.</summary>
public sealed class Kiosk : Component
{
    public MoneyArea moneyArea = null!;

    public ItemType[] ItemTypes { get; private set; } = [ItemType.Burger1, ItemType.Coffee1];

    /// <summary>The stock: a stack for each food, the lowest item first.</summary>
    public Dictionary<EFoodType, List<Item>> GetFoodList { get; } = new(3);

    /// <summary>Learns what each counter of the restaurant sells.</summary>
    public void InitItemType(IReadOnlyList<IReadOnlyDictionary<EFoodType, ItemType>> foodTypes)
    {
    }

    /// <summary>Makes room for what a machine makes.</summary>
    public void FoodParentSet(ItemType itemType)
    {
    }

    /// <summary>Puts back what was saved.</summary>
    public void SetItemCount(EFoodType foodType, int count)
    {
    }
}
