/*
 * Checks the plans of the restaurants in StageLayouts.Ids: what can be reached, what overlaps, and
 * where lines of guests and cars run. A test takes the plan alone from StageLayouts.Of, or calls
 * Build when it also needs the grounds that Navigation and Scenes are asked about. Places, Ways
 * and Counters are queries over the layout field, so they work only once it is set. Tests that
 * look for faults put each into a sentence and hand them to AssertNone, so that one run names them
 * all.
 */
using Brisolo.Content;

namespace Brisolo.Tests;

/// <summary>What holds for the floor plan of every restaurant in the registry.</summary>
public class StageLayoutTests
{
    const float Step = 0.3f;           // what is lower, one walks over
    const float HangingHeight = 1;
    /// <summary>
    /// Distance from the edge of a place to the point where somebody has to be able to stand.
    /// </summary>
    const float Reach = 0.35f;

    /// <summary>
    /// Null until a test sets it, by Build or straight from StageLayouts.Of; the stage below is set
    /// by Build alone.
    /// </summary>
    StageLayout layout = null!;
    SceneObject stage = null!;

    public static TheoryData<int> All => [.. StageLayouts.Ids];

    /// <summary>The floor of every station, pad and money pile.</summary>
    IEnumerable<(string Name, StationPlan Station, Place Place)> Places =>
        from station in layout.Stations
        from part in new[] { ("", new Place(0, 0, 0, station.Places.Width, station.Places.Depth)), ("Pad", station.Places.Pad), ("Money", station.Places.Pile) }
        where part.Item2 != null
        select (station.Name + part.Item1, station, station.OnStage(part.Item2!.Value));

    /// <summary>
    /// Each name begins with that of its station, which is what IsForCars goes by.
    /// </summary>
    IEnumerable<(string Name, Vector3[] Corners)> Ways =>
        layout.Stations.SelectMany(station =>
            new[] { (station.Name + "Queue", station.Queue), (station.Name + "SecondQueue", station.SecondQueue), (station.Name + "WayOut", station.WayOut) })
        .Append(("WayHome", [layout.GuestExit.Position, layout.StreetEnd.Position]));

    [Theory]
    [MemberData(nameof(All))]
    public void Each_pad_can_be_reached_when_it_is_offered_and_in_the_end_every_place(int stageId)
    {
        Build(stageId);
        // Purchases are made in the order of the wishes, and each pad is tested before its own
        // land opens. So it has to be reachable over what was open at the start or bought earlier.
        foreach (Purchase purchase in layout.Wishes.All.SelectMany(wish => Purchase.In(wish.Gives)))
        {
            StationPlan station = layout.Station(purchase.Station);
            // An upgrade must have its own pad, or the test throws. Any other purchase without a
            // pad is tested at the middle of its station, as the default is (0, 0, 0).
            Vector3 pad = purchase.IsUpgrade ? station.Places.UpgradePad!.Value : station.Places.Pad?.Position ?? default;
            Assert.True(CanWalkTo(station.OnStage(new Place(pad.X, pad.Z)).Position), $"Nobody gets to the pad of {purchase}.");
            // Stations without such a section are passed over.
            stage.Find($"Scenery/{station.Name}Closed")?.Active = false;
            stage.Find($"Scenery/{station.Name}Open")?.Active = true;
        }

        Assert.All(Places, thing =>
        {
            // Turned with the place, so this points out of its front; the same vector taken off
            // gives the point behind it. Either will do.
            Vector3 ahead = Vector3.Transform(new Vector3(0, 0, (thing.Place.Depth / 2) + Reach), thing.Place.Rotation);
            Assert.True(CanWalkTo(thing.Place.Position + ahead) || CanWalkTo(thing.Place.Position - ahead), $"Nobody gets to {thing.Name}.");
        });
    }

    /// <summary>
    /// Leaves out the last value of the enum and wants the rest exactly: both a kind that no theme
    /// uses and a theme that uses the last value fail. Order is needed because GetValues comes
    /// sorted.
    /// </summary>
    [Fact]
    public void Every_kind_of_car_comes_to_some_restaurant() =>
        Assert.Equal(Enum.GetValues<CarType>().SkipLast(1), StageLayouts.Ids.SelectMany(static id => StageLayouts.ThemeOf(id).Cars).Distinct().Order());

