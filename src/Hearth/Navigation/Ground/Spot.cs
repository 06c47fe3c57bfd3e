namespace Hearth;

/// <summary>A point of the ground, and the cell it lies in.</summary>
readonly record struct Spot(Cell Cell, Vector2 Point);
