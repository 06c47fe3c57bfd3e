/*
 * Indexes the quest rows as they are parsed, so that a quest can be found by id, by kind and tier
 * together, or among those of its tier. ParseJson puts the same RollingQuest object into all three
 * tables, and DataBase.Cleared empties them together.
 */
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>A quest that the chain can ask for, see <see cref="RollingQuestList"/>.</summary>
public sealed class RollingQuestData : Data
{
    public int quest_type;
    public int tier;
    public int target_value;
    public int time_value;
    public int reward_type;
    public int reward_value;
    public string locale_key = "";

    public static Dictionary<int, RollingQuest> Data { get; } = [];

    /// <summary>By kind and tier, as "DELIVERYTier1".</summary>
    public static Dictionary<string, RollingQuest> DataByKey { get; } = [];

    public static Dictionary<ERollingQuestTier, List<RollingQuest>> DataByTier { get; } = [];

    static RollingQuestData() => DataBase.Cleared += static () =>
    {
        Data.Clear();
        DataByKey.Clear();
        // Has to be emptied with the others: its lists only grow, so rows parsed again would stand
        // in them twice.
        DataByTier.Clear();
    };

    public override void ParseJson()
    {
        var quest = new RollingQuest(id, quest_type, reward_type, reward_value, target_value, tier, locale_key, time_value);
        // A later row with the same id or the same kind and tier replaces the earlier one here,
        // while the tier's list below keeps both.
        Data[id] = DataByKey[$"{(ERollingQuestType)quest_type}{(ERollingQuestTier)tier}"] = quest;
        DataByTier.GetOrNew((ERollingQuestTier)tier).Add(quest);
    }

    /// <param name="Time">Seconds of play.</param>
    public sealed record RollingQuest(int QuestID, int QuestType, int RewardType, int RewardValue, int TargetValue, int Tier, string LocaleKey, int Time)
    {
        public ERollingQuestType Kind => (ERollingQuestType)QuestType;
    }
}
