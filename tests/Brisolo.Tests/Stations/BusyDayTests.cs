/*
 * Plays a long service and then takes stock: guests, burgers and cups that the pools count as used
 * must all be found somewhere in the restaurant. The constructor opens the restaurant, starts to
 * collect logged errors and offers two tables for nothing; Work leads the cook through one round.
 * Log.Written outlives the test, so Dispose has to take Listen off again.
 */
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

public sealed class BusyDayTests : IDisposable
{
    const float SecondsAtEachPlace = 1.5f;

    readonly List<string> errors = [];

    public BusyDayTests()
    {
        Open();
        // Follows Open, so only errors from here on are collected.
        Log.Written += Listen;
        for (int table = 0; table < 2; table++)
        {
            Game.ZoneTableAreas[0][table].Object.Active = true;
            Game.ZoneTableAreas[0][table].SetPrice(new Dictionary<ItemType, int> { [ItemType.Money] = 0 });
        }
    }

    static GameManager Game => Singletons.gameManager;

    static Counter Counter => Game.ZoneCounters[0][0];

    static ObjectPoolManager Pools => Singletons.objectPoolManager;

    public void Dispose() => Log.Written -= Listen;

    [Fact]
    public void After_hours_of_service_everything_still_belongs_to_somebody()
    {
        int meals = 0;
        // 90 rounds with 1.5 seconds at each of seven places are 945 seconds of standing.
        for (int round = 0; round < 90; round++)
        {
            // Counted before the round, because Work clears the tables. The total proves later
            // that guests really ate, without which the stocktaking would say little.
            meals += Game.ZoneTables[0].Count(table => table.cupCount > 0);
            Work();
        }

        Assert.True(meals > 10, $"Only {meals} tables had to be cleared.");
        // A minute without the cook's help lets moving things come to rest, since the sums below
        // know no burger in flight.
        GameLoop.RunSeconds(60);

        List<Customer> guests = Scenes.FindAll<Customer>();
        // The comparison >= binds tighter than !=, so this is an exclusive or: in the line, or on
        // a chair with an index from 0 up, but not both.
        Assert.All(guests, guest => Assert.True(Counter.Line.Members.Contains(guest) != guest.chairIndex >= 0, "He stands in the line and sits at a table, or neither."));
        Assert.Equal(guests.Count, Pools.UsedCount(CustomerType.Customer));
        // If the sum is smaller than the pool's count, a burger was lost without being given back;
        // if it is larger, one is listed in two places.
        Assert.Equal(
            Game.ZoneCoffeeMachines[0].Sum(machine => machine.Ingredients.Count)
                + Counter.GetFoodList[EFoodType.Type1].Count
                + Cook.CountOf(ItemType.Burger1)
                + guests.Sum(guest => guest.GetItems.Count)
                + Game.ZoneTables[0].Sum(table => table.GetItems.Values.Sum(pile => pile.Count)),
            Pools.UsedCount(ItemType.Burger1));
        Assert.Equal(Game.ZoneTables[0].Sum(table => table.cupCount) + Cook.CountOf(ItemType.EmptyCup), Pools.UsedCount(ItemType.EmptyCup));
        Assert.Empty(errors);
    }

    /// <summary>One round through the restaurant: cook, stock, sell, clear, throw away, take the money.</summary>
    static void Work()
    {
        // The order follows the goods: burgers from the machine to the storage before selling,
        // cups from the tables before the trash box.
        Component[] places =
        [
            Game.ZoneCoffeeMachines[0][0], Counter.counterStorage, Counter, Game.ZoneTables[0][0], Game.ZoneTables[0][1], Game.ZoneTrashBox[0][0], Counter.moneyArea,
        ];
        foreach (Component place in places)
        {
            StandAt(place);
            GameLoop.RunSeconds(SecondsAtEachPlace);
        }
    }

    void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            errors.Add(text);
    }
}
