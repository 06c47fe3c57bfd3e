namespace Vantrel.Statics;

/// <summary>One thing that something can do at a level, and how well.</summary>
public sealed record UpgradableAbilityInfo(EAbilityType AbilityType, float Value);
