namespace Brisolo;

/// <summary>What makes somebody in one restaurant faster or stronger for a while.</summary>
public sealed class Boost
{
    public const int NoLevel = -1;

    public float Multiplier { get; set; } = 1;

    public int Level { get; set; } = NoLevel;

    /// <summary>Seconds left.</summary>
    public float Timer { get; set; }

    /// <summary>The thing that shows the boost, such as a pair of skates, belongs on the player.</summary>
    public bool IsWorn { get; set; }

    /// <summary>Starts the boost, or makes a running one longer: the same boost never counts twice.</summary>
    public void Begin(IReadOnlyList<float> multipliers, int level, float seconds)
    {
        Level = level;
        Multiplier = multipliers[Math.Min(level, multipliers.Count - 1)];
        Timer += seconds;
    }

    /// <summary>Lets time pass. True when the boost has just ended.</summary>
    public bool RunDown(float seconds)
    {
        if (Timer <= 0)
            return false;
        Timer -= seconds;
        if (Timer > 0)
            return false;
        (Timer, Multiplier, Level, IsWorn) = (0, 1, NoLevel, false);
        return true;
    }
}
