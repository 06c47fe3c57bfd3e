namespace Brisolo;

/// <summary>
/// A pile of one kind of food or box on a station. An item belongs to it once it has landed; what is still in the air
/// only keeps its room.
/// </summary>
/// <param name="maxItemValue">Asked anew each time: it may grow with the station's grade.</param>
public sealed class FoodStack(ItemType itemType, Func<int> maxItemValue) : Taker, IGiver
{
    const float SlideSeconds = 0.5f;        // from where an item lands to its place
    const float Lean = 0.1f;                // how far off it lands, as a share of its way

    public FoodStack(ItemType itemType, int maxItemValue)
        : this(itemType, () => maxItemValue)
    {
    }

    /// <summary>Something has landed or was taken off.</summary>
    public event Action? Changed;

    public ItemType ItemType { get; set; } = itemType;

    /// <summary>Where the pile stands.</summary>
    public SceneObject Place { get; set; } = null!;

    /// <summary>How the items are turned there, and how many lie side by side.</summary>
    public Quaternion Turn { get; set; } = Quaternion.Identity;

    public ItemGrid Grid { get; init; } = new(raw: 1, col: 1);

    /// <summary>Who brings items here, or who fetches them where the station makes them.</summary>
    public Claim Claim { get; } = new();

    public List<Item> Items { get; } = new(50);

    public int Count => Items.Count;

    /// <summary>What is to lie here after a restart: also what is still in the air.</summary>
    public int CountForData => Items.Count + Coming.Count;

    public bool HasRoom => RoomFor(ItemType) > 0;

    public override int RoomFor(ItemType kind) => kind == ItemType ? maxItemValue() - CountForData : 0;

    /// <summary>Somebody puts down what belongs here, as far as there is room. Run it under the <see cref="Claim"/>.</summary>
    public async Steps StoreFrom(Character carrier)
    {
        ItemRun run = carrier.RunOf(carrier.GetItems.CountOf(ItemType), carrier.GetItems.Count);
        await Transfer.All(carrier.Hands, this, run, carrier is Player ? run.Seconds : Item.FlightSeconds);
    }

    /// <summary>Somebody takes as much as he can carry. Run it under the <see cref="Claim"/>.</summary>
    public async Steps HandTo(Character carrier)
    {
        int count = Math.Clamp(carrier.Hands.RoomFor(ItemType), 0, Count);
        await Transfer.All(this, carrier.Hands, carrier.RunOf(count, count));
    }

    public void Release(Item item)
    {
        Items.Remove(item);
        item.LetGo();
        Changed?.Invoke();
    }

    /// <summary>Puts new items here without a flight, as far as there is room.</summary>
    public void Fill(int count)
    {
        for (; count > 0 && HasRoom; count--)
            Put(objectPoolManager.PopFromPool(ItemType).Get<Item>()!);
    }

    /// <summary>Gives everything back to the pool, also what is still in the air.</summary>
    public void Empty()
    {
        PutAwayComing();
        foreach (Item item in Items)
            item.PutAwayFrom(Place);

        Items.Clear();
    }

    // An item lands a little towards where it came from, and slides into place.
    protected override Landing Aim(Item item)
    {
        Vector3 place = Place.ToWorld(Grid.PlaceOf(CountForData, item));
        Vector3 lean = CountForData == 0 ? default : (item.Object.Position - place) * Lean;
        item.Object.Rotation = Place.Rotation * Turn;
        return new Landing(place + (lean with { Y = 0 }));
    }

    protected override void Receive(Item item)
    {
        Vector3 landing = Place.ToLocal(item.Object.Position);
        Put(item);
        Vector3 place = item.Object.LocalPosition;
        item.Object.LocalPosition = landing with { Y = place.Y };
        item.Object.TweenLocalPositionX(place.X, SlideSeconds);
        item.Object.TweenLocalPositionZ(place.Z, SlideSeconds);
        item.Bounce();
    }

    void Put(Item item)
    {
        Tweens.Kill(item.Object);
        item.Object.SetParent(Place, keepWorldPose: false);
        item.Object.LocalPosition = Grid.PlaceOf(Items.Count, item);
        item.Object.LocalRotation = Turn;
        item.Object.LocalScale = Vector3.One;
        Items.Add(item);
        Changed?.Invoke();
    }
}
