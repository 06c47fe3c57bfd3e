namespace Brisolo.Content;

/// <summary>A rectangle of floor, from its corner with the smallest x and z to the one opposite. Only guests walk where the player may not.</summary>
public readonly record struct WalkArea(float FromX, float FromZ, float ToX, float ToZ, bool IsForGuestsOnly = false);
