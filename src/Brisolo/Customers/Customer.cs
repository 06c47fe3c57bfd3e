namespace Brisolo;

/// <summary>A guest.</summary>
public abstract class Customer : Component, IBuyer
{
    public Animator ThisAnimator { get; set; } = null!;

    public NavAgent navAgent { get; set; } = null!;

    /// <summary>His hands: what he was handed stands here.</summary>
    public SceneObject ItemParent { get; set; } = null!;

    /// <summary>What he holds, the lowest item first.</summary>
    public List<Item> GetItems { get; } = new(20);

    public Dictionary<ItemType, int> FoodOrder { get; } = new(3);

    public virtual long FoodPrice => 0;

    public virtual bool IsVip => false;

    /// <summary>He ordered by phone: nobody hands him single items.</summary>
    public virtual bool IsTableCustomer => false;

    float HeldHeight
    {
        get
        {
            float height = 0;
            foreach (Item item in GetItems)
                height += item.ItemSizeY;
            return height;
        }
    }

    public Vector3 HandsAbove(float heightComing) => ItemParent.Position + new Vector3(0, HeldHeight + heightComing, 0);

    public virtual bool Receive(Item item)
    {
        // He may have left while it was in the air.
        if (!FoodOrder.TryGetValue(item.itemType, out int missing))
            return false;
        if (missing > 1)
            FoodOrder[item.itemType] = missing - 1;
        else
            FoodOrder.Remove(item.itemType);

        item.Object.SetParent(ItemParent, keepWorldPose: false);
        item.Object.LocalPosition = new Vector3(0, HeldHeight, 0);
        item.Object.LocalRotation = Quaternion.Identity;
        GetItems.Add(item);
        ThisAnimator.SetFloat("Carry", 1);
        return true;
    }

    /// <summary>He has paid, and looks for a seat.</summary>
    public abstract void CheckChair();
}
