/*
 * Plays whole visits at the three amenities, whose service points hold a visitor and a use count
 * and whose earnings go to one money area per room. Most tests begin with OpenWithRooms, which
 * keeps ordinary customers away; tests about cars also build the parking area, where cars come by
 * themselves. Guests come from GuestAt and are sent off through their movement, and the cook
 * serves a point once StandAt has put him there. An Inspector gathers faults from the moment it is
 * hired, so it comes before the traffic it should watch.
 */
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

/// <summary>The drink bar, the rest room and the car park: visitors use them up, and the cook renews them.</summary>
public sealed class RoomTests
{
    static readonly Vector3 Terrace = new(-4.5f, 0, 12);

    static GameManager Game => Singletons.gameManager;

    static SelfDrink Bar => Game.SelfDrinkArea[0].selfDrink;

    static RestRoom Toilets => Game.RestRoomArea[0].restroom;

    static Parking Park => Game.Parking!;

    /// <summary>
    /// The unit of all fees here: a drink brings one price, a visit to the toilet three and a
    /// parked car six.
    /// </summary>
    static int FoodPrice => Game.CurStage.CustomerCoffeeOrder[0].itemPrice;

    [Fact]
    public void Of_ten_thousand_guests_a_fifth_of_the_undecided_take_each_visit()
    {
        const int Guests = 10_000;
        OpenWithRooms();
        Build(Game.ZoneGoodsTableCreateAreas[1][0]);
        // The guest belongs to a counter of zone 0, so the table built for zone 1 is entered in
        // the list of his zone as well.
        Game.ZoneGoodsTables[0].Add(Game.ZoneGoodsTables[1][0]);
        Customer guest = GuestAt(Terrace);

        // Only the choice is made, and no frame runs in between, so one guest can be asked ten
        // thousand times.
        var visits = Enumerable.Range(0, Guests).CountBy(_ => guest.movement.ChooseVisit()).ToDictionary();

        // Each share is a fifth of those still undecided: 20 of 100, 16 of the remaining 80, 12.8
        // of 64, which leaves 51.2 who visit nothing. The tolerance is one percentage point.
        Assert.All(
            new[] { (SideVisit.GoodsTable, 20), (SideVisit.RestRoom, 16), (SideVisit.SelfDrink, 12.8), (SideVisit.None, 51.2) },
            share => Assert.Equal(share.Item2, 100.0 * visits[share.Item1] / Guests, tolerance: 1));
    }

    [Fact]
    public void Nine_drinks_empty_the_bar_and_the_cook_must_stay_to_refill_a_tank()
    {
        OpenWithRooms();
        // Four guests come for three taps, so each round serves three and sends one away. Three
        // rounds make nine drinks, three from each tap.
        for (int round = 0; round < 3; round++)
        {
            Customer[] thirsty = [.. Enumerable.Range(0, 4).Select(_ => GuestAt(Terrace))];
            Array.ForEach(thirsty, static guest => guest.movement.MoveToSelfDrinkNoWait());
            RunUntil(() => thirsty.Count(static guest => guest.GetItems is [{ itemType: ItemType.Coke2 }]) == 3, seconds: 13);
            Assert.False(thirsty[3].IsLive);
            // All taps must be free again, or the next round would turn away more than one guest.
            RunUntil(() => Bar.Points.All(static tap => tap.Visitor == null));
        }

        Assert.Equal((Amenity.AllUsedUp, 9 * FoodPrice), (Bar.UseableIndex(), Bar.moneyArea.MoneyCountForData));

        StandAt(Bar.Points[1]);
        GameLoop.RunSeconds(1);
        Cook.ThisAgent.Warp(Terrace);
        GameLoop.RunSeconds(1);
        // One second is too short to refill: the bar is still used up, and the gauge that was
        // begun is back in the pool.
        Assert.Equal((true, 0), (Bar.IsUsedUp, Singletons.objectPoolManager.UsedCount(ObjectGaugeType.SelfDrink)));

        StandAt(Bar.Points[1]);
        GameLoop.RunSeconds(1.7f);
        // Below, 1.7 s in one go are enough, and only the tap where he stands is renewed.
        Assert.Equal([3, 0, 3], Bar.Points.Select(static tap => tap.useCount));
    }

