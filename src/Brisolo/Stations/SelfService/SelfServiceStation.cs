namespace Brisolo;

/// <summary>
/// A station that sells without a seller: it only has to be stocked. Customers line up, order by themselves, are handed
/// their food and go home with it. It takes the first food of each zone.
/// </summary>
public abstract class SelfServiceStation : Component, IStorageStation
{
    /// <summary>Where the stacks stand: in the first layout one food is sold, in the second two.</summary>
    public Vector3[][] foodParent = [];

    /// <summary>One for each food that it may come to sell.</summary>
    public StockPlace[] stockPlaces = [];

    /// <summary>The floors from which the cook stocks it. Workers go to the first.</summary>
    public StorageZone[] storages = [];

    /// <summary>Where customers go home.</summary>
    public Vector3 customerOutPoint;

    public MoneyArea moneyArea = null!;

    public SelfServiceLine[] Lines { get; set; } = [];

    public FoodStock Stock { get; } = [];

    /// <summary>What it takes, each food once, in the order of the stacks.</summary>
    public ItemType[] ItemTypes { get; private set; } = [];

    /// <summary>How many of them have a machine, and so a place here.</summary>
    public int foodCount { get; private set; }

    /// <summary>Seconds that a customer needs to order.</summary>
    public abstract float OrderTime { get; }

    public virtual int Backlog => 0;

    /// <summary>Learns what each counter of the restaurant sells.</summary>
    public void InitItemType(IReadOnlyList<IReadOnlyDictionary<EFoodType, ItemType>> foodTypes)
    {
        KeyValuePair<EFoodType, ItemType>[] foods = [.. foodTypes.SelectMany(static menu => menu.Take(1)).Distinct().Take(stockPlaces.Length)];
        ItemTypes = [.. foods.Select(static food => food.Value)];
        Stock.Init(foods.ToDictionary(), slot => stockPlaces[Array.FindIndex(foods, food => food.Key == slot)].Object);
        foreach ((StockPlace place, FoodStack stack) in stockPlaces.Zip(Stock.Values))
            place.Watch(stack);
    }

    /// <summary>Makes room for what a machine makes. What lies here already moves aside.</summary>
    public void FoodParentSet(ItemType itemType)
    {
        foodCount = Math.Max(foodCount, Array.IndexOf(ItemTypes, itemType) + 1);
        for (int food = 0; food < foodCount; food++)
            (stockPlaces[food].Object.LocalPosition, stockPlaces[food].Object.Active) = (foodParent[foodCount - 1][food], true);
    }

    /// <summary>What is to lie here after a restart.</summary>
    public int CountForData(EFoodType foodType) => Stock.GetValueOrDefault(foodType)?.CountForData ?? 0;

    /// <summary>Puts back what was saved.</summary>
    public void SetItemCount(EFoodType foodType, int count) => Stock.GetValueOrDefault(foodType)?.Fill(count);

    public FoodStack? StackOf(ItemType kind) => Stock.Of(kind);

    public Vector3 DropPoint(FoodStack stack) => storages[0].Object.Get<PlayerSpot>()!.PlaceBefore(stack.Place.Position);

    /// <summary>The line with the fewest customers, unless all hold <paramref name="mostGuests"/>.</summary>
    public SelfServiceLine? ShortestLine(int mostGuests)
    {
        SelfServiceLine? shortest = null;
        foreach (SelfServiceLine line in Lines)
        {
            if (line.Guests.Length < (shortest?.Guests.Length ?? mostGuests))
                shortest = line;
        }

        return shortest;
    }

    /// <summary>Writes down what a customer asks for here.</summary>
    internal abstract void TakeOrder(Customer guest);

    /// <summary>The stack from which customers get that.</summary>
    internal abstract FoodStack? ForSale(ItemType kind);

    internal abstract OrderBalloon BalloonOf(int line);

    protected override void OnWake()
    {
        moneyArea.TransactionSystemName = Object.Name;
        foreach (StorageZone floor in storages)
            (floor.Stock, floor.Storing) = (Stock, static () => GuideManager.Finish(GuideIndex.Put_It_Kiosk, showNext: false));
    }

    protected override void OnEnable()
    {
        foreach (SelfServiceLine line in Lines)
            StartRoutine(line.WorkerSell());
    }

    protected override void OnDisable() => Stock.Empty();
}
