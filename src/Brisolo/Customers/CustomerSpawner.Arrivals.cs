namespace Brisolo;

/// <summary>Customers come along the street, and go to the shortest line.</summary>
public sealed partial class CustomerSpawner
{
    const int PlaceOfFirstGuest = 20;       // in the line: the nearest place on the street that may be out of sight

    /// <summary>Puts <paramref name="spawnCount"/> customers straight into a line, as far as it has room.</summary>
    public static void SpawnCustomerInit(Counter counter, int spawnCount, CustomerType kind)
    {
        WaitingLine<Customer> line = counter.Line;
        while (spawnCount-- > 0 && line.Length < Stage.maxCustomerCount && line.GetSpawnPos(line.Members.Count, out Vector3 place, out int passed))
            Spawn(kind, counter, place, passed);
    }

    static void SpawnCustomer(CustomerType kind, Counter counter)
    {
        // The guide waits for the first customer: an extra one starts part of the way along, to shorten the wait.
        if (GuideManager.Finish(GuideIndex.Wait_Customer) && counter.Line.GetSpawnPos(PlaceOfFirstGuest, out Vector3 place, out int passed))
            Spawn(kind, counter, PlaceToAppear(place, counter.Line.Path[0]), passed);
        Spawn(kind, counter, PlaceToAppear(counter.Line));
    }

    static void SpawnCustomerVIP(CustomerVIPType kind, Counter counter) => ShowFirstVip(Spawn(kind, counter, PlaceToAppear(counter.Line)));

    static void ShowFirstVip(Customer guest)
    {
        if (gameManager.VIPCustomerGuide || uiManager.OpenPopupCount > 0)
            return;
        gameManager.VIPCustomerGuide = true;
        if (gameManager.StageId == 0)
            followCamera.Focus(guest.Object);
    }

    static CounterCustomer Spawn<TKind>(TKind kind, Counter counter, Vector3 place, int passed = 0)
        where TKind : struct, Enum
    {
        SceneObject body = objectPoolManager.PopFromPool(kind, place);
        CounterCustomer guest = body.Get<CounterCustomer>()!;
        guest.Spawn(counter, passed);
        return guest;
    }

    /// <summary>The line with the fewest customers among those with room for one more.</summary>
    static Counter? ShortestLine()
    {
        Counter? shortest = null;
        foreach (List<Counter> zone in gameManager.ZoneCounters)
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
