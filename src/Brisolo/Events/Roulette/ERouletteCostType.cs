namespace Brisolo.Roulette;

/// <summary>What a spin takes: nothing, or a video.</summary>
public enum ERouletteCostType
{
    Free,
    Rv,
}
