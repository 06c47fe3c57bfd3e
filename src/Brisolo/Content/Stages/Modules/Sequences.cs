namespace Brisolo.Content;

/// <summary>Ways and outlines are lists of corners; what is built along them needs their legs.</summary>
static class Sequences
{
    /// <summary>Each item with the one after it.</summary>
    public static IEnumerable<(T From, T To)> Pairs<T>(this IEnumerable<T> items) => items.Zip(items.Skip(1));
}
