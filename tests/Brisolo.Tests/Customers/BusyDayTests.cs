/*
 * Runs the first restaurant for thirty simulated minutes and looks for guests or goods that have
 * dropped out of the books. The cook goes from job to job, and after each stop every guest must be
 * in a line, on a chair or on his way. At the end the pools' counts are compared with what can be
 * found in the room. Errors logged after the opening are gathered by Note and fail the test.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Customers;

/// <summary>Half an hour in which somebody does everything there is to do, or nothing at all.</summary>
public sealed class BusyDayTests : IDisposable
{
    const int Minutes = 30;
    const float SecondsPerJob = 2.5f;

    readonly List<string> faults = [];

    public BusyDayTests()
    {
        Log.Written += Note;
        Open();
        faults.Clear();     // the marks of the start are written as errors
    }

    static GameManager Game => Singletons.gameManager;

    static Counter Counter => Game.ZoneCounters[0][0];

    static IEnumerable<Table> Tables => Game.ZoneTables[0].Where(table => table.Object.ActiveInHierarchy);

    static int Guests => Singletons.objectPoolManager.UsedCount(CustomerType.Customer);

    public void Dispose() => Log.Written -= Note;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_and_nothing_gets_lost(bool isCookBusy)
    {
        // The round is laid out once, before time passes, so a table that becomes active later is
        // not visited. The idle cook has a single stop and just stands there.
        Component[] jobs = isCookBusy ? [.. RoundOfJobs()] : [Game.ZoneMoneyAreas[0][0]];
        int mostGuests = 0;
        // Time is compared only between rounds, so the last round is finished even if it passes
        // the half hour.
        for (float passed = 0; passed < Minutes * 60;)
        {
            foreach (Component job in jobs)
            {
                StandAt(job);
                GameLoop.RunSeconds(SecondsPerJob);
                passed += SecondsPerJob;
                AssertEverybodyIsSomewhere();
                mostGuests = Math.Max(mostGuests, Guests);
            }
        }

        AssertEverythingBelongsToSomebody();
        Assert.Empty(faults);
        // The lower bound shows that guests came at all, the upper one that they do not pile up.
        Assert.InRange(mostGuests, 5, 20);
    }

    /// <summary>
    /// The order follows the goods: fetch, bring, sell, take the money, then clear each table. With
    /// two tables that is 4 + 2 * 3 = 10 stops, or 25 seconds a round.
    /// </summary>
    static IEnumerable<Component> RoundOfJobs() =>
    [
        Game.ZoneCoffeeMachines[0][0],
        Counter.counterStorage,
        Counter,
        Counter.moneyArea,
        .. Tables.SelectMany(table => new Component[] { table, Game.ZoneTrashBox[0][0], table.moneyArea }),
    ];

    /// <summary>Every guest stands in one line, has a chair, or is on his way.</summary>
    static void AssertEverybodyIsSomewhere()
    {
        foreach (Customer guest in Scenes.FindAll<Customer>())
        {
            // Lines are counted over the counters of all zones, so a guest left behind in an old
            // line, or entered in two, is noticed.
            int lines = Game.ZoneCounters.Sum(zone => zone.Count(counter => counter.Line.Members.Contains(guest)));
            Assert.Equal(guest.Line == null ? 0 : 1, lines);
            Assert.True(lines == 1 || guest.chairIndex >= 0 || guest.navAgent.HasPath, $"{guest.Object.Position}");
        }
    }

    /// <summary>What the pools have given out lies at a station, on a table, or in somebody's hands.</summary>
    static void AssertEverythingBelongsToSomebody()
    {
        ObjectPoolManager pools = Singletons.objectPoolManager;
        StandAt(Game.ZoneMoneyAreas[0][0]);
        // The count starts only when each active table has room again, with the cook parked away
        // from the food.
        RunUntil(() => Tables.All(table => table.customerList.Count < table.chairs.Length), seconds: 30);
        GameLoop.RunSeconds(1);

        int burgers = Game.ZoneCoffeeMachines[0].Sum(machine => machine.Ingredients.Count)
            + Counter.GetFoodList.Values.Sum(stack => stack.Count)
            + Cook.CountOf(ItemType.Burger1)
            + Scenes.FindAll<Customer>().Sum(guest => guest.GetItems.Count)
            + Tables.Sum(table => table.GetItems.Values.Sum(pile => pile.Count));
        Assert.Equal(burgers, pools.UsedCount(ItemType.Burger1));
        Assert.Equal(Tables.Sum(table => table.cupCount) + Cook.CountOf(ItemType.EmptyCup), pools.UsedCount(ItemType.EmptyCup));
    }

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            faults.Add(text);
    }
}
