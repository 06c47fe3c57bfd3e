namespace Vantrel.Statics;

/// <summary>A star level as the game reads it. <c>Exp</c> is the experience at which the level is passed.</summary>
public sealed record StarLevelInfo(
    int Level,
    int Exp,
    ECurrencyType CurrencyRewardType1,
    ECurrencyType CurrencyRewardType2,
    int CurrencyRewardValue1,
    int CurrencyRewardValue2,
    EStarLevelRewardType RewardType1,
    EStarLevelRewardType RewardType2,
    EStarLevelRewardType RewardType3,
    EStarLevelRewardType RewardType4)
{
    public IEnumerable<EStarLevelRewardType> Rewards => [RewardType1, RewardType2, RewardType3, RewardType4];
}
