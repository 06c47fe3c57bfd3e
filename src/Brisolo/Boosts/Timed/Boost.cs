namespace Brisolo;

/// <summary>What makes somebody in one restaurant faster or stronger for a while.</summary>
public sealed class Boost
{
    public const int NoLevel = -1;

    float timerAtStart;

    public float Multiplier { get; set; } = 1;

    public int Level { get; set; } = NoLevel;

    /// <summary>Seconds left.</summary>
    public float Timer { get; private set; }

    /// <summary>The thing that shows the boost, such as a skateboard, belongs on the player.</summary>
    public bool IsWorn { get; set; }

    public bool IsRunning => Timer > 0;

    /// <summary>Of the time that was left when it was last started or made longer.</summary>
    public float ShareLeft => IsRunning ? Timer / timerAtStart : 0;

    /// <summary>Starts the boost, or makes a running one longer: the same boost never counts twice.</summary>
    public void Begin(IReadOnlyList<float> multipliers, int level, float seconds)
    {
        Level = Math.Max(level, 0);
        if (multipliers.Count > 0)
            Multiplier = multipliers[Math.Min(Level, multipliers.Count - 1)];
        RunFor(Timer + seconds);
    }

    /// <summary>Gives it <paramref name="seconds"/> from now on, however long it had.</summary>
    public void RunFor(float seconds) => Timer = timerAtStart = seconds;

    /// <summary>Lets time pass. True when the boost has just ended.</summary>
    public bool RunDown(float seconds)
    {
        if (!IsRunning)
            return false;
        Timer -= seconds;
        if (IsRunning)
            return false;
        (Timer, Multiplier, Level, IsWorn) = (0, 1, NoLevel, false);
        return true;
    }
}
