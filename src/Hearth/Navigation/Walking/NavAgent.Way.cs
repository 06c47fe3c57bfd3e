namespace Hearth;

/// <summary>The way an agent follows: corners on its ground, from the start to the end.</summary>
public sealed partial class NavAgent
{
    const float StepAside = 1.5f;        // metres it goes without ground, when something stands where it stood
    const float Close = 0.01f;           // metres

    [StartsFresh]
    readonly List<Vector2> way = new(capacity: 16);

    int nextCorner;
    NavSurface? surface;
    Ground? ground;
    (Ground? Ground, int Version) wayFoundOn;

    internal NavSurface? Surface => surface;

    /// <summary>Where the way ends, or ended.</summary>
    internal Vector2 End { get; private set; }

    bool IsWayOutdated => PathPending || (HasPath && wayFoundOn != (ground, ground!.Version));

    bool IsOnLastStretch => nextCorner == way.Count - 1;

    /// <summary>The ground under the agent, or the nearest there is.</summary>
    Spot? FindSpot(float within = float.PositiveInfinity)
    {
        Navigation.Settle();
        surface = Navigation.SurfaceAt(Object.Position);
        ground = surface?.GroundOf(AreaMask);
        Vector2 place = surface?.ToGround(Object.Position) ?? default;
        return ground?.SpotAt(place) ?? ground?.FindNearest(place, within);
    }

    bool FindWay()
    {
        if (FindSpot() is not { } start)
            return false;
        Vector2 place = surface!.ToGround(Object.Position);
        Vector2 goal = surface.ToGround(Destination);
        Spot end = ground!.FindNearest(goal, float.PositiveInfinity)!.Value;

        // Beside the ground it has a choice: something may stand between a pocket and the open floor.
        if (IsBeside(start, place))
            start = ground.FindNearest(place, StepAside, end.Cell.Island) ?? start;
        if (end.Cell.Island != start.Cell.Island)
            end = ground.FindNearest(goal, float.PositiveInfinity, start.Cell.Island)!.Value;

        Navigation.Search.Find(start, end, way);
        nextCorner = IsBeside(start, place) ? 0 : 1;
        wayFoundOn = (ground, ground.Version);
        End = end.Point;
        PathPending = false;
        return true;
    }

    /// <summary>Whether others have pushed it aside so far that the next corner is hidden.</summary>
    bool IsLost(Spot spot) => HasPath && !IsBeside(spot, Place) && !Ground.IsStraight(spot, way[nextCorner]);

    /// <summary>The farthest corner to which it can walk straight on.</summary>
    Vector2 NextCorner(Spot spot)
    {
        while (!IsOnLastStretch && (Vector2.Distance(spot.Point, way[nextCorner]) < Close || Ground.IsStraight(spot, way[nextCorner + 1])))
            nextCorner++;
        return way[nextCorner];
    }

    float LengthOfWay()
    {
        if (!HasPath || !surface.Exists())
            return 0;
        float length = 0;
        Vector2 at = surface.ToGround(Object.Position);
        for (int i = nextCorner; i < way.Count; i++)
        {
            length += Vector2.Distance(at, way[i]);
            at = way[i];
        }

        return length;
    }

    static bool IsBeside(Spot spot, Vector2 place) => Vector2.DistanceSquared(spot.Point, place) > Close * Close;
}
