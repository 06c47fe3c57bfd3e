namespace Brisolo;

/// <summary>Where a worker with nothing to do waits: a few steps from the others, and from where they have to go.</summary>
static class RestingPlace
{
    const float Elbowroom = 1.3f;           // metres, as all of these
    const float EnoughRoom = 2.2f;
    const float LongestStroll = 4.5f;
    const float Stride = 1.5f;
    const float StrollCost = 0.1f;          // of room, for each metre that he has to go
    const int Directions = 10;

    /// <summary>He stands at another worker's elbow, or where work is done.</summary>
    internal static bool IsTaken(Worker worker) => RoomAt(worker.Object.Position, worker) < Elbowroom;

    /// <summary>The roomiest place to which he can walk straight; his own, when none is better.</summary>
    internal static Vector3 Near(Worker worker)
    {
        Vector3 here = worker.Object.Position;
        (Vector3 Place, float Worth) best = (here, RoomAt(here, worker));
        for (float distance = Stride; distance <= LongestStroll; distance += Stride)
        {
            for (int direction = 0; direction < Directions; direction++)
            {
                (float x, float z) = MathF.SinCos(MathF.Tau * direction / Directions);
                Vector3 place = here + (new Vector3(x, 0, z) * distance);
                float worth = RoomAt(place, worker) - (StrollCost * distance);
                if (worth > best.Worth && worker.CanWalkStraightTo(place))
                    best = (place, worth);
            }
        }

        return best.Place;
    }

    /// <summary>Metres to the nearest other worker, or to where he is going, and to the nearest place of work.</summary>
    static float RoomAt(Vector3 place, Worker worker)
    {
        float room = EnoughRoom;
        foreach (Worker other in gameManager.CurStage.WorkersAtWork)
        {
            if (other != worker)
                KeepOff(other.ThisAgent.HasPath ? other.ThisAgent.Destination : other.Object.Position);
        }

        foreach ((IPickupStation machine, _) in Workplaces.Machines.Built())
            KeepOff(machine.PickupPoint);
        foreach ((IPickupStation table, _) in Workplaces.Boxes.Built())
            KeepOff(table.PickupPoint);
        foreach (StorageRow row in Workplaces.Storages)
        {
            foreach ((IStorageStation station, _) in row.Stations.Built())
                KeepOff(station is StaffedStation { Post: var post } ? post.Place : ((Component)station).Object.Position);
        }

        return room;

        void KeepOff(Vector3 busy) => room = Math.Min(room, Vector3.Distance(place, busy with { Y = place.Y }));
    }
}
