using System.Diagnostics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>Both halves of the house are open and full. Cashiers sell, and somebody else cooks, cleans and counts the money.</summary>
public class FullHouseTests
{
    const int Guests = 40;
    const int Frames = 30 * Clock.FramesPerSecond;
    const int SecondsBetweenRounds = 5;

    static readonly Dictionary<ItemType, int> Nothing = new() { [ItemType.Money] = 0 };

    static GameManager Game => Singletons.gameManager;

    static int GuestsHere => Singletons.objectPoolManager.UsedCount(CustomerType.Customer);

    [Fact]
    public void A_frame_with_forty_guests_takes_less_than_a_millisecond_and_no_memory()
    {
        Open();
        BuildEverything();
        for (int seconds = 0; GuestsHere < Guests; seconds += SecondsBetweenRounds)
        {
            Assert.True(seconds < 600, $"Only {GuestsHere} guests came.");
            LookAfterEverything();
            GameLoop.RunSeconds(SecondsBetweenRounds);
        }

        var milliseconds = new List<double>();
        var bytes = new List<long>();
        for (int frame = 0; frame < Frames; frame++)
        {
            if (frame % (SecondsBetweenRounds * Clock.FramesPerSecond) == 0)
                LookAfterEverything();
            (long began, long allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            GameLoop.RunFrame();
            milliseconds.Add(Stopwatch.GetElapsedTime(began).TotalMilliseconds);
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
        }

        Assert.InRange(GuestsHere, Guests, 2 * Guests);
        Assert.InRange(Median(milliseconds), 0, 1);
        Assert.Equal(0, Median(bytes));
    }

    static void BuildEverything()
    {
        foreach (ExpandStageArea land in Game.ZoneExpandStageArea[0])
            Open(land);
        foreach (TableArea table in Game.ZoneTableAreas.SelectMany(static zone => zone))
            Open(table);
        foreach (Node station in Game.ZoneNodes.SelectMany(static zone => zone).Where(static slot => slot is CoffeeMachineNode or CounterNode))
        {
            station.Object.Active = true;
            station.Build(newGrade: 1);
        }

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
        foreach (FoodStack food in Game.ZoneCounters.SelectMany(static zone => zone).SelectMany(static counter => counter.GetFoodList.Values))
            food.Fill(50);
        foreach (Table table in Game.ZoneTables.SelectMany(static zone => zone))
            table.SetGarbageCount(0);
        foreach (MoneyArea pile in Game.ZoneMoneyAreas.SelectMany(static zone => zone))
            pile.SetMoneyCount(0);
    }

    static T Median<T>(List<T> values) => values.Order().ElementAt(values.Count / 2);
}
