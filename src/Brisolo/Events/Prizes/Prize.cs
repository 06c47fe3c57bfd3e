using Brisolo.Game.Helper;
using Brisolo.Game.Util;
using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Brisolo;

/// <summary>
/// A reward of the wheel, a delivery, a quest, the pass or the store, as the player gets it. Most tables count money in
/// multiples of what a star level pays, so that it is worth the same time of play in every restaurant, early or late.
/// </summary>
/// <param name="IsMaxMoney">Money goes to the newest restaurant, wherever the player is.</param>
public readonly record struct Prize(ERewardType Type, int Value, bool IsMaxMoney = false)
{
    const int MostIcons = 12;

    public bool IsSkin => RewardHelper.IsSkin(Type);

    public Picture? Icon => IsSkin ? RewardHelper.PictureOfSkin(Type) : CurrencyUtil.GetCurrencySprite(Type, Value, IsMaxMoney);

    public string Text => IsSkin ? LocaleKey.PRIZE_OUTFIT.Locale() : RewardHelper.GetRewardDesc(Type, Value, "min", "day");

    /// <summary>The purse has room for all of it.</summary>
    public bool CanArrive => Arriving == this;

    /// <summary>What comes of it now: a full purse takes no money.</summary>
    public Prize Arriving => Type == ERewardType.Money ? this with { Value = gameManager.Wallet.WhatFits(Purse, Value) } : this;

    public bool IsNothing => Type == ERewardType.Money && Value == 0;

    /// <summary>All that can change what comes of a prize while the player reads it: a doubling, and the room in the purses.</summary>
    public static (int Times, long Room, long RoomInNewest) Conditions => (
        gameManager.Multipliers.OfMoney,
        gameManager.Wallet.Purses.RoomIn(gameManager.Wallet.MainPurse),
        gameManager.Wallet.Purses.RoomIn(gameManager.MaxMoneyIndex));

    int Purse => IsMaxMoney ? gameManager.MaxMoneyIndex : gameManager.Wallet.MainPurse;

    public static Prize ForNewestRestaurant(ERewardType type, int value) =>
        For(gameManager.Wallet.NewestStage, type, value) with { IsMaxMoney = true };

    /// <summary>By the restaurant's star level now, unless another is named.</summary>
    public static Prize For(int stageId, ERewardType type, int value, int? level = null)
    {
        if (type != ERewardType.Money)
            return new(type, value);

        // The level that a restaurant begins with pays nothing.
        int paying = Math.Max(1, level ?? gameManager.GetInstanceData(stageId)?.stageStarLevel ?? 0);
        long money = StarLevelHelper.RowOf(stageId, paying) is { } row ? LevelUp.MoneyNow(stageId, row) : 0;
        return new(type, (int)Math.Min(money * value, int.MaxValue));
    }

    /// <summary>What comes of several together. Money that a full purse can't take is left out, unless there is nothing else.</summary>
    public static Prize[] ArrivingOf(IEnumerable<Prize> prizes)
    {
        Prize[] arriving = [.. prizes.Select(static prize => prize.Arriving)];
        return Array.TrueForAll(arriving, static prize => prize.IsNothing) ? arriving : Array.FindAll(arriving, static prize => !prize.IsNothing);
    }

    public void Give()
    {
        RewardHelper.RewardReceived(Type, Value, IsMaxMoney);
        Storage.Save();
    }

    /// <summary>The purses on the screen don't give it away: they count it with <see cref="GameManager.TellOfCurrencies"/>.</summary>
    public void GiveUnseen()
    {
        if (Type == ERewardType.Money)
            gameManager.Wallet.AddUnseen(Purse, Value);
        else if (Type == ERewardType.Jewel)
            gameManager.SetJewel(gameManager.Jewel + Value);
        else
            Give();
        Storage.Save();
    }

    /// <summary>Shows where it has gone, after it was given.</summary>
    public void FlyFrom(SceneObject place)
    {
        if (IsNothing)
            return;
        soundManager.PlayFX(Type == ERewardType.Money ? SoundId.GetMoney : SoundId.Upgrade);
        if (IsSkin)
            RewardPopupManager.SkinUnlockOpen((int)Type, isForceOpen: true);
        else if (FlightIn(uiManager) is { } flight)
            Common.Helper.CurrencyEffectorPlay(flight, Math.Min(Value, MostIcons), spreadPoint: place);
        else
            SimpleToastMessage.Show($"{RewardHelper.NameOf(Type)} {Value} {LocaleKey.Boost_Timer.Locale()}");
    }

    CustomeCurrencyEffector? FlightIn(UIManager ui) => Type switch
    {
        ERewardType.Money => IsMaxMoney ? ui.MaxMoneyEffector : ui.MoneyEffector,
        ERewardType.Jewel => ui.JewelEffector,
        ERewardType.Token => ui.TokenEffector,
        _ => null,
    };
}
