/*
 * Checks the drive-through from the arrival of a car to the sale of its boxes, done by the cook,
 * by hired workers or by a player who only follows the guide. The constructor opens the restaurant
 * and calls Build, which sets up packing table and window and stops all arrivals. A test then
 * sends a single car with PullUp or starts the stream with SpawnStart. Tests that take a frame
 * rate must come out the same with short and long frames.
 */
using Brisolo.Tests.Play;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Stations.DriveThru;

namespace Brisolo.Tests.Stations;

public class DriveThruTests
{
    public DriveThruTests()
    {
        Open("AB_DRAW=0");
        Build();
    }

    static GameManager Game => Singletons.gameManager;

    static Brisolo.Stage Stage => Game.CurStage;

    static DriveCarCounter Window => DriveThru.Window;

    static PackageTable Table => DriveThru.Table;

    [Theory]
    [InlineData(0, false, false, 2)]
    [InlineData(0, true, false, 4)]
    [InlineData(0, false, true, 2)]
    [InlineData(2, true, true, 4)]
    public void A_car_pays_once_and_drives_home(int grade, bool isVip, bool isBoosted, int boxes)
    {
        // Equal limits take chance out of the order: two boxes at 7 each. This must be set before
        // PullUp, which returns only once the car has ordered.
        StageItem offer = Stage.DriveCarCoffeeOrder[0];
        (offer.minCount, offer.maxCount, offer.itemPrice) = (2, 2, 7);
        Game.PlayerPriceUpLevel = 1;
        if (isBoosted)
            Game.PlayerPriceUpBoostOn(60, level: 5);
        Window.node.SetGrade(grade);
        Window.Boxes.Fill(5);
        Car car = PullUp(isVip);
        long purse = Game.Money;
        StandAt(Window);

        RunUntil(() => !car.IsLive, seconds: 20);

        // A VIP takes four boxes instead of two and pays double for each, so four times as much in
        // all.
        long price = boxes * (7 + (4 * Cook.PriceUp)) * (isVip ? 2 : 1);
        long bonus = grade > 0 ? (long)Window.GetSellPriceLevel() : 0;
        // The grade's bonus is added once per car, after the boost, and is not multiplied. Part of
        // the money may already have gone from the pile into the purse, so both are counted, the
        // purse converted to notes.
        Assert.Equal((long)(price * (isBoosted ? 2.5 : 1)) + bonus, Window.moneyArea.MoneyCountForData + ((Game.Money - purse) / Game.MoneyUnit));
        Assert.Equal((5 - boxes, boxes), (Window.Boxes.Count, Game.CurInstanceData!.sellPackageCount));
        Assert.Equal(0, Singletons.objectPoolManager.UsedCount(ParticleType.CarSmokeEffect));
    }

    [Fact]
    public void A_car_waits_at_an_empty_window_until_the_cook_brings_boxes()
    {
        // At grade 1 the window has its own staff, so the sale below works while the cook stands
        // at the storage and not at the window.
        Window.node.SetGrade(1);
        GuideManager.Instance!.GuideIndex = GuideIndex.Open_HROffice;
        Car car = PullUp();
        GameLoop.RunSeconds(3);
        // The car has reached the end of the path, which is the place at the window, and still
        // waits for its one box.
        Assert.Equal((Window.Line.Path[^1], 1), (car.Object.Position, car.FoodOrder[Window.itemType]));

        Carry(Window.itemType, 1);
        StandAt(Window.storage);
        RunUntil(() => Window.carList.Count == 0);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(15)]
    public void Cars_line_up_and_move_up_when_one_is_gone(int framesPerSecond)
    {
        Spawner.SpawnStart();
        Run(60);
        AssertLine(Stage.maxCarCount);

        // Stopped before the front car leaves, or a new one could fill the gap and hide whether
        // the others moved up.
        Spawner.SpawnStop();
        Window.Line.Front!.GoHome();
        Run(2);
        AssertLine(Stage.maxCarCount - 1);
        Assert.True(Window.Line.Front.HasAnyFoodOrder);

        // Plays the same game time at either rate: 60 seconds are 3600 frames at 60 a second and
        // 900 at 15.
        void Run(int seconds)
        {
            for (int frame = 0; frame < seconds * framesPerSecond; frame++)
                GameLoop.RunFrame(1f / framesPerSecond);
        }

        // The cars must stand 0, 1, 2 and so on car lengths from the window's end of the path;
        // rounding to two decimals forgives tiny differences.
        static void AssertLine(int cars) => Assert.Equal(
            Enumerable.Range(0, cars).Select(place => place * DriveCarSpawner.carSize),
            Window.carList.Select(car => MathF.Round(Vector3.Distance(car.Object.Position, Window.Line.Path[^1]), 2)));
    }

