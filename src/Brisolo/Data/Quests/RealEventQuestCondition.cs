namespace Vantrel.Statics;

/// <summary>What a condition of the lucky draw is called. Its id is an <see cref="ERealEventQuestConditionType"/>.</summary>
public sealed class RealEventQuestCondition : Data
{
    public string? name_key;
}
