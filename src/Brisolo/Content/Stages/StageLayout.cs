namespace Brisolo.Content;

/// <summary>The plan of a restaurant: its stations, the order in which they are bought, its floor and its scenery.</summary>
public sealed record StageLayout
{
    public required Theme Theme { get; init; }

    /// <summary>Degrees by which it is turned along with its camera. What must lie one way on the screen is turned by as much.</summary>
    public float Turn { get; init; }

    /// <summary>Where the player starts.</summary>
    public required Place FirstPosition { get; init; }

    /// <summary>Where leaving guests disappear, if nobody can see it.</summary>
    public required Place GuestExit { get; init; }

    /// <summary>Where they disappear otherwise: no camera gets to see this.</summary>
    public required Place StreetEnd { get; init; }

    public required DoorDirection DoorDirection { get; init; }

    /// <summary>In the order in which they are saved.</summary>
    public required StationPlan[] Stations { get; init; }

    public required WishList Wishes { get; init; }

    /// <summary>The floor that everybody may walk on.</summary>
    public required WalkArea[] Walkable { get; init; }

    /// <summary>Places beyond that floor which the camera visits.</summary>
    public (float X, float Z)[] Visited { get; init; } = [];

    /// <summary>The outermost places at which the camera looks. Around them the world must not end before the picture does.</summary>
    public IEnumerable<(float X, float Z)> Outlooks => Walkable.SelectMany(static floor => floor.Corners).Concat(Visited);

    /// <summary>
    /// Floor that only the cook crosses; guests and workers walk round it. Where it overlaps <see cref="Walkable"/>, it counts.
    /// </summary>
    public WalkArea[] ForCook { get; init; } = [];

    /// <summary>Floor on which only guests walk, as they leave.</summary>
    public WalkArea[] ForGuests { get; init; } = [];

    /// <summary>What belongs to the first and to the second zone, the land around the house included.</summary>
    public required WalkArea[] Zones { get; init; }

    public required Section[] Scenery { get; init; }

    public float VipPercent { get; init; } = 10;

    /// <summary>The steps through which the guide leads a new player.</summary>
    internal Func<ThingFinder, Guide[]> Guide { get; init; } = static _ => [];

    public StationPlan Station(string name) =>
        Array.Find(Stations, station => station.Name == name) ?? throw new ArgumentException($"There is no {name} in the plan.");

    public Zone ZoneOf(StationPlan station) => (Zone)Array.FindIndex(Zones, zone => zone.Contains(station.X, station.Z));

    /// <summary>Counts the stations of its kind in its zone, from 1.</summary>
    public int NumberInZone(StationPlan station) =>
        1 + Stations.TakeWhile(other => other != station).Count(other => other.Kind == station.Kind && ZoneOf(other) == ZoneOf(station));
}
