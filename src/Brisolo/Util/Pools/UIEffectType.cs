namespace Brisolo;

/// <summary>Effects that fly over the screen.</summary>
public enum UIEffectType
{
    Star,
    Total,
}
