/*
 * Checks path finding on a floor of 10 by 10 that is built anew for each test. The obstacles are
 * components on scene objects of their own, while the questions go to the static Navigation, which
 * answers for whatever stands at that moment. FindPath writes its way into the shared list of
 * corners and LengthOfWay adds up what lies there, so a length has to be read before the next path
 * is asked for.
 */
namespace Hearth.Tests;

public class SurfaceTests
{
    readonly NavSurface surface;
    readonly List<Vector3> corners = [];

    public SurfaceTests()
    {
        surface = new SceneObject("Stage").Add<NavSurface>();
        // The place is the middle of the box: at y = -0.5 and with a height of 1, its top lies at
        // y = 0, and its edges at 5 and -5.
        surface.AddFloor(new Vector3(0, -0.5f, 0), new Vector3(10, 1, 10));
    }

    [Fact]
    public void A_way_leads_round_a_wall_with_room_for_the_body()
    {
        // The wall reaches from z = -3 to 3 and from x = 0.9 to 1.1. With 0.3 of room for the
        // body, the way bends near (0.6, 3.3) and (1.4, 3.3), which makes about 4.27 + 0.8 + 2.80
        // = 7.87.
        Obstacle(new Vector3(1, 0, 0), new Vector3(0.2f, 2, 6));

        Assert.True(Navigation.FindPath(new Vector3(-3, 0, 1), new Vector3(3, 0, 1), corners));

        Assert.InRange(corners.Count, 4, 6);
        Assert.Equal(new Vector3(-3, 0, 1), corners[0]);
        Assert.All(corners[1..^1], corner => Assert.InRange(corner.Z, 3.1f, 3.35f));
        Assert.InRange(corners[1].X, 0.55f, 0.8f);
        Assert.InRange(LengthOfWay(), 7.7f, 7.9f);
    }

    [Fact]
    public void An_obstacle_cuts_the_surface_only_while_and_where_it_stands()
    {
        var (here, there) = (new Vector3(-3, 0, 0), new Vector3(3, 0, 0));
        NavObstacle wall = Obstacle(Vector3.Zero, new Vector3(1, 2, 10));
        Assert.False(Navigation.HasCompletePath(here, there));
        Assert.False(Navigation.FindPath(here, there, corners));

        // A length of 8 leaves 1 free at each end, of which 0.4 remains once 0.3 is kept from the
        // wall and from the edge. The new size has to count at once, without a frame in between.
        wall.Size = new Vector3(1, 2, 8);
        Assert.True(Navigation.HasCompletePath(here, there));
        wall.Size = new Vector3(1, 2, 10);
        Assert.False(Navigation.HasCompletePath(here, there));

        // The wall now covers z = -3.5 to 6.5, which opens a gap of 1.5 at the lower edge.
        wall.Object.Position = new Vector3(0, 0, 1.5f);
        GameLoop.RunFrame();
        Assert.True(Navigation.HasCompletePath(here, there));

        // No frame follows this move, so switching on has to cut the surface at the present place;
        // a cut still lying at z = 1.5 would leave the gap open.
        wall.Object.Position = Vector3.Zero;
        for (int time = 0; time < 2; time++)
        {
            wall.Object.Active = false;
            Assert.True(Navigation.HasCompletePath(here, there));
            wall.Object.Active = true;
            Assert.False(Navigation.HasCompletePath(here, there));
        }

        wall.Object.Destroy();
        Assert.True(Navigation.HasCompletePath(here, there));
    }

    [Fact]
    public void What_hangs_high_or_lies_flat_is_not_in_the_way()
    {
        // The first box begins at a height of 2.5, above the body, and the second rises just 0.01
        // above the floor. Either would bar the whole width if it counted.
        Obstacle(new Vector3(0, 3, 0), new Vector3(1, 1, 10));
        Obstacle(new Vector3(0, 0, 0), new Vector3(1, 0.02f, 10));
        Assert.True(Navigation.HasCompletePath(new Vector3(-3, 0, 0), new Vector3(3, 0, 0)));
    }

    [Fact]
    public void The_nearest_point_leaves_room_for_a_body()
    {
        // The surface ends at 4.7, 0.3 inside the floor's edge. From (7, 1, 2) that is about 2.5
        // away and within 3; from (7, 0, 2) it is 2.3 and beyond 2, though the bare floor begins
        // at exactly 2.
        Assert.True(Navigation.FindNearest(new Vector3(7, 1, 2), within: 3, out Vector3 nearest));
        Assert.Equal(new Vector3(4.7f, 0, 2), nearest, Within(0.01f));
        Assert.False(Navigation.FindNearest(new Vector3(7, 0, 2), within: 2, out _));

        Assert.True(Navigation.FindNearestEdge(new Vector3(1, 0, 3), out Vector3 edge));
        Assert.Equal(new Vector3(1, 0, 4.7f), edge, Within(0.01f));
    }

