namespace Hearth;

/// <summary>The surfaces, obstacles and agents that are live now.</summary>
public static partial class Navigation
{
    const int SearchesPerFrame = 8;

    static readonly List<NavSurface> Surfaces = [];
    static readonly List<NavObstacle> Obstacles = [];
    static readonly List<NavAgent> Agents = [];
    static readonly List<string> AreaNames = [];

    static long settledFrame;
    static int searchesLeft;
    static int settledSurfaces;
    static bool hasChanged;

    /// <summary>The bit that stands for a named area in <see cref="NavAgent.AreaMask"/>.</summary>
    public static uint AreaBit(string area)
    {
        int index = AreaNames.IndexOf(area);
        if (index < 0)
        {
            index = AreaNames.Count;
            AreaNames.Add(area);
        }

        return 1u << index;
    }

    /// <summary>The live surface a place belongs to: the one whose floors are nearest.</summary>
    internal static NavSurface? SurfaceAt(Vector3 place)
    {
        if (Surfaces.Count <= 1)
            return Surfaces.Count == 0 ? null : Surfaces[0];
        (NavSurface? nearest, float shortest) = (null, float.PositiveInfinity);
        foreach (NavSurface surface in Surfaces)
        {
            float distance = surface.Plan.DistanceSquared(surface.ToGround(place));
            if (distance < shortest)
                (nearest, shortest) = (surface, distance);
        }

        return nearest;
    }

    internal static List<Footprint> ObstaclesOn(NavSurface surface)
    {
        var footprints = new List<Footprint>();
        foreach (NavObstacle obstacle in Obstacles)
        {
            if (obstacle.Surface == surface && obstacle.Footprint is { } footprint)
                footprints.Add(footprint);
        }

        return footprints;
    }

    /// <summary>Whether an obstacle stands there, and none wider than that.</summary>
    internal static bool IsBlockedBySmallThing(NavSurface surface, Vector2 point, float width)
    {
        bool isBlocked = false;
        foreach (NavObstacle obstacle in Obstacles)
        {
            if (obstacle.Surface != surface || obstacle.Footprint?.Contains(point) != true)
                continue;
            if (obstacle.Footprint.Width > width)
                return false;
            isBlocked = true;
        }

        return isBlocked;
    }

    internal static void Add(NavSurface surface)
    {
        Surfaces.Add(surface);
        MarkChanged();
    }

    internal static void Remove(NavSurface surface)
    {
        Surfaces.Remove(surface);
        MarkChanged();
    }

    internal static void Add(NavObstacle obstacle)
    {
        Obstacles.Add(obstacle);
        MarkChanged();
    }

    internal static void Remove(NavObstacle obstacle) => Obstacles.Remove(obstacle);

    internal static void Add(NavAgent agent) => Agents.Add(agent);

    internal static void Remove(NavAgent agent) => Agents.Remove(agent);

    /// <summary>Something came, went or changed its size: it counts for the very next question.</summary>
    internal static void MarkChanged() => hasChanged = true;

    /// <summary>Takes in what changed. Objects that were merely moved are noticed once a frame.</summary>
    internal static void Settle()
    {
        if (!hasChanged && settledFrame == Clock.Frame)
            return;
        (hasChanged, settledFrame) = (false, Clock.Frame);
        int surfaces = Surfaces.Count;
        foreach (NavSurface surface in Surfaces)
            surfaces = HashCode.Combine(surfaces, surface.Version);
        foreach (NavObstacle obstacle in Obstacles)
            obstacle.Settle(anew: surfaces != settledSurfaces);
        settledSurfaces = surfaces;
    }

    /// <summary>Whether another way may be looked for in this frame: when a wall goes up, not everybody turns around at once.</summary>
    internal static bool MaySearch() => searchesLeft-- > 0;

    internal static void RunFrame()
    {
        searchesLeft = SearchesPerFrame;
        Settle();
        Crowd.Walk(Agents);
    }

    internal static void Reset()
    {
        Surfaces.Clear();
        Obstacles.Clear();
        Agents.Clear();
        AreaNames.Clear();
    }
}
