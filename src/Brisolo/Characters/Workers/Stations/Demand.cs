namespace Brisolo;

/// <summary>What the stations of <see cref="Workplaces.Storages"/> need.</summary>
static class Demand
{
    /// <summary>The station with the lowest stock of a kind that has room, and as a rule that nobody else is filling or about to.</summary>
    internal static IStorageStation? Neediest(ItemType kind, bool evenIfReserved = false)
    {
        (IStorageStation? Station, int Score) best = (null, int.MaxValue);
        int? atCounter = null;
        foreach (StorageRow row in Workplaces.Storages)
        {
            (IStorageStation? station, int score) = Neediest(row, kind, evenIfReserved);
            atCounter ??= score;    // the counters are the first row
            if (row.YieldsToCounters && score >= atCounter)
                continue;
            if (station != null && (score < best.Score || (score == best.Score && row.SharesTies && Dice.Range(0, 2) == 0)))
                best = (station, score);
        }

        return best.Station;
    }

    /// <summary>The stock at the first station of a zone that takes the kind; null when none does.</summary>
    internal static int? StockIn(int zone, ItemType kind)
    {
        foreach (StorageRow row in Workplaces.Storages)
        {
            foreach ((IStorageStation station, int itsZone) in row.Stations.Built())
            {
                if (itsZone == zone && station.StackOf(kind) is { } stack)
                    return stack.Count;
            }
        }

        return null;
    }

    /// <summary>How many more of a kind all stations together can take.</summary>
    internal static int Room(ItemType kind)
    {
        int room = 0;
        foreach (StorageRow row in Workplaces.Storages)
        {
            foreach ((IStorageStation station, _) in row.Stations.Built())
                room += station.StackOf(kind)?.RoomFor(kind) ?? 0;
        }

        return room;
    }

    /// <summary>The same, less what workers are bringing already.</summary>
    internal static int Unmet(ItemType kind)
    {
        int room = Room(kind);
        foreach (Worker worker in gameManager.CurStage.WorkersAtWork)
            room -= worker.GetItems.CountOf(kind) + worker.Hands.CountComing(kind);
        return room;
    }

    static (IStorageStation? Station, int Score) Neediest(StorageRow row, ItemType kind, bool evenIfReserved)
    {
        (IStorageStation? Station, int Score) best = (null, int.MaxValue);
        foreach ((IStorageStation station, _) in row.Stations.Built())
        {
            if (station.StackOf(kind) is not { HasRoom: true, Claim.IsBusy: false } stack || (stack.Claim.Owner != null && !evenIfReserved))
                continue;
            if (stack.Count + station.Backlog < best.Score)
                best = (station, stack.Count + station.Backlog);
        }

        return best;
    }
}
