namespace Brisolo.Tests;

/// <summary>Everything that can be built in the first restaurant, whether it stands there on the first day or not.</summary>
public sealed class FurnitureTests : IDisposable
{
    readonly ErrorLog log = new();

    public FurnitureTests() => Restaurant.Open();

    static GameManager Game => Singletons.gameManager;

    static IEnumerable<Node> Slots => Game.ZoneNodes.SelectMany(zone => zone);

    public void Dispose() => log.Dispose();

    [Fact]
    public void Everything_that_can_be_built_has_a_price_and_a_pad_to_pay_it()
    {
        Assert.All(Slots, slot => Assert.NotEmpty(((StationData)slot.GetUpgradableObject()).levelCost));
        List<PaidArea> pads = Game.CurStage.Object.GetAllInChildren<PaidArea>(includeHidden: true);
        Assert.All(pads.OfType<BuildPad>(), pad => Assert.NotEmpty(pad.levelCost));
        Assert.All(pads, pad =>
        {
            Assert.Equal(pad.Object, pad.thisTransform.Parent);
            Assert.Equal(PaidArea.FullSlide, pad.slide.LocalScale.X);
        });
        AssertNoFaults();
    }

    [Fact]
    public void Once_everything_stands_the_player_can_use_all_of_it()
    {
        OpenEverything();
        GameLoop.RunSeconds(1);

        Vector3 start = Game.CurStage.firstPosition;
        foreach (PlayerSpot spot in Game.CurStage.Object.GetAllInChildren<PlayerSpot>())
        {
            BoxVolume floor = spot.Object.Get<BoxVolume>()!;
            Vector3 middle = floor.Object.ToWorld(floor.Center) with { Y = 0 };
            bool isThere = Navigation.FindNearest(middle, 2, out Vector3 place) && floor.Contains(place with { Y = 0.5f });
            Assert.True(isThere && Navigation.HasCompletePath(start, place), $"Nobody can stand at {spot.Object.Name}.");
        }

        AssertNoFaults();
    }

    static void OpenEverything()
    {
        SceneObject scenery = Game.CurStage.Object.Find("Scenery")!;
        foreach (SceneObject section in scenery.Children)
            section.Active = !section.Name.EndsWith("Closed", StringComparison.Ordinal);
        foreach (SceneObject thing in Game.CurStage.Object.Find("Stations")!.Children)
            thing.Active = true;
        foreach (Node slot in Slots)
            slot.Build();
        foreach (Table table in Game.ZoneTables.SelectMany(zone => zone))
            table.Object.Active = true;
    }

    /// <summary>The marks of the start are written as errors, so that every log has them.</summary>
    void AssertNoFaults() => Assert.All(log.Lines, static line => Assert.StartsWith("App=>Start", line));
}
