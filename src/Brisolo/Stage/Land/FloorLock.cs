namespace Brisolo;

/// <summary>A part of the floor that nobody may enter yet.</summary>
public sealed class FloorLock : Area;
