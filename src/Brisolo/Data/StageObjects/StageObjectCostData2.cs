namespace Vantrel.Statics;

/// <summary>The prices of the second balance.</summary>
public sealed class StageObjectCostData2 : StageObjectCostData;
