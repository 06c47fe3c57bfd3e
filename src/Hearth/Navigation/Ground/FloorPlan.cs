/*
 * Keeps a surface as flat rectangles that share no ground, and draws them as footprints: the
 * floors themselves, and obstacles along their rims. Add cuts each new floor out of the earlier
 * ones, so where two overlap the later one wins. Draw picks floors by area, then RimsAlongZ and
 * Gaps find the stretches of their sides where no picked floor adjoins.
 */
namespace Hearth;

/// <summary>The floors of a surface, none above another, and the rims at which they end.</summary>
sealed class FloorPlan
{
    List<Floor> floors = [];

    internal Vector2 Min { get; private set; } = new(float.PositiveInfinity);

    internal Vector2 Max { get; private set; } = new(float.NegativeInfinity);

    internal float Lowest { get; private set; } = float.PositiveInfinity;

    internal float Highest { get; private set; } = float.NegativeInfinity;

    internal uint Areas { get; private set; }

    internal bool IsEmpty => floors.Count == 0;

    /// <summary>Lays a floor. What lay there before is cut away.</summary>
    internal void Add(Floor floor)
    {
        var rest = new List<Floor>();
        foreach (Floor below in floors)
            below.AddRestAround(floor, rest);
        rest.Add(floor);
        floors = rest;
        (Min, Max) = (Vector2.Min(Min, floor.Min), Vector2.Max(Max, floor.Max));
        (Lowest, Highest) = (Math.Min(Lowest, floor.Height), Math.Max(Highest, floor.Height));
        // Like the height range, this only grows: a floor that later ones cover whole still
        // counts.
        Areas |= floor.Area;
    }

    internal float DistanceSquared(Vector2 point) => Vector2.DistanceSquared(point, Vector2.Clamp(point, Min, Max));

    internal float HeightAt(Vector2 point)
    {
        (float height, float nearest) = (0, float.PositiveInfinity);
        foreach (Floor floor in floors)
        {
            float distance = floor.DistanceSquared(point);
            // On a side that two floors share, the earlier in the list gives the height.
            if (distance == 0)
                return floor.Height;
            if (distance < nearest)
                (height, nearest) = (floor.Height, distance);
        }

        return height;
    }

    /// <summary>The floors of some areas, and their rims, which keep a body's whole width on them.</summary>
    internal List<Footprint> Draw(uint areas, float bodyRadius)
    {
        // Only these floors count as neighbours below, so a rim also runs where they meet a floor
        // of another area.
        List<Floor> open = floors.FindAll(floor => (floor.Area & areas) != 0);
        List<Footprint> footprints = open.ConvertAll(floor => Footprint.OfFloor(floor));
        foreach ((Vector2 from, Vector2 to) in RimsAlongZ(open))
            footprints.Add(Footprint.OfObstacle([from, to], bodyRadius));
        // With x and z exchanged, the sides along x can be searched in the same way; their ends
        // are exchanged back here.
        foreach ((Vector2 from, Vector2 to) in RimsAlongZ(open.ConvertAll(floor => floor.Transposed)))
            footprints.Add(Footprint.OfObstacle([new Vector2(from.Y, from.X), new Vector2(to.Y, to.X)], bodyRadius));
        return footprints;
    }

    static IEnumerable<(Vector2 From, Vector2 To)> RimsAlongZ(List<Floor> open)
    {
        foreach (Floor floor in open)
        {
            // Sides must match exactly. Pieces cut by Add do, as they take over the coordinates of
            // the hole; floors laid with even a tiny gap between them get rims there.
            foreach ((float from, float to) in Gaps(floor, open.Where(other => other.Max.X == floor.Min.X)))
                yield return (new Vector2(floor.Min.X, from), new Vector2(floor.Min.X, to));
            foreach ((float from, float to) in Gaps(floor, open.Where(other => other.Min.X == floor.Max.X)))
                yield return (new Vector2(floor.Max.X, from), new Vector2(floor.Max.X, to));
        }
    }

    /// <summary>The parts of a side along which no neighbour lies.</summary>
    static IEnumerable<(float From, float To)> Gaps(Floor floor, IEnumerable<Floor> neighbours)
    {
        float from = floor.Min.Y;
        // The order lets one pass do: a side from 0 to 10 with neighbours at 2 to 4 and 6 to 12
        // leaves 0 to 2 and 4 to 6.
        foreach (Floor neighbour in neighbours.OrderBy(neighbour => neighbour.Min.Y))
        {
            if (neighbour.Min.Y > from)
                yield return (from, Math.Min(neighbour.Min.Y, floor.Max.Y));
            from = Math.Max(from, neighbour.Max.Y);
            if (from >= floor.Max.Y)
                yield break;
        }

        yield return (from, floor.Max.Y);
    }
}
