namespace Brisolo.Content;

/// <summary>
/// Where things lie on the map, in metres: x to the right, z up the screen. Restaurants that share a purse with the one
/// before them as the game ships share its island, and a road; all others are reached by plane.
/// </summary>
public static class MapPlan
{
    public const float StoreYaw = 158;      // degrees: the fronts look at the camera and a little to the right
    public const float StoreScale = 1.15f;

    const float RoadBend = 0.12f;           // of a way's length
    const float NeighbourReach = 20;

    /// <summary>All that the camera may show.</summary>
    public static readonly Vector3 Middle = new(0, 0, 25), HalfSize = new(43, 0, 44);

    /// <summary>The places of customers, in a miniature's own coordinates. The queue begins with its head.</summary>
    internal static readonly Vector3[] Queue = [new(0, 0, 1.9f), new(0, 0, 2.9f), new(0, 0, 3.9f)];

    internal static readonly Vector3 Arrival = new(0.3f, 0, 5.6f), Inside = new(0, 0, 0.2f), BesideQueue = new(-0.75f, 0, 2), Departure = new(-0.75f, 0, 5.4f);
    internal static readonly Vector3 Hinge = new(-0.45f, 0, 1.06f);

    /// <summary>Where vehicles stop before a miniature.</summary>
    internal static readonly Vector3 Stop = new(0, 0, 5.9f);

    static readonly Vector3[] Places =
    [
        new(-24, 0, 0), new(0, 0, 0), new(24, 0, 1),
        new(30, 0, 25), new(13, 0, 26), new(-12, 0, 25), new(-29, 0, 26),
        new(-18, 0, 50), new(-1, 0, 51), new(16, 0, 50),
    ];

    public static Vector3 PlaceOf(int stageId) => Places[stageId];

    public static int NearestTo(Vector3 point)
    {
        int nearest = 0;
        for (int i = 1; i < Places.Length; i++)
        {
            if (Vector3.Distance(Places[i], point) < Vector3.Distance(Places[nearest], point))
                nearest = i;
        }

        return nearest;
    }

    internal static bool HasRoadFrom(int stageId) => Vector3.Distance(Places[stageId], Places[stageId + 1]) < NeighbourReach;

    internal static Vector3 Around(int stageId, Vector3 local) => Places[stageId] + Vector3.Transform(local * StoreScale, Turns.FromAngles(0, StoreYaw, 0));

    /// <summary>A point of the way to the next restaurant. It bends towards the camera, or out to sea between two rows.</summary>
    internal static Vector3 OnWay(int from, float share)
    {
        (Vector3 start, Vector3 end) = (Around(from, Stop), Around(from + 1, Stop));
        Vector3 way = end - start;
        Vector3 bend = MathF.Abs(way.X) > MathF.Abs(way.Z) ? new(0, 0, -RoadBend) : new(3 * RoadBend * MathF.Sign(start.X), 0, 0);
        return start + (way * share) + (bend * way.Length() * MathF.Sin(MathF.PI * share));
    }
}
