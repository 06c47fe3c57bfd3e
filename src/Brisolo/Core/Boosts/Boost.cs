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
}
