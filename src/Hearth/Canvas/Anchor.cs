namespace Hearth;

/// <summary>A place in a rectangle: where text stands in it, or to which edge or corner something keeps.</summary>
public enum Anchor
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}
