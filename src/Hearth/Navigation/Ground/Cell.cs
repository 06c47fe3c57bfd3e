namespace Hearth;

/// <summary>
/// A piece of open ground between two straight borders, cut off to the left and to the right. From any point in it
/// every other one can be reached in a straight line; doors at its two sides lead on.
/// </summary>
sealed class Cell(in Border low, in Border high, float left)
{
    internal const int NoIsland = 0;

    readonly Border lowBorder = low;
    readonly Border highBorder = high;

    internal float Left { get; } = left;

    internal float Right { get; private set; }

    internal Side LeftSide { get; private set; }

    internal Side RightSide { get; private set; }

    internal List<Door> Doors { get; } = [];

    /// <summary>Cells of the same island can be reached from one another. Pockets too small to walk in are no island.</summary>
    internal int Island { get; set; }

    internal float Size => (float)(LeftSide.High - LeftSide.Low + RightSide.High - RightSide.Low) * (Right - Left) / 2;

    /// <summary>The last walk over the cells that came by here.</summary>
    internal int Visit { get; set; }

    internal double LowSlope => (RightSide.Low - LeftSide.Low) / (Right - Left);

    internal double HighSlope => (RightSide.High - LeftSide.High) / (Right - Left);

    internal bool LiesBetween(in Border low, in Border high) => lowBorder == low && highBorder == high;

    internal void CloseAt(float right)
    {
        Right = right;
        LeftSide = SideAt(Left);
        RightSide = SideAt(right);
    }

    internal bool Contains(Vector2 point, float tolerance) =>
        point.X >= Left - tolerance && point.X <= Right + tolerance
        && point.Y >= LowAt(point.X) - tolerance && point.Y <= HighAt(point.X) + tolerance;

    internal Vector2 Nearest(Vector2 point)
    {
        if (Contains(point, 0))
            return point;
        Vector2 nearest = Nearer(point, NearestOnLowBorder(point), NearestOnHighBorder(point));
        nearest = Nearer(point, nearest, new Vector2(Left, LeftSide.Clamp(point.Y)));
        return Nearer(point, nearest, new Vector2(Right, RightSide.Clamp(point.Y)));
    }

    internal Vector2 NearestOnLowBorder(Vector2 point) =>
        NearestOnLine(new Vector2(Left, (float)LeftSide.Low), new Vector2(Right, (float)RightSide.Low), point);

    internal Vector2 NearestOnHighBorder(Vector2 point) =>
        NearestOnLine(new Vector2(Left, (float)LeftSide.High), new Vector2(Right, (float)RightSide.High), point);

    static Vector2 NearestOnLine(Vector2 from, Vector2 to, Vector2 point)
    {
        Vector2 way = to - from;
        float length = way.LengthSquared();
        return length == 0 ? from : from + (way * Math.Clamp(Vector2.Dot(point - from, way) / length, 0, 1));
    }

    internal static Vector2 Nearer(Vector2 point, Vector2 one, Vector2 other) =>
        Vector2.DistanceSquared(point, one) <= Vector2.DistanceSquared(point, other) ? one : other;

    float LowAt(float x) => (float)(LeftSide.Low + ((Math.Clamp(x, Left, Right) - Left) * LowSlope));

    float HighAt(float x) => (float)(LeftSide.High + ((Math.Clamp(x, Left, Right) - Left) * HighSlope));

    // Where borders meet in a tip, rounding may turn them over: then the side has no height.
    Side SideAt(float x)
    {
        double low = lowBorder.HeightAt(x);
        return new Side(low, Math.Max(low, highBorder.HeightAt(x)));
    }
}
