/*
 * Checks who sells at the counter's register, how fast, and where the money goes. The constructor
 * prepares a quiet restaurant with exactly ten burgers, no arriving guests and no running machine,
 * so a change in the stock can only come from a sale. Each test then places its own guest and lets
 * the cook, a hired worker or the cashier of grade 1 serve. The post's claim shows which of them
 * holds the register.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

public class SellerTests
{
    readonly Counter counter;

    public SellerTests()
    {
        Open("AB_DRAW=0");
        counter = Singletons.gameManager.ZoneCounters[0][0];
        Singletons.customerSpawner.SpawnStop();
        // This must come before the stock is filled, because PushAll takes pooled items back,
        // wherever they are.
        Singletons.objectPoolManager.PushAll();
        Singletons.gameManager.ZoneCoffeeMachines[0][0].Object.Active = false;
        counter.GetFoodList[EFoodType.Type1].Fill(10);
    }

    static Vector3 AwayFromAll => new(5, 0, 5);

    [Fact]
    public void A_burger_sold_is_paid_to_the_note()
    {
        GameManager game = Singletons.gameManager;
        // The cook starts out of reach, so nothing is sold or picked up before the price and his
        // money have been noted.
        Cook.ThisAgent.Warp(AwayFromAll);
        Customer anna = Guest.At(counter, burgers: 1);
        anna.Order.PlaceOrder(ECustomerType.Normal, zone: 0);
        long price = anna.FoodPrice;
        long before = game.Money;

        StandAt(counter);
        RunUntil(() => counter.moneyArea.MoneyCountForData > 0);
        Assert.Equal(price, counter.moneyArea.MoneyCountForData);

        StandAt(counter.moneyArea);
        RunUntil(() => counter.moneyArea.MoneyCountForData == 0);
        // The money area counts notes, the game counts money, hence the factor money_unit.
        Assert.Equal(before + (price * game.CurStageData!.money_unit), game.Money);
    }

    [Fact]
    public void The_cashier_takes_her_time_for_each_burger_and_waits_while_the_stock_is_filled()
    {
        counter.node.SetGrade(1);
        float seconds = counter.GetWorkerSellTimerLevel();
        Customer anna = Guest.At(counter, burgers: 2);

        // A tenth of a second before her time is up all ten burgers must still be there; the first
        // one follows within the next half second.
        GameLoop.RunSeconds(seconds - 0.1f);
        Assert.Equal(10, Burgers.Count);
        RunUntil(() => anna.GetItems.Count == 1, seconds: 0.5f);
        // Holding the stack's claim stands for somebody filling it. The second burger stays put
        // for three seconds and is sold only after the claim is disposed.
        Claim.Presence filling = Burgers.Claim.Begin(Cook);
        GameLoop.RunSeconds(3);
        Assert.Single(anna.GetItems);

        filling.Dispose();
        RunUntil(() => anna.HasPaid(), seconds: 0.5f);
        Assert.False(counter.workerAnimator.GetBool("Work"));
    }

    [Fact]
    public void A_vip_is_served_in_half_the_time() =>
        Assert.Equal(Measured.SecondsToSell(isVip: false) / 2, Measured.SecondsToSell(isVip: true), 0.02f);

    [Fact]
    public void With_a_cashier_the_cook_has_nothing_to_do_at_the_register()
    {
        StandAt(counter);
        GameLoop.RunSeconds(0.5f);
        Assert.True(counter.Post.Claim.IsPlayerHere);

        // The cook stays where he is, so only the new cashier can be the reason that his claim
        // ends.
        counter.node.SetGrade(1);
        Guest.At(counter, burgers: 1);
        GameLoop.RunSeconds(0.5f);

        Assert.False(counter.Post.Claim.IsPlayerHere);
        Assert.False(Cook.ThisAnimator!.GetBool("Work"));
        Assert.True(counter.sellBoardAnimator.GetBool("On"));
    }

    [Fact]
    public void A_worker_at_the_register_makes_way_for_the_cook()
    {
        Worker worker = Hire(1)[0];
        // Four burgers keep the sale going after the first one, so the cook arrives in the middle
        // of it.
        Customer anna = Guest.At(counter, burgers: 4);
        RunUntil(() => anna.GetItems.Count == 1, seconds: 15);
        Assert.True(counter.Post.Claim.IsWorkerHere);
        Assert.Equal(counter.sellBoard.Position, worker.Object.Position);

        StandAt(counter);
        RunUntil(() => anna.HasPaid(), seconds: 2);

        Assert.False(counter.Post.Claim.IsWorkerHere);
        // The worker must also be able to walk again, not merely have lost the claim.
        Assert.False(worker.ThisAgent.IsStopped);
    }

    [Fact]
    public void A_worker_at_the_register_finishes_before_a_new_cashier_begins()
    {
        Hire(1);
        Customer anna = Guest.At(counter, burgers: 4);
        RunUntil(() => anna.GetItems.Count == 1, seconds: 15);

        counter.node.SetGrade(1);
        RunUntil(() => !counter.Post.Claim.IsWorkerHere, seconds: 15);

        // Ten less Anna's four: the worker served the whole order before he let go of the
        // register.
        Assert.Equal(6, Burgers.Count);
    }

    FoodStack Burgers => counter.GetFoodList[EFoodType.Type1];
}
