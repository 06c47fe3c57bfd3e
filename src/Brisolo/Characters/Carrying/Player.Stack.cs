namespace Brisolo;

/// <summary>What is special about the cook's hands: notes go to the purse, and the load is saved.</summary>
public sealed partial class Player
{
    /// <summary>What the cook is to hold after a restart: also what still flies to him.</summary>
    public IEnumerable<Item> ItemsForData => GetItems.Concat(Hands.Coming).Where(item => item.Exists());

    /// <summary>How many more things fit into his hands.</summary>
    public int Room => Hands.Room;

    /// <summary>For which places on the menu he carries food.</summary>
    public EFoodTypeFlag GetMenuKind() =>
        GetItems.Aggregate(EFoodTypeFlag.None, static (kinds, item) => kinds | Common.Helper.GetEFoodTypeFlag(item.itemType));

    public int GetMenuCount() => new FoodSet(GetMenuKind()).Count;

    public override ItemRun RunOf(int count, int scale) => new(count, scale);

    /// <summary>Takes something into the hands; a note goes to the purse instead.</summary>
    public void GetItem(Item item)
    {
        if (item.itemType != ItemType.Money)
        {
            Hands.Put(item);
            return;
        }

        item.PutAway();
        gameManager.Money += MoneyUnit;
    }

    /// <summary>Puts back into the hands what was saved, from the lowest thing up.</summary>
    public void CreateItem(ItemType type)
    {
        // Old saves know some burgers by names that no restaurant uses any more.
        ItemType kind = type.IsFood() ? type : Common.Helper.GetItemTypeOffset(type);
        if (kind != ItemType.Money)
            GetItem(objectPoolManager.PopFromPool(kind).Get<Item>()!);
    }

    public int CountOf(ItemType type) => GetItems.CountOf(type);

    public Item? TopOf(ItemType type) => Hands.TopOf(type);

    public void RemoveItemReposition(Item item) => Hands.Release(item);

    protected override void OnHandsChanged() => gameManager.ItemCountInit();
}
