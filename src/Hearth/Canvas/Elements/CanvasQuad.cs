namespace Hearth;

/// <summary>A part of a picture, laid on a graphic: its middle, and the ways from there to its right and its upper edge.</summary>
/// <param name="Part">In shares of the picture, from its top left.</param>
public readonly record struct CanvasQuad(Vector2 Middle, Vector2 Right, Vector2 Up, Rect Part, Color Color);
