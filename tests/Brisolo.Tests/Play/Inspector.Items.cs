/*
 * Works out anew at each look who owns which item. Holders of items are passed to Note, which
 * fills owners and blames a second owner; NoteBoxes and NoteSelfService add theirs to the same
 * dictionary. The search for ownerless items has to come after them all, or things held by a later
 * holder would seem lost. Last, the items seen are counted against the object pool.
 */
namespace Brisolo.Tests.Play;

/// <summary>Every item belongs to exactly one thing or person, and is where they are, unless it flies.</summary>
sealed partial class Inspector
{
    readonly Dictionary<Item, Component> owners = [];

    void LookAtItems(List<Item> items, List<Customer> guests)
    {
        // Without this, an item handed from a machine to a worker since the last look would seem
        // to have two owners.
        owners.Clear();
        foreach (CoffeeMachine machine in Game.ZoneCoffeeMachines.SelectMany(static zone => zone))
            Note(machine, machine.Ingredients);
        foreach (MoneyArea pile in Game.ZoneMoneyAreas.SelectMany(static zone => zone))
            Note(pile, pile.Money);
        foreach (Counter counter in Counters)
            Note(counter, counter.GetFoodList.Values.SelectMany(static stack => stack.Items));
        foreach (ShowCase display in Game.CurStage.StageObjects[0].showCases)
            Note(display, display.Stack.Items);
        foreach (CustomerVVIP guest in Scenes.FindAll<CustomerVVIP>())
            Note(guest, guest.GetItems);
        foreach (PackageItem box in items.OfType<PackageItem>())
            Note(box, box.items.OfType<Item>());
        NoteBoxes();
        NoteSelfService();
        foreach (Table table in Tables)
            Note(table, table.GetItems.Values.SelectMany(static stack => stack.Items));
        foreach (Customer guest in guests)
            Note(guest, guest.GetItems.Concat(HeapsOf(guest)));
        foreach (Worker worker in Workers)
            Note(worker, worker.GetItems);
        Note(Game.CurStage.Player, Game.CurStage.Player.GetItems);

        foreach (Item item in items)
        {
            // SpeedOf knows no earlier place for an item it meets for the first time and gives 0
            // even in flight; the 0.2 seconds leave time for a later look to see it move.
            if (!owners.ContainsKey(item) && OwnerByPlace(item) == null && SpeedOf(item) == 0)
                Blame(item, "lies about and belongs to nobody", after: 0.2f);
        }

        foreach ((ItemType kind, int count) in items.Where(static item => item is not Goods).CountBy(static item => item.itemType))
        {
            // This goes through Write and not Blame, so a mismatch is noted again at each look
            // while it lasts.
            int used = Singletons.objectPoolManager.UsedCount(kind);
            if (used != count)
                Write($"{used} {kind} are in use, but {count} can be seen");
        }
    }

    void Note(Component owner, IEnumerable<Item> items)
    {
        foreach (Item item in items)
        {
            // The first owner noted stays, so the order of the calls to Note decides which name
            // comes first in the message.
            if (!owners.TryAdd(item, owner))
                Blame(item, $"belongs to {owners[item].Object.Name} and to {owner.Object.Name}");
            if (!item.Object.ActiveInHierarchy)
                Blame(owner, "has something that is not there");
            else if (!item.Object.IsWithin(owner.Object))
                Blame(item, $"is not where {owner.Object.Name} is");
        }
    }

    /// <summary>Cups stand on a table until somebody takes them. A customer eats from his hands, and takes food home on a tray.</summary>
    static Component? OwnerByPlace(Item item) => item.Object.Parent is { } place ? (Component?)place.Get<Table>() ?? place.GetInParents<Customer>() : null;
}
