namespace Brisolo.Content;

/// <summary>
/// A restaurant as a toy, with its surroundings. Its front looks along z and its door is at (0, 0, 1); from there a strip
/// of two metres stays free for the queue. Seen on the map, x runs to the left.
/// </summary>
/// <param name="Store">The building, which is pale while it is closed.</param>
sealed record Miniature(Color Ground, Color Path, Action<Shape> Store, Action<Shape> Surroundings)
{
    /// <summary>The middle and the radius of its land.</summary>
    internal (Vector3 Middle, float Radius) Land { get; init; } = (new Vector3(0, 0, 0.6f), 7.4f);

    /// <summary>What shines by itself once it is open.</summary>
    internal Action<Shape>? Lights { get; init; }

    /// <summary>Something that turns for ever around its own middle, by <c>Degrees</c> a second.</summary>
    internal (Vector3 Place, Vector3 Degrees, Action<Shape> Draw)? Turning { get; init; }
}
