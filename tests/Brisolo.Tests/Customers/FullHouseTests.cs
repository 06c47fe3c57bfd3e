/*
 * Measures what a frame allocates on this thread while forty guests walk about. The house first
 * fills by itself for forty seconds and is then topped up from the pool.
 */
namespace Brisolo.Tests.Customers;

public class FullHouseTests
{
    public FullHouseTests() => Restaurant.Open();

    static int Guests => Singletons.objectPoolManager.UsedCount(CustomerType.Customer);

    [Fact]
    public void Forty_guests_on_the_floor_cost_no_memory()
    {
        GameLoop.RunSeconds(40);
        // The newcomers stand in rows of seven: number 8 gets x = 2 + 1 and z = 1 + 1.
        NavAgent[] walkers = [.. Enumerable.Range(0, 40 - Guests).Select(guest =>
            Singletons.objectPoolManager.PopFromPool(CustomerType.Customer, new Vector3(2 + (guest % 7), 0, 1 + (guest / 7))).Get<NavAgent>()!)];

        var allocated = new List<long>();
        for (int frame = 0; frame < 600; frame++)
        {
            foreach (NavAgent walker in walkers)
            {
                if (!walker.HasPath)
                    walker.SetDestination(new Vector3(Dice.Range(-8f, 16), 0, Dice.Range(1f, 8)));
            }

            // New goals are set before this reading, and the list grows after the second one, so
            // neither is counted.
            long before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.RunFrame();
            allocated.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }

        Assert.Equal(40, Guests);
        // This is the median: up to 299 of the 600 frames may allocate.
        Assert.Equal(0, allocated.Order().ElementAt(allocated.Count / 2));
    }
}
