namespace Vantrel.Statics;

/// <summary>A row of the pass: up to three free rewards, and one on each of the two locked tracks.</summary>
public sealed record BattlePathInfo(
    ERewardType BattlePathRewardType1,
    ERewardType BattlePathRewardType2,
    ERewardType BattlePathRewardType3,
    int BattlePathRewardAmount1,
    int BattlePathRewardAmount2,
    int BattlePathRewardAmount3,
    ERewardType BattlePathManagerRewardType,
    int BattlePathManagerRewardAmount,
    ERewardType BattlePathCeoRewardType,
    int BattlePathCeoRewardAmount);
