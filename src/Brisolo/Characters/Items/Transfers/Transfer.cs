namespace Brisolo;

/// <summary>
/// The one way in which items change hands. An item leaves its giver and reserves its room at the taker in the same
/// step, so a routine may be cut off at any await and nothing is lost or doubled.
/// </summary>
public static class Transfer
{
    /// <summary>The uppermost item for which the taker has room, or null.</summary>
    public static Item? Next(IGiver from, Taker to)
    {
        for (int i = from.Items.Count - 1; i >= 0; i--)
        {
            if (to.RoomFor(from.Items[i].itemType) > 0)
                return from.Items[i];
        }

        return null;
    }

    /// <summary>Sends that next item off. False when there is none.</summary>
    public static bool One(IGiver from, Taker to, float seconds = Item.FlightSeconds, Action<Item>? landed = null)
    {
        if (Next(from, to) is not { } item)
            return false;
        from.Release(item);
        to.Catch(item, seconds, landed);
        return true;
    }

    /// <summary>Sends items off to the beat, until the giver has nothing left for which the taker has room.</summary>
    public static async Steps All(IGiver from, Taker to, ItemRun run, float seconds = Item.FlightSeconds)
    {
        while (One(from, to, seconds))
        {
            run.Knock();
            while (!run.IsDue())
                await Wait.NextFrame;
        }
    }
}
