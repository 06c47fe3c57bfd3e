namespace Brisolo;

/// <summary>The rim of a price button: none for the first two, white for buttons over the world, dark on coloured cards.</summary>
public enum EOutlineType
{
    NoneOutline,
    Outline,
    Outline2,
    Outline3,
}
