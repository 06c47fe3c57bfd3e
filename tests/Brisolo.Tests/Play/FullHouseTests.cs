/*
 * Measures how much memory the game allocates per frame in a crowded house, once while guests are
 * served and once while all of them wait. The constructor builds the house and fills it before
 * each test, so that the building itself is not measured. LookAfterEverything stands in for the
 * staff: called every five seconds it keeps guests moving, and left out it brings the house to a
 * standstill. BytesOfFrames does the measuring for both tests.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>Both halves of the house are open and full. Cashiers sell, and somebody else cooks, cleans and counts the money.</summary>
public class FullHouseTests
{
    const int Guests = 40;
    const int SecondsWatched = 60;
    const int SecondsUntilAllWait = 180;      // the counters are empty, and all tables dirty
    const int SecondsBetweenRounds = 5;

    /// <summary>
    /// A price of no money, with which a pad is paid as soon as it is set.
    /// </summary>
    static readonly Dictionary<ItemType, int> Nothing = new() { [ItemType.Money] = 0 };

    public FullHouseTests()
    {
        Open();
        BuildEverything();
        // Guests come only while there is food and a clean table, so each round of five seconds
        // looks after both. After 600 seconds the test gives up.
        for (int seconds = 0; GuestsHere < Guests; seconds += SecondsBetweenRounds)
        {
            Assert.True(seconds < 600, $"Only {GuestsHere} guests came.");
            LookAfterEverything();
            GameLoop.RunSeconds(SecondsBetweenRounds);
        }
    }

    static GameManager Game => Singletons.gameManager;

    static int GuestsHere => Singletons.objectPoolManager.UsedCount(CustomerType.Customer);

    /// <summary>Each order, walk and flight is a routine or a tween that is made for it.</summary>
    [Fact]
    public void Serving_forty_guests_allocates_less_than_a_kilobyte_a_frame()
    {
        List<long> bytes = [];
        for (int seconds = 0; seconds < SecondsWatched; seconds += SecondsBetweenRounds)
        {
            LookAfterEverything();
            bytes.AddRange(BytesOfFrames(SecondsBetweenRounds));
        }

        // A house that had emptied would allocate little and prove nothing, hence between 35 and
        // 80 guests must still be there.
        Assert.InRange(GuestsHere, Guests - 5, 2 * Guests);
        Assert.InRange(bytes.Average(), 0, 1024);
    }

    /// <summary>The hundredth is left for the game's own saves, and for what turns up by itself.</summary>
    [Fact]
    public void While_all_guests_wait_99_of_100_frames_allocate_nothing()
    {
        // Nobody looks after the house from here on: food runs out, dirt stays, and the guests
        // come to a halt.
        GameLoop.RunSeconds(SecondsUntilAllWait);

        List<long> bytes = BytesOfFrames(SecondsWatched);
        Assert.InRange(GuestsHere, Guests / 2, 2 * Guests);
        // The texts are put together only after the measuring, so they do not count as the game's
        // memory.
        string[] allocating =
            [.. bytes.Index().Where(static frame => frame.Item > 0).Select(static frame => $"{frame.Item} B in frame {frame.Index}")];
        Assert.True(
            allocating.Length <= bytes.Count / 100,
            $"{allocating.Length} of {bytes.Count} frames allocate: {string.Join(", ", allocating.Take(20))}");
    }

    static List<long> BytesOfFrames(int seconds)
    {
        var bytes = new List<long>();
        for (int frame = 0; frame < seconds * Clock.FramesPerSecond; frame++)
        {
            // The counter belongs to the current thread, so work that the game did on another one
            // would not show up.
            long before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.RunFrame();
            // The difference is worked out before Add runs, and the next frame reads the counter
            // afresh, so the growth of this list is not counted.
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return bytes;
    }

    static void BuildEverything()
    {
        foreach (ExpandStageArea land in Game.ZoneExpandStageArea[0])
            Open(land);
        foreach (TableArea table in Game.ZoneTableAreas.SelectMany(static zone => zone))
            Open(table);
        // Other kinds of station are left out; only machines and counters are built here.
        foreach (Node station in Game.ZoneNodes.SelectMany(static zone => zone).Where(static slot => slot is CoffeeMachineNode or CounterNode))
        {
            station.Object.Active = true;
            station.Build(newGrade: 1);
        }

        // Guests come quickly and in large numbers, so that the house fills within the
        // constructor's limit.
        Game.CurStage.customerSpawnTime = 1;
        Game.CurStage.maxCustomerCount = 15;

        static void Open(BuildPad pad)
        {
            pad.Object.Active = true;
            pad.SetPrice(Nothing);
        }
    }

    static void LookAfterEverything()
    {
        // Food is filled up, dirt cleared and money taken away, so that neither guests nor piles
        // can bring the house to a stop.
        foreach (FoodStack food in Game.ZoneCounters.SelectMany(static zone => zone).SelectMany(static counter => counter.GetFoodList.Values))
            food.Fill(50);
        foreach (Table table in Game.ZoneTables.SelectMany(static zone => zone))
            table.SetGarbageCount(0);
        foreach (MoneyArea pile in Game.ZoneMoneyAreas.SelectMany(static zone => zone))
            pile.SetMoneyCount(0);
    }
}
