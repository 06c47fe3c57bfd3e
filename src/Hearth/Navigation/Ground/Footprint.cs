namespace Hearth;

/// <summary>A convex shape on the ground: a piece of floor, or a part of it that no body's centre may enter.</summary>
sealed class Footprint
{
    // A body counts as an octagon that holds its whole circle: so it goes round a corner in two bends.
    static readonly Vector2[] Body = AroundCircle(corners: 8);

    Footprint(Border[] borders, float left, float right)
    {
        (Borders, Left, Right) = (borders, left, right);
        float depth = borders.Length == 0 ? 0 : borders.Max(static border => border.From.Y) - borders.Min(static border => border.From.Y);
        Width = Math.Max(right - left, depth);
    }

    internal Border[] Borders { get; }

    internal float Left { get; }

    internal float Right { get; }

    /// <summary>Metres along x or z, whichever are more.</summary>
    internal float Width { get; }

    internal static Footprint OfFloor(in Floor floor) =>
        Around([floor.Min, new Vector2(floor.Min.X, floor.Max.Y), new Vector2(floor.Max.X, floor.Min.Y), floor.Max], isFloor: true);

    /// <summary>All places at which a body of that radius would touch what stands between the points.</summary>
    internal static Footprint OfObstacle(ReadOnlySpan<Vector2> points, float bodyRadius)
    {
        Span<Vector2> grown = stackalloc Vector2[points.Length * Body.Length];
        for (int i = 0; i < grown.Length; i++)
            grown[i] = points[i / Body.Length] + (Body[i % Body.Length] * bodyRadius);
        return Around(grown, isFloor: false);
    }

    /// <summary>
    /// The corners around a circle of radius 1 that all its sides touch. Four sides lie along the axes: where those of a
    /// thing and of the bodies around it lie alike they become one, and a way has fewer corners to bend at.
    /// </summary>
    internal static Vector2[] AroundCircle(int corners)
    {
        float reach = 1 / MathF.Cos(MathF.PI / corners);
        return [.. Enumerable.Range(0, corners).Select(CornerAt)];

        Vector2 CornerAt(int index)
        {
            (float sin, float cos) = MathF.SinCos((index + 0.5f) * MathF.Tau / corners);
            return new Vector2(cos, sin) * reach;
        }
    }

    internal bool Contains(Vector2 point)
    {
        if (point.X < Left || point.X > Right)
            return false;
        foreach (Border border in Borders)
        {
            bool isAbove = point.Y >= border.HeightAt(point.X);
            if (point.X >= border.From.X && point.X <= border.To.X && isAbove != border.Inward)
                return false;
        }

        return true;
    }

    internal bool IsSameAs(Footprint? other) => other != null && Borders.AsSpan().SequenceEqual(other.Borders);

    static Footprint Around(Span<Vector2> points, bool isFloor)
    {
        foreach (ref Vector2 point in points)
            point = Border.Snap(point);
        points.Sort(static (a, b) => a.X != b.X ? a.X.CompareTo(b.X) : a.Y.CompareTo(b.Y));

        var borders = new List<Border>();
        AddHull(points, side: 1, isFloor, borders);
        AddHull(points, side: -1, isFloor, borders);
        return new Footprint([.. borders], points[0].X, points[^1].X);
    }

    /// <summary>Adds the lower (1) or the upper (-1) sides of the smallest convex shape around the sorted points.</summary>
    static void AddHull(ReadOnlySpan<Vector2> points, int side, bool isFloor, List<Border> borders)
    {
        Span<Vector2> hull = stackalloc Vector2[points.Length];
        int count = 0;
        foreach (Vector2 point in points)
        {
            while (count > 1 && BendAt(hull[count - 1], hull[count - 2], point) * side <= 0)
                count--;
            hull[count++] = point;
        }

        for (int i = 1; i < count; i++)
        {
            if (hull[i - 1].X < hull[i].X)
                borders.Add(new Border(hull[i - 1], hull[i], Inward: side > 0, isFloor));
        }
    }

    /// <summary>Positive where the way turns left.</summary>
    static float BendAt(Vector2 corner, Vector2 from, Vector2 to) => Vector2.Cross(corner - from, to - from);
}
