/*
 * Lets guests cause trouble, by a call in the line or a nap at a table, and checks the timers,
 * what is held up meanwhile and what the cook earns by ending it. The constructor opens a
 * restaurant and listens for quests and earnings. Provoke then keeps a trouble due while SellUntil
 * serves guests, until one of them has begun it. The tests end it in their own ways or let the
 * other kind come due meanwhile.
 */
using Brisolo.Tests.Play;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Customers;

public sealed class TroubleTests
{
    const long Reward = 700;

    readonly List<ERollingQuestType> quests = [];
    readonly Inspector inspector;
    long rewards;

    /// <summary>
    /// xUnit makes a new instance for each case, so quests and rewards start empty each time.
    /// </summary>
    public TroubleTests()
    {
        Open();
        Game.WaitCounterTroubleGuide = Game.TableSleepTroubleGuide = true;
        RollingQuestEventTrigger.Occurred += (quest, _) => quests.Add(quest);
        // Adds up only what is earned for ending a trouble; the sales that go on meanwhile have
        // other reasons and count as 0.
        AnalyticsHelper.Earned += (reason, amount) => rewards += reason.EndsWith("Trouble_Customer", StringComparison.Ordinal) ? amount : 0;
        inspector = Inspector.Hire();
    }

    static GameManager Game => Singletons.gameManager;

    static TroubleManager Troubles => Singletons.troubleManager;

    static Counter Counter => Game.ZoneCounters[0][0];

    [Fact]
    public void The_timers_count_service_only_once_a_star_level_has_brought_troubles()
    {
        GameLoop.RunSeconds(2);
        // The first number is the time counted so far, the second the limit at which a trouble is
        // due.
        Assert.Equal([0, 0], Troubles.Calls.Timer);

        Troubles.AppearTrouble(isLoadReward: true);
        Troubles.TableSleepTroubleInit(1, offset: -1);
        GameLoop.RunSeconds(2);
        // After two seconds the first number has risen to 2, while the limit is still 0 after a
        // start with isLoadReward: true.
        Assert.Equal((2, 0), (MathF.Round(Troubles.Calls.Timer[0]), Troubles.Calls.Timer[1]));
        Assert.Equal([2, 0], Troubles.Naps.Timer.Select(static seconds => MathF.Round(seconds)));

        // Without isLoadReward the limits are set: 360 seconds for calls and 480 for naps.
        Troubles.AppearTrouble(isLoadReward: false);
        Assert.Equal((360, 480), (Troubles.Calls.Timer[1], Troubles.Naps.Timer[1]));
    }

    [Fact]
    public void A_caller_holds_up_those_behind_him_until_the_cook_has_stood_still_beside_him()
    {
        Customer caller = Provoke(Troubles.Calls);
        Vector3 place = caller.Object.Position;
        // Waits until the caller heads the line and the last guest behind him has lost patience.
        // He must not have moved or ordered by then.
        SellUntil(() => Counter.Line.Front == caller && Counter.Line.Members[^1].ThisAnimator.GetBool("Angry"));
        Assert.Equal(place, caller.Object.Position);
        Assert.Empty(caller.FoodOrder);
        Assert.InRange(Scenes.FindAll<ObjectGauge>().Single().Object.LocalScale.X, 0, 0.1f);    // a pixel of its canvas, in metres

        long before = Game.Money;
        // Stands beside him for 1.5 s, moves for an instant and stands for another 1.5 s. That is
        // about 3 s in all, yet the trouble must go on, because moving starts the count anew. Less
        // than one more second of standing then has to end it.
        Cook.ThisAgent.Warp(place + new Vector3(0.8f, 0, 0));
        GameLoop.RunSeconds(1.5f);
        PushStick(0.2f, 0, seconds: 0.05f);
        GameLoop.RunSeconds(1.5f);
        Assert.True(caller.IsTrouble);

        RunUntil(() => !caller.IsTrouble, seconds: 1);
        Assert.Equal(Reward, Game.Money - before);
        Assert.Equal([ERollingQuestType.TROUBLE_CALL], quests);
        RunUntil(() => caller.FoodOrder.Count > 0);
        GameLoop.RunSeconds(2);
        // The line has closed up again behind him: the next guest is back at the usual distance.
        Assert.InRange(Vector3.Distance(caller.Object.Position, Counter.Line.Members[1].Object.Position), 1, 1.5f);
        Assert.Empty(inspector.Faults);
    }

    [Theory]
    [InlineData("woken", Reward)]
    [InlineData("left alone", 0)]
    [InlineData("put away", 0)]
    public void A_sleeper_keeps_his_table_from_being_cleared_until_he_is_gone(string how, long paid)
    {
        Customer sleeper = Provoke(Troubles.Naps);
        Table table = sleeper.TargetTable!;
        Assert.False(table.NeedsCleaning);

        // One metre from the sleeper, on the side away from his table.
        if (how == "woken")
            Cook.ThisAgent.Warp(sleeper.Object.Position + Vector3.Normalize(sleeper.Object.Position - table.Object.Position));
        else if (how == "put away")
            sleeper.GoHome();
        // A sleeper who is left alone wakes by himself after about a minute, hence 61 seconds; the
        // other two ways must work within 3.
        RunUntil(() => Troubles.Running == null, seconds: how == "left alone" ? 61 : 3);

        Assert.Equal((paid, false), (rewards, table.customerSleep));
        // The timer of naps has started again from 0 with the end of this one.
        Assert.InRange(Troubles.Naps.Timer[0], 0, 1);
        RunUntil(() => !sleeper.Object.Active, seconds: 30);
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void While_somebody_sleeps_a_call_is_put_off_by_a_minute()
    {
        Provoke(Troubles.Naps);
        Troubles.Calls.MakeDue();
        // The call falls due at 360 but cannot start during the nap, so its timer is set back by
        // 60 to about 300. Dropping below 360 is the sign that this has happened.
        SellUntil(() => Troubles.Calls.Timer[0] < 360);

        Assert.Null(Troubles.Calls.Running);
        Assert.InRange(Troubles.Calls.Timer[0], 300, 360);
    }

    /// <summary>Serves on, with the trouble always due, until it has begun.</summary>
    internal static Customer Provoke(TroubleTimers kind)
    {
        Troubles.AppearTrouble(isLoadReward: true);
        SellUntil(() =>
        {
            // The condition acts as well as asks: as long as nothing runs, each check makes the
            // trouble due again, so that the next suitable guest can start it.
            if (kind.Running != null)
                return true;
            kind.MakeDue();
            return false;
        });
        return kind.Running!.Object.Get<Customer>()!;
    }

    static void SellUntil(Func<bool> holds)
    {
        // The restaurant is served from within the condition of RunUntil, at each check and before
        // holds is asked. A burger is put out only if the counter has none, and only once four
        // guests wait or a trouble is running; selling earlier would keep the line too short for a
        // call.
        StandAt(Counter);
        RunUntil(
            () =>
            {
                // Calls come only in a line that is long enough.
                if (Counter.Line.Members.Count(static guest => guest.ThisAnimator.GetBool("Wait")) >= 4 || Troubles.Running != null)
                    Counter.GetFoodList.Of(ItemType.Burger1)!.Fill(Counter.GetFoodList.HasFood ? 0 : 1);
                // Takes waste from the tables into a throwaway sink, so that guests go on finding
                // seats without the cook leaving the counter.
                foreach (Table table in Game.ZoneTables[0].Where(static table => table.NeedsCleaning))
                    Transfer.One(table, new Sink(table.Object));
                return holds();
            },
            seconds: 300);
    }
}
