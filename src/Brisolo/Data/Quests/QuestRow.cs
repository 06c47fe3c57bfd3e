namespace Vantrel.Statics;

/// <summary>What the quests of an event and those of the lucky draw have in common.</summary>
public abstract class QuestRow : Data
{
    public int condition;
    public int order;
    public int quest_Image_type;
    public int reward_type;
    public int target_value;

    public ERewardType RewardTypeEnum => OrUnknown((ERewardType)reward_type);

    public EQuestImageType QuestImageTypeEnum => OrUnknown((EQuestImageType)quest_Image_type);

    /// <summary>Also for a condition that the tables don't name.</summary>
    protected static string OrUnknown(string? nameKey) => string.IsNullOrEmpty(nameKey) ? "Unknown" : nameKey;

    protected static T OrUnknown<T>(T value)
        where T : struct, Enum => Enum.IsDefined(value) ? value : default;
}
