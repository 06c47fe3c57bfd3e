using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// What somebody carries: foods, or cups, or one kind of box, never mixed. How it is piled up is in Hands.Layout.cs.
/// </summary>
public sealed partial class Hands(ICarrier carrier) : Taker, IGiver
{
    const int MostCups = 200;       // more than a party leaves; the pile looks no higher with more

    /// <summary>Something has landed or was taken off.</summary>
    public event Action? Changed;

    public List<Item> Items { get; } = new(50);

    /// <summary>Whatever does not stand on the tray begins here.</summary>
    public SceneObject Place { get; } = new("Hands", carrier.Object) { LocalPosition = People.HandsAhead };

    /// <summary>With what is still in the air: that belongs to the carrier from the moment it sets off.</summary>
    public int Count => Items.Count + Coming.Count;

    public int Room => carrier.MaxCount - Count;

    /// <summary>The item that tells what sort of load this is; null with empty hands.</summary>
    public Item? Lowest => Items.Count > 0 ? Items[0] : Coming.Count > 0 ? Coming[0] : null;

    /// <summary>Whether an item of that kind may lie with what is carried, room or not.</summary>
    public bool GoesWith(ItemType kind) => Lowest is not { } lowest || lowest.itemType == kind || (lowest.itemType.IsFood() && kind.IsFood());

    // Cups are no burden: whoever clears a table takes all of them.
    public override int RoomFor(ItemType kind) => !GoesWith(kind) ? 0 : kind == ItemType.EmptyCup ? int.MaxValue : Room;

    /// <summary>The uppermost item of a kind, or null.</summary>
    public Item? TopOf(ItemType kind)
    {
        for (int i = Items.Count - 1; i >= 0; i--)
        {
            if (Items[i].itemType == kind)
                return Items[i];
        }

        return null;
    }

    /// <summary>Puts an item on top without a flight.</summary>
    public void Put(Item item)
    {
        // Whoever is left beside a table clears it for hours.
        if (item.itemType == ItemType.EmptyCup && Items.Count >= MostCups)
        {
            item.PutAway();
            return;
        }

        Items.Add(item);
        Lay(Items.Count - 1);
        item.Bounce();
        Settle();
    }

    /// <summary>Whatever stood on the item comes down.</summary>
    public void Release(Item item)
    {
        if (!Items.Remove(item))
            return;
        item.LetGo();
        for (int i = 0; i < Items.Count; i++)
        {
            if (Items[i].Object.Parent == item.Object)
                Lay(i);
        }

        Settle();
    }

    /// <summary>Gives everything back to the pools, also what is still in the air.</summary>
    public void Empty()
    {
        PutAwayComing();
        if (Items.Count == 0)
            return;

        // From the top down, or an item would take along those that hang on it.
        for (int i = Items.Count - 1; i >= 0; i--)
            Items[i].OrNull()?.PutAway();
        Items.Clear();
        Settle();
    }

    protected override void Receive(Item item) => Put(item);

    void Settle()
    {
        Arrange();
        Changed?.Invoke();
    }
}
