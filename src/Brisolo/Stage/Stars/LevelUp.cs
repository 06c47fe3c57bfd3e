using Vantrel.Statics;

namespace Brisolo;

/// <summary>The levels that a restaurant has reached at once, with everything that they bring.</summary>
public sealed record LevelUp(int StageId, IReadOnlyList<StarLevelInfo> Rows)
{
    /// <summary>The highest of them, counted from 0.</summary>
    public int Level => Rows[^1].Level;

    /// <summary>The first level of the first restaurant, which is doubled for nothing.</summary>
    public bool IsVeryFirst => this is { StageId: 0, Level: 1 };

    /// <summary>What comes into each purse, with the boosts on prices that were bought.</summary>
    public IEnumerable<(ECurrencyType Currency, long Amount)> Gains =>
        Currencies.Select(reward => (reward.Currency, reward.Value * WorthOf(reward.Currency)));

    /// <summary>What of that is money.</summary>
    public long Money => Gains.Where(static gain => IsMoney(gain.Currency)).Sum(static gain => gain.Amount);

    /// <summary>What of that is jewels.</summary>
    public long Jewels => Gains.Where(static gain => gain.Currency == ECurrencyType.Jewel).Sum(static gain => gain.Amount);

    /// <summary>The purse has room for the same money once more.</summary>
    public bool CanBeDoubled => gameManager.Wallet.HasRoom(gameManager.Wallet.PurseOf(StageId), Money);

    /// <summary>What opens.</summary>
    public IEnumerable<EStarLevelRewardType> Rewards => Rows.SelectMany(LevelRewards.In);

    /// <summary>Money in notes of the restaurant, jewels, tokens: one sum for each.</summary>
    public IEnumerable<(ECurrencyType Currency, int Value)> Currencies => Rows
        .SelectMany(static row => new[] { (row.CurrencyRewardType1, row.CurrencyRewardValue1), (row.CurrencyRewardType2, row.CurrencyRewardValue2) })
        .Where(static reward => reward.Item1 != ECurrencyType.Unknown)
        .GroupBy(reward => InPurse(reward.Item1), static (currency, rewards) => (currency, rewards.Sum(static reward => reward.Item2)));

    static bool IsMoney(ECurrencyType currency) => currency is ECurrencyType.Money or ECurrencyType.Money_Event;

    /// <summary>The tables call all money the same, but that of an event has a purse and a box of its own.</summary>
    ECurrencyType InPurse(ECurrencyType currency) =>
        currency == ECurrencyType.Money && gameManager.IsEventStage(StageId) ? ECurrencyType.Money_Event : currency;

    long WorthOf(ECurrencyType currency) => IsMoney(currency)
        ? (long)gameManager.StageManager.MoneyUnitOf(StageId) * gameManager.PriceDouble * gameManager.SubscritionPriceDouble
        : 1;
}
