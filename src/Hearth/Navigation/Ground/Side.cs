namespace Hearth;

/// <summary>
/// The left or right end of a cell, from below to above. It is kept more precisely than a float can: a look past
/// several corners in a row magnifies every rounding.
/// </summary>
readonly record struct Side(double Low, double High)
{
    internal float Clamp(float height) => (float)Math.Clamp(height, Low, High);
}
