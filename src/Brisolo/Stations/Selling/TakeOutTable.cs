namespace Brisolo;

/// <summary>Packs and sells food for people who take it along.</summary>
public sealed class TakeOutTable : Component
{
    public MoneyArea moneyArea = null!;

    /// <summary>The bags in which it packs.</summary>
    public ItemType ItemType { get; init; } = ItemType.TakeOutPackage;

    public ItemType[] IngredientTypes { get; private set; } = [ItemType.Burger1, ItemType.Coffee1];

    /// <summary>Food that waits to be packed.</summary>
    public Dictionary<EFoodType, List<Item>> StorageIngredients { get; } = new(3);

    /// <summary>Packed bags.</summary>
    public List<Item> GetFoodList { get; } = [];

    /// <summary>Learns what each counter of the restaurant sells.</summary>
    public void InitItemType(IReadOnlyList<IReadOnlyDictionary<EFoodType, ItemType>> foodTypes)
    {
    }

    /// <summary>Makes room for what a machine makes.</summary>
    public void FoodParentSet(ItemType itemType)
    {
    }

    /// <summary>Puts back what was saved.</summary>
    public void SetIngredientCount(EFoodType foodType, int count)
    {
    }

    public void SetItemCount(int count)
    {
    }
}
