namespace Brisolo;

/// <summary>
/// A line of customers or cars: who stands in it, and where. It runs back from the last point of its way, one place
/// after the other; the way's legs run along x or z.
/// </summary>
public sealed class WaitingLine<T>(float spacing)
    where T : class
{
    const float EntrySetBack = 0.25f;       // newcomers appear that share of a place behind theirs, and step up

    static readonly Vector3 Nowhere = new(float.PositiveInfinity);

    /// <summary>From the front to the back.</summary>
    public List<T> Members { get; } = [];

    /// <summary>From the entry to the front.</summary>
    public Vector3[] Path { get; set; } = [];

    public T? Front => Members.Count > 0 ? Members[0] : null;

    /// <summary>
    /// Somebody who does not move up, and the place where he stays, whoever is served before him. Those behind him wait
    /// behind that place.
    /// </summary>
    public (T Who, int Place)? Obstacle { get; set; }

    /// <summary>How many places are taken, with those that are empty because nobody gets past the obstacle.</summary>
    public int Length => BehindObstacle(Members.Count);

    /// <summary>
    /// Where to go next on the way to a place: straight there, or to a point of the way that comes before. False when the
    /// way is too short for <paramref name="index"/>.
    /// </summary>
    public bool GetTargetPos(int index, int wavepointIndex, out Vector3 targetPos)
    {
        if (Find(index) is not { } spot)
        {
            targetPos = Nowhere;
            return false;
        }

        targetPos = wavepointIndex < spot.Leg ? Path[wavepointIndex] : spot.At;
        return true;
    }

    /// <summary>Where a newcomer appears, and the last point of the way that is behind him.</summary>
    public bool GetSpawnPos(int index, out Vector3 targetPos, out int wavepointIndex)
    {
        if (Find(index) is not { } spot)
        {
            (targetPos, wavepointIndex) = (Nowhere, Path.Length - 2);
            return false;
        }

        targetPos = spot.At + (spot.Back * spacing * EntrySetBack);
        wavepointIndex = spot.Leg - 1;
        return true;
    }

    /// <summary>Whether somebody must stay where he is, whoever is served before him.</summary>
    public bool IsHeldUp(T who) => Obstacle is { } obstacle && Members.IndexOf(obstacle.Who) is >= 0 and var ahead && ahead <= Members.IndexOf(who);

    /// <summary>The place, the end of the leg on which it lies, and the way back from there.</summary>
    (Vector3 At, int Leg, Vector3 Back)? Find(int index)
    {
        int left = BehindObstacle(index);
        for (int leg = Path.Length - 1; leg > 0; leg--)
        {
            Vector3 from = Path[leg];
            Vector3 way = Path[leg - 1] - from;
            if (AxisOf(way) is not { } axis)
                continue;

            float length = Vector3.Dot(way, axis);
            float distance = spacing * left;
            if (distance < length)
                return (from + (axis * distance), leg, axis);
            left -= (int)(length / spacing);
        }

        return null;
    }

    int BehindObstacle(int index)
    {
        if (Obstacle is not { } obstacle)
            return index;
        int ahead = Members.IndexOf(obstacle.Who);
        return ahead >= 0 && ahead < index ? index + obstacle.Place - ahead : index;
    }

    static Vector3? AxisOf(Vector3 way)
    {
        if (IsNone(way.X))
            return new Vector3(0, 0, way.Z < 0 ? -1 : 1);
        return IsNone(way.Z) ? new Vector3(way.X < 0 ? -1 : 1, 0, 0) : null;
    }

    // Ways are laid along the tiles of the floor: less than one to the side still counts as straight.
    static bool IsNone(float way) => (int)(way + 0.5f) == 0;
}
