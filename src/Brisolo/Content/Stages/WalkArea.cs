namespace Brisolo.Content;

/// <summary>A rectangle of floor, from its corner with the smallest x and z to the one opposite.</summary>
public readonly record struct WalkArea(float FromX, float FromZ, float ToX, float ToZ)
{
    public (float X, float Z)[] Corners => [(FromX, FromZ), (ToX, FromZ), (ToX, ToZ), (FromX, ToZ)];

    /// <summary>The smallest one that holds all these points.</summary>
    public static WalkArea Around(IEnumerable<(float X, float Z)> points) =>
        new(points.Min(point => point.X), points.Min(point => point.Z), points.Max(point => point.X), points.Max(point => point.Z));

    public static WalkArea Under(Place place)
    {
        Vector3 half = Vector3.Abs(Vector3.Transform(new Vector3(place.Width, 0, place.Depth) / 2, place.Rotation));
        return new(place.X - half.X, place.Z - half.Z, place.X + half.X, place.Z + half.Z);
    }

    /// <summary>One without width for each leg of a way.</summary>
    public static IEnumerable<WalkArea> Along(Vector3[] way) => way.Pairs().Select(leg => Around([(leg.From.X, leg.From.Z), (leg.To.X, leg.To.Z)]));

    /// <summary>Whether a point is that far from all of these, as <see cref="Scenery.Strew"/> asks it.</summary>
    public static Func<float, float, bool> Outside(WalkArea[] areas, float margin = 0) =>
        (x, z) => !Array.Exists(areas, area => area.Grown(margin).Contains(x, z));

    public bool Contains(float x, float z) => x >= FromX && x < ToX && z >= FromZ && z < ToZ;

    public bool Overlaps(WalkArea other) => ToX > other.FromX && FromX < other.ToX && ToZ > other.FromZ && FromZ < other.ToZ;

    public WalkArea Grown(float margin) => new(FromX - margin, FromZ - margin, ToX + margin, ToZ + margin);

    /// <summary><paramref name="count"/> points all over it. These steps fill a square evenly without ever making a pattern.</summary>
    public (float X, float Z)[] Spread(int count)
    {
        WalkArea area = this;
        return [.. Enumerable.Range(0, count)
            .Select(i => (float.Lerp(area.FromX, area.ToX, i * 0.7549f % 1), float.Lerp(area.FromZ, area.ToZ, i * 0.5698f % 1)))];
    }

    /// <summary>The box between the floor and some height, which may lie below it.</summary>
    public (Vector3 Middle, Vector3 Size) BoxTo(float height) =>
        (new((FromX + ToX) / 2, height / 2, (FromZ + ToZ) / 2), new(ToX - FromX, MathF.Abs(height), ToZ - FromZ));
}
