namespace Brisolo;

/// <summary>The markets that the game tells apart.</summary>
public enum CountryCode
{
    USA,
    Korea,
    China,
    Japan,
    Indonesia,
    ETC,
}
