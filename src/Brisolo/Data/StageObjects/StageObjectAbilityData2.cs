namespace Vantrel.Statics;

/// <summary>The abilities of the second balance.</summary>
public sealed class StageObjectAbilityData2 : StageObjectAbilityData;
