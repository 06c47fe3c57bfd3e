namespace Vantrel.Statics;

/// <summary>A star level of a restaurant: when it is passed, and what reaching it brings.</summary>
public sealed class StarLevelData : Data
{
    const int IdsPerStage = 1000;

    public int level;
    public int exp;
    public int currency_reward_type1;
    public int currency_reward_value_1;
    public int currency_reward_type2;
    public int currency_reward_value_2;
    public int reward_type_1;
    public int reward_type_2;
    public int reward_type_3;
    public int reward_type_4;

    /// <summary>All levels by id, see <see cref="IdOf"/>.</summary>
    public static OrderedDictionary<int, StarLevelInfo> Data { get; } = [];

    /// <summary>The level at which a stage opens the next one.</summary>
    public static Dictionary<int, int> NewStageRewardLevel { get; } = [];

    static StarLevelData() => DataBase.Cleared += () =>
    {
        Data.Clear();
        NewStageRewardLevel.Clear();
    };

    public static int IdOf(int stageId, int starLevel) => ((stageId + 1) * IdsPerStage) + starLevel;

    public override void ParseJson()
    {
        var info = new StarLevelInfo(
            level,
            exp,
            (ECurrencyType)currency_reward_type1,
            (ECurrencyType)currency_reward_type2,
            currency_reward_value_1,
            currency_reward_value_2,
            (EStarLevelRewardType)reward_type_1,
            (EStarLevelRewardType)reward_type_2,
            (EStarLevelRewardType)reward_type_3,
            (EStarLevelRewardType)reward_type_4);
        Data[id] = info;
        if (info.Rewards.Contains(EStarLevelRewardType.NewStage))
            NewStageRewardLevel.TryAdd((id / IdsPerStage) - 1, level + 1);
    }
}
