/*
 * Yields the errands by which the plain player handles a phone order. Serve fetches wanted food
 * from the shelves and then carries it to the customer, while TakeReward claims the pay once
 * nothing is wanted any more. Both are iterators, so a check placed after an errand sees the state
 * left when the next one is asked for.
 */
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What the plain player does about phone orders.</summary>
static class PhoneOrderChores
{
    const float SecondsAtMachine = 6;       // the workers take from it, too

    static PhoneOrderManager Manager => phoneOrderManager;

    static Player Player => gameManager.CurStage.Player;

    /// <summary>The time runs, so he fills his hands with what is wanted before he walks over.</summary>
    internal static IEnumerable<Errand> Serve(Habits habits)
    {
        if (Manager.Waiting?.PhoneOrder is not { } order)
            yield break;
        FoodStack[] wanted = [.. order.Heaps.Values.Where(static heap => heap.HasRoom)];
        // Sorting reads the whole query before the first shelf comes out, so hands and heaps are
        // checked once, before any fetching. A heap with room for 8 gets shelves while he carries
        // 3, but none when he carries 8.
        IEnumerable<Shelf> givers =
            from heap in wanted
            where heap.RoomFor(heap.ItemType) > Player.CountOf(heap.ItemType) && Player.Hands.RoomFor(heap.ItemType) > 0
            from giver in Hauling.PickupZones()
            where giver.Item == heap.ItemType
            orderby giver.Count() descending
            select giver;
        foreach (Shelf giver in givers)
            yield return new Errand($"fetch {giver.Item}", giver.Place)
            { IsDone = () => Player.Hands.RoomFor(giver.Item) <= 0 || !order.IsOpen, Patience = SecondsAtMachine };
        if (CarriesSome())
            yield return new Errand("serve", order.Object) { IsDone = () => !order.IsOpen || !CarriesSome() };

        bool CarriesSome() => Array.Exists(wanted, static heap => heap.HasRoom && Player.CountOf(heap.ItemType) > 0);
    }

    internal static IEnumerable<Errand> TakeReward(Habits habits)
    {
        // Waiting is tested first because an absent order also counts as complete: All is true
        // when there is nothing to count.
        if (Manager.Waiting != null && Manager.IsCompleteOrderItems())
            yield return new Errand("be paid for the order")
            { Buttons = ["PhoneOrderButton", "OrderGetButton"], IsDone = static () => Manager.Waiting == null };
    }
}
