namespace Brisolo;

/// <summary>
/// The window where cars line up and drivers get their boxes. The stock is filled from the floor behind it; at its post
/// stands whoever sells, see DriveCarCounter.Selling.cs.
/// </summary>
public sealed partial class DriveCarCounter : StaffedStation, IStorageStation
{
    public DriveCarCounterNode node = null!;

    /// <summary>The way by which cars leave, from the window on.</summary>
    public Vector3[] driveOutPath = [];

    public StorageZone storage = null!;
    public StorageMarker storageGuideObject = null!;
    public MoneyArea moneyArea = null!;

    readonly FoodStock stock = [];

    public Zone Zone { get; set; }

    /// <summary>Where the boxes stand.</summary>
    public SceneObject ItemParent { get; set; } = null!;

    /// <summary>The cars that come, and their way to the window.</summary>
    public WaitingLine<Car> Line { get; } = new(DriveCarSpawner.carSize);

    public List<Car> carList => Line.Members;

    public bool isCarMax => carList.Count >= gameManager.CurStage.maxCarCount;

    /// <summary>The boxes on the sill.</summary>
    public FoodStack Boxes => stock[EFoodType.Type1];

    public ItemType itemType => Boxes.ItemType;

    /// <summary>Learns which boxes its zone sells.</summary>
    public void InitItemType(ItemType boxes)
    {
        stock.Init(new Dictionary<EFoodType, ItemType> { [EFoodType.Type1] = boxes }, _ => ItemParent);
        storageGuideObject.Watch(stock);
    }

    /// <summary>Puts back what was saved.</summary>
    public void SetItemCount(int count) => Boxes.Fill(count);

    public FoodStack? StackOf(ItemType kind) => stock.Of(kind);

    public Vector3 DropPoint(FoodStack stack) => storage.Object.Get<PlayerSpot>()!.PlaceBefore(stack.Place.Position);

    protected override void OnWake()
    {
        moneyArea.TransactionSystemName = "DriveCounter";
        storage.Stock = stock;
        storage.Storing = static () => GuideManager.Finish(GuideIndex.Put_It_Counter2);
        till = new WindowTill(this);
        base.OnWake();
    }

    protected override void OnDisable() => stock.Empty();
}
