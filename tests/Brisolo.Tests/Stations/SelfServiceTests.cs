/*
 * Drives the kiosk and the take-out table through a running restaurant: ordering, packing,
 * stocking by workers, guidance, saving and recovery. Each test opens a restaurant, gets its
 * stations through Build and then advances the game clock until a condition holds or the time is
 * up. Stock is mostly set directly, so that counts can be compared exactly. Where guests or
 * workers would disturb such a count, the spawner is stopped or nobody is hired.
 */
using Brisolo.Content;
using Brisolo.Tests.Play;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests;

/// <summary>The kiosk and the take-out table.</summary>
public class SelfServiceTests
{
    static GameManager Game => Singletons.gameManager;

    static Kiosk Kiosk => Game.Kiosk!;

    static TakeOutTable Table => Game.TakeOutTable!;

    [Fact]
    public void Two_guests_order_for_five_seconds_are_served_at_once_pay_and_go_home()
    {
        Open();
        Build(Game.KioskArea!);
        Inspector inspector = Inspector.Hire();
        // The order time runs from the moment the front guest's Kiosk flag goes up until the
        // balloon shows, so his walk to the kiosk is not counted.
        RunUntil(() => Kiosk.Lines[0].Guests.Front?.ThisAnimator.GetBool("Kiosk") == true, seconds: 15);
        double arrived = Clock.Now;
        RunUntil(() => Kiosk.Lines[0].Balloon.IsShown, seconds: 6);
        Assert.InRange(Clock.Now - arrived, 4.9, 5.1);

        RunUntil(() => Kiosk.Lines[1].Balloon.IsShown, seconds: 15);
        // Price and order are noted while both guests still wait without food, so that serving
        // cannot change the figures compared later.
        Customer[] guests = [.. Kiosk.Lines.Select(static line => line.Guests.Front!)];
        (long price, int burgers) = (guests.Sum(static guest => guest.FoodPrice), guests.Sum(static guest => guest.FoodOrder[ItemType.Burger1]));
        // Two burgers leave within two frames, 20 - 2 = 18. The rest of the orders is checked only
        // when both guests have left their lines.
        Kiosk.SetItemCount(EFoodType.Type1, 20);
        RunFrames(2);
        Assert.Equal(18, Kiosk.Stock[EFoodType.Type1].Count);

        // The cook stands where the money falls, and picks some of it up.
        RunUntil(() => guests.All(static guest => guest.Line == null));
        // Notes still lying there and notes already picked up must add up to the price. Game.Money
        // is divided by the unit because the money area counts notes; this relies on the cook
        // having less than one note at the start.
        Assert.Equal((price, 20 - burgers), (Kiosk.moneyArea.MoneyCountForData + (Game.Money / Game.MoneyUnit), Kiosk.Stock[EFoodType.Type1].Count));
        Singletons.customerSpawner.SpawnStop();
        RunUntil(() => guests.All(static guest => !guest.IsLive), seconds: 15);
        Assert.Empty(inspector.Faults);
    }

    /// <summary>
    /// Five burgers make two bags of two and leave one; with one hot dog they make a single mixed
    /// bag and leave four. Of the 60 offered, 38 remain after six bags, 38 + 12 = 50, so the stock
    /// takes no more than 50, and packing stops at six bags.
    /// </summary>
    [Theory]
    [InlineData(5, null, 2, 1, 0)]
    [InlineData(5, 1, 1, 4, 0)]
    [InlineData(5, 0, 0, 5, 0)]
    [InlineData(60, null, 6, 38, 0)]
    public void A_bag_takes_two_burgers_or_with_hot_dogs_on_the_menu_one_of_each(int burgers, int? hotDogs, int bags, int burgersLeft, int hotDogsLeft)
    {
        Open();
        Singletons.customerSpawner.SpawnStop();
        Build(Game.TakeOutTableArea!);
        // Null keeps hot dogs off the menu, while 0 puts them on it with none in stock. That
        // difference decides between two bags and no bag at all in the rows with five burgers.
        if (hotDogs != null)
            Table.FoodParentSet(ItemType.Hotdog);
        Table.SetItemCount(EFoodType.Type1, burgers);
        Table.SetItemCount(EFoodType.Type4, hotDogs ?? 0);
        GameLoop.RunSeconds(20);

        Assert.Equal((bags, burgersLeft, hotDogsLeft), (Table.GetFoodList.Count, Table.Stock[EFoodType.Type1].Count, Table.Stock[EFoodType.Type4].Count));
        Assert.Equal(bags == 6, Table.maxItemObject.Active);
    }

