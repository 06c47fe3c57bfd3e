namespace Brisolo;

/// <summary>
/// Whoever leaves the car park joins those who drive to the window, and lets them pass. Between cars and guests, whoever is
/// first on the pavement goes first.
/// </summary>
public sealed partial class CarMovement
{
    const float SecondsAhead = 1.2f;        // in which two cars may not meet
    const float Room = 2.3f;                // metres from the middle of one car to that of another
    const float Patience = 6;               // seconds: a line that never moves must not close the car park
    const float HalfWidth = 1.2f;           // with room for those on foot beside it

    static readonly List<CarMovement> OnTheRoad = [];

    Vector3 velocity;
    float secondsForGuests;
    float secondsForCars;

    protected override void OnEnable() => OnTheRoad.Add(this);

    protected override void OnDisable() => OnTheRoad.Remove(this);

    bool HasToWait(Vector3[] way, bool joinsTraffic)
    {
        (Vector3 place, Vector3 goal) = (Object.Position, way[wavepointIndex + 1]);

        // It looks out for guests before it sets off. Those who come along later let it pass.
        bool areGuestsAhead = place == way[wavepointIndex] && CustomerMovement.IsAnyoneBetween(place, goal, HalfWidth);
        bool isCarAhead = joinsTraffic && IsCarAhead(place, Vector3.Normalize(goal - place) * car.Speed, Room);
        secondsForGuests = areGuestsAhead ? secondsForGuests + Clock.Delta : 0;
        secondsForCars = isCarAhead ? secondsForCars + Clock.Delta : 0;
        if (secondsForGuests is 0 or > Patience && secondsForCars is 0 or > Patience)
            return false;
        velocity = default;
        return true;
    }

    /// <summary>Whether somebody would come too near to a car before him, if both went straight on.</summary>
    public static bool IsCarAhead(Vector3 place, Vector3 wanted, float room)
    {
        foreach (CarMovement other in OnTheRoad)
        {
            Vector3 apart = other.Object.Position - place;
            Vector3 closing = other.velocity - wanted;
            float nearest = Math.Clamp(-Vector3.Dot(apart, closing) / Math.Max(closing.LengthSquared(), NoWay), 0, SecondsAhead);
            if (Vector3.Dot(apart, wanted) > 0 && (apart + (closing * nearest)).Length() < room)
                return true;
        }

        return false;
    }
}
