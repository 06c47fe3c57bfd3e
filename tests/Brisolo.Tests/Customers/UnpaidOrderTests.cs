/*
 * Checks what a phone order pays when the game is left or killed before the reward is collected.
 * The constructor begins a game in a save folder of its own, furnishes it and gets the star level
 * out of the way. Each test then calls a customer, notes the money if it is to be compared, and
 * starts again from the same folder. Restoring runs over several frames, so the tests that compare
 * money wait for IsEndRestore first.
 */
using Brisolo.Tests.Save;
using Brisolo.Tests.Shop;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Customers;

/// <summary>Whoever leaves the game during a phone order.</summary>
public sealed class UnpaidOrderTests : IDisposable
{
    readonly SaveFolder folder = new();

    public UnpaidOrderTests()
    {
        Begin(folder.Path);
        Furnish();

        // The first restart brings a star level for what stands there.
        LeaveAndStart();
        // The window has to come and be closed here, or it would cover the screen in the middle of
        // a test.
        RunUntil(static () => Singletons.uiManager.Windows.IsOpen<StarLevelUpView>(), seconds: 10);
        Singletons.uiManager.Windows.CloseAll();
        RunUntil(static () => WindowStack.IsScreenFree, seconds: 10);
    }

    static GameManager Game => Singletons.gameManager;

    static PhoneOrderManager Phone => Singletons.phoneOrderManager;

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(OrderCustomerType.DeliveryCustomer, ERollingQuestType.DELIVERY, false, false)]
    [InlineData(OrderCustomerType.TableCustomer, ERollingQuestType.STREAMER, true, false)]
    [InlineData(OrderCustomerType.DeliveryCustomer, ERollingQuestType.DELIVERY, true, true)]
    public void A_complete_order_is_paid_once_however_the_game_ends(OrderCustomerType kind, ERollingQuestType quest, bool isKilled, bool isElsewhere)
    {
        PhoneOrderTests.Serve(PhoneOrderTests.Call(kind));
        long reward = Phone.Reward;
        if (isElsewhere)
            StageSwitch.Swap(1);
        RunFrames(1);
        // Read while the reward is still unpaid, so that the difference at the end is the reward
        // alone.
        long before = Game.Money;

        List<ERollingQuestType> quests = [];
        // The first start has to pay the order and the second must not pay it again: the money
        // grows by one reward and the quest is counted once.
        for (int start = 0; start < 2; start++)
        {
            if (isKilled)
                folder.KillAndStart();
            else
                LeaveAndStart();
            // Listens after the start but before the restore has run, since the payment is made on
            // the way.
            RollingQuestEventTrigger.Occurred += (done, _) => quests.Add(done);
            RunUntil(static () => Game.IsEndRestore, seconds: 10);
            RunFrames(1);
        }

        Assert.Equal(before + reward, Game.Money);
        Assert.Equal([quest], quests);
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(103, false)]
    public void The_question_on_leaving_says_that_an_unfinished_order_ends_and_then_it_pays_nothing(int burgers, bool ends)
    {
        // Ten burgers leave the order unfinished: the question warns of it and the reward is lost.
        // With 103 it is complete, so there is no warning and the reward comes after the restart.
        PhoneOrderTests.Serve(PhoneOrderTests.Call(OrderCustomerType.DeliveryCustomer), burgers);
        Singletons.uiManager.ClosePhoneOrderPopupUI();
        (long before, long reward) = (Game.Money, Phone.Reward);
        RunUntil(static () => WindowStack.IsScreenFree);

        Keys.Tap(Key.Escape);
        Assert.Equal(ends, Shopper.TextsOn("OrderEnds").Length > 0);

        LeaveAndStart();
        RunUntil(static () => Game.IsEndRestore, seconds: 10);
        RunFrames(1);
        Assert.Equal(before + (ends ? 0 : reward), Game.Money);
    }

    /// <summary>They call in turns, five minutes after the last order.</summary>
    [Fact]
    public void Whoever_plays_for_two_minutes_a_day_is_called_by_the_streamer_on_the_third()
    {
        PhoneOrderTests.Call(OrderCustomerType.DeliveryCustomer);
        for (int day = 0; day < 3; day++)
        {
            // Played time adds up over restarts. After one day it is 120 s and after two 240 s,
            // both short of the 300 s between orders, so nobody may have called; the third day
            // passes 300. On day 0 the delivery customer is still there, and because he had the
            // last turn the next is a TableCustomer.
            Assert.Null(day == 0 ? null : Phone.Customer);
            LeaveAndStart();
            Phone.Open(isLoadReward: true);
            GameLoop.RunSeconds(120);
        }

        Assert.IsType<TableCustomer>(Phone.Customer);
    }

    void LeaveAndStart()
    {
        GameLoop.Quit();
        Enter(folder.Path);
    }
}