    [Fact]
    public void Workers_bring_nothing_here_while_the_counter_has_as_little()
    {
        Open("AB_DRAW=0");
        Build(Game.KioskArea!);
        Build(Game.TakeOutTableArea!);
        Singletons.customerSpawner.SpawnStop();
        Hire(1);
        FoodStock atCounter = Game.ZoneCounters[0][0].GetFoodList;

        for (int load = 0; load < 4; load++)
        {
            // Emptying the counter before each load keeps it at least as short of food as the two
            // stations, so the worker has to choose it again every time. No guests come who could
            // take the food away unnoticed.
            atCounter.Empty();
            RunUntil(() => atCounter.HasFood && !atCounter.IsBeingFilled, seconds: 40);
            Assert.False(Kiosk.Stock.HasFood || Table.Stock.HasFood);
        }
    }

    [Fact]
    public void Workers_stock_both_and_both_earn()
    {
        Open("AB_DRAW=0");
        Build(Game.KioskArea!);
        Build(Game.TakeOutTableArea!);
        Hire(4);
        Inspector inspector = Inspector.Hire();
        // The counter goes first as long as it has no more than they have.
        Game.ZoneCounters[0][0].SetItemCount(EFoodType.Type1, 50);

        // Money in both places shows the whole chain at work: a worker brought food, a guest got
        // it and paid. The further 30 seconds give the inspector more play to watch.
        RunUntil(() => Kiosk.moneyArea.MoneyCountForData > 0 && Table.moneyArea.MoneyCountForData > 0, seconds: 240);
        GameLoop.RunSeconds(30);
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void The_guide_waits_for_the_kiosk_and_then_leads_a_newcomer_to_stock_it()
    {
        Open();
        GuideManager guide = GuideManager.Instance!;
        // The guide is set to a step that needs the kiosk before there is one, so it must stay
        // without a target. The later comparison with Put_It_Kiosk depends on the order of the
        // GuideIndex values.
        guide.GuideIndex = GuideIndex.PickUp_Coffee3;
        guide.Resume();
        GameLoop.RunSeconds(1);
        Assert.Null(guide.Target);

        Build(Game.KioskArea!);
        Players.Newcomer().PlayUntil(() => guide.GuideIndex > GuideIndex.Put_It_Kiosk, seconds: 40);
        RunUntil(() => Kiosk.Stock.HasFood);
    }

    [Fact]
    public void Stock_and_bags_outlive_a_restart_and_a_station_that_is_shown_again_works_again()
    {
        using var folder = new Save.SaveFolder();
        Begin(folder.Path);
        Furnish();
        Build(Game.KioskArea!);
        Build(Game.TakeOutTableArea!);
        Kiosk.SetItemCount(EFoodType.Type1, 7);
        Table.SetItemCount(EFoodType.Type1, 3);
        // Eight bags are asked for, but six are there after the restart, the same limit at which
        // packing stops. With the bags full, the three burgers beside them are not packed and can
        // be compared exactly.
        Table.SetItemCount(8);
        GameLoop.Quit();

        Enter(folder.Path);
        Assert.Equal((7, 3, 6), (Kiosk.Stock[EFoodType.Type1].Count, Table.Stock[EFoodType.Type1].Count, Table.GetFoodList.Count));

        // Switching an object off ends the routines that run on it. Money can only appear
        // afterwards if packing and serving have both started again.
        Table.Object.Active = false;
        Table.Object.Active = true;
        Table.SetItemCount(EFoodType.Type1, 2);
        RunUntil(() => Table.moneyArea.MoneyCountForData > 0, seconds: 30);
    }

    [Fact]
    public void A_guest_who_is_put_away_while_he_orders_leaves_no_balloon_and_no_gap()
    {
        Open();
        Build(Game.TakeOutTableArea!);
        WaitingLine<Customer> line = Table.Lines[0].Guests;
        RunUntil(() => line.Front?.ThisAnimator.GetBool("Kiosk") == true, seconds: 15);
        Assert.Single(Scenes.FindAll<KioskBalloon>());
        line.Front!.GoHome();

        // The balloon has to be back in the pool at once, without another frame. The next balloon
        // then proves that the guest behind moved up and could order.
        Assert.Equal(0, Singletons.objectPoolManager.UsedCount(SinglePoolType.KioskBalloon));
        RunUntil(() => Table.Lines[0].Balloon.IsShown, seconds: 10);
    }

    [Fact]
    public void While_their_guests_wait_for_food_frames_allocate_nothing()
    {
        Open();
        Build(Game.KioskArea!);
        Build(Game.TakeOutTableArea!);
        // Nothing is stocked, so after 45 seconds the guests stand waiting and one-time
        // allocations are over. The counter covers this thread alone, which suffices as the frames
        // run on it.
        GameLoop.RunSeconds(45);

        long before = GC.GetAllocatedBytesForCurrentThread();
        RunFrames(120);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// A price of zero gives a test its station without the cook having to carry money to the pad.
    /// </summary>
    static void Build(BuildPad pad)
    {
        Offer(pad, GoalRow.TakeAway);
        pad.SetPrice(new() { [ItemType.Money] = 0 });
    }
}
