namespace Brisolo.Scripting;

/// <summary>One kind of item at a station: to be fetched from there, or to be brought there.</summary>
/// <param name="Place">Where one stands for that.</param>
/// <param name="Count">How many lie there.</param>
public sealed record Shelf(SceneObject Place, ItemType Item, Func<int> Count);
