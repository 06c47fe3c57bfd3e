namespace Brisolo.Scripting;

/// <summary>Something that the plain player has bought, at what second of the game, and in which restaurant.</summary>
public sealed record Purchase(double Time, int Stage, string Name, long Price, bool IsForVideo = false);
