/*
 * Measures, for each stage, whether heads and prices stay visible at the stations once the camera
 * has that stage's angle. Sideways distance is found by turning a world offset into the axes of
 * Balloons.FacingCamera. Covering is found the other way round, by taking a world point into the
 * balloon's local space and asking its rectangle. The test enters the stage, compares the posts,
 * then shows a full order at one counter after another and checks staff, cook and price tags
 * against it.
 */
using Brisolo.Content;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

/// <summary>What the player sees where he works, in every restaurant and from its own corner.</summary>
public sealed class PostViewTests
{
    const float ShoulderWidth = 0.5f;       // metres
    /// <summary>
    /// Added to an object's position, so that a head is tested and not the spot on the floor.
    /// </summary>
    static readonly Vector3 AtHead = new(0, 1.2f, 0);

    public static TheoryData<int> All => [.. StageLayouts.Ids];

    static GameManager Game => Singletons.gameManager;

    [Theory]
    [MemberData(nameof(All))]
    public void The_cook_stands_beside_the_staff_of_a_station_and_no_order_hides_them_or_a_price(int stageId)
    {
        EnterStage(stageId);
        Singletons.followCamera.Set(StageLayouts.CameraAngleOf(stageId));
        // Hidden stations count too, so those that are not yet active are held to the same
        // distance.
        foreach (StaffedStation station in Game.CurStage.Object.GetAllInChildren<StaffedStation>(includeHidden: true))
            Assert.True(Apart(station) >= ShoulderWidth, $"Two heads on one body at {station.workerObject.Name}.");
        foreach (Counter counter in Game.ZoneCounters.SelectMany(static counters => counters))
        {
            UiRect balloon = OrderAt(counter);
            Assert.False(Covers(balloon, counter.workerObject), $"An order hides {counter.workerObject.Name}.");
            Assert.False(Covers(balloon, counter.sellBoard), $"An order hides the cook at {counter.sellBoard.Name}.");
            Assert.All(Game.CurStage.Object.GetAllInChildren<GradeArea>(includeHidden: true), pad =>
                Assert.False(CoversPrice(balloon, pad), $"An order at {counter.Object.Name} hides the price of {pad.Object.Name}."));
        }
    }

    /// <summary>How far his post is from the staff, from left to right on the screen.</summary>
    static float Apart(StaffedStation station)
    {
        Vector3 way = station.sellBoard.Position - station.workerObject.Position;
        // The inverse turn takes the offset from world to screen axes, where X runs from left to
        // right. An offset that becomes (-0.7, 0.2, 1) gives 0.7 and passes; which side the cook
        // is on does not matter.
        return Math.Abs(Vector3.Transform(way, Quaternion.Inverse(Turns.FromAngles(Balloons.FacingCamera))).X);
    }

    /// <summary>The balloon of a customer who wants one of everything that his hall sells.</summary>
    static UiRect OrderAt(Counter counter)
    {
        Menu menu = Menu.Of(Game.StageId);
        // Zone 0 sells all of menu.First and any other zone only menu.Second. Each dish is ordered
        // once, which gives the balloon its full set of entries.
        var order = (counter.ZoneIndex == 0 ? menu.First : [menu.Second]).ToDictionary(static dish => StageItemTypes.Food(Game.StageId, dish), static _ => 1);
        Singletons.orderBalloonManager.SetOrderBalloon(order, counter.Line.Path[^1], counter);
        GameLoop.RunSeconds(0.5f);
        // The balloons are named from one, so zone 0 has OrderBalloon1.
        return Singletons.orderBalloonManager.Object.Find($"OrderBalloon{counter.ZoneIndex + 1}/Balloon")!.Get<UiRect>()!;
    }

    static bool Covers(UiRect balloon, SceneObject place) => Covers(balloon, place.Position + AtHead);

    static bool Covers(UiRect balloon, Vector3 place)
    {
        // Z is dropped because the rectangle is flat: a place counts as covered when it lies in
        // line with the balloon, however far behind it.
        Vector3 own = balloon.Object.ToLocal(place);
        return balloon.LocalRect.Contains(new Vector2(own.X, own.Y));
    }

    /// <summary>It stands on a tag below its plate, as seen on the screen.</summary>
    static bool CoversPrice(UiRect balloon, GradeArea pad)
    {
        const float BelowPlate = 0.6f;      // metres
        const float HalfTag = 0.6f;
        Quaternion toScreen = Turns.FromAngles(Balloons.FacingCamera);
        // Tests the middle and both ends of a tag 1.2 m wide. The offsets are given in screen
        // axes, so here the turn goes from screen to world, opposite to the one in Apart.
        return new[] { -HalfTag, 0, HalfTag }.Any(x => Covers(balloon, pad.Object.Position + Vector3.Transform(new Vector3(x, -BelowPlate, 0), toScreen)));
    }
}
