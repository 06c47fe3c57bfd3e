using static Vantrel.Statics.EQuestConditionType;

namespace Vantrel.Statics;

/// <summary>Knows the conditions whose counts add up. Any other is met by one report that is large enough.</summary>
public static class QuestConditionTypeHelper
{
    static readonly HashSet<EQuestConditionType> StackableConditionSet =
        [QCN_E_SELL_1, QCN_E_SELL_2, QCN_E_SELL_3, QCN_E_PACKAGE_SELL, QCN_E_CREATE_TABLE, QCN_E_PROGRESS];

    public static bool IsStackableConditionType(EQuestConditionType type) => StackableConditionSet.Contains(type);
}
