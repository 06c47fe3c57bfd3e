/*
 * Covers the showcase that appears when the counter reaches grade 2, and the guest of honour who
 * appears when a restaurant's progress reaches 100. The showcase tests let it fill itself, sell
 * from it and compare its own money and stock with the counter's. Both parts also switch
 * restaurants, to see what is kept and what goes back to the pool.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Play;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

/// <summary>What a restaurant gets without a pad: the showcase beside its best counter, and the guest of honour.</summary>
public sealed class ShowCaseTests
{
    const int Cafe = 2;

    static GameManager Game => Singletons.gameManager;

    static Counter Counter => Game.ZoneCounters[0][0];

    static ShowCase Display => Game.CurStage.StageObjects[0].showCases[0];

    [Fact]
    public void Beside_the_best_counter_the_cook_sells_from_a_showcase_whose_money_and_dishes_are_kept()
    {
        EnterStage(Cafe);
        Singletons.customerSpawner.SpawnStop();
        BuildFirst(7);
        Assert.False(Display.IsLive);

        Counter.node.SetGrade(2);
        RunUntil(() => Display.Stack.Count == 5, seconds: 30);
        Inspector inspector = Inspector.Hire();
        // This guest wants the second dish, so the cook at the showcase must not hand him anything
        // from it.
        Customer other = Guest.At(Counter, 1, Counter.ItemTypes[1]);
        StandAt(Display);
        GameLoop.RunSeconds(1);
        Assert.Empty(other.GetItems);

        other.GoHome();
        Customer guest = Guest.At(Counter, 3, Counter.ItemTypes[0]);
        // PlaceOrder fills in an order of its own, which is then replaced by three of the first
        // dish. The price is read last, so that it belongs to the new order.
        guest.Order.PlaceOrder(guest.Type, 0);
        guest.FoodOrder.Clear();
        guest.FoodOrder[Counter.ItemTypes[0]] = 3;
        int price = (int)guest.FoodPrice;
        RunUntil(() => guest.chairIndex >= 0);
        // Five dishes less three leave two, and all the money lies at the showcase, none at the
        // counter.
        Assert.Equal((3, 2, price, 0), (guest.GetItems.Count, Display.Stack.Count, Display.moneyArea.MoneyCountForData, Counter.moneyArea.MoneyCountForData));
        Assert.Empty(inspector.Faults);

        StageSwitch.Swap(0);
        StageSwitch.Swap(Cafe);
        Assert.Equal((price, 2), (Display.moneyArea.MoneyCountForData, Display.Stack.Count));
    }

    [Fact]
    public void The_plain_player_sells_from_the_showcase_when_the_counter_has_run_out()
    {
        EnterStage(Cafe);
        BuildFirst(7);
        Counter.node.SetGrade(2);
        // With no pointers and a single chore left, the player can earn this money in no other way
        // than by selling from the showcase.
        var cook = new PlainPlayer(
            Habits.Plain with { Pointers = [], Chores = [.. Habits.Plain.Chores.Where(static chore => chore == Serving.SellFromShowCase)] });

        cook.PlayUntil(() => Display.moneyArea.MoneyCountForData > 0, seconds: 90);
    }

    [Fact]
    public void The_guest_of_honour_comes_to_a_finished_restaurant_and_takes_no_dish_along_when_it_is_left()
    {
        Begin();
        Game.StageProgress = 99;
        RunFrames(5);
        Assert.Empty(Scenes.FindAll<CustomerVVIP>());

        Game.StageProgress = 100;
        RunFrames(5);
        Assert.Equal(Counter.ItemTypes, Assert.Single(Scenes.FindAll<CustomerVVIP>()).GetItems.Select(static dish => dish.itemType));

        StageSwitch.Swap(1);
        // Not one burger may remain in use, neither in the guest's hands nor elsewhere in the
        // restaurant that was left.
        Assert.Equal(0, Singletons.objectPoolManager.UsedCount(ItemType.Burger1));
    }
}
