namespace Brisolo;

/// <summary>A restaurant's two halves. Whatever exists once for each is kept in arrays of two.</summary>
public enum Zone
{
    Zone_1,
    Zone_2,
    Total,
}
