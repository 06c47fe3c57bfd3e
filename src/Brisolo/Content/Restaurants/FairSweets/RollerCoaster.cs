namespace Brisolo.Content;

/// <summary>A long oval of hills along x, and the cars that race over them.</summary>
static class RollerCoaster
{
    const int Pieces = 72;
    const float HalfLength = 12;            // metres
    const float HalfWidth = 3.4f;
    const float Speed = 6;                  // metres a second
    const float Coupled = 1.45f;            // metres from one car to the next

    static readonly Vector3[] Track = [.. Enumerable.Range(0, Pieces + 1).Select(static piece => PointAt(MathF.Tau * piece / Pieces))];

    static readonly Prop[] Car = [.. Candies.Colors.Select(static color => new Prop(shape => shape
        .Paint(color).Box(new(0, 0.1f, 0), new(0.95f, 0.45f, 1.25f), 0.18f)
        .Mirrored(rider => rider
            .Paint("#FFD0A8").Ball(new(0.22f, 0.75f, -0.1f), 0.19f).Capsule(new(0.38f, 0.55f, -0.1f), new(0.52f, 1.05f, -0.05f), 0.055f)
            .Paint(Palette.Patty).Dome(new(0.22f, 0.79f, -0.13f), 0.2f, 0.18f)), detail: 0.6f))];

    internal static void Build(Scenery put)
    {
        put.Draw("Coaster", DrawTrack);
        foreach ((int i, Prop car) in Car.Index())
            put.Wander(car, Track, Speed, start: Coupled * i);
    }

    /// <summary>The far side is the higher one, so that the near side does not hide it.</summary>
    static Vector3 PointAt(float angle) =>
        new(HalfLength * MathF.Cos(angle),
            3.3f + (1.1f * MathF.Sin(angle)) + (1.2f * MathF.Cos(5 * angle) * MathF.Abs(MathF.Sin(angle))), HalfWidth * MathF.Sin(angle));

    static void DrawTrack(Shape shape)
    {
        shape.Detail = 0.4f;
        foreach ((int i, (Vector3 from, Vector3 to)) in Track.Pairs().Index())
        {
            Vector3 aside = 0.4f * Vector3.Normalize(Vector3.Cross(to - from, Vector3.UnitY));
            shape.Paint(Palette.Red).Capsule(from + aside, to + aside, 0.09f).Capsule(from - aside, to - aside, 0.09f)
                .Paint(Palette.Yellow).Capsule(from - aside, from + aside, 0.06f);
            if (i % 3 == 0)
                shape.Paint(Palette.White).Capsule(from + aside, (from + (2 * aside)) with { Y = 0 }, 0.08f)
                    .Capsule(from - aside, (from - (2 * aside)) with { Y = 0 }, 0.08f);
        }
    }
}
