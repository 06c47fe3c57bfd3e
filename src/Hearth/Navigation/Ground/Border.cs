namespace Hearth;

/// <summary>
/// One side of a shape on the ground, which is seen as on a map: x to the right, z upward. Whoever crosses the border
/// upward comes <paramref name="Inward"/> the shape, or out of it. Sides that run straight up need no border.
/// </summary>
readonly record struct Border(Vector2 From, Vector2 To, bool Inward, bool IsFloor)
{
    // Points lie on a grid of 4 mm, so that sides meant to touch do touch, and no sliver is ever thinner than that.
    const float Grid = 256;

    double Slope => ((double)To.Y - From.Y) / ((double)To.X - From.X);

    internal static float Snap(float value) => MathF.Round(value * Grid) / Grid;

    internal static Vector2 Snap(Vector2 point) => new(Snap(point.X), Snap(point.Y));

    internal double HeightAt(double x) => x <= From.X ? From.Y : x >= To.X ? To.Y : From.Y + ((x - From.X) * Slope);

    /// <summary>Where two borders cross; null when they don't.</summary>
    internal float? CrossingWith(in Border other)
    {
        float left = Math.Max(From.X, other.From.X);
        float right = Math.Min(To.X, other.To.X);
        if (left >= right)
            return null;
        double gapLeft = HeightAt(left) - other.HeightAt(left);
        double gapRight = HeightAt(right) - other.HeightAt(right);
        return gapLeft * gapRight < 0 ? Snap((float)(left + ((right - left) * gapLeft / (gapLeft - gapRight)))) : null;
    }
}
