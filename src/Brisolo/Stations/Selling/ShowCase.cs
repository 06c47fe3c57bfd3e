namespace Brisolo;

/// <summary>
/// A display with one pile of one food. Only the cook sells from it, to the line of the counter beside it, and into a money
/// pile of its own. Nobody carries food here: see <see cref="ShowCaseWing"/>.
/// </summary>
public sealed class ShowCase : Component
{
    const int MostShown = 6;

    static readonly Seller Cook = new() { Hands = static () => PlayerSpot.Player.ThisAnimator };

    Counter counter = null!;
    Till till = null!;

    public MoneyArea moneyArea = null!;

    public FoodStack Stack { get; } = new(ItemType.Burger1, MostShown) { Grid = new ItemGrid(raw: 1, col: 3) };

    /// <summary>Of the plate on which the cook stands to sell.</summary>
    public Animator sellBoardAnimator { get; set; } = null!;

    /// <summary>The counter shows its last grade, in the look that the player has chosen.</summary>
    public bool IsEarned => counter.gradeObjects[^1].ActiveInHierarchy && counter.node.upgradeArea is not { IsUpgrade: true };

    /// <summary>A customer waits for what lies here, and the counter has run out of it.</summary>
    public bool NeedsCook => till.CanServe && counter.StackOf(Stack.ItemType) is { Count: 0 };

    /// <summary>Learns whose line it serves. It sells that counter's first food.</summary>
    public void Join(Counter beside)
    {
        (counter, Stack.ItemType) = (beside, beside.ItemTypes[0]);
        till = new OrderTill(beside, kind => kind == Stack.ItemType ? Stack : null, moneyArea);
    }

    /// <summary>Puts back what was saved.</summary>
    public void SetItemCount(int count)
    {
        Object.Active = IsEarned;
        if (Object.Active)
            Stack.Fill(count);
    }

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = FoodSell;

    protected override void OnDisable() => Stack.Empty();

    async Steps FoodSell()
    {
        try
        {
            sellBoardAnimator.SetBool("On", true);
            while (true)
                await till.Serve(Cook);
        }
        finally
        {
            sellBoardAnimator.SetBool("On", false);
        }
    }
}
