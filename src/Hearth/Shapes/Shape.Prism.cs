namespace Hearth;

/// <summary>Solids cut out of a board, and bent tubes.</summary>
public sealed partial class Shape
{
    /// <summary>
    /// A board that lies flat, cut along an outline of x and z. It may have dents, as a star has, but no holes, and
    /// is open below. <see cref="Outline"/> knows some useful ones.
    /// </summary>
    public Shape Prism(Vector3 place, float height, float bevel, params ReadOnlySpan<(float X, float Z)> outline)
    {
        List<Rim> rims = Rim.Follow(Outline.SolidOnTheLeft(outline), bevel, isClosed: true);
        Vector2[] rimOfTop = [.. rims.Select(rim => rim.Point - (rim.Outwards * bevel))];
        int[] foot = [.. rims.Select(rim => Corner(place + Lift(rim.Point, 0), Lift(rim.Outwards, 0)))];
        int[] shoulder = [.. rims.Select(rim => Corner(place + Lift(rim.Point, height - bevel), Lift(rim.Outwards, 0)))];
        int[] top = [.. rimOfTop.Select(point => Corner(place + Lift(point, height), Vector3.UnitY))];
        for (int i = 0; i < rims.Count; i++)
        {
            int next = (i + 1) % rims.Count;
            Quad(foot[i], foot[next], shoulder[next], shoulder[i]);
            Quad(shoulder[i], shoulder[next], top[next], top[i]);
        }

        foreach ((int a, int b, int c) in Outline.Triangles(rimOfTop))
            Triangle(top[a], top[b], top[c]);
        return this;

        static Vector3 Lift(Vector2 flat, float height) => new(flat.X, height, flat.Y);
    }

    /// <summary>A flat face with sharp edges, such as a facet of a jewel. Seen from its front the corners run clockwise.</summary>
    public Shape Face(params ReadOnlySpan<Vector3> corners)
    {
        Vector3 normal = Vector3.Normalize(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]));
        int first = vertices.Count;
        foreach (Vector3 corner in corners)
            Corner(corner, normal);
        for (int i = 2; i < corners.Length; i++)
            Triangle(first, first + i - 1, first + i);
        return this;
    }

    /// <summary>A ring that lies flat, round its middle.</summary>
    public Shape Ring(Vector3 center, float radius, float thickness)
    {
        int steps = StepsAround(radius);
        Vector3[] points = [.. Enumerable.Range(0, steps).Select(i => center + Around(MathF.Tau * i / steps))];
        return Pipe(points, thickness, isClosed: true);

        Vector3 Around(float angle) => new(radius * MathF.Cos(angle), 0, radius * MathF.Sin(angle));
    }

    /// <summary>A tube along a line whose corners are bent with that radius; with 0 they are sharp.</summary>
    public Shape Tube(float thickness, float bend, params ReadOnlySpan<Vector3> line)
    {
        const int BendSteps = 4;
        const float ShortestStep = 1e-5f;
        var points = new List<Vector3> { line[0] };
        for (int i = 1; i < line.Length - 1; i++)
        {
            Vector3 corner = line[i];
            Vector3 begin = corner + Towards(corner, line[i - 1], bend);
            Vector3 end = corner + Towards(corner, line[i + 1], bend);
            for (int step = 0; step <= BendSteps; step++)
            {
                float share = step / (float)BendSteps;
                points.Add(Vector3.Lerp(Vector3.Lerp(begin, corner, share), Vector3.Lerp(corner, end, share), share));
            }
        }

        points.Add(line[^1]);

        // A sharp corner is one point five times over, and a step of no length has no direction.
        return Pipe([.. points.Where((point, i) => i == 0 || Vector3.Distance(point, points[i - 1]) > ShortestStep)], thickness, isClosed: false);

        static Vector3 Towards(Vector3 from, Vector3 to, float length) =>
            (to - from) * Math.Min(0.5f, length / Vector3.Distance(from, to));
    }

    Shape Pipe(Vector3[] points, float radius, bool isClosed)
    {
        int sides = StepsAround(radius);
        Vector3 Along(int i) => Vector3.Normalize(isClosed
            ? points[(i + 1) % points.Length] - points[(i + points.Length - 1) % points.Length]
            : points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)]);

        Vector3 side = Vector3.Cross(Along(0), MathF.Abs(Along(0).Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY);
        int[][] rings = new int[points.Length][];
        for (int i = 0; i < points.Length; i++)
        {
            // The side is carried along the line, so that the tube never twists.
            Vector3 along = Along(i);
            side = Vector3.Normalize(side - (along * Vector3.Dot(side, along)));
            Vector3 other = Vector3.Cross(along, side);
            rings[i] = new int[sides];
            for (int k = 0; k < sides; k++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * k / sides);
                Vector3 outwards = (side * cos) + (other * sin);
                rings[i][k] = Corner(points[i] + (outwards * radius), outwards);
            }
        }

        for (int i = isClosed ? 0 : 1; i < points.Length; i++)
        {
            int[] before = rings[(i + points.Length - 1) % points.Length];
            for (int k = 0; k < sides; k++)
                Quad(before[k], before[(k + 1) % sides], rings[i][(k + 1) % sides], rings[i][k]);
        }

        if (!isClosed)
            Ball(points[0], radius).Ball(points[^1], radius);
        return this;
    }
}
