namespace Brisolo;

/// <summary>The places of one zone where the invitation to share data may lie.</summary>
public sealed record BrightDataAreas(params BrightDataArea[] brightDataArea);
