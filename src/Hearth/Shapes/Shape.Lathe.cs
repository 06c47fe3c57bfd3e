namespace Hearth;

/// <summary>Round solids: each is an outline turned once around the upright axis.</summary>
public sealed partial class Shape
{
    /// <summary>
    /// Turns an outline of radii and heights around the axis at <paramref name="place"/>. It runs from the foot up
    /// along the outside; its edges get bevels, its gentle bends are shaded as curves.
    /// </summary>
    public Shape Lathe(Vector3 place, float bevel, params ReadOnlySpan<(float Radius, float Height)> outline) =>
        Lathe(place, Rim.Follow(outline, bevel, isClosed: false));

    public Shape Cylinder(Vector3 place, float radius, float height, float bevel = 0.03f) =>
        Cone(place, radius, radius, height, bevel);

    /// <summary>Round, and wider or narrower at the top.</summary>
    public Shape Cone(Vector3 place, float foot, float top, float height, float bevel = 0.03f) =>
        Lathe(place, bevel, (0, 0), (foot, 0), (top, height), (0, height));

    public Shape Ball(Vector3 center, float radius) => Ball(center, new Vector3(2 * radius));

    /// <summary>A ball squeezed into a box of that size.</summary>
    public Shape Ball(Vector3 center, Vector3 size) =>
        At(center, ball => ball.Scale(size / 2, unit => unit.Lathe(default, Rim.Arc(-90, 90, unit.StepsAround(1) / 2))));

    /// <summary>The upper half of a ball, squeezed to a height.</summary>
    public Shape Dome(Vector3 place, float radius, float height) =>
        At(place, dome => dome.Scale(new Vector3(radius, height, radius), unit => unit.Lathe(
            default,
            [new(Vector2.Zero, -Vector2.UnitY), new(Vector2.UnitX, -Vector2.UnitY), .. Rim.Arc(0, 90, unit.StepsAround(1) / 4)])));

    /// <summary>A rod with round ends from one point to another; it may end thinner or thicker than it begins.</summary>
    public Shape Capsule(Vector3 from, Vector3 to, float radius, float? endRadius = null)
    {
        float end = endRadius ?? radius;
        int steps = StepsAround(Math.Max(radius, end)) / 4;
        List<Rim> rod = [.. Rim.Arc(-90, 0, steps, radius), .. Rim.Arc(0, 90, steps, end, rise: Vector3.Distance(from, to))];
        return Along(from, to, upright => upright.Lathe(default, rod));
    }

    Shape Lathe(Vector3 place, List<Rim> profile)
    {
        int steps = StepsAround(profile.Max(rim => rim.Point.X));
        int[] first = Turned(0);
        int[] before = first;
        for (int step = 1; step <= steps; step++)
        {
            int[] next = step == steps ? first : Turned(MathF.Tau * step / steps);
            for (int i = 1; i < next.Length; i++)
                Quad(before[i - 1], before[i], next[i], next[i - 1]);
            before = next;
        }

        return this;

        int[] Turned(float angle)
        {
            (float sin, float cos) = MathF.SinCos(angle);
            Vector3 Around(Vector2 flat) => new(flat.X * cos, flat.Y, flat.X * sin);
            return [.. profile.Select(rim => Corner(place + Around(rim.Point), Around(rim.Outwards)))];
        }
    }

    // As many corners as the eye can tell at the size in which the part will stand there, in fours so that arcs end well.
    int StepsAround(float radius) => 4 * Math.Clamp((int)MathF.Round(Detail * (1.2f + (3.6f * MathF.Sqrt(radius * FrameScale)))), 2, 8);

    float FrameScale => Math.Max(
        new Vector3(frame.M11, frame.M12, frame.M13).Length(),
        Math.Max(new Vector3(frame.M21, frame.M22, frame.M23).Length(), new Vector3(frame.M31, frame.M32, frame.M33).Length()));
}