    [Fact]
    public void The_time_until_the_next_car_runs_on_while_the_last_one_still_stands_where_it_came()
    {
        Spawner.SpawnStart();
        List<double> arrivals = [];
        // The variable cars keeps the count from before the frame, so a higher count is an
        // arrival. It is updated after each frame, so a departure does not hide the next one.
        for (int cars = 0; arrivals.Count < 4; cars = Window.carList.Count)
        {
            GameLoop.RunFrame();
            if (Window.carList.Count > cars)
                arrivals.Add(Clock.Now);
        }

        // Four arrivals make three gaps, and each may differ from the spawn time by 0.05 seconds
        // at most.
        Assert.All(arrivals.Zip(arrivals.Skip(1)), static pair => Assert.Equal(Stage.carSpawnTime, pair.Second - pair.First, 0.05));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void No_vip_comes_early_in_the_game_and_later_never_two_in_a_row(bool isLate, int vips)
    {
        // An index equal to the length of its row means that this flow is finished; 0 puts each
        // flow at its beginning.
        Stage.StageFlows.Select(row => isLate ? row.Progresses.Length : 0).ToArray().CopyTo(Game.StageFlowIndex, 0);
        var chance = new VipChance { Percent = 100 };

        // At 100 percent both draws would give a VIP, so the missing ones are due to the rules and
        // not to luck.
        Assert.Equal(vips, Enumerable.Range(0, 2).Count(_ => chance.Draw(kinds: 1, highestPercent: 100)));
    }

    [Theory]
    [InlineData(60)]
    [InlineData(15)]
    public void Workers_alone_pack_carry_and_sell(int framesPerSecond)
    {
        Inspector inspector = Inspector.Hire();
        Hire(3);
        Spawner.SpawnStart();

        // Stops at the fourth box sold, or after 240 seconds of game time at either frame rate.
        for (int frame = 0; frame < 240 * framesPerSecond && Game.CurInstanceData!.sellPackageCount < 4; frame++)
            GameLoop.RunFrame(1f / framesPerSecond);

        Assert.Empty(inspector.Faults);
        Assert.True(Window.moneyArea.MoneyCountForData > 0);
    }

    [Fact]
    public void Workers_leave_boxes_that_no_window_sells_and_do_other_work()
    {
        // The window sells another kind, so these boxes have nowhere to go. With one worker hired,
        // food on the counter shows that he did not get stuck on them.
        Table.Output.ItemType = ItemType.Package2;
        Table.Output.Fill(3);
        Hire(1);

        RunUntil(() => Game.ZoneCounters[0][0].GetFoodList.HasFood, seconds: 60);

        Assert.Equal(3, Table.Output.Count);
    }

    [Theory]
    [InlineData(null, 0, 0, "Machine1", LocaleKey.PickUp_Coffee)]
    [InlineData(ItemType.Burger1, 1, 1, "PackageTableStorage", LocaleKey.Put_It_PackageTable)]
    [InlineData(null, 1, 0, "PackageTablePickup", LocaleKey.PickUp_CoffeePackage)]
    [InlineData(ItemType.Package1, 1, 1, "DriveWindowStorage", LocaleKey.BRING_BOXES)]
    [InlineData(null, 1, 1, "DriveWindowPost", LocaleKey.SELL_BOXES)]
    public void The_guide_speaks_of_what_is_next_for_the_first_driver_whoever_did_the_rest(
        ItemType? carried, int boxesAtTable, int boxesAtWindow, string place, string hint)
    {
        Table.SetItemCount(boxesAtTable);
        Window.SetItemCount(boxesAtWindow);
        // Null stands for empty hands.
        if (carried is { } load)
            Carry(load, 1);
        GuideManager guide = GuideManager.Instance!;
        // The guide starts at the same index in each case, so only the load and the boxes lying
        // ready can make it point to different places.
        guide.GuideIndex = GuideIndex.PickUp_Coffee2;
        guide.Resume();
        GameLoop.RunSeconds(0.5f);

        Assert.Equal((place, hint.Locale()), (guide.Target?.Name, Scenes.FindObject("GuideText")!.GetInChildren<Label>()!.Text));
    }

    [Fact]
    public void The_guide_alone_leads_a_cook_with_cups_to_the_first_box_sold()
    {
        GuideManager guide = GuideManager.Instance!;
        guide.GuideIndex = GuideIndex.PickUp_Coffee2;
        guide.Resume();
        Carry(ItemType.EmptyCup, 3);
        Spawner.SpawnStart();
        // The guide's target is the only pointer this player gets, so a gap in the guidance leaves
        // him standing.
        var obedient = new Brisolo.Scripting.PlainPlayer(new() { Pointers = [() => guide.Target] });

        // Ends as soon as the guide is past Sell_Package, or after 120 seconds, when the assertion
        // below fails on the index.
        for (int frame = 0; frame < 120 * Clock.FramesPerSecond && guide.GuideIndex <= GuideIndex.Sell_Package; frame++)
        {
            obedient.Play();
            GameLoop.RunFrame();
        }

        GameLoop.RunSeconds(0.5f);
        Assert.Equal((GuideIndex.PickUp_Coffee3, null), (guide.GuideIndex, guide.Target));
    }
}
