namespace Brisolo;

/// <summary>
/// An even beat whatever the frame rate: after a long frame several beats are due at once. Ask until the next one is:
/// <c>while (!beat.IsDue()) await Wait.NextFrame;</c>
/// Keep it in one variable: a copy counts for itself.
/// </summary>
public struct Beat(float seconds)
{
    float passed;
    long lastFrame = Clock.Frame;

    /// <summary>From one beat to the next.</summary>
    public float Seconds { get; set; } = seconds;

    /// <summary>Begins anew, after a time in which nobody asked.</summary>
    public void Restart() => (passed, lastFrame) = (0, Clock.Frame);

    public bool IsDue()
    {
        if (lastFrame != Clock.Frame)
            passed += Clock.SmoothDelta;
        lastFrame = Clock.Frame;
        if (passed <= Seconds)
            return false;
        passed -= Seconds;
        return true;
    }
}
