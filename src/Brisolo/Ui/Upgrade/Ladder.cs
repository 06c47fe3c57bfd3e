using Vantrel.Statics;

namespace Brisolo;

/// <summary>The prices of a skill's steps: the rows of a restaurant's table, in notes, or plain money.</summary>
public readonly struct Ladder
{
    readonly CostData[] rows = [];
    readonly Func<int, int>? plainMoney;

    public Ladder(CostData[] rows, int mostSteps = int.MaxValue) => (this.rows, Steps) = (rows, Math.Min(rows.Length, mostSteps));

    public Ladder(Func<int, int> plainMoney, int steps) => (this.plainMoney, Steps) = (plainMoney, steps);

    public int Steps { get; }

    /// <summary>The step from that level to the next, as the table writes it. A row without a price is free.</summary>
    public CostItem CostAt(int level) => plainMoney != null ? new CostItem(ItemType.Money, plainMoney(level))
        : rows[level].cost is [var first, ..] ? first
        : new CostItem(ItemType.Money, 0);

    /// <summary>The same as it is shown and paid.</summary>
    public Price PriceAt(int level)
    {
        (ItemType kind, int count) = CostAt(level);
        if (kind == ItemType.Jewel)
            return new Price(ECurrencyType.Jewel, count);
        long money = plainMoney != null ? count : (long)count * gameManager.MoneyUnit;
        return new Price(Wallet.CurrentMoney, Amount.Fit(money));
    }
}
