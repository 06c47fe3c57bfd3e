namespace Brisolo;

/// <summary>The places of one zone where a gift may lie.</summary>
public sealed record BoostAreas(params BoostArea[] boostArea);
