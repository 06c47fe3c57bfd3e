namespace Brisolo;

/// <summary>
/// Anything that items fly to: hands, a stack, a bin. An item keeps its room here from the moment it sets off, and is
/// counted nowhere else. When its flight is cut off, the room is free again.
/// </summary>
public abstract class Taker
{
    readonly List<Item> coming = new(16);

    /// <summary>What is in the air, in the order in which it set off.</summary>
    public IReadOnlyList<Item> Coming => coming;

    /// <summary>How many more of a kind may set off.</summary>
    public abstract int RoomFor(ItemType kind);

    public int CountComing(ItemType kind) => coming.CountOf(kind);

    /// <summary>Lets an item fly here that nobody holds, room or not. Between two holders use <see cref="Transfer"/>.</summary>
    public void Catch(Item item, float seconds = Item.FlightSeconds, Action<Item>? landed = null)
    {
        item.FlyTo(this, Aim(item), seconds, landed);
        coming.Add(item);
    }

    /// <summary>Lets an item fly here that comes into the world at that place.</summary>
    public void CatchNew(ItemType kind, Vector3 from)
    {
        Item item = objectPoolManager.PopFromPool(kind).Get<Item>()!;
        item.LetGo();
        item.Object.Position = from;
        Catch(item);
    }

    internal void Land(Item item)
    {
        Forget(item);
        Receive(item);
    }

    internal void Forget(Item item) => coming.Remove(item);

    /// <summary>Where the next item lands, above all that are <see cref="Coming"/>.</summary>
    protected abstract Landing Aim(Item item);

    protected abstract void Receive(Item item);

    protected void PutAwayComing()
    {
        while (coming is [.., var item])
        {
            Forget(item);
            item.PutAway();
        }
    }
}
