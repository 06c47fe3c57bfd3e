namespace Brisolo;

/// <summary>
/// People appear on the street at the usual place of their way. While somebody could see that, or walks there himself, they
/// appear as much farther from the house as they have to. They vanish by the same rule, see CustomerMovement.Walks.cs.
/// </summary>
public sealed partial class CustomerSpawner
{
    const float Apart = 1.2f;               // metres, and so they stay: all walk at the same speed
    const float Step = 0.5f;

    /// <summary>Where to appear, between the usual place and the end of the street.</summary>
    public static Vector3 PlaceToAppear(Vector3 usual, Vector3 end)
    {
        Vector3 place = usual;
        for (float back = Step; IsSeen(place) || IsTaken(place); back += Step)
        {
            if (back * back > Vector3.DistanceSquared(usual, end))
                return end;
            place = usual + (Vector3.Normalize(end - usual) * back);
        }

        return place;
    }

    /// <summary>Whether somebody who stands there can be on the screen.</summary>
    public static bool IsSeen(Vector3 place) => MyCamera.Instance.OrNull()?.CanShow(place) == true;

    static Vector3 PlaceToAppear(WaitingLine<Customer> line) => PlaceToAppear(line.Path[1], line.Path[0]);

    static bool IsTaken(Vector3 place)
    {
        foreach (List<Counter> zone in gameManager.ZoneCounters)
        {
            foreach (Counter counter in zone)
            {
                if (IsTaken(place, counter.Line))
                    return true;
            }
        }

        return IsTaken(place, gameManager.Kiosk) || IsTaken(place, gameManager.TakeOutTable);
    }

    static bool IsTaken(Vector3 place, SelfServiceStation? station)
    {
        foreach (SelfServiceLine line in station?.Lines ?? [])
        {
            if (IsTaken(place, line.Guests))
                return true;
        }

        return false;
    }

    static bool IsTaken(Vector3 place, WaitingLine<Customer> line)
    {
        foreach (Customer guest in line.Members)
        {
            if (Vector3.DistanceSquared(guest.Object.Position, place) < Apart * Apart)
                return true;
        }

        return false;
    }
}
