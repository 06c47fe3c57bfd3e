/*
 * Collects the stations, floors, openings and scenery that a restaurant's modules add through
 * their lots, then turns them into one layout. LayOut hands the restaurant two lots on the same
 * origin, one for each zone, and calls Finish once both are filled. Finish cuts the floor into
 * zones at the gate, joins the scenery by section and checks that stations stand in the zone they
 * were added for. Scenery is only stored as actions here, none of which is run.
 */
namespace Brisolo.Content;

/// <summary>Gathers what the modules of a restaurant bring, and makes a <see cref="StageLayout"/> of it.</summary>
public sealed class Blueprint
{
    const float AroundZones = 3;            // metres beyond the floor: cars at the window belong to the zone, too

    readonly List<(StationPlan Station, Zone Zone)> stations = [];
    readonly List<(string Section, Action<Scenery> Build)> scenery = [];
    /// <summary>
    /// Filled by the first call of IsFree and kept: a station added after that call would not count
    /// as taking floor.
    /// </summary>
    WalkArea[]? needed;

    Blueprint(Theme theme, Menu menu, float turn) => (Theme, Menu, Origin) = (theme, menu, new Lot(this, Zone.Zone_1, new Place(0, 0, turn)));

    /// <summary>The coordinates in which the plan is written: up on the screen is their (+x, +z).</summary>
    internal Lot Origin { get; }

    internal Theme Theme { get; }

    internal Menu Menu { get; }

    internal List<WalkArea> Walkable { get; } = [];

    internal List<WalkArea> ForCook { get; } = [];

    internal List<Hall> Halls { get; } = [];

    /// <summary>Where walls leave a gap.</summary>
    internal List<WalkArea> Openings { get; } = [];

    /// <summary>
    /// Set it before modules that read it, such as the car park or a kiosk. A kiosk's way also
    /// needs the doorway, from which the street works out its far end.
    /// </summary>
    internal Street Street { get => field ?? throw Missing("Street"); set; }

    internal Doorway Doorway { get => field ?? throw Missing("Entrance"); set; }

    /// <summary>All that lies behind it is the second zone.</summary>
    internal Lot? Gate { get; set; }

    public static StageLayout LayOut(IRestaurant restaurant, int stageId)
    {
        // The plan turns with the camera, so that up on the screen stays (+x, +z): at the usual
        // angle the turn is 0.
        var plan = new Blueprint(restaurant.Theme, Menu.Of(stageId), restaurant.CameraAngle - MyCamera.UsualSide);
        restaurant.LayOut(plan.Origin, new Lot(plan, Zone.Zone_2, plan.Origin.Place));
        return plan.Finish();
    }

    internal IEnumerable<StationPlan> StationsIn(Zone zone) => stations.Where(put => put.Zone == zone).Select(put => put.Station);

    /// <summary>
    /// NextName counts what was added here, so add each station before asking for the next name.
    /// With two tables in the second zone, the next is Table23.
    /// </summary>
    internal void Add(StationPlan station, Zone zone) => stations.Add((station, zone));

    /// <summary>"Table1", "Table2" … in the first zone; "Table21", "Table22" … in the second.</summary>
    internal string NextName(string kind, Zone zone) =>
        $"{kind}{((int)zone * UsualWishes.NumbersInZone) + StationsIn(zone).Count(station => station.Kind == kind) + 1}";

    /// <summary>Corners that a plan gives in the restaurant's coordinates.</summary>
    internal (float X, float Z)[] OnStage((float X, float Z)[] corners) => [.. corners.Select(corner => Origin.OnStage(corner.X, corner.Z))];

    internal void Decorate(string section, Action<Scenery> build) => scenery.Add((section, build));

    internal bool IsFree((float X, float Z) point, float radius)
    {
        needed ??= [.. stations.SelectMany(put => FloorNeededBy(put.Station))];
        return !Array.Exists(needed, area => area.Grown(radius).Contains(point.X, point.Z));
    }

    StageLayout Finish()
    {
        StationPlan[] all = [.. stations.Select(put => put.Station)];
        var layout = new StageLayout
        {
            Theme = Theme,
            Turn = Origin.Facing,
            FirstPosition = Doorway.Start,
            GuestExit = Street.GuestExit,
            StreetEnd = Street.StreetEnd,
            DoorDirection = Doorway.Direction,
            Stations = all,
            Wishes = UsualWishes.For(all),
            Walkable = [.. Walkable],
            ForCook = [.. ForCook],
            ForGuests = [Street.Beyond],
            Zones = Zones(),
            Scenery = [.. scenery.GroupBy(part => part.Section, part => part.Build).Select(SectionOf)],
        };
        // The zone a station was added for must agree with where it stands, or the layout fails
        // here.
        foreach ((StationPlan station, Zone zone) in stations.Where(put => !IsOutdoors(put.Station)))
        {
            if (layout.ZoneOf(station) != zone)
                throw new InvalidOperationException($"{station.Name} stands on the wrong side of the gate to the second zone.");
        }

        return layout;
    }

    /// <summary>The whole floor, cut in two along the gate.</summary>
    WalkArea[] Zones()
    {
        WalkArea all = WalkArea.Around(Walkable.SelectMany(floor => floor.Corners)).Grown(AroundZones);
        if (Gate == null)
            return [all];
        // Measured along the gate's own axes, where its line is z = 0. If the floor runs from z =
        // −12 to 9, the first zone gets 0 to 9 and the second −12 to 0.
        WalkArea own = WalkArea.Around(all.Corners.Select(Gate.Own));
        return [Gate.OnStage(own with { FromZ = 0 }), Gate.OnStage(own with { ToZ = 0 })];
    }

    /// <summary>
    /// Actions of one section run in the order in which they were added. "Plot1Open" and
    /// "DoorClosed" start hidden, "Zone2Closed" shown.
    /// </summary>
    static Section SectionOf(IGrouping<string, Action<Scenery>> parts) =>
        new(parts.Key, parts.Aggregate((all, next) => all + next), IsShown: !parts.Key.EndsWith("Open", StringComparison.Ordinal)
            && parts.Key is not ("DoorClosed" or "Decoration"));

    static bool IsOutdoors(StationPlan station) => station.Kind is "Plot" or "DrinkBar" or "RestRoom" or "CarPark";

    /// <summary>
    /// Pads and piles are given in the station's coordinates and must be moved to the stage first;
    /// OfType drops those a station lacks.
    /// </summary>
    static IEnumerable<WalkArea> FloorNeededBy(StationPlan station) =>
    [
        WalkArea.Under(station.Floor),
        .. new[] { station.Places.Pad, station.Places.Pile }.OfType<Place>().Select(own => WalkArea.Under(station.OnStage(own))),
        .. WalkArea.Along(station.Queue),
        .. WalkArea.Along(station.SecondQueue),
        .. WalkArea.Along(station.WayOut),
    ];

    static InvalidOperationException Missing(string module) => new($"The plan needs its {module} before whatever guests and cars come to.");
}