    [Fact]
    public void Floors_that_touch_are_one_and_the_later_one_lies_on_top()
    {
        // This floor begins at z = 5, where the first one ends, and its top is 0.1 lower; the path
        // has to cross that step.
        surface.AddFloor(new Vector3(0, -0.6f, 8), new Vector3(4, 1, 6));
        Assert.True(Navigation.FindPath(new Vector3(-4, 0, 0), new Vector3(0, 0, 9), corners));
        Assert.Equal(-0.1f, corners[^1].Y, 0.001f);

        surface.AddFloor(new Vector3(0, -0.5f, 0), new Vector3(4, 1, 4), "Kitchen");
        uint guests = Navigation.AreaBit("Walkable");
        NavAgent guest = new SceneObject("Guest") { Position = new Vector3(-4, 0, 0) }.Add<NavAgent>();
        guest.SetDestination(new Vector3(4, 0, 0));
        Assert.Equal(8, guest.RemainingDistance, 0.01f);

        // With the Walkable bit alone, the Kitchen in the middle is barred. Round its corner at
        // (-2, 2) and along its side the way is about 2.83 + 4 + 2.76 = 9.6 instead of 8.
        guest.AreaMask = guests;
        guest.SetDestination(new Vector3(4, 0, 0.1f));
        Assert.InRange(guest.RemainingDistance, 9, 11);
    }

    [Fact]
    public void A_surface_may_be_moved_and_turned_with_all_that_stands_on_it()
    {
        NavObstacle wall = Obstacle(new Vector3(2, 0, 0), new Vector3(0.2f, 2, 6));
        wall.Object.SetParent(surface.Object);
        Navigation.FindPath(Vector3.Zero, new Vector3(4, 0, 0), corners);
        // Taken now, because the next FindPath overwrites the corners.
        float before = LengthOfWay();

        surface.Object.Position = new Vector3(100, 5, 0);
        surface.Object.Angles = new Vector3(0, 90, 0);
        GameLoop.RunFrame();

        // A turn of 90 degrees about y carries x to -z, so the old goal (4, 0, 0) now lies at
        // (100, 5, -4), and the wall has come along as a child of the surface.
        Assert.True(Navigation.FindPath(new Vector3(100, 5, 0), new Vector3(100, 5, -4), corners));
        Assert.Equal(before, LengthOfWay(), 0.01f);
        Assert.Equal(5, corners[1].Y, 0.001f);
    }

    [Fact]
    public void No_detour_over_a_third_place_is_shorter_than_the_way_found()
    {
        // A fixed seed gives the same obstacles and places in every run, so a failure can be
        // repeated.
        Dice.Seed(4);
        for (int i = 0; i < 25; i++)
            Obstacle(Anywhere(), new Vector3(Dice.Range(0.3f, 1.2f), 1, Dice.Range(0.3f, 1.2f))).Object.Angles = new Vector3(0, Dice.Range(0, 4) * 30, 0);
        GameLoop.RunFrame();

        for (int i = 0; i < 300; i++)
        {
            (Vector3 from, Vector3 over, Vector3 to) = (Anywhere(), Anywhere(), Anywhere());
            if (Measure(from, to) is { } direct && Measure(from, over) is { } first && Measure(over, to) is { } second)
                Assert.True(direct <= first + second + 0.01f, $"{from} to {to}: {direct}, over {over}: {first + second}");
            // A missing way counts as 0, so this also fails when a way exists in one direction
            // only.
            Assert.Equal(Measure(from, to) ?? 0, Measure(to, from) ?? 0, 0.001f);
        }

        float? Measure(Vector3 from, Vector3 to) => Navigation.FindPath(from, to, corners) ? LengthOfWay() : null;

        static Vector3 Anywhere()
        {
            // The place is drawn onto the surface if that is at most 1 away; otherwise it stays
            // where it is, and Measure may find no way from it.
            var place = new Vector3(Dice.Range(-4.5f, 4.5f), 0, Dice.Range(-4.5f, 4.5f));
            return Navigation.FindNearest(place, 1, out Vector3 nearest) ? nearest : place;
        }
    }

    /// <summary>
    /// The size is set in the callback of Add, before the obstacle wakes, so it never cuts with
    /// another size.
    /// </summary>
    static NavObstacle Obstacle(Vector3 place, Vector3 size) =>
        new SceneObject("Wall") { Position = place }.Add<NavObstacle>(wall => wall.Size = size);

    /// <summary>
    /// Pairs each corner with the next one; fewer than two corners give 0.
    /// </summary>
    float LengthOfWay() => corners.Zip(corners.Skip(1), Vector3.Distance).Sum();
}
