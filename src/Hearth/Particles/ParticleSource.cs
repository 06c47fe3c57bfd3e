namespace Hearth;

/// <summary>Where particles begin and which way they set off, within the size that the recipe gives.</summary>
public enum ParticleSource
{
    /// <summary>Anywhere in a box, along the recipe's direction.</summary>
    Box,

    /// <summary>Anywhere in a ball, away from its middle.</summary>
    Ball,

    /// <summary>On a flat ring, away from its middle.</summary>
    Ring,
}
