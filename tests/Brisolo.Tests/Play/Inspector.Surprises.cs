/*
 * Looks for what a trouble or a phone order leaves behind at tables, lines, guests and balloons.
 * The checks on troubles compare with one troubled guest, the first one found. StaysOnPurpose and
 * HeapsOf serve the checks on guests and items, which would otherwise blame a sleeper or a caller
 * for staying.
 */
namespace Brisolo.Tests.Play;

/// <summary>Troubles and phone orders end, and leave nothing blocked or shown behind them.</summary>
sealed partial class Inspector
{
    const float LongestTrouble = 64;    // seconds
    const float LongestOrder = 302;

    static PhoneOrderManager Phone => Singletons.phoneOrderManager;

    /// <summary>He sleeps, or waits for what he ordered by phone.</summary>
    static bool StaysOnPurpose(Customer guest) =>
        guest.IsTrouble || (guest == Phone.Customer && (Phone.Waiting != null || Singletons.directionManager.IsDirecting));

    /// <summary>A streamer's heaps are her table's.</summary>
    static IEnumerable<Item> HeapsOf(Customer guest) =>
        guest is DeliveryCustomer rider ? rider.PhoneOrder.Heaps.Values.SelectMany(static heap => heap.Items) : [];

    void LookAtSurprises(List<Customer> guests)
    {
        Customer? troubled = guests.Find(static guest => guest.IsTrouble);
        // With the guest gone the delay is 0 and the fault is written at this look; while he is
        // there the trouble may last 64 seconds.
        if (Singletons.troubleManager.Running is { } trouble)
            Blame(trouble, troubled == null ? "is gone, and his trouble stays" : "stays in trouble", troubled == null ? 0 : LongestTrouble);
        // When nobody is in trouble the comparison is with null, so a table still marked
        // customerSleep is blamed.
        foreach (Table table in Tables.Where(table => table.customerSleep && troubled?.TargetTable != table))
            Blame(table, "is kept for a sleeper who is not there");
        foreach (Counter counter in Counters.Where(counter => counter.Line.Obstacle is { } obstacle && obstacle.Who != troubled))
            Blame(counter, "has its line held up by nobody");
        foreach (Customer guest in guests.Where(guest => guest.IsAnnoyed && troubled == null))
            Blame(guest, "is angry with nobody", after: 0.2f);

        if (Phone.Waiting is { } caller)
            Blame(caller, "waits for his order for ever", LongestOrder);
        if (Phone.Customer is { Object.Active: false })
            Blame(Phone, "waits for somebody who has gone");
        // One special balloon has to be shown while a caller waits, and none otherwise; two for
        // one caller are a fault as well.
        if (Balloons.SpecialOrders.Count(static balloon => balloon.IsShown) != (Phone.Waiting == null ? 0 : 1))
            Blame(Phone, "and its balloons do not agree");
    }
}
