namespace Brisolo;

/// <summary>
/// A pile of one kind of food on a station, the lowest item first. Food belongs to it once it has landed; what is still
/// in the air only keeps its room.
/// </summary>
public sealed class FoodStack(ItemType itemType, int maxItemValue)
{
    const float SlideSeconds = 0.5f;        // from where an item lands to the middle
    const float Lean = 0.1f;                // how far off it lands, as a share of its way

    readonly List<Item> coming = [];

    public ItemType ItemType => itemType;

    /// <summary>Where the pile stands.</summary>
    public SceneObject Place { get; set; } = null!;

    /// <summary>How the items are turned there.</summary>
    public Quaternion Turn { get; set; } = Quaternion.Identity;

    /// <summary>Who is filling it.</summary>
    public Claim Claim { get; } = new();

    public List<Item> Items { get; } = new(maxItemValue);

    public int Count => Items.Count;

    /// <summary>What is to lie here after a restart: also food that is still in the air.</summary>
    public int CountForData => Items.Count + coming.Count;

    public bool HasRoom => CountForData < maxItemValue;

    public bool IsFoodComing => coming.Count > 0;

    /// <summary>Lets an item fly here that somebody has let go. It lands a little towards where it came from.</summary>
    public void Catch(Item item, float seconds = Item.FlightSeconds)
    {
        Vector3 foot = Place.Position;
        int below = Items.Count + coming.Count;
        Vector3 lean = below == 0 ? default : (item.Object.Position - foot) * Lean;
        coming.Add(item);
        item.Object.Rotation = Place.Rotation * Turn;
        item.Parabola(foot + new Vector3(lean.X, item.ItemSizeY * below, lean.Z), seconds, Item.ArcHeight, () => Land(item));
    }

    /// <summary>Takes the uppermost item off. Whoever takes it sends it on.</summary>
    public Item Take()
    {
        Item item = Items[^1];
        Items.RemoveAt(Items.Count - 1);
        item.LetGo();
        return item;
    }

    /// <summary>Puts food here without a flight, as far as there is room.</summary>
    public void Fill(int count)
    {
        for (; count > 0 && HasRoom; count--)
            Put(Singletons.objectPoolManager.PopFromPool(itemType).Get<Item>()!);
    }

    /// <summary>Gives everything back to the pool; what is still in the air follows when it lands.</summary>
    public void Empty()
    {
        coming.Clear();
        foreach (Item item in Items)
            item.PutAwayFrom(Place);

        Items.Clear();
        Claim.Clear();
    }

    void Land(Item item)
    {
        if (!coming.Remove(item))
        {
            item.PutAway();
            return;
        }

        Vector3 landing = Place.ToLocal(item.Object.Position);
        Put(item);
        item.Object.LocalPosition += landing with { Y = 0 };
        item.Object.TweenLocalPositionX(0, SlideSeconds);
        item.Object.TweenLocalPositionZ(0, SlideSeconds);
        item.Bounce();
    }

    void Put(Item item)
    {
        Tweens.Kill(item.Object);
        item.Object.SetParent(Place, keepWorldPose: false);
        item.Object.LocalPosition = new Vector3(0, item.ItemSizeY * Items.Count, 0);
        item.Object.LocalRotation = Turn;
        item.Object.LocalScale = Vector3.One;
        Items.Add(item);
    }
}
