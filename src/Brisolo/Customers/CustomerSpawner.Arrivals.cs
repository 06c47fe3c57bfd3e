namespace Brisolo;

/// <summary>Guests appear where the way of their line begins, out of sight, and go to the shortest line.</summary>
public sealed partial class CustomerSpawner
{
    const int LegsOfFirstGuest = 2;

    static void SpawnCustomer(CustomerType kind, Counter counter)
    {
        // The very first guest is almost here when the player begins to look out for him.
        if (GuideManager.Finish(GuideIndex.Wait_Customer))
            Spawn(kind, counter, passed: Math.Max(counter.Line.Path.Length - 1 - LegsOfFirstGuest, 0));
        Spawn(kind, counter);
    }

    static void SpawnCustomerVIP(CustomerVIPType kind, Counter counter)
    {
        Customer guest = Spawn(kind, counter);
        if (Game.VIPCustomerGuide || Singletons.uiManager.OpenPopupCount > 0)
            return;
        Game.VIPCustomerGuide = true;
        if (Game.StageId == 0)
            Singletons.followCamera.Focus(guest.Object);
    }

    static CounterCustomer Spawn<TKind>(TKind kind, Counter counter, int passed = 0)
        where TKind : struct, Enum
    {
        SceneObject body = Singletons.objectPoolManager.PopFromPool(kind, counter.Line.Path[passed]);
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
