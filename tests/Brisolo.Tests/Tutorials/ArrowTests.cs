/*
 * Checks in the picture on the screen that the guide's arrow touches its goal and covers no price.
 * PointAt replaces the stage's guide with a single step and returns the arrow's image; SeenAtTip
 * then follows the arrow through one bob and asks Sight which object is shown at the tip. A goal
 * passes when each object found there lies within it.
 */
using Brisolo.Content;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Tutorials;

/// <summary>Looks at the arrow as a player does: he sees a picture, and does not know what hangs how high over the floor.</summary>
public sealed class ArrowTests
{
    const float OneBob = 1;                 // seconds, up and down

    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void The_tip_is_always_on_the_very_thing_that_the_guide_means()
    {
        Begin();
        Game.SkipTutorialsCheat();
        // Copied out before the first check, because PointAt overwrites the Guide of the stage.
        SceneObject[] goals = [.. Game.CurStage.Guide.Select(static step => step.transform!).Distinct()];
        SceneObject[] pads = [.. goals.Where(static goal => goal.GetInChildren<PaidArea>(includeHidden: true) != null)];
        foreach (SceneObject pad in pads)
        {
            // Climbs from the pad and switches on each hidden ancestor until it meets one that is
            // visible. Switching on the pad alone would leave it hidden beneath them.
            for (SceneObject? part = pad.GetInChildren<PaidArea>(includeHidden: true)!.Object; part is { ActiveInHierarchy: false }; part = part.Parent)
                part.Active = true;
        }

        Assert.All(pads, static pad => Assert.All(SeenAtTip(pad), seen => Assert.True(seen.IsWithin(pad), seen.Name)));

        Furnish();
        BuildEverything();
        RestRoom toilets = Scenes.FindAll<RestRoom>().Single();
        for (int visit = 0; visit < 20; visit++)
            toilets.Points[0].CountUse();

        // What a bare floor is there for is the station at it.
        Assert.All(goals.Except(pads), static goal => Assert.All(
            SeenAtTip(goal), seen => Assert.True(seen.IsWithin(goal) || (goal.Get<ModelView>() == null && seen.IsWithin(goal.Parent!)), seen.Name)));
    }

    [Fact]
    public void It_is_so_from_every_corner_from_which_a_restaurant_is_seen()
    {
        // The first restaurant with a camera angle stands for all that share it.
        foreach (int stageId in StageLayouts.Ids.DistinctBy(StageLayouts.CameraAngleOf))
        {
            EnterStage(stageId);
            SceneObject pad = PaidArea.OnOffer().First().Object;
            Assert.All(SeenAtTip(pad), seen => Assert.True(seen.IsWithin(pad), $"{stageId}: {seen.Name}"));
        }
    }

    [Fact]
    public void The_price_of_a_pad_behind_the_goal_can_still_be_read()
    {
        Begin();
        Furnish();
        BuildEverything();
        GameLoop.RunSeconds(1);
        PaidArea pad = PaidArea.OnOffer().Single(static pad => pad.Object.Name == "DriveWindowUpgrade");

        Image arrow = PointAt(Scenes.FindObject("PackageTablePickup")!);
        // Looked at every six frames through a whole bob, since the arrow could cover the price at
        // one height and not at another.
        for (double end = Clock.Now + OneBob; Clock.Now < end; RunFrames(6))
            Assert.False(InPicture(arrow).Overlaps(InPicture(pad.costObject.GetInChildren<Label>()!)));
    }

    static Rect InPicture(Graphic graphic)
    {
        Rect place = graphic.Rect.LocalRect;
        // Two opposite corners are enough. On the screen they may have changed order, so the
        // result is built from the smaller and the larger values.
        Vector2[] corners = [.. new Vector2[] { new(place.X, place.Y), new(place.X + place.Width, place.Y + place.Height) }
            .Select(corner => Camera.Main!.WorldToScreen(graphic.Object.ToWorld(new Vector3(corner, 0))))];
        return Rect.Between(Vector2.Min(corners[0], corners[1]), Vector2.Max(corners[0], corners[1]));
    }

    static Image PointAt(SceneObject goal)
    {
        Game.CurStage.Guide = [new Guide { transform = goal }];
        GuideManager.Instance!.GuideIndex = 0;
        // Turned off and on again to take up the replaced step. Single below fails unless exactly
        // one live arrow is drawn.
        GuideManager.Instance.InActive();
        GuideManager.Instance.Resume();
        GameLoop.RunSeconds(1);
        return Scenes.FindAll<GuideArrow>().Single(static arrow => arrow.IsLive && arrow._renderer.Enabled)._renderer;
    }

    /// <summary>What the player sees where the tip is, from its lowest place to its highest.</summary>
    static List<SceneObject> SeenAtTip(SceneObject goal)
    {
        Image arrow = PointAt(goal);
        if (goal.Get<CoffeeMachine>() != null)
            new SceneObject("Still", goal).Add<ModelView>(view => view.Mesh = JoinedMesh.Of(goal));    // its own moves, and has bones
        // Made after the arrow is set and after a still model may have been added, because it is
        // given the models that exist now.
        var sight = new Sight(Scenes.FindAll<ModelView>());
        List<SceneObject> seen = [];
        for (double end = Clock.Now + OneBob; Clock.Now < end; RunFrames(6))
        {
            Rect picture = arrow.Rect.LocalRect;
            // The tip is the middle of the edge with the smallest Y, turned from the image's own
            // measure into a place in the world.
            seen.Add(sight.ShownAt(arrow.Object.ToWorld(new Vector3(picture.Center.X, picture.Y, 0)))!);
        }

        return seen;
    }
}
