/*
 * Makes closed outlines as points of x and z, where the last point joins back to the first, and
 * prepares outlines for Shape.Prism. Prism passes its outline through SolidOnTheLeft, lets
 * Rim.Follow bevel the result, and hands the inset rim to Triangles for the top face. That order
 * matters: both Rim and the ear test take the solid to lie on the left. Nothing is kept between
 * calls.
 */
namespace Hearth;

/// <summary>Outlines to cut boards along, see <see cref="Shape.Prism"/>.</summary>
public static class Outline
{
    /// <summary>
    /// Tips and dents alternate at even steps, beginning with a tip straight ahead: 5 points give
    /// 10 corners, 36 degrees apart.
    /// </summary>
    public static (float X, float Z)[] Star(int points, float radius, float dent)
    {
        var outline = new (float, float)[2 * points];
        for (int i = 0; i < outline.Length; i++)
            outline[i] = OnCircle(MathF.PI * i / points, i % 2 == 0 ? radius : dent);
        return outline;
    }

    public static (float X, float Z)[] Circle(float radius, int steps = 20) =>
        [.. Enumerable.Range(0, steps).Select(i => OnCircle(MathF.Tau * i / steps, radius))];

    /// <summary>A rectangle with round corners.</summary>
    public static (float X, float Z)[] Rounded(float width, float depth, float corner, int steps = 4)
    {
        var outline = new List<(float, float)>();
        for (int quarter = 0; quarter < 4; quarter++)
        {
            // The centre of this corner's arc. The quarters follow the angle of OnCircle, from +x
            // +z over +x -z and -x -z to -x +z, so the arcs join up in order.
            float x = ((width / 2) - corner) * (quarter < 2 ? 1 : -1);
            float z = ((depth / 2) - corner) * (quarter is 0 or 3 ? 1 : -1);
            // Both ends of the arc count, so 4 steps give 5 points a corner and 20 in all.
            for (int i = 0; i <= steps; i++)
            {
                (float alongX, float alongZ) = OnCircle((quarter + (i / (float)steps)) * MathF.PI / 2, corner);
                outline.Add((x + alongX, z + alongZ));
            }
        }

        return [.. outline];
    }

    /// <summary>An arrow that points forward and has its middle here.</summary>
    public static (float X, float Z)[] Arrow(float width, float length, float stem)
    {
        float tip = length / 2;
        // The head is as deep as half its width, which makes the tip a right angle: width 2 and
        // length 4 put the tip at 2 and the neck at 1.
        float neck = tip - (width / 2);
        return [(0, tip), (width / 2, neck), (stem / 2, neck), (stem / 2, -tip), (-stem / 2, -tip), (-stem / 2, neck), (-width / 2, neck)];
    }

    /// <summary>The same outline without sharp corners: each is bent from as far before it as behind it.</summary>
    public static (float X, float Z)[] Soft(float bend, params ReadOnlySpan<(float X, float Z)> outline)
    {
        const int BendSteps = 5;
        var soft = new (float, float)[outline.Length * (BendSteps + 1)];
        for (int i = 0; i < soft.Length; i++)
        {
            int corner = i / (BendSteps + 1);
            Vector2 point = PointAt(outline, corner);
            // Adding the length keeps the index from going below zero at corner 0; PointAt wraps
            // it round.
            Vector2 begin = Towards(point, PointAt(outline, corner + outline.Length - 1), bend);
            Vector2 end = Towards(point, PointAt(outline, corner + 1), bend);
            float share = i % (BendSteps + 1) / (float)BendSteps;
            // A quadratic curve from begin to end, pulled towards the corner but not reaching it
            // unless the bend is 0.
            Vector2 bent = Vector2.Lerp(Vector2.Lerp(begin, point, share), Vector2.Lerp(point, end, share), share);
            soft[i] = (bent.X, bent.Y);
        }

        return soft;

        static Vector2 PointAt(ReadOnlySpan<(float X, float Z)> outline, int i) => new(outline[i % outline.Length].X, outline[i % outline.Length].Z);

        // At most half the side is used, so that the bends at its two ends can meet but not
        // overlap: a bend of 1 takes a quarter of a side of 4, but half of a side of 1.5.
        static Vector2 Towards(Vector2 from, Vector2 to, float length) => Vector2.Lerp(from, to, Math.Min(0.5f, length / Vector2.Distance(from, to)));
    }

