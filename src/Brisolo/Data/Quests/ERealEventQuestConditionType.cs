namespace Vantrel.Statics;

/// <summary>What a quest of the lucky draw counts.</summary>
public enum ERealEventQuestConditionType
{
    Unknown = 0,
    RE_QCN_SELL_1 = 1000,
}
