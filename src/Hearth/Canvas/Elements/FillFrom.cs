namespace Hearth;

/// <summary>From where a filled image grows.</summary>
public enum FillFrom
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Around the middle, clockwise from the top.</summary>
    Clockwise,
    CounterClockwise,
}
