namespace Brisolo;

/// <summary>The looks of a guide arrow, and the colours of its twin on the screen.</summary>
public enum ArrowColor
{
    Pink,
    Green,
    Red,
    Orange,

    /// <summary>No arrow in the world, only one on the screen.</summary>
    Transparent,
}
