namespace Vantrel.Statics;

public sealed record UpgradableAbilityInfo(EAbilityType AbilityType, float Value);