    [Theory]
    [InlineData("road", -14, 3)]
    [InlineData("drive-through lane", 4, -4.4f)]
    [InlineData("flowers beside the door", -0.1f, 7)]
    [InlineData("street behind the pavement's end", -9, 36)]
    [InlineData("yard behind the kitchen", 6, 17)]
    [InlineData("first plot", -4, 12)]
    [InlineData("building site", 25, 5)]
    public void In_the_first_restaurant_the_cook_does_not_walk_on_the(string what, float x, float z)
    {
        Build(0);
        Assert.False(Navigation.FindNearest(new Vector3(x, 0, z), 0.1f, out _, StageBuilder.CookAreas), $"One can walk on the {what}.");
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Scenery_leaves_free_what_will_be_built_and_where_guests_and_cars_come_along(int stageId)
    {
        const float HalfGuest = 0.3f;
        const float HalfCar = 0.75f;
        Build(stageId);
        OpenAllLand();
        // Only still things that cast a shadow and reach into the height between Step and
        // HangingHeight count as obstacles, compared by their boxes in the world.
        List<(string Name, Bounds Bounds)> scenery = [.. Scenes.FindAll<ModelView>()
            .Where(view => view is { IsStill: true, CastsShadow: true, Mesh: not null })
            .Select(view => (view.Object.Name, view.Mesh!.Bounds.Transformed(view.Object.WorldMatrix)))
            .Where(thing => thing.Item2.Max.Y > Step && thing.Item2.Min.Y < HangingHeight && thing.Name is not ("NearWalls" or "DoorFrame"))];
        // What has to stay free: the floor of all places but land itself, and each leg of the
        // ways, widened by half a guest or half a car on either side.
        IEnumerable<(string Name, Bounds Bounds)> needed =
        [
            .. Places.Where(thing => !IsLand(thing.Name)).Select(thing => (thing.Name, BoundsOf(thing.Place))),
            .. Ways.SelectMany(way => Legs(way.Corners), (way, leg) =>
                (way.Name, new Bounds(Vector3.Min(leg.From, leg.To), Vector3.Max(leg.From, leg.To)).Grown(IsForCars(way.Name) ? HalfCar : HalfGuest))),
        ];

        // Lamps lean out high over the road.
        AssertNone(
            from area in needed
            from thing in scenery
            where Overlap(area.Bounds, thing.Bounds) && !(IsForCars(area.Name) && thing.Name == layout.Theme.Lamp.Name)
            select $"{thing.Name} at {thing.Bounds.Center} stands in the way of {area.Name}.");
    }

    [Theory]
    [MemberData(nameof(All))]
    public void No_two_stations_share_floor(int stageId)
    {
        layout = StageLayouts.Of(stageId);

        // Pads are gone once they are paid, and gifts only lie there now and then.
        var lasting = Places.Where(thing => !IsLand(thing.Name) && !thing.Name.EndsWith("Pad")
            && thing.Station.Kind is not ("Gift" or "BoostGift" or "Zone")).ToList();
        // TakeWhile pairs each thing only with those before it, so that no pair comes twice and
        // nothing meets itself: three things give three pairs. Parts of the same station may
        // overlap, such as a pile of money on its own floor.
        AssertNone(
            from one in lasting
            from other in lasting.TakeWhile(other => other != one)
            where one.Station != other.Station && Overlap(BoundsOf(one.Place), BoundsOf(other.Place))
            select $"{one.Name} overlaps {other.Name}.");
    }

    [Theory]
    [MemberData(nameof(All))]
    public void No_line_leads_through_another_station(int stageId)
    {
        layout = StageLayouts.Of(stageId);

        // A station's own line may touch it, since it leads there. Land, doors, piles of money,
        // gifts and zones do not count as obstacles.
        AssertNone(
            from owner in layout.Stations
            from leg in WalkArea.Along(owner.Queue).Concat(WalkArea.Along(owner.WayOut))
            from other in layout.Stations
            where other != owner && !other.Places.IsLand && other.Kind is not ("Door" or "MoneyPile" or "Gift" or "Zone")
                && WalkArea.Under(other.Floor).Overlaps(leg)
            select $"The way of {owner.Name} leads through {other.Name}.");
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Ways_run_along_the_tiles_and_six_guests_stand_in_one_straight_line_before_a_counter(int stageId)
    {
        const float Spacing = 1.2f;
        layout = StageLayouts.Of(stageId);

        Assert.All(Ways.SelectMany(way => Legs(way.Corners)), leg => Assert.True(leg.From.X == leg.To.X || leg.From.Z == leg.To.Z));
        // The last leg has to hold the five gaps between six guests, 5 * 1.2 = 6, less a little
        // for rounding.
        Assert.All(Counters, counter => Assert.True(Vector3.Distance(counter.Queue[^1], counter.Queue[^2]) >= (5 * Spacing) - 0.001f));
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Guests_find_the_exit_without_crossing_what_is_for_the_cook_alone(int stageId)
    {
        Build(stageId);
        OpenAllLand();
        // Limits the search to this one area, so that a path leading through any other does not
        // count.
        uint guests = Navigation.AreaBit("Walkable");
        Assert.All(Counters, counter => Assert.True(Navigation.HasCompletePath(counter.Queue[^1], layout.GuestExit.Position, guests)));
    }

    /// <summary>A bin takes whatever the cook carries.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void No_bin_lies_on_the_way_from_a_machine_to_another_station(int stageId)
    {
        const float Clearance = 1.5f;       // its reach, the cook, and room to steer
        Build(stageId);
        OpenAllLand();

        // Walks from the front of each machine to the front of each goal and measures how near
        // every step comes to the front of a bin.
        AssertNone(
            from machine in layout.Stations.Where(station => station.Kind == "Machine")
            from goal in layout.Stations.Where(station => station.Kind is not ("TrashBox" or "Robot" or "GuestOfHonour"))
            let steps = Steps(Before(machine), Before(goal))
            from bin in layout.Stations.Where(station => station.Kind == "TrashBox")
            where steps.Exists(step => Vector3.Distance(step, Before(bin)) < Clearance)
            select $"{bin.Name} lies between {machine.Name} and {goal.Name}.");

        static Vector3 Before(StationPlan station) => station.OnStage(new Place(0, (station.Places.Depth / 2) + Reach)).Position;
    }

    /// <summary>He always looks down to the left, and his tray reaches far ahead of him.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void No_open_gate_and_no_gift_gets_into_the_tray_of_the_guest_of_honour(int stageId)
    {
        layout = StageLayouts.Of(stageId);
        // Replaces the facing from the plan, and adds the turn of the layout so that he looks the
        // same way on the screen however the plan is turned.
        StationPlan guest = layout.Station("GuestOfHonour") with { Facing = Looking.DownLeft + layout.Turn };
        // The middle lies 0.3 ahead of him and the depth is 1.4, so the room goes from 0.4 behind
        // him to 1 ahead.
        Bounds room = BoundsOf(guest.OnStage(new Place(0, 0.3f, Width: 1.1f, Depth: 1.4f)));
        StationPlan door = layout.Station("Door");

        // The open leaves stand 1.5 to either side of the door's middle and reach 1.4 inwards and
        // outwards.
        AssertNone(
            from thing in new[] { ("left leaf", new Place(-1.5f, 0, Width: 0.3f, Depth: 2.8f)), ("right leaf", new Place(1.5f, 0, Width: 0.3f, Depth: 2.8f)) }
                .Select(leaf => (Name: leaf.Item1, Place: door.OnStage(leaf.Item2)))
                .Concat(Places.Where(thing => thing.Station.Kind is "Gift" or "BoostGift").Select(thing => (thing.Name, thing.Place)))
            where Overlap(room, BoundsOf(thing.Place))
            select $"The {thing.Name} gets into his tray.");
    }

    /// <summary>Scenery is merged with its neighbours, and one such corner makes them all vanish.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void No_scenery_has_a_corner_that_is_not_a_number(int stageId)
    {
        Build(stageId);
        OpenAllLand();

        // The length of the middle is not finite as soon as one of its coordinates is not a number
        // or is infinite, so one test covers all three.
        AssertNone(
            from view in Scenes.FindAll<ModelView>()
            where view.Mesh != null && !float.IsFinite(view.Mesh.Bounds.Center.Length())
            select $"{view.Object.Name} has no bounds.");
    }

    IEnumerable<StationPlan> Counters => layout.Stations.Where(station => station.Kind == "Counter");

    /// <summary>
    /// Leaves sections of land as BuildGrounds makes them; a test of the finished restaurant has to
    /// call OpenAllLand afterwards.
    /// </summary>
    void Build(int stageId)
    {
        AllContent.Define();
        (layout, stage) = (StageLayouts.Of(stageId), new SceneObject("Stage"));
        StageBuilder.BuildGrounds(layout, stage);
    }

    void OpenAllLand()
    {
        // Switches on every section whose name does not end in Closed, including those that have
        // no closed counterpart.
        foreach (SceneObject section in stage.Find("Scenery")!.Children)
            section.Active = !section.Name.EndsWith("Closed", StringComparison.Ordinal);
    }

    /// <summary>
    /// Goes by the beginning of the name, so the queues and ways out of these stations count as
    /// well.
    /// </summary>
    static bool IsForCars(string way) => way.StartsWith("CarPark", StringComparison.Ordinal) || way.StartsWith("DriveWindow", StringComparison.Ordinal);

    /// <summary>
    /// Compares the whole name: for land called Plot2 this is true of "Plot2" but not of
    /// "Plot2Pad", so the pad still has to be free of scenery.
    /// </summary>
    bool IsLand(string name) => layout.Stations.Any(station => station.Name == name && station.Places.IsLand);

    bool CanWalkTo(Vector3 place) => Navigation.HasCompletePath(layout.FirstPosition.Position, place);

    /// <summary>Points all along the shortest path.</summary>
    static List<Vector3> Steps(Vector3 from, Vector3 to)
    {
        // Each leg gets 100 points whatever its length: on one of 10 metres they lie 0.1 apart,
        // far less than the clearance they are measured against. A leg's end is left to the next
        // leg as its start.
        const int PerLeg = 100;
        var corners = new List<Vector3>();
        Navigation.FindPath(from, to, corners);
        return [.. Legs([from, .. corners])
            .SelectMany(leg => Enumerable.Range(0, PerLeg).Select(step => Vector3.Lerp(leg.From, leg.To, (float)step / PerLeg)))];
    }

    /// <summary>
    /// Pairs each corner with the next: three corners give two legs, while one or none gives no
    /// leg.
    /// </summary>
    static IEnumerable<(Vector3 From, Vector3 To)> Legs(Vector3[] corners) => corners.Zip(corners.Skip(1));

    static Bounds BoundsOf(Place place)
    {
        // Turning may make a side negative, hence Abs: 2 by 1 turned by 90 degrees has halves of
        // 0.5 and 1. This holds for quarter turns only, as a single corner is turned.
        Vector3 half = Vector3.Abs(Vector3.Transform(new Vector3(place.Width, 0, place.Depth) / 2, place.Rotation));
        return new Bounds(place.Position - half, place.Position + half);
    }

    /// <summary>
    /// Looks at the floor only, not at heights. Areas that merely touch do not overlap.
    /// </summary>
    static bool Overlap(Bounds one, Bounds other) => one.Max.X > other.Min.X && one.Min.X < other.Max.X && one.Max.Z > other.Min.Z && one.Min.Z < other.Max.Z;

    /// <summary>
    /// Any and Join each run the query, so it has to give the same result twice.
    /// </summary>
    static void AssertNone(IEnumerable<string> faults) => Assert.True(!faults.Any(), string.Join('\n', faults));
}