    /// <summary>A heart with its tip backwards.</summary>
    public static (float X, float Z)[] Heart(float width)
    {
        const int Steps = 24;
        var outline = new (float, float)[Steps];
        for (int i = 0; i < Steps; i++)
        {
            float angle = MathF.Tau * i / Steps;
            float sin = MathF.Sin(angle);
            float rise = (13 * MathF.Cos(angle)) - (5 * MathF.Cos(2 * angle)) - (2 * MathF.Cos(3 * angle)) - MathF.Cos(4 * angle);
            // The sine cubed peaks at 1, so x runs from -width / 2 to width / 2.
            outline[i] = (16 * sin * sin * sin * width / 32, rise * width / 32);
        }

        return outline;
    }

    /// <summary>
    /// Returns a copy, reversed if need be; the caller's points stay as they are.
    /// </summary>
    internal static (float X, float Z)[] SolidOnTheLeft(ReadOnlySpan<(float X, float Z)> outline)
    {
        float area = 0;
        for (int i = 0; i < outline.Length; i++)
        {
            (float x, float z) = outline[i];
            (float nextX, float nextZ) = outline[(i + 1) % outline.Length];
            // Sums to twice the signed area, negative when the solid is on the right: (0, 1), (1,
            // 0), (0, -1), (-1, 0) gives -4 and is reversed.
            area += (x * nextZ) - (nextX * z);
        }

        (float X, float Z)[] turned = [.. outline];
        if (area < 0)
            Array.Reverse(turned);
        return turned;
    }

    /// <summary>Cuts an area with its solid side on the left into triangles, ear by ear.</summary>
    internal static List<(int A, int B, int C)> Triangles(Vector2[] points)
    {
        var triangles = new List<(int, int, int)>();
        List<int> left = [.. Enumerable.Range(0, points.Length)];
        // Counts the corners passed since the last cut. Once a whole round finds no ear, the loop
        // gives up instead of running forever.
        for (int tries = 0; left.Count > 3 && tries < left.Count;)
        {
            (int a, int b, int c) = (left[0], left[1], left[2]);
            if (IsEar(points, left, a, b, c))
            {
                triangles.Add((a, b, c));
                left.RemoveAt(1);
                tries = 0;
            }
            else
            {
                tries++;
            }

            // Moving on by one corner spreads the cuts around the outline.
            left.Add(left[0]);
            left.RemoveAt(0);
        }

        // Usually one last triangle; after giving up, a fan over whatever is left.
        for (int i = 2; i < left.Count; i++)
            triangles.Add((left[0], left[i - 1], left[i]));
        return triangles;
    }

    /// <summary>
    /// A straight corner counts as an ear too, so that it gets used up; Shape.Triangle drops the
    /// flat result.
    /// </summary>
    static bool IsEar(Vector2[] points, List<int> left, int a, int b, int c) =>
        Turn(points[a], points[b], points[c]) >= 0
        && !left.Exists(other => other != a && other != b && other != c && IsInside(points[other], points[a], points[b], points[c]));

    /// <summary>
    /// Points exactly on an edge are not inside, so they don't block an ear.
    /// </summary>
    static bool IsInside(Vector2 point, Vector2 a, Vector2 b, Vector2 c) =>
        Turn(a, b, point) > 0 && Turn(b, c, point) > 0 && Turn(c, a, point) > 0;

    /// <summary>
    /// Twice the signed area of the triangle, positive when c lies left of the way from a to b.
    /// </summary>
    static float Turn(Vector2 a, Vector2 b, Vector2 c) => Vector2.Cross(b - a, c - a);

    /// <summary>
    /// Angle 0 points along z and a quarter turn leads to x, hence the sine for x.
    /// </summary>
    static (float X, float Z) OnCircle(float angle, float radius) => (radius * MathF.Sin(angle), radius * MathF.Cos(angle));
}