    [Theory]
    [InlineData(60)]
    [InlineData(15)]
    public void Three_guests_wait_before_dirty_toilets_until_the_cook_has_his_hands_free(int framesPerSecond)
    {
        OpenWithRooms();
        Inspector inspector = Inspector.Hire();
        SendToToilets(3);
        Run(40, framesPerSecond);
        // One visit makes a toilet dirty, so three guests use up all three, at three prices each.
        Assert.Equal((Amenity.AllUsedUp, 3 * 3 * FoodPrice), (Toilets.UseableIndex(), Toilets.moneyArea.MoneyCountForData));

        Customer[] late = SendToToilets(4);
        Carry(ItemType.Burger1, 1);
        StandAt(Toilets.Points[0]);
        Run(10, framesPerSecond);
        // The queue holds three, so the fourth guest leaves. The burger keeps the cook from
        // cleaning, so nobody has moved up after ten seconds.
        Assert.Equal(late[..3], Toilets.waitCustomer);
        Assert.False(late[3].IsLive);

        Cook.Hands.Empty();
        Run(3, framesPerSecond);
        // Cleaning leaves an empty cup in his hands, which again stops him, so just one toilet is
        // renewed and only the first in the queue gets in.
        Assert.Equal([ItemType.EmptyCup], Cook.GetItems.Select(static item => item.itemType));
        Assert.Equal(late[0], Toilets.Points[0].Visitor);
        Assert.Equal(late[1..3], Toilets.waitCustomer);
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void A_guest_who_is_overtaken_on_his_way_still_gets_his_turn()
    {
        OpenWithRooms();
        (Customer far, Customer near) = (GuestAt(new Vector3(-4, 0, 3)), GuestAt(Terrace));
        far.movement.MoveToRestRoom();
        near.movement.MoveToRestRoom();

        RunUntil(() => Toilets.Points.Any(static toilet => toilet.Visitor != null));
        // The second guest got a toilet first, although the other was sent before him. The one who
        // was overtaken must still be in the queue, or his turn would never come.
        Assert.Equal([far], Toilets.waitCustomer);
        RunUntil(() => Toilets.Points.Any(toilet => toilet.Visitor == far), seconds: 10);
    }

    [Fact]
    public void Guests_who_are_put_away_in_the_middle_of_a_visit_leave_nothing_taken()
    {
        OpenWithRooms();
        Customer[] guests = SendToToilets(3);
        GameLoop.RunSeconds(10);
        // The first three are inside by now and the next two find no free toilet, so both kinds of
        // guest are sent home below.
        guests = [.. guests, .. SendToToilets(2)];

        Array.ForEach(guests, static guest => guest.GoHome());
        GameLoop.RunSeconds(1.5f);

        // A guest who vanishes inside must also give back the door, since a locked one would shut
        // out whoever comes next.
        Assert.All(Toilets.Points, static toilet => Assert.True(toilet.IsFree && !((RestRoomTrashBox)toilet).toiletDoor.isLock));
        Assert.Equal((0, 0), (Toilets.waitCustomer.Count, Singletons.objectPoolManager.UsedCount(ObjectGaugeType.Restroom)));
    }

    [Fact]
    public void The_guide_points_at_a_toilet_only_once_it_is_dirty()
    {
        OpenWithRooms();
        GuideManager guide = GuideManager.Instance!;
        guide.GuideIndex = GuideIndex.Clean_Toilet;
        guide.Resume();
        GameLoop.RunSeconds(1);
        Assert.Null(guide.Target);

        // Counts a use without a guest, which is enough to make this one toilet dirty.
        Toilets.Points[2].CountUse();
        GameLoop.RunSeconds(1);
        Assert.InRange(Vector3.Distance(Toilets.Points[2].Object.Position, guide.Target!.Position), 0, 0.01f);

        StandAt(Toilets.Points[2]);
        // Cleaning must both move the guide past this step and take its pointer away.
        RunUntil(() => guide is { GuideIndex: > GuideIndex.Clean_Toilet, Target: null });
    }

    [Theory]
    [InlineData(60)]
    [InlineData(15)]
    public void A_cook_who_waits_at_the_meter_tickets_the_car_when_its_time_is_up_and_the_next_one_parks(int framesPerSecond)
    {
        OpenWithRooms();
        Build(Game.ParkingArea!);
        Inspector inspector = Inspector.Hire();
        RunUntil(() => Park.Points.Any(static space => space.Visitor != null), seconds: 20);
        ServicePoint space = Park.Points.First(static space => space.Visitor != null);
        // Kept so that the car that parks here later can be told from this one.
        Component first = space.Visitor!;
        StandAt(space);

        // After a minute the car's time is not up, so the waiting cook earns nothing. The next ten
        // seconds must hold the end of its time, the ticket and the parking of the next car.
        Run(60, framesPerSecond);
        Assert.Equal(0, Park.moneyArea.MoneyCountForData);
        Run(10, framesPerSecond);
        Assert.Equal(6 * FoodPrice, Park.moneyArea.MoneyCountForData);
        Assert.True(space.Visitor is Car { movement.parkingEnd: true } next && next != first);

        RunUntil(() => !first.IsLive, seconds: 10);
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void The_door_of_a_toilet_opens_for_whoever_stands_in_it_and_shuts_behind_him()
    {
        OpenWithRooms();
        ToiletDoor door = Toilets.Object.GetInChildren<ToiletDoor>()!;
        // Twice, so that a door which has shut once is shown to open again.
        for (int time = 0; time < 2; time++)
        {
            Cook.Object.Position = door.Object.Position;
            RunUntil(IsOpen, seconds: 0.5f);
            Cook.PutAt(Game.StartOfStage);
            RunUntil(() => !IsOpen(), seconds: 0.5f);
        }

        bool IsOpen() => door.doorAnimator.GetBool("Open");
    }

    [Fact]
    public void Nobody_walks_where_a_car_is_parked_be_it_the_first_or_the_next()
    {
        OpenWithRooms();
        Build(Game.ParkingArea!);
        ServicePoint space = Park.Points[0];
        // The second round shows that the ground is blocked anew for the next car and not just for
        // the first.
        for (int car = 0; car < 2; car++)
        {
            RunUntil(() => space.IsUsedUp, seconds: 120);
            Assert.False(CanWalkThere());
            StandAt(space);
            RunUntil(() => !space.IsUsedUp);
            // The ground must be free as soon as the ticket is written, without waiting for
            // another car.
            Assert.True(CanWalkThere());
        }

        // Looks no further than 0.1 m from the space and only on ground that the cook may walk, so
        // a free spot beside the car does not count.
        bool CanWalkThere() => Navigation.FindNearest(space.fixture.Position, 0.1f, out _, Cook.ThisAgent.AreaMask);
    }

    [Fact]
    public void A_ticket_that_the_cook_does_not_finish_runs_back_and_the_car_stays()
    {
        OpenWithRooms();
        Build(Game.ParkingArea!);
        RunUntil(() => Park.Points.Any(static space => space.IsUsedUp), seconds: 120);
        ServicePoint space = Park.Points.First(static space => space.IsUsedUp);

        StandAt(space);
        GameLoop.RunSeconds(0.8f);
        // Single fails unless exactly one ring of that name is there.
        ObjectGauge ring = Singletons.objectPoolManager.Object.GetAllInChildren<ObjectGauge>().Single(static gauge => gauge.Object.Name == "Enforcement");
        float written = ring.gauge.Fill;
        Cook.ThisAgent.Warp(Terrace);
        GameLoop.RunSeconds(0.1f);
        // The ring must shrink step by step. If it was half full, it may now show 0.05 to 0.45: at
        // 0.5 it would have stood still, at zero it would have jumped.
        Assert.InRange(ring.gauge.Fill, 0.1f * written, 0.9f * written);

        GameLoop.RunSeconds(0.2f);
        Assert.Equal((false, true), (ring.Object.Active, space.IsUsedUp));
    }

    [Fact]
    public void Cars_that_are_ticketed_in_a_row_take_turns_in_the_aisle()
    {
        OpenWithRooms();
        Build(Game.ParkingArea!);
        RunUntil(() => Park.IsUsedUp, seconds: 120);
        Inspector inspector = Inspector.Hire();

        // The next ticket is written as soon as the last one is done, so cars that leave and cars
        // that arrive are in the aisle together.
        foreach (ServicePoint space in Park.Points)
        {
            StandAt(space);
            RunUntil(() => !space.IsUsedUp);
        }

        RunUntil(() => Park.Points.All(static space => space.Visitor is Car { movement.parkingEnd: true }), seconds: 20);
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void The_plain_player_sees_to_everything_that_is_used_up()
    {
        ServicePoint[] points = [];
        // The script plays the game by itself, so the rooms are prepared by a routine that runs
        // beside it from the opening on.
        Scripting.Script.Run("until loading = false\nautoplay 60", whenOpen: () => new SceneObject("Visitors").Add<Inspector>().StartRoutine(UseUp()));
        // Three taps and three toilets. Had the routine not run, the list would still be empty and
        // the comparison would fail.
        Assert.Equal([0, 0, 0, 0, 0, 0], points.Select(static point => point.useCount));

        async Steps UseUp()
        {
            // The stage must have loaded before anything can be furnished or built in it.
            while (Game.isLoading)
                await Wait.NextFrame;
            Furnish();
            Singletons.customerSpawner.SpawnStop();
            BuildRooms();
            points = [.. Bar.Points, .. Toilets.Points];
            // Three uses empty a tap, and a toilet needs only one.
            for (int use = 0; use < 3; use++)
                Array.ForEach(points, static point => point.CountUse());
        }
    }

    [Fact]
    public void A_restart_finds_the_rooms_and_their_money()
    {
        using var folder = new SaveFolder();
        Begin(folder.Path);
        Game.Money = 0;
        Assert.All(new BuildPad[] { Game.SelfDrinkArea[0], Game.RestRoomArea[0], Game.ParkingArea! }, Build);
        // Books one fee per room without any visitor: one, three and six prices.
        Array.ForEach<Amenity>([Bar, Toilets, Park], static room => room.Earn());
        GameLoop.Quit();

        // Nothing is built after the restart, so both the rooms and their money must come from the
        // save.
        Begin(folder.Path);
        Assert.Equal([FoodPrice, 3 * FoodPrice, 6 * FoodPrice], new Amenity[] { Bar, Toilets, Park }.Select(static room => room.moneyArea.MoneyCountForData));
    }

    [Fact]
    public void Busy_rooms_allocate_nothing_and_let_go_of_everybody_when_the_restaurant_is_left()
    {
        OpenWithRooms();
        Build(Game.ParkingArea!);
        // Gives the cars time to come. The guests sent afterwards, at different moments, make sure
        // that the measured frames have visits under way and a queue.
        GameLoop.RunSeconds(45);
        SendToToilets(3);
        GameLoop.RunSeconds(8);
        SendToToilets(3);
        GuestAt(Terrace).movement.MoveToSelfDrink();
        GameLoop.RunSeconds(5);

        int framesThatAllocate = 0;
        for (int frame = 0; frame < 200; frame++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.RunFrame();
            // Counts the frames that allocate, not the bytes. Two of the 200 may do so.
            framesThatAllocate += GC.GetAllocatedBytesForCurrentThread() > before ? 1 : 0;
        }

        Assert.InRange(framesThatAllocate, 0, 2);

        StageSwitch.Swap(0);
        GameLoop.RunSeconds(2);
        // Leaving in the middle of visits must free all points and leave no gauge behind.
        Assert.All(Scenes.FindAll<ServicePoint>(), static point => Assert.True(point.IsFree));
        Assert.Empty(Scenes.FindAll<ObjectGauge>());
    }

    /// <summary>Nobody comes to the counter, so the only guests are those of the test.</summary>
    static void OpenWithRooms()
    {
        Open();
        Singletons.customerSpawner.SpawnStop();
        BuildRooms();
        GameLoop.RunSeconds(0.25f);
    }

    /// <summary>
    /// The district pads come first in the list, before the rooms.
    /// </summary>
    static void BuildRooms() => Array.ForEach<BuildPad>([.. Game.DistrictArea, Game.SelfDrinkArea[0], Game.RestRoomArea[0]], Build);

    static void Build(BuildPad pad)
    {
        pad.Object.Active = true;
        // With a price of zero nothing is left to pay, so no money has to be carried to the pad.
        pad.SetPrice(new() { [ItemType.Money] = 0 });
    }

    /// <summary>Somebody who has eaten.</summary>
    static Customer GuestAt(Vector3 place)
    {
        Customer guest = Singletons.objectPoolManager.PopFromPool(CustomerType.Customer, place).Get<Customer>()!;
        guest.SetTargetCounter(Game.ZoneCounters[0][0]);
        // He is given a counter and taken out of its line at once, so he has a zone but waits for
        // no food.
        guest.LeaveLine();
        return guest;
    }

    static Customer[] SendToToilets(int count)
    {
        // They stand one metre apart along Z, at 12, 11, 10 and so on, and not inside one another.
        Customer[] guests = [.. Enumerable.Range(0, count).Select(static i => GuestAt(Terrace - (i * Vector3.UnitZ)))];
        Array.ForEach(guests, static guest => guest.movement.MoveToRestRoom());
        return guests;
    }

    static void Run(int seconds, int framesPerSecond)
    {
        // The game time is the same at any rate: 40 s are 2400 frames at 60 a second and 600
        // longer ones at 15.
        for (int frame = 0; frame < seconds * framesPerSecond; frame++)
            GameLoop.RunFrame(1f / framesPerSecond);
    }
}
