using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The levels that a restaurant has reached at once, with everything that they bring. The money is worked out only once,
/// when a level is reached: a doubling may end while the window still offers the same again.
/// </summary>
public sealed record LevelUp(int StageId, IReadOnlyList<StarLevelInfo> Rows, long Money)
{
    /// <summary>The highest of them, counted from 0.</summary>
    public int Level => Rows[^1].Level;

    /// <summary>The first level of the first restaurant, which is doubled for nothing.</summary>
    public bool IsVeryFirst => this is { StageId: 0, Level: 1 };

    /// <summary>What comes into each purse. Money that a full one could not take is left out.</summary>
    public IEnumerable<(ECurrencyType Currency, long Amount)> Gains => Currencies
        .Select(reward => (reward.Currency, Amount: IsMoney(reward.Currency) ? Money : reward.Value))
        .Where(static gain => gain.Amount > 0);

    /// <summary>What of that is jewels.</summary>
    public long Jewels => Gains.Where(static gain => gain.Currency == ECurrencyType.Jewel).Sum(static gain => gain.Amount);

    /// <summary>The purse has taken all the money, and has room for the same once more.</summary>
    public bool CanBeDoubled => Gains.Count() == Currencies.Count() && gameManager.Wallet.HasRoom(gameManager.Wallet.PurseOf(StageId), Money);

    /// <summary>What opens.</summary>
    public IEnumerable<EStarLevelRewardType> Rewards => Rows.SelectMany(LevelRewards.In);

    /// <summary>Money in notes of the restaurant, jewels, tokens: one sum for each.</summary>
    public IEnumerable<(ECurrencyType Currency, int Value)> Currencies => Rows
        .SelectMany(static row => new[] { (row.CurrencyRewardType1, row.CurrencyRewardValue1), (row.CurrencyRewardType2, row.CurrencyRewardValue2) })
        .Where(static reward => reward.Item1 != ECurrencyType.Unknown)
        .GroupBy(reward => InPurse(reward.Item1), static (currency, rewards) => (currency, rewards.Sum(static reward => reward.Item2)));

    /// <summary>A level that is reached now, with as much of its money as the purse can take.</summary>
    public static LevelUp Now(int stageId, StarLevelInfo row) =>
        new(stageId, [row], gameManager.Wallet.WhatFits(gameManager.Wallet.PurseOf(stageId), MoneyNow(stageId, row)));

    /// <summary>What a level pays at this moment, with the boosts on prices that were bought.</summary>
    public static long MoneyNow(int stageId, StarLevelInfo row)
    {
        long first = IsMoney(row.CurrencyRewardType1) ? row.CurrencyRewardValue1 : 0;
        long second = IsMoney(row.CurrencyRewardType2) ? row.CurrencyRewardValue2 : 0;
        return (first + second) * gameManager.StageManager.MoneyUnitOf(stageId) * gameManager.Multipliers.OfMoney;
    }

    /// <summary>For one window that tells of them all.</summary>
    public static LevelUp Together(int stageId, IEnumerable<LevelUp> levels) =>
        new(stageId, [.. levels.SelectMany(static level => level.Rows)], levels.Sum(static level => level.Money));

    static bool IsMoney(ECurrencyType currency) => currency is ECurrencyType.Money or ECurrencyType.Money_Event;

    /// <summary>The tables call all money the same, but that of an event has a purse and a box of its own.</summary>
    ECurrencyType InPurse(ECurrencyType currency) =>
        currency == ECurrencyType.Money && gameManager.IsEventStage(StageId) ? ECurrencyType.Money_Event : currency;
}
