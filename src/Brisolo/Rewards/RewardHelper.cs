using System.Globalization;
using Brisolo.Game.Util;
using Vantrel.Statics;

namespace Brisolo.Game.Helper;

/// <summary>Gives the player what he has won, and says how much that is.</summary>
public static class RewardHelper
{
    const int SecondsInMinute = 60;
    const int MinutesInDay = 24 * 60;

    /// <summary>The amount of a reward. Boosts are counted in minutes, a time without adverts in days.</summary>
    public static string GetRewardDesc(ERewardType _rewardType, double _value, string min, string day) => _rewardType switch
    {
        ERewardType.Money or ERewardType.Jewel or ERewardType.Token => Common.Helper.GetCountText(Math.Ceiling(_value)),
        >= ERewardType.PlayerSpeedBuff and <= ERewardType.CleanBotTimePlus => _value.ToString(CultureInfo.InvariantCulture) + min,
        ERewardType.NoAds => _value.ToString(CultureInfo.InvariantCulture) + day,
        _ => "",
    };

    /// <summary>Writes the same into a label.</summary>
    public static void GetRewardDesc(ERewardType _rewardType, double _value, Label? changedText, string min, string day) =>
        changedText?.Text = GetRewardDesc(_rewardType, _value, min, day);

    /// <summary>What a boost does, in a few words; nothing for a reward whose picture says it all.</summary>
    public static string NameOf(ERewardType type) =>
        type == ERewardType.CleanBotTimePlus ? LocaleKey.CLEANBOT.Locale() : BoostKind.GivenBy(type)?.TextKey.Locale() ?? "";

    /// <summary>Gives a list of rewards at once. One window may show what has come of them, and then each outfit has its own.</summary>
    public static void ProcessRewardReceived(
        ERewardType[] type, int[] value, bool isRewardPopup, bool isForceOpen = false, bool isMaxMoney = false, float delay = 0)
    {
        List<Prize> rewards = [];
        foreach ((ERewardType kind, int amount) in type.Zip(value).Where(static reward => reward.First != ERewardType.Unknown))
        {
            // One after the other: the first may fill the purse.
            rewards.Add(new Prize(kind, amount, isMaxMoney).Arriving);
            RewardReceived(kind, amount, isMaxMoney);
        }

        if (!isRewardPopup)
            return;

        if (rewards.FindAll(static reward => !reward.IsSkin && !reward.IsNothing) is [_, ..] things)
        {
            RewardPopupManager.GetRewardOpen(
                [.. things.Select(static thing => thing.Type)], [.. things.Select(static thing => thing.Value)], isForceOpen, isMaxMoney, delay);
        }

        foreach (ERewardType skin in rewards.Select(static reward => reward.Type).Where(IsSkin).Reverse())
            RewardPopupManager.SkinUnlockOpen((int)skin, isForceOpen, delay: delay);
    }

    /// <summary>Such a type's number is the outfit's id.</summary>
    public static bool IsSkin(ERewardType type) => type is >= ERewardType.Skin15 and <= ERewardType.Skin28;

    public static Picture? PictureOfSkin(ERewardType type) => Content.Outfits.ThumbnailOf((int)type - 1);

    public static void RewardReceived(ERewardType type, int value, bool isMaxMoney = false)
    {
        float seconds = value * SecondsInMinute;
        switch (type)
        {
            case ERewardType.Money or ERewardType.Jewel or ERewardType.Token:
                CurrencyUtil.IncreaseCurrency(type, value, isMaxMoney);
                break;
            case ERewardType.CleanBotTimePlus:
                uiManager.CleanerChargeReward(seconds);
                break;
            case ERewardType.NoAds:
                uiManager.NoAdsBoostReward(value * MinutesInDay);
                break;
            case var _ when IsSkin(type):
                skinManager.Unlock((int)type, isNeedSave: true);
                break;
            case var _ when BoostKind.GivenBy(type) is { } boost:
                gameManager.Boosts.Give(boost, seconds);
                break;
        }
    }
}
