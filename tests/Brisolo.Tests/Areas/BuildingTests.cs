/*
 * Checks that doors, stations, upgrades and land are built once they are paid for, and that they
 * are still there after a restart. Tests put the cook on a pad with money, wait for the result
 * with RunUntil, and often call Restart, which quits and begins again on the same save folder.
 * Pads and stations are reached through static properties that look them up afresh, so after a
 * restart they give the objects of the new game.
 */
using Brisolo.Tests.Save;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Areas;

public sealed class BuildingTests : IDisposable
{
    readonly SaveFolder folder = new();

    public BuildingTests() => Begin(folder.Path);

    static GameManager Game => Singletons.gameManager;

    static DoorCreateArea Door => Game.ZoneDoorCreateAreas[0][0];

    static CounterNode Counter => (CounterNode)Game.ZoneNodes[0][1];

    static DistrictArea Plot => Game.DistrictArea[0];

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_door_opens_once_with_a_film_and_stands_open_ever_after()
    {
        Assert.True(Door.block!.Active);
        GuideManager.Instance!.GuideIndex = GuideIndex.Create_Door;
        Pay(Door);
        // A second after the payment the door is still missing: it appears in the course of the
        // film, and the guide moves on by the time the ribbon is gone.
        Assert.False(Door.door.Active);
        RunUntil(() => Door.door.Active);
        Assert.True(Door._ribon!.Active);
        RunUntil(() => !Door._ribon.Active, seconds: 15);
        Assert.Equal(GuideIndex.Create_Table1, GuideManager.Instance.GuideIndex);
        Assert.False(Door.block.Active);

        Restart();
        Assert.True(Door.door.Active);
        Assert.False(Door.block!.Active);
        Assert.False(Door._ribon!.Active);
    }

    [Fact]
    public void Whoever_leaves_during_the_film_finds_the_door_open()
    {
        Pay(Door);
        // Quits after 30 more frames, while the film is under way. The payment is already saved,
        // so the door must be open although the film never reached its end.
        RunFrames(30);
        Restart();

        Assert.True(Door.door.Active);
        Assert.Equal(0, Game.Money);
    }

    [Fact]
    public void An_upgrade_is_paid_once_and_its_price_is_never_asked_for_again()
    {
        BuildCounter();
        // Read before paying, because the pad shows the price of the next grade afterwards.
        int price = Counter.upgradeArea!.upgradeCost[ItemType.Money];
        Pay(Counter.upgradeArea);
        RunUntil(() => Counter.grade == 1);
        RunUntil(() => !Counter.upgradeArea.Object.Active);

        Assert.Equal(0, Game.Money);
        Assert.Equal(0, Counter.upgradeCount);
        Assert.True(Counter.counter.gradeObjects[1].Active);
        Assert.True(Counter.upgradeArea.upgradeCost[ItemType.Money] > price);
    }

    [Fact]
    public void Who_leaves_while_the_last_note_flies_has_the_upgrade()
    {
        BuildCounter();
        Game.Money = 10L * Counter.upgradeArea!.upgradeCost[ItemType.Money];
        StandAt(Counter.upgradeArea);
        RunUntil(() => Game.Money == 0);
        // The purse is empty but the grade has not changed yet. Quitting in this gap must not lose
        // the upgrade.
        Assert.Equal(0, Counter.grade);

        Restart();
        Assert.Equal(1, Counter.grade);
        Assert.True(Counter.counter.gradeObjects[1].Active);
        Assert.False(Counter.upgradeArea!.Object.Active);
    }

