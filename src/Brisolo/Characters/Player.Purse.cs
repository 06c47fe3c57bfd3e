namespace Brisolo;

/// <summary>What the cook picks up goes into the purse of his restaurant.</summary>
public sealed partial class Player
{
    /// <summary>What one note is worth here.</summary>
    static long MoneyUnit => gameManager.MoneyUnit;

    /// <summary>Takes in notes that are worth <paramref name="offsetValue"/> each. Returns what has come of it.</summary>
    public long GetMoneyForOffset(long moneyCountData, int offsetValue, bool save)
    {
        long amount = gameManager.Wallet.WhatFits(
            gameManager.CurMoneyIndex, moneyCountData * offsetValue * gameManager.Multipliers.OfMoney * MoneyUnit);
        gameManager.Money += amount;
        if (save)
            gameManager.SaveMoneyFile();
        return amount;
    }
}
