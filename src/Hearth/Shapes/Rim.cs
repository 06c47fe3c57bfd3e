namespace Hearth;

/// <summary>A point on the edge of a flat outline, and the direction that leads outwards there.</summary>
readonly record struct Rim(Vector2 Point, Vector2 Outwards)
{
    const float HardCorner = 0.8f;    // the cosine below which two pieces of an outline meet in an edge, not in a curve

    /// <summary>
    /// Follows an outline that has its solid side on the left. Where two pieces meet in an edge, the edge is cut
    /// by a bevel whose shading runs from one to the other; where they meet gently, they are shaded as one curve.
    /// </summary>
    internal static List<Rim> Follow(ReadOnlySpan<(float X, float Y)> outline, float bevel, bool isClosed)
    {
        List<Vector2> corners = WithoutRepeats(outline);
        var rims = new List<Rim>();
        for (int i = 0; i < corners.Count; i++)
        {
            Vector2 point = corners[i];
            bool isEnd = !isClosed && (i == 0 || i == corners.Count - 1);
            Vector2 before = isEnd && i == 0 ? corners[1] - point : point - corners[(i + corners.Count - 1) % corners.Count];
            Vector2 after = isEnd && i > 0 ? before : corners[(i + 1) % corners.Count] - point;
            (Vector2 first, Vector2 second) = (Outside(before), Outside(after));
            if (Vector2.Dot(first, second) > HardCorner)
            {
                rims.Add(new Rim(point, Vector2.Normalize(first + second)));
                continue;
            }

            float cut = Math.Min(bevel, 0.5f * Math.Min(before.Length(), after.Length()));
            rims.Add(new Rim(point - (Vector2.Normalize(before) * cut), first));
            rims.Add(new Rim(point + (Vector2.Normalize(after) * cut), second));
        }

        return rims;
    }

    /// <summary>Part of a circle around the origin, between two angles in degrees.</summary>
    internal static List<Rim> Arc(float from, float to, int steps, float radius = 1, float rise = 0)
    {
        var rims = new List<Rim>();
        for (int i = 0; i <= steps; i++)
        {
            (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(from + ((to - from) * i / steps)));
            var outwards = new Vector2(cos, sin);
            rims.Add(new Rim((outwards * radius) + new Vector2(0, rise), outwards));
        }

        return rims;
    }

    // A cone that ends in a point has its tip twice, and a step of no length leads nowhere.
    static List<Vector2> WithoutRepeats(ReadOnlySpan<(float X, float Y)> outline)
    {
        const float Nearest = 1e-5f;
        var corners = new List<Vector2>();
        foreach ((float x, float y) in outline)
        {
            var corner = new Vector2(x, y);
            if (corners.Count == 0 || Vector2.Distance(corners[^1], corner) > Nearest)
                corners.Add(corner);
        }

        return corners;
    }

    static Vector2 Outside(Vector2 along) => Vector2.Normalize(new Vector2(along.Y, -along.X));
}
