namespace Brisolo;

/// <summary>
/// Packs food into boxes for drivers. Food is put down at one end and boxes are taken at the other; at the post between
/// them stands whoever packs, see PackageTable.Packing.cs.
/// </summary>
public sealed partial class PackageTable : StaffedStation, IChangeableAppearance, IStorageStation, IPickupStation
{
    const int BacklogWhenFull = 20;         // foods
    const float MarkHeight = 1;             // metres over the foot of the uppermost box

    public PackageTableNode node = null!;
    public AppearanceChanger _appearanceChanger = null!;

    public StorageZone packageTableStorage = null!;
    public PickupZone packageTablePickup = null!;
    public StorageMarker storageGuideObject = null!;

    /// <summary>What one sees while no more boxes fit.</summary>
    public SceneObject _maxItemObject = null!;

    public PackageTable()
    {
        Output = new FoodStack(ItemType.Package1, () => (int)MathF.Ceiling(GetMaxValueLevel()));
        Output.Changed += OnBoxesChanged;
    }

    public ItemType[] IngredientTypes { get; private set; } = [];

    /// <summary>Food that waits to be packed.</summary>
    public FoodStock StorageIngredients { get; } = [];

    /// <summary>The box that is being packed.</summary>
    public PackingTray Tray { get; set; } = null!;

    /// <summary>The packed boxes.</summary>
    public FoodStack Output { get; }

    public ItemType itemType => Output.ItemType;

    public Vector3 PickupPoint => packageTablePickup.Object.Get<PlayerSpot>()!.PlaceBefore(Output.Place.Position);

    int IStorageStation.Backlog => Output.HasRoom ? 0 : BacklogWhenFull;

    /// <summary>Learns what its zone sells, and in which boxes.</summary>
    public void InitItemType(IReadOnlyDictionary<EFoodType, ItemType> foodTypes, ItemType packageType)
    {
        IngredientTypes = [.. foodTypes.OrderBy(food => food.Key).Select(food => food.Value)];
        Output.ItemType = packageType;
        StorageIngredients.Init(foodTypes, FoodParent);
        storageGuideObject.Watch(StorageIngredients);
    }

    /// <summary>How many boxes it holds.</summary>
    public float GetMaxValueLevel() => GetMaxValueLevel(node.grade, node.Look);

    public float GetMaxValueLevel(int level, int type) => node.packageTableData.MaxItemValueLevel.At(level, type);

    /// <summary>What is to be here after a restart: also what lies in the box that is being packed.</summary>
    public int IngredientCountForData(EFoodType foodType) =>
        StorageIngredients.GetValueOrDefault(foodType) is { } stack ? stack.CountForData + Tray.CountOf(stack.ItemType) : 0;

    /// <summary>Puts back what was saved. What a full stack has no room for lay in the open box, and goes there again.</summary>
    public void SetIngredientCount(EFoodType foodType, int count)
    {
        if (StorageIngredients.GetValueOrDefault(foodType) is not { } stack)
            return;
        int surplus = count - stack.RoomFor(stack.ItemType);
        stack.Fill(count);
        for (; surplus > 0 && LayOnTray(stack); surplus--)
            stack.Fill(1);
    }

    public void SetItemCount(int count) => Output.Fill(count);

    public FoodStack? StackOf(ItemType kind) => StorageIngredients.Of(kind);

    public Vector3 DropPoint(FoodStack stack) => packageTableStorage.Object.Get<PlayerSpot>()!.PlaceBefore(stack.Place.Position);

    public SceneObject FoodParent(EFoodType type) => _appearanceChanger.GetFoodTransform(type);

    public void ChangeAppearance(EFoodTypeFlag machineType, bool isMachineCreated) => _appearanceChanger.Change(machineType);

    protected override void OnWake()
    {
        base.OnWake();
        packageTableStorage.Stock = StorageIngredients;
        packageTableStorage.Storing = static () => GuideManager.Finish(GuideIndex.Put_It_PackageTable);
        packageTablePickup.Stack = Output;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(PackageStorage());
    }

    // A better table has room again.
    protected override void OnLateFrame() => _maxItemObject.Active = !Output.HasRoom;

    protected override void OnDisable()
    {
        StorageIngredients.Empty();
        Tray.Empty();
        Output.Empty();
    }

    void OnBoxesChanged()
    {
        if (Output.Items is [.., var top])
            _maxItemObject.LocalPosition = new Vector3(0, top.Object.LocalPosition.Y + MarkHeight, 0);
        if (Output.Claim.IsPlayerHere)
            GuideManager.Finish(GuideIndex.PickUp_Package);
    }
}
