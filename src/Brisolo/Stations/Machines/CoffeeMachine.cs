namespace Brisolo;

/// <summary>Makes one kind of food, piece by piece, until it can hold no more.</summary>
public sealed class CoffeeMachine : Area
{
    public CoffeeMachineNode node = null!;

    /// <summary>Where the food piles up.</summary>
    public SceneObject CoffeeTransform = null!;

    /// <summary>One model for each grade.</summary>
    public SceneObject[] gradeObjects = [];

    /// <summary>What is seen while nothing more fits.</summary>
    public SceneObject? _maxObject;

    /// <summary>The player takes food here.</summary>
    public bool isPlayerEnter;

    /// <summary>The worker who is on his way here, and whether he takes food already.</summary>
    public Worker? workerTarget;
    public bool workerPickupEnter;

    /// <summary>Just built: the first piece comes at once.</summary>
    public bool firstCreate;

    public ItemType IngredientType { get; set; } = ItemType.Burger1;

    /// <summary>The finished food, the lowest piece first.</summary>
    public List<Item> Ingredients { get; } = new(50);

    /// <summary>Told once the machine stands: what it makes, and whether it was built just now.</summary>
    public event Action<EFoodTypeFlag, bool>? EnableMachineAppearEvent;

    public event Action<ItemType>? EnableMachineEvent;

    /// <summary>Puts back what was saved.</summary>
    public void SetCount(int count)
    {
    }
}
