namespace Brisolo;

/// <summary>The pictures of one grade of a station, one for each look.</summary>
public sealed record StageTypeThumbnails(Picture[] typeSprites);
