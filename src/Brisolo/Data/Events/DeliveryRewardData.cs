/*
 * Holds one reward of the delivery round and works out how it is shown: icon, text icon, their
 * sizes and the text. The static methods decide from a bare reward type; the instance methods that
 * serve IRewardItem hand them the row's RewardType, which ParseJson sets from its column. Where
 * IsKnown is asked, an unlisted type logs a warning and gets no picture or the plain size.
 */
using Brisolo.Content;
using Brisolo.Game.Helper;
using Brisolo.UI;
using Common;
using Vantrel.SequentialRewards;

namespace Vantrel.Statics;

/// <summary>A stop on the courier's round. Each period has one group, and the groups take turns.</summary>
public sealed class DeliveryRewardData : Data, IRewardItem
{
    public static readonly Vector2 iconSize = new(128);
    public static readonly Vector2 textIconSize = new(32);

    public int group;
    public int order;
    public int reward_type;
    public int reward_value;

    public ERewardType RewardType { get; set; }

    public int RewardAmount => reward_value;

    /// <summary>
    /// Does not ask IsKnown, so an unlisted type goes on to ViewUtil.LoadIcon.
    /// </summary>
    public static Picture? LoadIcon(ERewardType type, bool isLast) => type switch
    {
        ERewardType.Money => Common.Helper.GetMaxMoneySprite(EMoneyType.Stack),
        ERewardType.Jewel when isLast => Pictures.Get("IconJewelChest"),
        _ => ViewUtil.LoadIcon(type),
    };

    /// <summary>
    /// The clock is left for NoAds and the buff range, since IsKnown has already turned unlisted
    /// types into null.
    /// </summary>
    public static Picture? LoadTextIcon(ERewardType type) => !IsKnown(type, "TextIcon을") ? null : type switch
    {
        ERewardType.Money => Common.Helper.GetMaxMoneySprite(EMoneyType.Basic),
        ERewardType.Jewel or ERewardType.Token => ViewUtil.LoadIcon(type),
        _ => Pictures.Get("IconClock"),
    };

    /// <summary>
    /// The switch binds tighter than the multiplication, so its factor scales both sides: Money
    /// gives 128 * 1.5 = 192.
    /// </summary>
    public static Vector2 GetIconSize(ERewardType type, bool isLastReward) => !IsKnown(type, "Icon Size를") ? iconSize : iconSize * type switch
    {
        ERewardType.Money => 1.5f,
        ERewardType.Jewel when isLastReward => 1.5f,
        ERewardType.Token => 0.9f,
        _ => 1,
    };

    public static Vector2 GetTextIconSize(ERewardType type) => textIconSize * (IsKnown(type, "TextIcon Size를") && type == ERewardType.Jewel ? 1.2f : 1);

    public static string ConvertText(ERewardType type, double value) =>
        RewardHelper.GetRewardDesc(type, value, "<size=70%>MIN</size>", "<size=70%>DAY</size>");

    public override void ParseJson() => RewardType = (ERewardType)reward_type;

    public Picture? GetIcon(bool isLastReward) => LoadIcon(RewardType, isLastReward);

    public Vector2 GetIconSize(bool isLastReward) => GetIconSize(RewardType, isLastReward);

    public Picture? GetTextIcon() => LoadTextIcon(RewardType);

    public Vector2 GetTextIconSize() => GetTextIconSize(RewardType);

    /// <summary>
    /// Shows the value that Prize works out, whereas RewardAmount returns the raw column.
    /// </summary>
    public string GetText() => ConvertText(RewardType, Prize.ForNewestRestaurant(RewardType, reward_value).Value);

    /// <summary>
    /// The wanted text brings its Korean object particle along, because the message sets it right
    /// before the verb.
    /// </summary>
    static bool IsKnown(ERewardType type, string wanted)
    {
        // The range compares enum numbers, so a member inserted between its two ends counts as
        // known.
        bool isKnown = type is ERewardType.Money or ERewardType.Jewel or ERewardType.Token or ERewardType.NoAds
            or (>= ERewardType.PlayerSpeedBuff and <= ERewardType.CleanBotTimePlus);
        if (!isKnown)
            Log.Warning($"RewardType({type})에 대응되는 {wanted} 불러오지 못했습니다.");
        return isKnown;
    }
}
