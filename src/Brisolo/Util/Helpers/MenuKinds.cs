namespace Brisolo;

/// <summary>Compares the kinds of food in an order with those on a table. How many there are of a kind does not matter.</summary>
static class MenuKinds
{
    /// <summary>Both have a count for each kind, in the same order. Nothing is not the same as nothing.</summary>
    internal static bool AreSame(int[] ordered, int[] onTable) =>
        ordered.Any(IsThere) && ordered.Select(IsThere).SequenceEqual(onTable.Select(IsThere));

    internal static bool Overlap(IReadOnlyDictionary<ItemType, int> ordered, IReadOnlyDictionary<ItemType, FoodStack> onTable) =>
        ordered.Any(kind => IsThere(kind.Value) && onTable.GetValueOrDefault(kind.Key)?.Count > 0);

    static bool IsThere(int count) => count > 0;
}
