namespace Brisolo;

/// <summary>The views of the lucky draw.</summary>
public enum ERealEventStep
{
    None,
    Main,
    EntryComplete,
}
