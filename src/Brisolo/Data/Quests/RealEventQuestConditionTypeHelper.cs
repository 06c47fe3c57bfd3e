namespace Vantrel.Statics;

/// <summary>Knows the conditions of the lucky draw whose counts add up.</summary>
public static class RealEventQuestConditionTypeHelper
{
    public static bool IsStackableConditionType(ERealEventQuestConditionType type) => type == ERealEventQuestConditionType.RE_QCN_SELL_1;
}
