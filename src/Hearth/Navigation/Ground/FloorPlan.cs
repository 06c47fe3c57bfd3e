using System.Numerics;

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
        Areas |= floor.Area;
    }

    internal float DistanceSquared(Vector2 point) => Vector2.DistanceSquared(point, Vector2.Clamp(point, Min, Max));

    internal float HeightAt(Vector2 point)
    {
        (float height, float nearest) = (0, float.PositiveInfinity);
        foreach (Floor floor in floors)
        {
            float distance = floor.DistanceSquared(point);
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
        List<Floor> open = floors.FindAll(floor => (floor.Area & areas) != 0);
        List<Footprint> footprints = open.ConvertAll(floor => Footprint.OfFloor(floor));
        foreach (Floor floor in open)
        {
            foreach ((Vector2 from, Vector2 to) in Rims(floor, open))
                footprints.Add(Footprint.OfObstacle([from, to], bodyRadius));
        }

        return footprints;
    }

    static IEnumerable<(Vector2 From, Vector2 To)> Rims(Floor floor, List<Floor> open)
    {
        foreach (float x in new[] { floor.Min.X, floor.Max.X })
        {
            var covers = open.Where(other => x == floor.Min.X ? other.Max.X == x : other.Min.X == x).Select(other => (other.Min.Y, other.Max.Y));
            foreach ((float from, float to) in Gaps(floor.Min.Y, floor.Max.Y, covers))
                yield return (new Vector2(x, from), new Vector2(x, to));
        }

        foreach (float z in new[] { floor.Min.Y, floor.Max.Y })
        {
            var covers = open.Where(other => z == floor.Min.Y ? other.Max.Y == z : other.Min.Y == z).Select(other => (other.Min.X, other.Max.X));
            foreach ((float from, float to) in Gaps(floor.Min.X, floor.Max.X, covers))
                yield return (new Vector2(from, z), new Vector2(to, z));
        }
    }

    /// <summary>The parts of a side along which no neighbour lies.</summary>
    static IEnumerable<(float From, float To)> Gaps(float from, float to, IEnumerable<(float From, float To)> covers)
    {
        foreach ((float coverFrom, float coverTo) in covers.Order())
        {
            if (coverFrom >= to)
                break;
            if (coverFrom > from)
                yield return (from, coverFrom);
            from = Math.Max(from, coverTo);
        }

        if (from < to)
            yield return (from, to);
    }
}
