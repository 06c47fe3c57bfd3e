namespace Vantrel.Statics;

/// <summary>What a condition of quests is called. Its id is an <see cref="EQuestConditionType"/>.</summary>
public sealed class QuestCondition : Data
{
    public string? name_key;
}
