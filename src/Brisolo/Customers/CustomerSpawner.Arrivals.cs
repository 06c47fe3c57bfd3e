namespace Brisolo;

/// <summary>Guests appear where the way of their line begins, out of sight, and go to the shortest line.</summary>
public sealed partial class CustomerSpawner
{
    const int PlaceOfFirstGuest = 20;       // in the line: as near as nobody sees him appear

    static void SpawnCustomer(CustomerType kind, Counter counter)
    {
        // The player has just been told to look out for guests: one is on his way already.
        if (GuideManager.Finish(GuideIndex.Wait_Customer) && counter.Line.GetSpawnPos(PlaceOfFirstGuest, out Vector3 place, out int passed))
            Spawn(kind, counter, place, passed);
        Spawn(kind, counter, counter.Line.Path[0]);
    }

    static void SpawnCustomerVIP(CustomerVIPType kind, Counter counter)
    {
        Customer guest = Spawn(kind, counter, counter.Line.Path[0]);
        if (Game.VIPCustomerGuide || Singletons.uiManager.OpenPopupCount > 0)
            return;
        Game.VIPCustomerGuide = true;
        if (Game.StageId == 0)
            Singletons.followCamera.Focus(guest.Object);
    }

    static CounterCustomer Spawn<TKind>(TKind kind, Counter counter, Vector3 place, int passed = 0)
        where TKind : struct, Enum
    {
        SceneObject body = Singletons.objectPoolManager.PopFromPool(kind, place);
        CounterCustomer guest = body.Get<CounterCustomer>()!;
        guest.Spawn(counter, passed);
        return guest;
    }

    /// <summary>The line with the fewest guests among those with room for one more.</summary>
    static Counter? ShortestLine()
    {
        Counter? shortest = null;
        foreach (List<Counter> zone in Game.ZoneCounters)
        {
            foreach (Counter counter in zone)
            {
                bool hasRoom = counter.Object.ActiveInHierarchy && counter.Line.Length < Stage.maxCustomerCount;
                if (hasRoom && (shortest == null || counter.Line.Members.Count < shortest.Line.Members.Count))
                    shortest = counter;
            }
        }

        return shortest;
    }
}
