namespace Brisolo;

/// <summary>
/// A station that earns by itself until its points are used up, and again once the cook has seen to them: the drink bar,
/// the rest room, the car park. How far they are used up is not saved: the player always comes back to fresh ones.
/// </summary>
public abstract class Amenity : Component
{
    /// <summary>Answers of <see cref="UseableIndex"/>.</summary>
    public const int NoneFree = -1;
    public const int AllUsedUp = -2;

    public MoneyArea moneyArea = null!;

    public ServicePoint[] Points { get; set; } = [];

    /// <summary>The cook sees to one point at a time.</summary>
    public Claim Upkeep { get; } = new();

    public bool HasFreePoint => Array.Exists(Points, static point => point.IsFree);

    public bool IsUsedUp => Array.TrueForAll(Points, static point => point.IsUsedUp);

    /// <summary>What one use costs, in notes, before boosts.</summary>
    protected abstract long Price { get; }

    /// <summary>Prices go by the first food of the restaurant.</summary>
    protected static StageItem stageItem => gameManager.CurStage.CustomerCoffeeOrder[0];

    /// <summary>Any of the free points, by lot.</summary>
    public int UseableIndex()
    {
        if (!HasFreePoint)
            return IsUsedUp ? AllUsedUp : NoneFree;
        int index;
        do
            index = Dice.Range(0, Points.Length);
        while (!Points[index].IsFree);
        return index;
    }

    /// <summary>Puts the price of one use on the pile.</summary>
    public void Earn() => moneyArea.Earn(Price);
}
