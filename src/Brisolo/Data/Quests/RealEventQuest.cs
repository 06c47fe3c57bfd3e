using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>One quest of the partner's lucky draw. The game ships none.</summary>
public sealed class RealEventQuest : QuestRow
{
    static readonly Dictionary<int, List<RealEventQuest>> _quests = [];

    public int reward_value;
    public int type;

    static RealEventQuest() => DataBase.Cleared += _quests.Clear;

    public ERealEventQuestConditionType QuestConditionTypeEnum => OrUnknown((ERealEventQuestConditionType)condition);

    public bool IsStackableCondition => RealEventQuestConditionTypeHelper.IsStackableConditionType(QuestConditionTypeEnum);

    public string QuestNameKey => OrUnknown(DataBase.Get<RealEventQuestCondition>(condition)?.name_key);

    /// <summary>The quests of a set in their order; null for a set without any.</summary>
    public static List<RealEventQuest>? GetQuest(int typeId) => _quests.GetValueOrDefault(typeId);

    public override void ParseJson() => _quests.GetOrNew(type).AddInOrder(this, static quest => quest.order);
}
