namespace Brisolo;

/// <summary>
/// What the cook carries. Foods stand in a column for each kind; cups and boxes stand on whatever lies below them. Where
/// a restaurant makes only one food, everything is one pile. Each thing hangs on the one below, so that a stack bends.
/// </summary>
public sealed partial class Player
{
    /// <summary>A box is too large to stand on two hands: one holds it by its sides.</summary>
    static readonly Vector3 BoxBeforeChest = new(0, 0.2f, 0.3f);

    /// <summary>From the lowest thing up. Money is never among them.</summary>
    public List<Item> GetItems { get; } = new(50);

    /// <summary>The hands: whatever does not stand on the tray begins here.</summary>
    public SceneObject ItemParent { get; set; } = null!;

    public Tray Tray { get; set; } = null!;

    /// <summary>Takes something into the hands; a note goes to the purse instead.</summary>
    public void GetItem(Item item)
    {
        if (item.itemType == ItemType.Money)
        {
            item.PutAway();
            Game.Money += MoneyUnit;
            return;
        }

        GetItems.Add(item);
        Lay(GetItems.Count - 1);
        item.Bounce();
        Settle();
    }

    /// <summary>
    /// Takes something off, wherever in the stack it is. It stays in the air where it was, for whoever sends it on, and
    /// what stood on it comes down.
    /// </summary>
    public void RemoveItemReposition(Item item)
    {
        if (!GetItems.Remove(item))
            return;
        item.LetGo();
        for (int i = 0; i < GetItems.Count; i++)
        {
            if (GetItems[i].Object.Parent == item.Object)
                Lay(i);
        }

        Settle();
    }

    /// <summary>Puts back into the hands what was saved, from the lowest thing up.</summary>
    public void CreateItem(ItemType type)
    {
        // Old saves know some burgers by names that no restaurant uses any more.
        ItemType kind = Common.Helper.GetEFoodType(type) == EFoodType.None ? Common.Helper.GetItemTypeOffset(type) : type;
        if (kind != ItemType.Money)
            GetItem(Singletons.objectPoolManager.PopFromPool(kind).Get<Item>()!);
    }

    public int CountOf(ItemType type) => Game.ItemCount.GetValueOrDefault(type);

    /// <summary>The uppermost thing of a kind, or null.</summary>
    public Item? TopOf(ItemType type)
    {
        for (int i = GetItems.Count - 1; i >= 0; i--)
        {
            if (GetItems[i].itemType == type)
                return GetItems[i];
        }

        return null;
    }

    void Lay(int index)
    {
        Item item = GetItems[index];
        SceneObject thing = item.Object;
        EFoodType column = ColumnOf(item);
        Tweens.Kill(thing);
        thing.LocalRotation = Quaternion.Identity;
        thing.LocalScale = Vector3.One;
        if (Below(index, column) is { } below)
        {
            thing.SetParent(below.Object, keepWorldPose: false);
            thing.LocalPosition = new Vector3(0, item.ItemSizeY, 0);
        }
        else
        {
            thing.SetParent(column == EFoodType.None ? ItemParent : Tray.ColumnOf(column), keepWorldPose: false);
            thing.LocalPosition = PlaceOfLowest(item);
        }
    }

    static Vector3 PlaceOfLowest(Item item) => item.itemType.IsPackage() ? BoxBeforeChest : default;

    Item? Below(int index, EFoodType column)
    {
        while (--index >= 0)
        {
            if (column == EFoodType.None || ColumnOf(GetItems[index]) == column)
                return GetItems[index];
        }

        return null;
    }

    /// <summary>None for what stands on anything.</summary>
    static EFoodType ColumnOf(Item item) =>
        Game.IsSingleFoodCarry ? EFoodType.None : Common.Helper.GetEFoodType(item.itemType);

    void Settle()
    {
        Game.ItemCountInit();
        Tray.Arrange(GetItems, onSegway);
        ThisAnimator?.SetFloat("Carry", GetItems.Count > 0 ? 1 : 0);
        ThisAnimator?.Holds = Tray.InHands ?? ItemParent;
    }
}
