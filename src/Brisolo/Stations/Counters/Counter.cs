namespace Brisolo;

/// <summary>
/// Where customers line up and are handed what they order. The stock is filled from the floor behind it; at the sell
/// point stands whoever sells, see Counter.Selling.cs.
/// </summary>
public sealed partial class Counter : StaffedStation, IChangeableAppearance, IStorageStation
{
    const float GuestSpacing = 1.2f;        // metres

    public CounterNode node = null!;
    public AppearanceChanger _appearanceChanger = null!;

    /// <summary>Where customers go home.</summary>
    public Vector3 customerOutPoint;

    public StorageZone counterStorage = null!;
    public StorageMarker storageGuideObject = null!;
    public MoneyArea moneyArea = null!;

    /// <summary>Who stands here to order.</summary>
    public WaitingLine<Customer> Line { get; } = new(GuestSpacing);

    /// <summary>The stock.</summary>
    public FoodStock GetFoodList { get; } = [];

    public ItemType[] ItemTypes { get; private set; } = [];

    public int ZoneIndex { get; set; }

    /// <summary>Learns what its zone sells.</summary>
    public void InitItemType(IReadOnlyDictionary<EFoodType, ItemType> foodTypes)
    {
        ItemTypes = [.. foodTypes.Values];
        GetFoodList.Init(foodTypes, FoodParent);
        storageGuideObject.Watch(GetFoodList);
    }

    /// <summary>Puts back what was saved.</summary>
    public void SetItemCount(EFoodType foodType, int count) => GetFoodList.GetValueOrDefault(foodType)?.Fill(count);

    public FoodStack? StackOf(ItemType kind) => GetFoodList.Of(kind);

    public Vector3 DropPoint(FoodStack stack) => counterStorage.Object.Get<PlayerSpot>()!.PlaceBefore(stack.Place.Position);

    public SceneObject FoodParent(EFoodType food) => _appearanceChanger.GetFoodTransform(food);

    public void ChangeAppearance(EFoodTypeFlag machineType, bool isMachineCreated) => _appearanceChanger.Change(machineType);
}
