namespace Brisolo;

/// <summary>Whoever leaves the car park joins those who drive to the window, and lets them pass.</summary>
public sealed partial class CarMovement
{
    const float SecondsAhead = 1.2f;        // in which two cars may not meet
    const float Room = 2.3f;                // metres from the middle of one car to that of another
    const float Patience = 6;               // seconds: a line that never moves must not close the car park

    static readonly List<CarMovement> OnTheRoad = [];

    Vector3 velocity;
    float secondsWaited;

    protected override void OnEnable() => OnTheRoad.Add(this);

    protected override void OnDisable() => OnTheRoad.Remove(this);

    bool HasToWait(Vector3 goal)
    {
        Vector3 wanted = Vector3.Normalize(goal - Object.Position) * car.Speed;
        if (secondsWaited >= Patience || !MeetsSomebody(wanted))
            return false;
        velocity = default;
        secondsWaited += Clock.Delta;
        return true;
    }

    /// <summary>Whether it would come too near to a car before it, if both drove straight on.</summary>
    bool MeetsSomebody(Vector3 wanted)
    {
        foreach (CarMovement other in OnTheRoad)
        {
            Vector3 apart = other.Object.Position - Object.Position;
            Vector3 closing = other.velocity - wanted;
            float nearest = Math.Clamp(-Vector3.Dot(apart, closing) / Math.Max(closing.LengthSquared(), NoWay), 0, SecondsAhead);
            if (Vector3.Dot(apart, wanted) > 0 && (apart + (closing * nearest)).Length() < Room)
                return true;
        }

        return false;
    }
}
