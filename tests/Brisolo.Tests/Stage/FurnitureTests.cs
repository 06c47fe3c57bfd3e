using Brisolo.Content;

namespace Brisolo.Tests;

/// <summary>Everything that can be built in each restaurant, whether it stands there on the first day or not.</summary>
public sealed class FurnitureTests
{
    public static TheoryData<int> All => [.. StageLayouts.Ids];

    static GameManager Game => Singletons.gameManager;

    static IEnumerable<Node> Slots => Game.ZoneNodes.SelectMany(zone => zone);

    [Theory]
    [MemberData(nameof(All))]
    public void Everything_that_can_be_built_has_a_price_and_a_pad_to_pay_it(int stageId)
    {
        Restaurant.EnterStage(stageId);
        Assert.All(Slots, slot => Assert.NotEmpty(((StationData)slot.GetUpgradableObject()).levelCost));
        List<PaidArea> pads = Game.CurStage.Object.GetAllInChildren<PaidArea>(includeHidden: true);
        Assert.All(pads.OfType<BuildPad>(), pad => Assert.NotEmpty(pad.levelCost));
        Assert.All(pads, pad =>
        {
            Assert.Equal(pad.Object, pad.thisTransform.Parent);
            Assert.Equal(PaidArea.FullSlide, pad.slide.LocalScale.X);
        });
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Once_everything_stands_the_player_can_use_all_of_it(int stageId)
    {
        Restaurant.EnterStage(stageId);
        Restaurant.BuildEverything();

        Vector3 start = Game.CurStage.firstPosition;
        foreach (PlayerSpot spot in Game.CurStage.Object.GetAllInChildren<PlayerSpot>().Where(spot => spot.Object.Get<BoxVolume>()!.IsLive))
        {
            BoxVolume floor = spot.Object.Get<BoxVolume>()!;
            Vector3 middle = floor.Object.ToWorld(floor.Center) with { Y = 0 };
            bool isThere = Navigation.FindNearest(middle, 2, out Vector3 place) && IsOn(floor, place);
            Assert.True(isThere && Navigation.HasCompletePath(start, place), $"Nobody can stand at {spot.Object.Name}.");
        }
    }

    /// <summary>Money must never go into an upgrade because somebody cooks, sells or cleans.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Nobody_stands_on_an_upgrade_while_he_works(int stageId)
    {
        Restaurant.EnterStage(stageId);
        Restaurant.BuildEverything();

        List<GradeArea> upgrades = Game.CurStage.Object.GetAllInChildren<GradeArea>(includeHidden: true);
        var mistakes = new List<string>();
        foreach (PlayerSpot spot in Game.CurStage.Object.GetAllInChildren<PlayerSpot>().Where(spot => spot.Object.Get<PaidArea>() == null))
        {
            BoxVolume floor = spot.Object.Get<BoxVolume>()!;
            Navigation.FindNearest(floor.Object.ToWorld(floor.Center) with { Y = 0 }, 2, out Vector3 feet);
            mistakes.AddRange(
                upgrades.Where(pad => IsOn(pad.createCollider, feet)).Select(pad => $"Who works at {spot.Object.Name} stands on {pad.Object.Name}."));
        }

        Assert.True(mistakes.Count == 0, string.Join('\n', mistakes));
    }

    /// <summary>Who walks up the screen to a pad stops on its price, with the plate still before him.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Whoever_stops_on_the_price_of_something_new_pays_it(int stageId)
    {
        const float ToFeet = 1.8f;      // metres down the screen from the middle of the plate
        Restaurant.EnterStage(stageId);

        Vector3 up = Vector3.Transform(Vector3.UnitZ, Turns.FromAngles(0, StageLayouts.CameraAngleOf(stageId), 0));
        Assert.All(Game.CurStage.Object.GetAllInChildren<PaidArea>(includeHidden: true), pad =>
            Assert.Equal(pad is not GradeArea, pad.createCollider.Contains(pad.Object.Position - (ToFeet * up))));
    }

    /// <summary>Not even by the Christmas trees beside the door.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void No_upgrade_is_hidden(int stageId)
    {
        const float MostHidden = 0.25f;     // by the foot of its own counter
        Restaurant.EnterStage(stageId);
        Restaurant.BuildEverything();
        Singletons.followCamera.Set(StageLayouts.CameraAngleOf(stageId));       // as once the door is open
        SceneObject stage = Game.CurStage.Object;
        stage.Find("Scenery/Decoration")?.Active = false;
        foreach (SeasonCheck season in stage.GetAllInChildren<SeasonCheck>(includeHidden: true))
            Array.ForEach(season.christmasEnableObj, static tree => tree.Active = true);

        var sight = new Sight(stage.GetAllInChildren<ModelView>());
        Assert.All(stage.GetAllInChildren<GradeArea>(includeHidden: true), pad =>
            Assert.True(sight.HiddenShare(pad.Object.Position, pad.createCollider.Size.X) <= MostHidden, $"One can't see {pad.Object.Name}."));
    }

    /// <summary>A floor notices bodies, not the middle of their feet.</summary>
    static bool IsOn(BoxVolume floor, Vector3 feet)
    {
        const float Body = 0.3f;
        Vector3 way = Vector3.Abs(floor.Object.ToLocal(feet) - floor.Center) - (floor.Size / 2);
        return Math.Max(way.X, way.Z) < Body;
    }
}
