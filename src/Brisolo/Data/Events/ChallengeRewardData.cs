using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>A prize of the race in <see cref="ChallengeData"/>. The thousands of its id are its group.</summary>
public sealed class ChallengeRewardData : Data
{
    public static readonly Dictionary<int, Dictionary<EChallengeRewardType, int>> reward = [];

    const int IdsInGroup = 1000;

    public int reward_type;
    public int reward_value;

    static ChallengeRewardData() => DataBase.Cleared += reward.Clear;

    public override void ParseJson()
    {
        if (reward_type != (int)EChallengeRewardType.None && reward_value > 0)
            reward.GetOrNew(id / IdsInGroup)[(EChallengeRewardType)reward_type] = reward_value;
    }
}
