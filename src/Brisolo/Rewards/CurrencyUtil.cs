/*
 * Adds won currency to the balances of GameManager, and picks a picture that grows with the
 * amount. The three amount helpers work on a field passed by reference and report through a
 * callback. Only SetAmount writes the field itself; after ChangeAmount the callback has to store
 * the sum.
 */
using Vantrel.Statics;

namespace Brisolo.Game.Util;

/// <summary>Money, jewels and tokens as rewards.</summary>
public static class CurrencyUtil
{
    /// <summary>
    /// Indexed by SizeOf, so each array needs three entries, from small to large.
    /// </summary>
    static readonly SpriteId[] Jewels = [SpriteId.RewardJewel0, SpriteId.RewardJewel1, SpriteId.RewardJewel2];
    static readonly SpriteId[] Tokens = [SpriteId.RewardToken0, SpriteId.RewardToken1, SpriteId.RewardToken2];

    /// <summary>Puts a reward into its purse. <paramref name="isMaxMoney"/> is that of the newest restaurant.</summary>
    public static void IncreaseCurrency(ERewardType type, int value, bool isMaxMoney = false)
    {
        GameManager game = gameManager;
        // A type that is no currency matches no case and changes nothing.
        switch (type)
        {
            case ERewardType.Token:
                game.Token += value;
                break;
            case ERewardType.Jewel:
                game.Jewel += value;
                break;
            case ERewardType.Money when isMaxMoney:
                game.AddMaxMainMoneyWithSave(value);
                break;
            case ERewardType.Money:
                game.AddMainMoneyWithSave(value);
                break;
        }
    }

    /// <summary>More looks like more.</summary>
    public static Picture? GetCurrencySprite(ERewardType type, int value, bool isMaxMoney = false) => type switch
    {
        ERewardType.Token => SpriteStorage.Get(Tokens[SizeOf(value, 1, 10)]),
        ERewardType.Jewel => SpriteStorage.Get(Jewels[SizeOf(value, 1, 10)]),
        ERewardType.Money when isMaxMoney => Common.Helper.GetMaxMoneySprite(Common.EMoneyType.Stack, SizeOf(value, 1000, 2000)),
        ERewardType.Money => Common.Helper.GetMoneySprite(Common.EMoneyType.Stack, SizeOf(value, 1000, 2000), isForceMainMoney: true),
        _ => Brisolo.UI.ViewUtil.LoadIcon(type),
    };

    public static void RefreshAmount(ref int field, Action<int> onSetAmount) => onSetAmount(field);

    /// <summary>False when there is too little to take that much. Otherwise <paramref name="onSetAmount"/> is given the sum to store.</summary>
    public static bool ChangeAmount(ref int field, int amount, Action<int> onSetAmount)
    {
        // Added as long so that the sum cannot wrap: 2,000,000,000 twice makes 4,000,000,000,
        // which is then handed on as 2,147,483,647.
        long sum = (long)field + amount;
        // Only taking is refused. From 5, an amount of -5 gives 0 and passes, while -6 gives -1
        // and returns false without calling back.
        if (amount < 0 && sum < 0)
            return false;
        onSetAmount(int.CreateSaturating(sum));
        return true;
    }

    /// <summary>
    /// The field is written before the callback runs, so a callback that reads it finds the new
    /// amount.
    /// </summary>
    public static void SetAmount(ref int field, int amount, Action<int> onChange) => onChange(field = amount);

    /// <summary>
    /// Both bounds are inclusive. With 1 and 10, a value of 1 gives 0, 10 gives 1, and 11 gives 2.
    /// </summary>
    static int SizeOf(int value, int small, int medium) => value <= small ? 0 : value <= medium ? 1 : 2;
}
