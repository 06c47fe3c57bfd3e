namespace Brisolo;

/// <summary>What a guest carries. Several kinds of food stand on a tray, a column for each.</summary>
public abstract partial class Customer
{
    /// <summary>His hands, for whoever needs no tray.</summary>
    public SceneObject ItemParent { get; set; } = null!;

    public Tray Tray { get; set; } = null!;

    /// <summary>The lowest item first.</summary>
    public List<Item> GetItems { get; } = new(20);

    public Vector3 HandsAbove(float heightComing)
    {
        foreach (Item item in GetItems)
            heightComing += item.ItemSizeY;
        return ItemParent.Position + new Vector3(0, heightComing, 0);
    }

    // He may have left while it was in the air.
    public bool Receive(Item item)
    {
        if (!Order.Deliver(item.itemType, Type))
            return false;
        GetItem(item);
        return true;
    }

    /// <summary>Takes something into his hands; it is his until he has left.</summary>
    public void GetItem(Item item)
    {
        GetItems.Add(item);
        ItemReposition();
        item.Bounce();
    }

    /// <summary>Lays out what he carries. Whoever takes something from him calls this.</summary>
    public void ItemReposition()
    {
        Tray.Arrange(GetItems, isRiding: false);
        for (int i = 0; i < GetItems.Count; i++)
        {
            SceneObject thing = GetItems[i].Object;
            thing.SetParent(ColumnOf(GetItems[i]), keepWorldPose: false);
            thing.LocalPosition = new Vector3(0, HeightBelow(i), 0);
            thing.LocalRotation = Quaternion.Identity;
        }

        ThisAnimator.SetFloat("Carry", GetItems.Count > 0 ? 1 : 0);
        ThisAnimator.Holds = Tray.InHands ?? ItemParent;
    }

    SceneObject ColumnOf(Item item)
    {
        EFoodType food = Singletons.gameManager.IsSingleFoodCarry ? EFoodType.None : Common.Helper.GetEFoodType(item.itemType);
        return food == EFoodType.None ? ItemParent : Tray.ColumnOf(food);
    }

    float HeightBelow(int index)
    {
        float height = 0;
        for (int i = 0; i < index; i++)
            height += GetItems[i].Object.Parent == GetItems[index].Object.Parent ? GetItems[i].ItemSizeY : 0;
        return height;
    }

    void ReturnItems()
    {
        foreach (Item item in GetItems)
            item.PutAway();
        GetItems.Clear();
    }
}
