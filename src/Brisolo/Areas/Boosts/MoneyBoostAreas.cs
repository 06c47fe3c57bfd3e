namespace Brisolo;

/// <summary>The places of one zone where a gift of money may lie.</summary>
public sealed record MoneyBoostAreas(params MoneyBoostArea[] boostArea);
