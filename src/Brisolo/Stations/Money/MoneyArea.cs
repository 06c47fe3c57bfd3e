namespace Brisolo;

/// <summary>
/// The notes that customers leave somewhere, until the player sweeps them up, see MoneyArea.Pickup.cs. They rain down
/// one by one. A large pile shows only a part of them.
/// </summary>
public sealed partial class MoneyArea : Area
{
    const int MAX_MONEY_CREATE_COUNT = 300;
    const int MAX_MONEY_CREATE_COUNT_MEMORY_ROW = 144;     // where there is little memory
    const float SecondsPerNote = 0.05f;
    const float FallSeconds = 0.25f;
    const float FallHeight = 1.2f;          // metres
    const float MostHeight = 0.9f;          // one still sees who sits or stands behind it

    /// <summary>What lies here in a new restaurant.</summary>
    public int moneyCount;

    /// <summary>How many notes lie side by side along z, and how many such rows make a layer.</summary>
    public int raw = 4;
    public int col = 2;

    /// <summary>What one note is worth, in notes of the restaurant.</summary>
    public int moneyValueOffset = 1;

    int counted;
    int falling;

    /// <summary>Someone has paid here since the restaurant was entered. Until then the cook gets each note's worth as he takes it.</summary>
    bool hasTakings;

    /// <summary>With the next note that the cook takes, coins are heard.</summary>
    bool rings;

    /// <summary>Everything that was paid here and not picked up, whether one sees it or not.</summary>
    public int MoneyCountForData => counted + falling;

    /// <summary>The notes that one sees, the lowest first.</summary>
    public List<Item> Money { get; } = new(100);

    /// <summary>Under which name the money is counted in the statistics.</summary>
    public string TransactionSystemName { get; set; } = "Start_Money";

    ItemGrid Grid => new(raw, col, MostHeight);

    int MaxMoney => Math.Min(
        ObjectPoolManager.HasMuchMemory ? MAX_MONEY_CREATE_COUNT : MAX_MONEY_CREATE_COUNT_MEMORY_ROW,
        Money is [var note, ..] ? Grid.MostShown(note) : int.MaxValue);

    /// <summary>Something was sold; both amounts are in notes. A boost on prices raises the price, but not the bonus.</summary>
    public void Earn(long price, long bonus = 0) => AddMoneyCount(int.CreateSaturating(Prices.Boosted(price, gameManager.CurPlayerPriceUpBoost) + bonus));

    /// <summary>Lets a payment rain down.</summary>
    public void AddMoneyCount(int _count)
    {
        rings |= MoneyCountForData == 0;
        falling += Math.Min(_count / moneyValueOffset, int.MaxValue - MoneyCountForData);
        hasTakings = true;
    }

    /// <summary>Puts back what was saved.</summary>
    public void SetMoneyCount(int count)
    {
        (counted, falling) = (count, 0);
        LayNotes(count);
    }

    protected override void OnWake()
    {
        base.OnWake();
        SetUpPickup();
        if (MoneyCountForData == 0)
            SetMoneyCount(moneyCount);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(AddMoneyUpdate());
    }

    async Steps AddMoneyUpdate()
    {
        var rain = new Beat(SecondsPerNote);
        while (true)
        {
            while (falling == 0)
                await Wait.NextFrame;

            rain.Restart();
            while (falling > 0)
            {
                // The cook does not wait for his money, and nobody sees what no longer fits on the pile.
                if (isPlayerHere || counted >= MaxMoney)
                    Land();
                else
                    LetFall();
                while (!rain.IsDue())
                    await Wait.NextFrame;
            }
        }
    }

    void LetFall()
    {
        (counted, falling) = (counted + 1, falling - 1);
        Item note = AddNote();
        float height = note.Object.LocalPosition.Y;
        note.Object.LocalPosition += new Vector3(0, FallHeight, 0);
        note.Object.TweenLocalPositionY(height, FallSeconds).Ease(Ease.InQuad);
    }

    void Land()
    {
        LayNotes(Money.Count + falling);
        (counted, falling) = (counted + falling, 0);
    }

    /// <summary>Shows that many, as far as they fit.</summary>
    void LayNotes(int count)
    {
        for (int shown = Math.Min(count, MaxMoney); Money.Count > shown; Money.RemoveAt(Money.Count - 1))
            Money[^1].PutAway();
        while (Money.Count < Math.Min(count, MaxMoney))
            AddNote();
    }

    Item AddNote()
    {
        Item note = objectPoolManager.PopFromPool(ItemType.Money).Get<Item>()!;
        Tweens.Kill(note.Object);
        note.Object.SetParent(thisTransform, keepWorldPose: false);
        note.Object.LocalPosition = Grid.PlaceOf(Money.Count, note);
        Money.Add(note);
        return note;
    }
}
