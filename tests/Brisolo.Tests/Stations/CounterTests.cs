/*
 * Checks how food passes from the cook to the counter and on to the guests, and what signs,
 * balloon and claims show meanwhile. The constructor shuts off whatever else could move food or
 * guests, so each test lays out burgers, load and guests itself. Standing at the storage stocks
 * the counter, standing at the counter sells. Burgers fly for a while between two owners, and
 * several tests step in at just that moment.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

public class CounterTests
{
    static readonly Vector3 AwayFromAll = new(5, 0, 5);

    readonly Counter counter;

    public CounterTests()
    {
        Open();
        GameManager game = Singletons.gameManager;
        counter = game.ZoneCounters[0][0];

        // Nobody cooks, comes or sits down but for the test.
        Singletons.customerSpawner.SpawnStop();
        // Comes after SpawnStop, so that no new guest can appear once all are put back.
        Singletons.objectPoolManager.PushAll();
        game.ZoneCoffeeMachines[0][0].node.Object.Active = false;
        game.ZoneTables[0].ForEach(table => table.Object.Active = false);
    }

    FoodStack Burgers => counter.GetFoodList[EFoodType.Type1];

    [Fact]
    public void A_full_counter_takes_only_what_fits()
    {
        // With 48 of 50 places taken, two of the five burgers fit and three stay in his hands.
        Burgers.Fill(48);
        Carry(ItemType.Burger1, 5);

        StandAt(counter.counterStorage);
        GameLoop.RunSeconds(3);

        Assert.Equal(50, Burgers.Count);
        Assert.Equal(3, Cook.GetItems.Count);
    }

    [Fact]
    public void An_armful_goes_over_in_half_a_second_and_after_a_long_frame_several_at_once()
    {
        Carry(ItemType.Burger1, 20);
        StandAt(counter.counterStorage);
        // Gives the cook's arrival time to take effect before the first count.
        RunFrames(2);
        int before = Cook.GetItems.Count;

        // 20 burgers in half a second are 40 a second, so these 0.2 seconds allow up to 8. At
        // least 2 must go, however few frames there are.
        GameLoop.RunFrame(0.1f);
        GameLoop.RunFrame(0.1f);
        Assert.InRange(before - Cook.GetItems.Count, 2, 8);

        GameLoop.RunSeconds(0.6f);
        Assert.Empty(Cook.GetItems);
        Assert.Equal(20, Burgers.Count);
    }

    [Fact]
    public void What_flies_when_the_cook_walks_away_still_lands_and_he_keeps_the_rest()
    {
        Carry(ItemType.Burger1, 5);
        StandAt(counter.counterStorage);
        // Long enough for the first burgers to leave his hands, too short for all five.
        GameLoop.RunSeconds(0.2f);
        Cook.ThisAgent.Warp(AwayFromAll);
        GameLoop.RunSeconds(1);

        // Between 1 and 4 shows that he was really interrupted; the sum of 5 shows that no burger
        // vanished or doubled on the way.
        Assert.InRange(Burgers.Count, 1, 4);
        Assert.Equal(5, Burgers.Count + Cook.GetItems.Count);
        Assert.False(Burgers.Claim.IsBusy);
    }

    [Fact]
    public void Cups_in_the_hands_and_an_empty_stock_never_hold_up_the_game()
    {
        Carry(ItemType.EmptyCup, 2);
        Customer anna = Guest.At(counter, burgers: 1);

        StandAt(counter.counterStorage);
        GameLoop.RunSeconds(5);
        StandAt(counter);
        GameLoop.RunSeconds(5);

        // The counter does not take cups, so both are still in his hands, and Anna cannot pay as
        // there is no burger for her.
        Assert.Equal(2, Cook.GetItems.Count);
        Assert.False(anna.HasPaid());
    }

    [Fact]
    public void A_cook_who_waits_at_the_register_sells_as_soon_as_there_is_food()
    {
        Customer anna = Guest.At(counter, burgers: 2);
        StandAt(counter);
        GameLoop.RunSeconds(1);
        // He stands at the register, but the work animation must not play while there is nothing
        // to sell.
        Assert.False(Cook.ThisAnimator!.GetBool("Work"));

        // He gets the burgers without leaving the register. Two go to Anna and one is left on the
        // counter, so he stocks it from this place, too.
        Carry(ItemType.Burger1, 3);
        GameLoop.RunSeconds(2);

        Assert.True(anna.HasPaid());
        Assert.Equal(2, anna.GetItems.Count);
        Assert.Equal(1, Burgers.Count);
        Assert.False(Cook.ThisAnimator!.GetBool("Work"));
    }

    [Fact]
    public void An_empty_counter_shows_what_it_lacks_and_the_cook_does_not_claim_it()
    {
        StandAt(counter);
        GameLoop.RunSeconds(1);
        Assert.True(counter.storageGuideObject.Sign.Active);
        Assert.True(counter.sellBoardAnimator.GetBool("On"));
        // The place at the register stays free while there is no food, even with the cook standing
        // there; one burger is enough for him to take it.
        Assert.False(counter.Post.Claim.IsBusy);

        Burgers.Fill(1);
        RunFrames(2);
        Assert.False(counter.storageGuideObject.Sign.Active);
        Assert.True(counter.Post.Claim.IsPlayerHere);
    }

    [Fact]
    public void The_balloon_tells_what_has_not_arrived_yet_and_goes_with_the_last_burger()
    {
        Burgers.Fill(5);
        Customer anna = Guest.At(counter, burgers: 2);
        StandAt(counter);

        // The burger has left the counter but is still in the air, so the order must still say 2.
        // It goes down on arrival, not on departure.
        RunUntil(() => Burgers.Count < 5);
        Assert.Equal(2, anna.FoodOrder[ItemType.Burger1]);
        RunUntil(() => anna.GetItems.Count == 1);
        Assert.Equal(1, anna.FoodOrder[ItemType.Burger1]);
        Assert.True(IsOrderShown);
        RunUntil(() => anna.GetItems.Count == 2);
        Assert.False(IsOrderShown);
    }

    [Fact]
    public void Nothing_is_sold_before_everybody_can_see_the_order()
    {
        Burgers.Fill(5);
        Customer anna = Guest.At(counter, burgers: 1);
        // Takes the balloon away although guest, food and cook are all ready, so that it alone can
        // hold up the sale.
        Singletons.orderBalloonManager.InActiveCustomerOrder(counter.ZoneIndex);
        StandAt(counter);

        GameLoop.RunSeconds(2);

        Assert.Empty(anna.GetItems);
    }

    [Fact]
    public void A_burger_for_a_guest_who_has_gone_home_goes_back_to_the_kitchen()
    {
        // Noted before the burger is laid out, so that the same number at the end proves it went
        // back to the pool.
        int used = Singletons.objectPoolManager.UsedCount(ItemType.Burger1);
        Burgers.Fill(1);
        Customer anna = Guest.At(counter, burgers: 1);
        StandAt(counter);
        RunUntil(() => Burgers.Count == 0);

        // At this moment the burger belongs neither to the counter nor to Anna, and somebody still
        // has to give it back.
        anna.GoHome();
        GameLoop.RunSeconds(1);

        Assert.Empty(anna.GetItems);
        Assert.Equal(used, Singletons.objectPoolManager.UsedCount(ItemType.Burger1));
    }

    [Fact]
    public void A_counter_that_closes_gives_all_its_food_back()
    {
        int used = Singletons.objectPoolManager.UsedCount(ItemType.Burger1);
        Burgers.Fill(10);
        Carry(ItemType.Burger1, 1);
        StandAt(counter.counterStorage);
        // Waits for a burger on its way, so that closing has to deal with the ten that lie there
        // and with one that has not landed.
        RunUntil(() => Burgers.Coming.Count > 0);

        counter.Object.Active = false;
        GameLoop.RunSeconds(1);

        Assert.Equal(used, Singletons.objectPoolManager.UsedCount(ItemType.Burger1));
        Assert.True(Burgers.HasRoom);
    }

    [Fact]
    public void Whoever_closed_while_a_burger_flew_serves_everybody_after_opening_again()
    {
        Burgers.Fill(1);
        Guest.At(counter, burgers: 1);
        StandAt(counter);
        RunUntil(() => Burgers.Count == 0);
        counter.Object.Active = false;
        // Pool and line are emptied by hand while the counter is closed. Anything it still
        // remembered of the interrupted sale would keep Ben from being served.
        Singletons.objectPoolManager.PushAll();
        counter.Line.Members.Clear();

        counter.Object.Active = true;
        Burgers.Fill(1);
        Customer ben = Guest.At(counter, burgers: 1);
        GameLoop.RunSeconds(2);

        Assert.True(ben.HasPaid());
    }

    /// <summary>
    /// 13 * 1.5 = 19.5 is rounded up to 20, while 10 * 1.2 must stay 12 although 1.2 has no exact
    /// binary form. The last price is too large for an int and not exact as a float, so it must not
    /// pass through either.
    /// </summary>
    [Theory]
    [InlineData(13, 1.5f, 20)]
    [InlineData(13, 1, 13)]
    [InlineData(10, 1.2f, 12)]
    [InlineData(3_000_000_001, 1, 3_000_000_001)]
    public void Boosted_prices_are_whole_notes(long price, float boost, long paid) => Assert.Equal(paid, Prices.Boosted(price, boost));

    bool IsOrderShown => Singletons.orderBalloonManager.IsActiveCustomerOrderBalloon(counter.ZoneIndex);
}
