namespace Hearth;

/// <summary>
/// Questions about where one can walk, everywhere or in some areas only, see <see cref="AreaBit"/>. Who takes part in
/// it is kept in Navigation.Members.cs.
/// </summary>
public static partial class Navigation
{
    public const uint AllAreas = uint.MaxValue;

    const float NearEnough = 1;          // metres from the surface within which a place still counts as walkable

    static readonly List<Vector2> Corners = [];

    internal static WaySearch Search { get; } = new();

    /// <summary>The point of the surface nearest to a place, looked for no farther away than <paramref name="within"/>.</summary>
    public static bool FindNearest(Vector3 from, float within, out Vector3 nearest, uint areas = AllAreas)
    {
        Settle();
        NavSurface? surface = SurfaceAt(from);
        Spot? spot = surface?.GroundOf(areas).FindNearest(surface.ToGround(from), within);
        nearest = spot == null ? from : surface!.ToWorld(spot.Value.Point);
        return spot != null;
    }

    /// <summary>The nearest point at which the surface ends, however far away.</summary>
    public static bool FindNearestEdge(Vector3 from, out Vector3 edge, uint areas = AllAreas)
    {
        Settle();
        NavSurface? surface = SurfaceAt(from);
        Vector2? point = surface?.GroundOf(areas).FindNearestEdge(surface.ToGround(from));
        edge = point == null ? from : surface!.ToWorld(point.Value);
        return point != null;
    }

    /// <summary>Whether one can walk all the way. Both places may lie up to a metre beside the surface.</summary>
    public static bool HasCompletePath(Vector3 from, Vector3 to, uint areas = AllAreas) =>
        FindEnds(from, to, areas) is { } ends && ends.From.Cell.Island == ends.To.Cell.Island;

    /// <summary>Fills in the corners of the shortest way, both ends included. False when there is no complete one.</summary>
    public static bool FindPath(Vector3 from, Vector3 to, List<Vector3> corners, uint areas = AllAreas)
    {
        corners.Clear();
        if (FindEnds(from, to, areas) is not { } ends || !Search.Find(ends.From, ends.To, Corners))
            return false;
        foreach (Vector2 corner in Corners)
            corners.Add(ends.Surface.ToWorld(corner));
        return true;
    }

    static (NavSurface Surface, Spot From, Spot To)? FindEnds(Vector3 from, Vector3 to, uint areas)
    {
        Settle();
        if (SurfaceAt(from) is not { } surface)
            return null;
        Ground ground = surface.GroundOf(areas);
        Spot? start = ground.FindNearest(surface.ToGround(from), NearEnough);
        Spot? end = ground.FindNearest(surface.ToGround(to), NearEnough);
        return start == null || end == null ? null : (surface, start.Value, end.Value);
    }
}
