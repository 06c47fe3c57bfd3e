/*
 * Follows guests from the line at the counter through the sale to the table and the way home. Each
 * test opens the restaurant anew, changes what it needs on the shared singletons and lets the game
 * loop run until something happens or a time limit is reached. ServeFirst is the usual way to move
 * the line on by one guest, and AssertLineStands checks the places of those who wait.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Customers;

/// <summary>Guests of the first restaurant, as it opens: a counter, a grill and two tables for four.</summary>
public class GuestTests
{
    const float Spacing = 1.2f;     // metres from one to the next
    const float LongFrame = 0.1f;   // seconds

    public GuestTests() => Open();

    static GameManager Game => Singletons.gameManager;

    static Counter Counter => Game.ZoneCounters[0][0];

    static List<Customer> Line => Counter.Line.Members;

    static OrderBalloonManager Balloons => Singletons.orderBalloonManager;

    [Fact]
    public void A_line_can_be_filled_at_once_as_far_as_it_has_room()
    {
        Game.CurStage.maxCustomerCount = 5;
        // GoHome takes the guest out of this same list, so the loop runs over a copy.
        Line.ToList().ForEach(static guest => guest.GoHome());

        // Nine are asked for, but the stage's limit of five decides.
        CustomerSpawner.SpawnCustomerInit(Counter, spawnCount: 9, CustomerType.Customer);
        GameLoop.RunSeconds(1);

        AssertLineStands(guests: 5);
    }

    /// <summary>
    /// The line must come out the same with ordinary frames and with frames of a tenth of a second.
    /// </summary>
    [Theory]
    [InlineData(Clock.FrameSeconds)]
    [InlineData(LongFrame)]
    public void Five_guests_line_up_and_the_next_one_comes_when_the_first_is_gone(float frameSeconds)
    {
        Singletons.gameManager.CurStage.maxCustomerCount = 5;
        for (float passed = 0; passed < 60; passed += frameSeconds)
            GameLoop.RunFrame(frameSeconds);

        AssertLineStands(guests: 5);
        Customer first = ServeFirst();
        RunUntil(() => Line[0] != first);
        RunUntil(() => Line.Count == 5, seconds: 6);
        // Twenty more seconds show that the line stays at five and that the newcomer has reached
        // the last place.
        GameLoop.RunSeconds(20);
        AssertLineStands(guests: 5);
    }

    [Fact]
    public void Whoever_sells_a_meal_ends_up_with_its_price()
    {
        RunUntil(() => Balloons.IsActiveCustomerOrderBalloon(0), seconds: 20);
        long price = Line[0].FoodPrice;
        ServeFirst();
        RunUntil(() => Counter.moneyArea.MoneyCountForData == price);
        StandAt(Counter.moneyArea);
        RunUntil(() => Counter.moneyArea.MoneyCountForData == 0);

        Assert.True(price > 0);
        // The pile counts in units of money, so its count times money_unit is what reaches the
        // purse.
        Assert.Equal(price * Game.CurStageData!.money_unit, Game.Money);
    }

    [Fact]
    public void Without_a_clean_table_nobody_gets_past_the_first_guest()
    {
        Table[] tables = [.. Game.ZoneTables[0].Where(table => table.Object.ActiveInHierarchy)];
        // Garbage on every active table leaves no seat to go to, so even a guest who has his food
        // must stay at the head of the line.
        foreach (Table table in tables)
            table.SetGarbageCount(2);
        RunUntil(() => Line.Count == 5, seconds: 60);
        Customer first = ServeFirst();

        GameLoop.RunSeconds(10);
        Assert.Same(first, Line[0]);
        Assert.Equal(Counter.Line.Path[^1], first.Object.Position);
        Assert.True(Balloons.IsActiveNoSeatBalloon(0));

        tables[0].SetGarbageCount(0);
        // After the cleaning the balloon goes first and the guest later: at 0.3 seconds he still
        // stands there, at 0.8 he has left.
        GameLoop.RunSeconds(0.3f);
        Assert.False(Balloons.IsActiveNoSeatBalloon(0));
        Assert.Same(first, Line[0]);
        GameLoop.RunSeconds(0.5f);
        Assert.NotSame(first, Line[0]);
    }

    [Fact]
    public void Guests_fill_one_table_before_they_begin_another()
    {
        for (int guest = 0; guest < 4; guest++)
            ServeFirst();

        GameLoop.RunSeconds(1);
        // Sorting makes it unimportant which of the first two tables is filled; four guests must
        // give 0 and 4, not 2 and 2.
        Assert.Equal([0, 4], Game.ZoneTables[0].Select(table => table.chairs.Count(chair => chair.isCustomer)).Where((_, at) => at < 2).Order());
    }

    [Fact]
    public void Whoever_is_taken_away_leaves_nothing_behind()
    {
        RunUntil(() => Balloons.IsActiveCustomerOrderBalloon(0), seconds: 20);
        Customer waiting = Line[0];
        waiting.GoHome();
        Assert.DoesNotContain(waiting, Line);
        Assert.False(Balloons.IsActiveCustomerOrderBalloon(0));

        Customer fed = ServeFirst();
        // He is now between counter and chair: the chair is reserved and the food is in his hands,
        // so both have to be given back.
        RunUntil(() => fed.chairIndex >= 0 && fed.Line == null);
        (Table table, Item burger) = (fed.TargetTable!, fed.GetItems[0]);
        fed.GoHome();

        Assert.DoesNotContain(table.chairs, chair => chair.isCustomer);
        Assert.False(burger.Object.Active);
    }

    [Fact]
    public void The_first_vip_and_the_first_vip_driver_are_both_introduced_when_they_come_together()
    {
        // Cook and counter serve only as two places with different X, by which the balloons can be
        // told apart.
        SceneObject[] vips = [Cook.Object, Counter.Object];
        VipBalloon.Instance!.Init(VipType.Customer, vips[0]);
        VipBalloon.Instance.Init(VipType.Car, vips[1]);
        GameLoop.RunSeconds(4);

        IEnumerable<SceneObject> shown = VipBalloon.Instance.Object.Children.Where(static balloon => balloon.Active);
        Assert.Equal(vips.Select(static vip => vip.Position.X), shown.Select(static balloon => balloon.Position.X));

        GameLoop.RunSeconds(2);
        // The query is evaluated afresh here, so it sees the balloons as they are now and not
        // those found above.
        Assert.Empty(shown);
    }

    [Fact]
    public void After_a_guest_who_pays_more_come_ordinary_ones()
    {
        Game.StageFlowIndex = [2, 2, 2, 2];
        // Even at a rate of 100 only the first newcomer may be a VIP.
        Game.CurStage.customerVIPRate = 100;
        int before = Line.Count;
        Singletons.customerSpawner.SpawnStop();
        Singletons.customerSpawner.SpawnStart();
        RunUntil(() => Line.Count == before + 3, seconds: 20);

        // Nobody is served meanwhile, so the earlier guests keep the first places and skipping
        // them leaves the three new ones.
        Assert.Equal([true, false, false], Line.Skip(before).Select(guest => guest.IsVip));
    }

    [Fact]
    public void Guests_who_pay_more_take_a_souvenir_home()
    {
        GoodsTable souvenirs = Game.ZoneGoodsTables[1][0];
        souvenirs.Object.Parent!.Active = true;
        souvenirs.Object.Active = true;
        // The souvenir table belongs to the second zone. It is switched on together with its
        // parent and entered in the first zone, where this guest is.
        Game.ZoneGoodsTables[0].Add(souvenirs);
        Customer guest = Singletons.objectPoolManager.PopFromPool(CustomerVIPType.VIPCustomer, new Vector3(12, 0, 3)).Get<Customer>()!;
        guest.SetTargetCounter(Counter);
        guest.LeaveLine();

        guest.Exit(isHappy: true);
        RunUntil(() => guest.GetItems.Count > 0, seconds: 20);
        RunUntil(() => !guest.Object.Active, seconds: 30);

        // A VIP pays double for each piece. If the tables add one piece, that is 2 * (1 + 1) = 4
        // times a price between the least and the greatest.
        int timesPrice = 2 * (1 + Game.CurStage.MoreForTables(Game.TotalActiveTableCount));
        Assert.InRange(souvenirs.moneyArea.MoneyCountForData, timesPrice * souvenirs.goods.minPrice, timesPrice * souvenirs.goods.maxPrice);
        // The souvenir must go back to its pool when the guest disappears.
        Assert.Equal(0, Singletons.objectPoolManager.UsedCount(souvenirs.goods.goodsType));
    }

    /// <summary>Sells the first guest what he wants, and nobody else anything.</summary>
    static Customer ServeFirst()
    {
        RunUntil(() => Balloons.IsActiveCustomerOrderBalloon(0), seconds: 20);
        Customer guest = Line[0];
        // The counter gets exactly as many pieces as this guest has ordered, so nothing is left
        // over for the next one.
        Counter.GetFoodList[EFoodType.Type1].Fill(guest.FoodOrder.Values.Sum());
        StandAt(Counter);
        RunUntil(() => guest.FoodOrder.Count == 0);
        return guest;
    }

    static void AssertLineStands(int guests)
    {
        // The line is counted from the end of its path backwards along z: place 0 is the last
        // point, place 2 stands 2.4 metres behind it. The comparison is exact, so guests must have
        // arrived and not merely be near.
        Vector3[] places = [.. Enumerable.Range(0, guests).Select(place => Counter.Line.Path[^1] - new Vector3(0, 0, place * Spacing))];
        Assert.Equal(places, Line.Select(guest => guest.Object.Position));
    }
}
