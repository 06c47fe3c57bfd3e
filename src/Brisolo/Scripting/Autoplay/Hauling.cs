/*
 * Turns shelves that give and shelves that take into errands, worked out lazily as the caller
 * enumerates. Deliver and Fetch both go through the takers in the order set by Neediest, so the
 * station with least comes first. The IsDone closures read live counts, so an errand ends when the
 * game changes, not when the list was made.
 */
namespace Brisolo.Scripting;

/// <summary>The chores that carry items from whatever gives them to whatever has least of them.</summary>
public static class Hauling
{
    const int LoadsInStock = 3;     // a station with that many needs no more

    static Player Player => gameManager.CurStage.Player;

    public static IEnumerable<Shelf> PickupZones() =>
        from zone in Places.Nearest<PickupZone>()
        select new Shelf(zone.Object, zone.Stack.ItemType, () => zone.Stack.Count);

    public static IEnumerable<Shelf> StorageZones() =>
        from zone in Places.Nearest<StorageZone>()
        from stack in zone.Stock.Values
        where stack.HasRoom
        select new Shelf(zone.Object, stack.ItemType, () => stack.Count);

    /// <summary>Empties his hands. What nobody wants goes into the bin.</summary>
    public static IEnumerable<Errand> Deliver(Habits habits)
    {
        if (Player.GetItems.Count == 0)
            yield break;
        foreach (Shelf taker in Neediest(habits).Where(static taker => Player.CountOf(taker.Item) > 0))
            yield return new Errand($"bring {taker.Item}", taker.Place) { IsDone = () => Player.CountOf(taker.Item) == 0 };
        // Bins come last, so a caller that takes the first usable errand gets here only when no
        // taker is left to try.
        foreach (TrashBox bin in Places.Nearest<TrashBox>())
            yield return new Errand("throw away", bin.Object) { IsDone = static () => Player.GetItems.Count == 0 };
    }

    /// <summary>
    /// With a MaxCount of 4, a taker holding 12 is passed over and one holding 11 is still served.
    /// </summary>
    public static IEnumerable<Errand> Fetch(Habits habits) =>
        from taker in Neediest(habits)
        where taker.Count() < LoadsInStock * Player.MaxCount
        from giver in habits.Givers.SelectMany(static shelves => shelves())
        where giver.Item == taker.Item && Player.Hands.RoomFor(giver.Item) > 0 && giver.Count() > 0
        select new Errand($"fetch {giver.Item}", giver.Place) { IsDone = () => Player.Hands.RoomFor(giver.Item) <= 0 || giver.Count() == 0 };

    static IEnumerable<Shelf> Neediest(Habits habits) =>
        habits.Takers.SelectMany(static shelves => shelves()).OrderBy(static taker => taker.Count());
}
