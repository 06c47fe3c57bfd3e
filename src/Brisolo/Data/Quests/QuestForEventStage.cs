using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>One quest of an event.</summary>
public sealed class QuestForEventStage : QuestRow
{
    static readonly Dictionary<int, List<QuestForEventStage>> _quests = [];

    public float reward_value_multiple;
    public int stage_id;

    static QuestForEventStage() => DataBase.Cleared += _quests.Clear;

    public EQuestConditionType QuestConditionTypeEnum => OrUnknown((EQuestConditionType)condition);

    public bool IsStackableCondition => QuestConditionTypeHelper.IsStackableConditionType(QuestConditionTypeEnum);

    public string QuestNameKey => OrUnknown(DataBase.Get<QuestCondition>(condition)?.name_key);

    /// <summary>The quests of a stage in their order; null for a stage without any.</summary>
    public static List<QuestForEventStage>? GetQuest(int stageId) => _quests.GetValueOrDefault(stageId);

    public override void ParseJson() => _quests.GetOrNew(stage_id).AddInOrder(this, static quest => quest.order);
}
