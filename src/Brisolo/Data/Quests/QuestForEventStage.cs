namespace Vantrel.Statics;

/// <summary>One quest of an event.</summary>
public sealed class QuestForEventStage : Data
{
    static readonly Dictionary<int, List<QuestForEventStage>> _quests = [];

    public int condition;
    public int order;
    public int quest_Image_type;
    public int reward_type;
    public float reward_value_multiple;
    public int stage_id;
    public int target_value;

    static QuestForEventStage() => DataBase.Cleared += _quests.Clear;

    public EQuestConditionType QuestConditionTypeEnum => OrUnknown((EQuestConditionType)condition);

    public ERewardType RewardTypeEnum => OrUnknown((ERewardType)reward_type);

    public EQuestImageType QuestImageTypeEnum => OrUnknown((EQuestImageType)quest_Image_type);

    public bool IsStackableCondition => QuestConditionTypeHelper.IsStackableConditionType(QuestConditionTypeEnum);

    public string QuestNameKey => DataBase.Get<QuestCondition>(condition)?.name_key ?? "Unknown";

    /// <summary>The quests of a stage in their order; null for a stage without any.</summary>
    public static List<QuestForEventStage>? GetQuest(int stageId) => _quests.GetValueOrDefault(stageId);

    public override void ParseJson()
    {
        List<QuestForEventStage> quests = GetQuest(stage_id) ?? (_quests[stage_id] = []);
        quests.Insert(quests.FindLastIndex(earlier => earlier.order <= order) + 1, this);
    }

    static T OrUnknown<T>(T value)
        where T : struct, Enum => Enum.IsDefined(value) ? value : default;
}