    [Fact]
    public void A_station_keeps_the_look_that_was_chosen()
    {
        BuildCounter();
        Counter.upgradeArea!.ChangeType(1);
        Restart();

        Assert.Equal((0, 1), (Counter.grade, Counter.Look));
        Assert.Contains(1, Counter.purchasedType);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_hidden_station_comes_back_in_its_own_grade_and_look(bool byItsPad)
    {
        Furnish();
        Counter.Build(newGrade: 2, look: 1);
        Counter.createObject.Active = false;
        // With the pad, a price of zero brings the station back. Without it nothing is done here,
        // and the station has to return by itself within two frames.
        if (byItsPad)
            Counter.createArea.SetPrice(new() { [ItemType.Money] = 0 });
        RunFrames(2);
        // It was the parent that was hidden, so Active alone would not tell whether the station
        // can be seen.
        Assert.True(Counter.counter.gradeObjects[2].ActiveInHierarchy);

        Restart();
        Assert.Equal((2, 1), (Counter.grade, Counter.Look));
    }

    [Fact]
    public void A_saved_price_in_other_kinds_is_asked_for_in_full()
    {
        BuildCounter();
        foreach (PaidArea pad in new PaidArea[] { Counter.upgradeArea!, Game.ZoneCreateAreas[0][2], Game.ZoneTableAreas[0][2] })
        {
            int price = pad.curCost[ItemType.Money];
            // The new price has no entry for money. It must not be read as nothing owed: the pad
            // keeps its full price, and the last assert sees that nothing was built.
            pad.SetPrice(new() { [ItemType.EmptyCup] = 3 });
            Assert.Equal(price, pad.curCost.GetValueOrDefault(ItemType.Money));
        }

        Assert.Equal((0, -1, false), (Counter.grade, Game.ZoneNodes[0][2].grade, Game.ZoneTables[0][2].Object.Active));
    }

    [Fact]
    public void Granted_upgrades_wait_for_their_buyer_across_a_restart()
    {
        BuildCounter();
        Assert.Equal(1, Counter.upgradeCount);
        Restart();

        Assert.Equal(1, Counter.upgradeCount);
        Assert.True(Counter.upgradeArea!.Object.Active);
    }

    [Fact]
    public void Land_is_sold_to_restaurants_with_enough_stars_and_stays_open()
    {
        Furnish();
        Plot.Object.Active = true;
        RunFrames(2);
        Assert.Equal(EDistrictAreaState.Lock, Plot.thisState);
        Pay(Plot);
        // Without a star the plot stays locked, so the money is still in the purse.
        Assert.NotEqual(0, Game.Money);

        Game.CurInstanceData!.stageStarLevel = 1;
        // He steps away for two frames, so that the second payment begins with a new arrival.
        Cook.ThisAgent.Warp(Door.Object.Position);
        RunFrames(2);
        Pay(Plot);
        RunUntil(() => Plot.Opened.Active);
        Assert.False(Plot.ClosedLand.Active);

        // Puts the flow past its last step, so the land has to stay open even when no step is left
        // to open it.
        Game.StageFlowIndex[0] = Game.CurStage.StageFlows[0].Progresses.Length;
        Restart();
        Assert.Equal(EDistrictAreaState.Expand, Plot.thisState);
        Assert.False(Plot.ClosedLand.Active);
    }

    [Fact]
    public void The_panel_of_a_new_office_goes_with_the_cook_who_paid_at_the_rim_of_its_pad()
    {
        Furnish();
        Game.SkipTutorialsCheat();
        PlayerUpgradeAreaOpenArea pad = Game.CurStage.playerUpgradeAreaOpenAreas[0];
        pad.Object.Active = true;
        RunFrames(2);
        BoxVolume floor = pad.createCollider;
        Game.Money = 10L * pad.curCost[ItemType.Money];
        // A quarter of a unit beyond the edge of the floor, still near enough to pay but outside
        // the area that the finished office watches. HasVisitor is therefore false while the panel
        // is open, and the panel must close without a visitor having left.
        Cook.ThisAgent.Warp(floor.Object.ToWorld(floor.Center + new Vector3(0, 0, (floor.Size.Z / 2) + 0.25f)) with { Y = 0 });
        Cook.HasWalkedHere = true;
        RunUntil(static () => Singletons.uiManager.Windows.Top is { Kind.IsSheet: true }, seconds: 20);
        Assert.False(pad.playerUpgradeArea.HasVisitor);

        Cook.ThisAgent.Warp(Door.Object.Position);
        RunUntil(static () => Singletons.uiManager.Windows.Top == null);
    }

    [Fact]
    public void A_locked_floor_keeps_everybody_out_until_a_goal_opens_it()
    {
        var fence = new SceneObject("Fence");
        var tile = new SceneObject("Tile").Add<ModelView>();
        // Add runs the callback that fills in the fields, and no frame passes before the asserts,
        // so the floor must be locked by the time Add returns.
        FloorLock floor = new SceneObject("Floor").Add<FloorLock>(floor =>
            (floor.thisTransform, floor.floorRenderers, floor.obstacles) = (floor.Object, [tile], [fence]));
        Assert.True(fence.Active);
        Assert.Equal(floor.lockedTint, tile.Tint);

        floor.OpenFloor();
        Assert.False(fence.Active);
        Assert.Equal(floor.openTint, tile.Tint);
    }

    /// <summary>
    /// Leaves a counter with one granted upgrade. The two frames let its upgrade pad come up before
    /// a test uses it.
    /// </summary>
    static void BuildCounter()
    {
        Furnish();
        Counter.upgradeCount = 1;
        RunFrames(2);
    }

    void Restart()
    {
        GameLoop.Quit();
        Begin(folder.Path);
        RunFrames(2);
    }

    /// <summary>Gives the cook exactly what a pad asks for, and lets him stand there.</summary>
    static void Pay(PaidArea pad)
    {
        // Prices count notes and the purse counts money, ten to a note here. The long factor keeps
        // a high price from overflowing int.
        Game.Money = 10L * pad.curCost[ItemType.Money];
        StandAt(pad);
        GameLoop.RunSeconds(1);
    }
}
