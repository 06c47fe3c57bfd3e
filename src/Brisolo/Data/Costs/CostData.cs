namespace Brisolo;

/// <summary>The price of one level.</summary>
public readonly record struct CostData(CostItem[] cost);
