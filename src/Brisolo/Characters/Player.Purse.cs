namespace Brisolo;

/// <summary>What the cook picks up goes into the purse of his restaurant.</summary>
public sealed partial class Player
{
    /// <summary>What one note is worth here.</summary>
    static long MoneyUnit => Game.MoneyUnit;

    /// <summary>Takes in notes that are worth <paramref name="offsetValue"/> each. Returns the money that they made.</summary>
    public long GetMoneyForOffset(long moneyCountData, int offsetValue, bool save)
    {
        long amount = moneyCountData * offsetValue * Game.PriceDouble * Game.SubscritionPriceDouble * MoneyUnit;
        Game.Money += amount;
        if (save)
            Game.SaveMoneyFile();
        return amount;
    }
}
