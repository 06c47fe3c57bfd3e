namespace Brisolo;

/// <summary>Where guests line up and are handed what they order.</summary>
public sealed class Counter : Component, IChangeableAppearance
{
    public CounterNode node = null!;

    /// <summary>One model for each grade.</summary>
    public SceneObject[] gradeObjects = [];

    /// <summary>The line, front first.</summary>
    public List<Customer> customerList { get; } = [];

    /// <summary>Where the seller stands; "On" while somebody does.</summary>
    public SceneObject sellBoard = null!;
    public Animator sellBoardAnimator = null!;

    /// <summary>The hired cashier.</summary>
    public SceneObject workerObject = null!;
    public Animator workerAnimator = null!;

    /// <summary>The way of the line; its last point is the front.</summary>
    public SceneObject[] customerPath = [];

    /// <summary>Where guests go home.</summary>
    public SceneObject customerOutPoint = null!;

    public CounterStorage counterStorage = null!;
    public MoneyArea moneyArea = null!;
    public SceneObject? storageGuideObject;
    public bool firstCreate;

    /// <summary>No more guests fit in the line.</summary>
    public bool isCustomerMax;

    public ItemType[] ItemTypes { get; private set; } = [ItemType.Burger1, ItemType.Coke1, ItemType.Potato1];

    /// <summary>The stock: a stack for each food, the lowest item first.</summary>
    public Dictionary<EFoodType, List<Item>> GetFoodList { get; } = new(3);

    public SceneObject thisTransform => Object;

    /// <summary>Learns what its zone sells.</summary>
    public void InitItemType(IReadOnlyDictionary<EFoodType, ItemType> foodTypes) => ItemTypes = [.. foodTypes.OrderBy(food => food.Key).Select(food => food.Value)];

    /// <summary>Puts back what was saved.</summary>
    public void SetItemCount(EFoodType foodType, int count)
    {
    }

    public void ChangeAppearance(EFoodTypeFlag machineType, bool isMachineCreated)
    {
    }
}
