namespace Brisolo.Roulette;

/// <summary>The wheel that is up next.</summary>
public enum ERouletteType
{
    Normal,
    Special,
}
