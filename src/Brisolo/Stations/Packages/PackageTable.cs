namespace Brisolo;

/// <summary>Packs food for drivers.</summary>
public sealed class PackageTable : Area, IChangeableAppearance, IStaffedStation
{
    public PackageTableNode node = null!;

    /// <summary>One model for each grade.</summary>
    public SceneObject[] gradeObjects { get; set; } = [];

    /// <summary>Where one stands to work; "On" while somebody does.</summary>
    public SceneObject sellBoard = null!;

    public Animator sellBoardAnimator { get; set; } = null!;

    /// <summary>The hired packer, hidden until then.</summary>
    public SceneObject workerObject { get; set; } = null!;

    public Animator workerAnimator = null!;

    public ItemType[] IngredientTypes { get; private set; } = [ItemType.Burger1, ItemType.Coke1, ItemType.Potato1];

    /// <summary>The boxes that it makes.</summary>
    public ItemType itemType = ItemType.Package1;

    /// <summary>Food that waits to be packed.</summary>
    public Dictionary<EFoodType, List<Item>> StorageIngredients { get; } = new(3);

    /// <summary>Packed boxes, the lowest first.</summary>
    public List<Item> StorageItems { get; } = new(50);

    /// <summary>Learns what its zone sells, and in which boxes.</summary>
    public void InitItemType(IReadOnlyDictionary<EFoodType, ItemType> foodTypes, ItemType packageType)
    {
        IngredientTypes = [.. foodTypes.OrderBy(food => food.Key).Select(food => food.Value)];
        itemType = packageType;
    }

    public void ChangeAppearance(EFoodTypeFlag machineType, bool isMachineCreated)
    {
    }

    /// <summary>Puts back what was saved.</summary>
    public void SetIngredientCount(EFoodType foodType, int count)
    {
    }

    public void SetItemCount(int count)
    {
    }
}
