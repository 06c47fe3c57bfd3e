namespace Brisolo.Content;

/// <summary>Covers a rectangle with a floor whose top lies at height 0, and nothing of it deeper than 0.02.</summary>
public delegate void FloorStyle(Shape shape, WalkArea area);
