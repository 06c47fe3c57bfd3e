namespace Vantrel.Statics;

/// <summary>How much a rolling quest asks for.</summary>
public enum ERollingQuestTier
{
    Tier1 = 1,
    Tier2,
    Tier3,
    Total,
}
