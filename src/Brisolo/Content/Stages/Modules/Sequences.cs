namespace Brisolo.Content;

static class Sequences
{
    /// <summary>Each item with the one after it.</summary>
    public static IEnumerable<(T From, T To)> Pairs<T>(this IEnumerable<T> items) => items.Zip(items.Skip(1));
}
