/*
 * Turns a reward type into a list icon and a short amount text. The wording of the amount comes
 * from RewardHelper, and CurrencyUtil comes here for the icons of rewards that are no currency.
 */
using Brisolo.Game.Helper;
using Vantrel.Statics;

namespace Brisolo.UI;

/// <summary>How a reward looks in a list: an icon, and how much of it.</summary>
public static class ViewUtil
{
    /// <summary>
    /// Returns null, after a warning, for a type without an entry, such as an outfit, and when the
    /// lookup finds no picture. Callers need a fallback of their own; RewardCell shows a gift icon.
    /// </summary>
    public static Picture? LoadIcon(ERewardType rewardType)
    {
        Picture? icon = rewardType switch
        {
            ERewardType.Money => Common.Helper.GetMaxMoneySprite(Common.EMoneyType.Stack),
            ERewardType.Jewel => SpriteStorage.Get(SpriteId.JewelUI),
            ERewardType.Token => SpriteStorage.Get(SpriteId.Token),
            ERewardType.PlayerSpeedBuff => SpriteStorage.Get(OfferRewardId.PlayerSpeedBuff),
            ERewardType.PlayerCapacityBuff => SpriteStorage.Get(OfferRewardId.PlayerCapacityBuff),
            ERewardType.WorkerSpeedBuff => SpriteStorage.Get(OfferRewardId.WorkerSpeedBuff),
            ERewardType.WorkerCapacityBuff => SpriteStorage.Get(OfferRewardId.WorkerCapacityBuff),
            ERewardType.FastEatBuff => SpriteStorage.Get(OfferRewardId.FastEatBuff),
            ERewardType.CleanBotTimePlus => SpriteStorage.Get(OfferRewardId.CleanBotTimePlus),
            ERewardType.NoAds => SpriteStorage.Get(OfferRewardId.NoAds),
            _ => null,
        };
        if (icon == null)
            Log.Warning($"RewardType({rewardType})에 대응되는 Icon을 불러오지 못했습니다.");
        return icon;
    }

    /// <summary>"x25" for what is counted, "5min" for what lasts.</summary>
    public static string ConvertText(ERewardType rewardType, double rewardValue)
    {
        // Must name the same three types that RewardHelper.GetRewardDesc rounds up and writes
        // without a unit. A type it does not describe gives an empty text, without a stray "x".
        bool isCounted = rewardType is ERewardType.Money or ERewardType.Jewel or ERewardType.Token;
        return (isCounted ? "x" : "") + RewardHelper.GetRewardDesc(rewardType, rewardValue, "min", "day");
    }
}
