using Brisolo.Content;

namespace Brisolo.Tests;

/// <summary>Everything that can be built in each restaurant, whether it stands there on the first day or not.</summary>
public sealed class FurnitureTests
{
    const float Body = 0.3f;            // metres, from its middle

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

    [Fact]
    public void Each_restaurant_has_its_stations_in_its_own_colours()
    {
        Assert.NotEqual(ColoursOfCounter(0), ColoursOfCounter(1));

        static HashSet<uint> ColoursOfCounter(int stageId)
        {
            Restaurant.EnterStage(stageId);
            Mesh counter = Slots.OfType<CounterNode>().First().FirstModel.GetInChildren<ModelView>(includeHidden: true)!.Mesh!;
            return [.. counter.Vertices.Select(static corner => corner.Color)];
        }
    }

    /// <summary>Money must never go into anything because somebody fetches, stores, serves or collects, takes a gift, or pays for something else.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Nobody_stands_on_a_pad_while_he_works_or_on_two_at_once(int stageId)
    {
        Restaurant.EnterStage(stageId);
        Restaurant.BuildEverything();
        SceneObject stage = Game.CurStage.Object;
        List<PaidArea> pads = stage.GetAllInChildren<PaidArea>(includeHidden: true);
        List<Wish> wishes = [.. StageLayouts.Of(stageId).Wishes.All];
        var mistakes = new List<string>();
        IEnumerable<Component> spots = [.. stage.GetAllInChildren<PlayerSpot>().Where(IsForWork), .. pads, .. stage.GetAllInChildren<FloorGift>(includeHidden: true)];
        foreach (SceneObject spot in spots.Select(static spot => spot.Object).Distinct())
        {
            Vector3[] places = [.. PlacesOn(spot)];
            foreach (PaidArea pad in pads.Where(pad => pad.Object != spot && Meet(pad, spot)))
            {
                int shared = places.Count(feet => IsOn(pad.createCollider, feet));
                if (shared > 0)
                    mistakes.Add($"{spot.Name} and {pad.Object.Name} share {shared} of {places.Length} places.");
            }
        }

        Assert.True(mistakes.Count == 0, string.Join('\n', mistakes));

        // A pad that builds something is there only after what was built before, and one at a time in each row of goals.
        bool Meet(PaidArea pad, SceneObject spot)
        {
            bool isBuilt = spot.Get<PaidArea>() is null or GradeArea;
            if (pad is GradeArea)
                return isBuilt;
            (int own, int other) = (WishOf(pad.Object), WishOf(spot));
            return isBuilt ? other < own : other == own || wishes[other].Row != wishes[own].Row;
        }

        int WishOf(SceneObject part)
        {
            string station = StationOf(part).Name.Replace("Pad", "").Replace("Slot", "");
            return wishes.FindIndex(wish => Purchase.In(wish.Gives).Contains(new Purchase(station, 0)));
        }
    }

    /// <summary>The robot's sheet would open for everybody who brings cups to the bin.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Nobody_stands_on_a_dock_while_he_throws_something_away(int stageId)
    {
        Restaurant.EnterStage(stageId);
        Restaurant.BuildEverything();

        List<CleanerArea> docks = Game.CurStage.Object.GetAllInChildren<CleanerArea>(includeHidden: true);
        Assert.All(Game.CurStage.Object.GetAllInChildren<TrashBox>(includeHidden: true), bin =>
            Assert.DoesNotContain(PlacesOn(bin.Object), feet => docks.Exists(dock => IsOn(dock.Object.Get<BoxVolume>()!, feet))));
    }

    /// <summary>His order's panel would open for everybody who collects the counter's money.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void The_rider_has_room_and_leaves_it_to_whoever_collects(int stageId)
    {
        Restaurant.EnterStage(stageId);
        Restaurant.BuildEverything();
        SceneObject order = Singletons.objectPoolManager.PopFromPool(OrderCustomerType.DeliveryCustomer, default).GetInChildren<PhoneOrder>(includeHidden: true)!.Object;
        float reach = order.Get<BallVolume>()!.Radius + Body;

        foreach ((Vector3 rider, List<Counter> counters) in Game.CurStage.deliveryCustomerDestination.Zip(Game.ZoneCounters))
        {
            Assert.True(Navigation.FindNearest(rider, 0.05f, out _), $"Something stands where he waits, at {rider}.");
            Assert.DoesNotContain(PlacesOn(counters[0].moneyArea.Object), feet => Vector3.Distance(feet, rider) < reach);
        }
    }

    /// <summary>Who walks up the screen to a pad or a gift stops on its tag, and covers the rest with his body.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Whoever_is_seen_on_a_price_stands_on_it(int stageId)
    {
        const float OnBuildTag = 2;         // metres down the screen from the middle of the plate
        const float OnUpgradeTag = 1;
        Restaurant.EnterStage(stageId);

        SceneObject stage = Game.CurStage.Object;
        Vector3 up = Vector3.Transform(Vector3.UnitZ, Turns.FromAngles(0, StageLayouts.CameraAngleOf(stageId), 0));
        foreach (Component place in stage.GetAllInChildren<PaidArea>(includeHidden: true).Concat<Component>(stage.GetAllInChildren<FloorGift>(includeHidden: true)))
        {
            BoxVolume floor = place.Object.Get<BoxVolume>()!;
            float tag = place is BuildPad or CreateArea ? OnBuildTag : OnUpgradeTag;
            Assert.True(IsOn(floor, place.Object.Position - (tag * up)), $"Nobody pays at the tag of {place.Object.Name}.");
            Assert.False(IsOn(floor, place.Object.Position + (tag * up)), $"One pays behind {place.Object.Name}.");
        }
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

    static SceneObject StationOf(SceneObject part) => part.Parent is not { } parent || parent.Name == "Stations" ? part : StationOf(parent);

    /// <summary>
    /// A table is cleared in passing, an office or a gift is what one steps on for its own sake, and a showcase comes only once
    /// its counter's upgrade pad is gone for good.
    /// </summary>
    static bool IsForWork(PlayerSpot spot) =>
        spot.Object.Get<Table>() == null && spot.Object.Get<Office>() == null && !StationOf(spot.Object).Name.Contains("Gift")
        && !StationOf(spot.Object).Name.StartsWith("ShowCase");

    /// <summary>Where the cook can stand so that a floor notices him; on a money pile, where the notes lie.</summary>
    static IEnumerable<Vector3> PlacesOn(SceneObject spot)
    {
        const float Step = 0.1f;
        const float HalfPile = 0.4f;
        foreach (BoxVolume floor in spot.Components.OfType<BoxVolume>())
        {
            Vector3 half = spot.Get<MoneyArea>() == null ? (floor.Size / 2) + new Vector3(Body) : new Vector3(HalfPile);
            for (float x = -half.X; x <= half.X; x += Step)
            {
                for (float z = -half.Z; z <= half.Z; z += Step)
                {
                    Vector3 feet = spot.ToWorld(floor.Center + new Vector3(x, 0, z)) with { Y = 0 };
                    if (IsOn(floor, feet) && Navigation.FindNearest(feet, 0.05f, out _))
                        yield return feet;
                }
            }
        }
    }

    /// <summary>A floor notices bodies, not the middle of their feet.</summary>
    static bool IsOn(BoxVolume floor, Vector3 feet)
    {
        Vector3 way = Vector3.Max(Vector3.Abs(floor.Object.ToLocal(feet) - floor.Center) - (floor.Size / 2), default);
        return new Vector2(way.X, way.Z).Length() < Body;
    }
}
