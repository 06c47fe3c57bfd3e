/*
 * Checks the plan in FirstRestaurant.Layout against the stage that StageBuilder makes of it: what
 * one can walk to, what one cannot, and whether scenery stands in the way. xUnit makes a new
 * instance for each case, so the constructor resets the game, defines the content and builds the
 * stage before each of them. The tests then question Navigation and Scenes, which have answers
 * only after those steps. Tests of the finished restaurant call OpenAllLand first, which swaps
 * closed sections of the scenery for open ones.
 */
using Brisolo.Content;

namespace Brisolo.Tests;

public class FirstRestaurantTests
{
    const float Step = 0.3f;           // what is lower, one walks over
    const float HangingHeight = 1;
    /// <summary>
    /// Added to half a place's depth, so that the point tested lies just outside its edge: for a
    /// place 1 deep, 0.85 from its middle.
    /// </summary>
    const float Reach = 0.35f;

    static readonly StageLayout Layout = FirstRestaurant.Layout;

    readonly SceneObject stage;

    public FirstRestaurantTests()
    {
        GameLoop.Reset();
        AllContent.Define();
        stage = new SceneObject("Stage");
        StageBuilder.Build(Layout, stage);
    }

    [Fact]
    public void A_newcomer_gets_to_everything_in_the_first_zone()
    {
        // Names left out because they need not be reachable yet. A new place with X below 18 is
        // tested unless it is added here.
        string[] later = ["Machine3", "Machine4", "Counter2", "TrashBox2", "SkinRoom", "GoodsTable", "DrinkBar", "RestRoom", "CarPark", "Plot1", "Plot2", "Plot3", "Plot2Pad", "Plot3Pad", "RestRoomMoney"];
        Assert.All(Layout.Places.Where(place => place.Value.X < 18 && !later.Contains(place.Key)), place => AssertReachable(place.Key));
    }

    [Fact]
    public void Once_all_land_is_open_the_player_gets_everywhere()
    {
        OpenAllLand();
        Assert.All(Layout.Places.Keys, AssertReachable);
    }

    [Theory]
    [InlineData("road", -14, 3)]
    [InlineData("drive-through lane", 4, -4.4f)]
    [InlineData("flowers beside the door", -0.1f, 7)]
    [InlineData("street behind the pavement's end", -9, 36)]
    [InlineData("yard behind the kitchen", 6, 17)]
    [InlineData("first plot", -4, 12)]
    [InlineData("building site", 25, 5)]
    public void Nobody_walks_on_the(string what, float x, float z) =>
        Assert.False(Navigation.FindNearest(new Vector3(x, 0, z), 0.1f, out _), $"One can walk on the {what}.");

    [Fact]
    public void Scenery_leaves_free_what_will_be_built_and_where_guests_and_cars_come_along()
    {
        const float HalfWayWidth = 0.3f;
        var inTheWay = new List<string>();
        OpenAllLand();
        // Keeps what fills some of the height between Step and HangingHeight: a kerb 0.2 high is
        // walked over, a sign whose lower edge is at 1.5 is walked under.
        List<(string Name, Bounds Bounds)> scenery = [.. Scenes.FindAll<ModelView>()
            .Where(view => view is { IsStill: true, CastsShadow: true, Mesh: not null })
            .Select(view => (view.Object.Name, view.Mesh!.Bounds.Transformed(view.Object.WorldMatrix)))
            .Where(thing => thing.Item2.Max.Y > Step && thing.Item2.Min.Y < HangingHeight && thing.Name is not ("NearWalls" or "DoorFrame"))];

        foreach ((string name, Place place) in Layout.Places)
        {
            // A quarter turn swaps the sides: a place 2 wide and 1 deep that faces 90 takes 1
            // along X and 2 along Z.
            bool isTurned = place.Facing is 90 or 270;
            Vector3 half = new Vector3(isTurned ? place.Depth : place.Width, 0, isTurned ? place.Width : place.Depth) / 2;
            // The prefix leaves out the pads of the plots too, such as Plot2Pad.
            if (!name.StartsWith("Plot", StringComparison.Ordinal) && name != "CarPark")
                Check(name, new Bounds(place.Position - half, place.Position + half));
        }

        foreach ((string name, Vector3[] path) in Layout.Paths)
        {
            for (int i = 1; i < path.Length; i++)
            {
                var around = new Vector3(HalfWayWidth, 0, HalfWayWidth);
                // Min and Max put the corners in order whichever way the leg runs: from (2, 5) to
                // (2, 0) it covers X 1.7 to 2.3 and Z -0.3 to 5.3.
                Check(name, new Bounds(Vector3.Min(path[i - 1], path[i]) - around, Vector3.Max(path[i - 1], path[i]) + around));
            }
        }

        Assert.True(inTheWay.Count == 0, string.Join("\n", inTheWay));

        void Check(string name, Bounds area) => inTheWay.AddRange(scenery
            .Where(thing => thing.Bounds.Max.X > area.Min.X && thing.Bounds.Min.X < area.Max.X && thing.Bounds.Max.Z > area.Min.Z && thing.Bounds.Min.Z < area.Max.Z)
            .Select(thing => $"{thing.Name} at {thing.Bounds.Center} stands in the way of {name}."));
    }

    [Theory]
    [InlineData("Counter1Queue", "Counter1")]
    [InlineData("Counter2Queue", "Counter2")]
    public void Six_guests_stand_in_one_straight_line_before_a_counter(string queue, string counter)
    {
        const float Spacing = 1.2f;
        Vector3[] path = Layout.Paths[queue];

        // Six guests have five gaps between them, so the last leg needs 5 * 1.2 = 6, less a little
        // for rounding.
        Assert.True(Vector3.Distance(path[^1], path[^2]) >= (5 * Spacing) - 0.001f);
        Assert.InRange(Vector3.Distance(path[^1], Layout.Places[counter].Position), 1, 1.6f);
        Assert.All(path.Zip(path.Skip(1)), leg => Assert.True(leg.First.X == leg.Second.X || leg.First.Z == leg.Second.Z));
    }

    void OpenAllLand()
    {
        foreach (SceneObject section in stage.Children.Single(child => child.Name == "Scenery").Children)
            section.Active = !section.Name.EndsWith("Closed", StringComparison.Ordinal);
    }

    static void AssertReachable(string name)
    {
        Place place = Layout.Places[name];
        // Front and back are both tried, and one of them is enough, since a place may stand with
        // one side against a wall.
        Vector3 front = place.Position + Vector3.Transform(new Vector3(0, 0, (place.Depth / 2) + Reach), place.Rotation);
        Vector3 back = place.Position - Vector3.Transform(new Vector3(0, 0, (place.Depth / 2) + Reach), place.Rotation);
        Vector3 start = Layout.FirstPosition.Position;
        Assert.True(Navigation.HasCompletePath(start, front) || Navigation.HasCompletePath(start, back), $"Nobody gets to {name}.");
    }
}
