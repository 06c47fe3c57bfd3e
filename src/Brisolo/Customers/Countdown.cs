namespace Brisolo;

/// <summary>The time until the next customer or car comes. It runs only in the frames in which it is asked.</summary>
public sealed class Countdown
{
    /// <summary>The share of the time between two of them that is left once the second zone serves, too.</summary>
    public const float TimeFactorWithTwoZones = 0.5f;

    float secondsLeft = float.PositiveInfinity;
    bool isSomebodyWaiting;

    /// <summary>After a stop, the first one is due at once.</summary>
    public void Start()
    {
        if (float.IsPositiveInfinity(secondsLeft))
            secondsLeft = 0;
    }

    public void Stop() => (secondsLeft, isSomebodyWaiting) = (float.PositiveInfinity, false);

    /// <summary>Lets this frame pass. When the time is up, it begins anew with <paramref name="secondsUntilNext"/>.</summary>
    public bool IsDue(float secondsUntilNext)
    {
        bool isDue = secondsLeft <= 0;
        secondsLeft = isDue ? secondsUntilNext : secondsLeft - Clock.Delta;
        return isDue;
    }

    /// <summary>The same for somebody who can't appear everywhere: he waits until there is room, and the next one's time runs on.</summary>
    public bool IsDue(float secondsUntilNext, bool hasRoom)
    {
        isSomebodyWaiting |= IsDue(secondsUntilNext);
        bool comes = isSomebodyWaiting && hasRoom;
        isSomebodyWaiting &= !comes;
        return comes;
    }
}
