using System.Numerics;

namespace Hearth;

/// <summary>Where content stands in its rectangle.</summary>
public enum TextAlign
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

public static class TextAligns
{
    /// <summary>How much of the free room lies left of the content, and how much above it.</summary>
    public static Vector2 Share(this TextAlign align) => new((int)align % 3 / 2f, (int)align / 3 / 2f);
}
