namespace Brisolo;

/// <summary>
/// Cars cross the pavement on their way to the car park and back. Customers let a car pass that has set off, and wait behind
/// others who do.
/// </summary>
public sealed partial class CustomerMovement
{
    const int PointsOnStreet = 2;           // of a line's way; beyond them there are no cars
    const float RoomForCar = 1.8f;          // metres from its middle
    const float RoomBehindOther = 1.05f;
    const float Ahead = 0.5f;               // cosine
    const float SameWay = 0.9f;
    const float Patience = 5;               // seconds
    const float SecondsToLook = 0.3f;       // before he sets off again: a car may slow down and speed up

    static readonly List<CustomerMovement> OnFoot = [];

    bool letsCarPass;
    float secondsWaited;
    double looksUntil;

    protected override void OnEnable() => OnFoot.Add(this);

    protected override void OnDisable()
    {
        OnFoot.Remove(this);
        (letsCarPass, secondsWaited, looksUntil) = (false, 0, 0);
    }

    /// <summary>Whether a customer is on a straight way, or that near to it. The way runs along x or z.</summary>
    internal static bool IsAnyoneBetween(Vector3 from, Vector3 to, float metresAside)
    {
        var aside = new Vector3(metresAside);
        (Vector3 low, Vector3 high) = (Vector3.Min(from, to) - aside, Vector3.Max(from, to) + aside);
        foreach (CustomerMovement walker in OnFoot)
        {
            if (Vector3.Clamp(walker.Object.Position, low, high) == walker.Object.Position)
                return true;
        }

        return false;
    }

    /// <summary>Whether he stands still for this frame.</summary>
    bool HasToWait(Vector3 way)
    {
        if (way == default)
            return false;
        Vector3 direction = Vector3.Normalize(way);
        if (CarMovement.IsCarAhead(Object.Position, direction * Speed, RoomForCar))
            looksUntil = Clock.Now + SecondsToLook;
        bool seesCar = Clock.Now < looksUntil;
        secondsWaited = seesCar ? secondsWaited + Clock.Delta : 0;
        bool waits = (seesCar && secondsWaited < Patience) || IsBehindOther(direction);
        if (waits != letsCarPass)
        {
            SetWaiting(waits);
            letsCarPass = waits;
        }

        return waits;
    }

    /// <summary>Whether he would walk into somebody who waits. That one goes the same way, or the two might wait for each other.</summary>
    bool IsBehindOther(Vector3 direction)
    {
        foreach (CustomerMovement other in OnFoot)
        {
            if (!other.letsCarPass)
                continue;
            Vector3 apart = other.Object.Position - Object.Position;
            if (apart.Length() < RoomBehindOther && Vector3.Dot(Vector3.Normalize(apart), direction) > Ahead && Vector3.Dot(other.Object.Forward, direction) > SameWay)
                return true;
        }

        return false;
    }
}
