namespace Vantrel.Statics;

/// <summary>What a <see cref="ChallengeRewardData"/> gives.</summary>
public enum EChallengeRewardType
{
    None,
    Money,
    Gem,
    WorkerSpeedUp,
    WorkerCapacityUp,
    FastEat,
}
