namespace Brisolo;

/// <summary>What murmurs below the music.</summary>
public enum AmbientBGMId
{
    Ambient,
}
