using System.Diagnostics.CodeAnalysis;

namespace Vantrel.Util;

/// <summary>Lookups in lists and dictionaries that do not throw on a bad index or a missing collection.</summary>
public static partial class CollectionExtensions
{
    public static bool TryGetValue<T>([NotNullWhen(true)] this IReadOnlyList<T>? list, int index, [MaybeNullWhen(false)] out T value)
    {
        bool isThere = list.IsWithinRange(index);
        value = isThere ? list![index] : default;
        return isThere;
    }

    public static bool IsWithinRange<T>([NotNullWhen(true)] this IReadOnlyList<T>? src, int index) =>
        src != null && index >= 0 && index < src.Count;

    /// <summary>A missing list is neither within nor out of range.</summary>
    public static bool IsOutOfRange<T>([NotNullWhen(true)] this IReadOnlyList<T>? src, int index) =>
        src != null && (index < 0 || index >= src.Count);

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? collection) =>
        collection == null || collection.Count < 1;

    /// <summary>Puts other items into the same list, for whoever holds on to it.</summary>
    public static void Refill<T>(this List<T> list, IEnumerable<T> items)
    {
        T[] fresh = [.. items];
        list.Clear();
        list.AddRange(fresh);
    }

    /// <summary>Keeps a list in order, whatever comes when; equals stay in the order in which they came.</summary>
    public static void AddInOrder<T>(this List<T> list, T item, Func<T, int> place) =>
        list.Insert(list.FindLastIndex(other => place(other) <= place(item)) + 1, item);

    /// <summary>The value under the key; when there is none yet, a new one, which is kept there.</summary>
    [return: NotNullIfNotNull(nameof(src))]
    public static TValue? GetOrNew<TKey, TValue>(this IDictionary<TKey, TValue>? src, TKey key)
        where TValue : class, new()
    {
        if (src == null)
            return null;
        if (!src.TryGetValue(key, out TValue? value))
            src.Add(key, value = new TValue());
        return value;
    }

    [return: NotNullIfNotNull(nameof(src))]
    public static TElement[]? GetOrNewArray<TKey, TElement>(this IDictionary<TKey, TElement[]>? src, TKey key, int length)
    {
        if (src == null)
            return null;
        if (!src.TryGetValue(key, out TElement[]? value))
            src.Add(key, value = new TElement[length]);
        return value;
    }
}
