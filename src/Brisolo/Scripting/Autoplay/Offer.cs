namespace Brisolo.Scripting;

/// <summary>Something in a panel that can be bought now.</summary>
/// <param name="Entrance">The floor that opens the panel; none where the first button does.</param>
/// <param name="Buttons">The names of the controls that lead there; the last one buys.</param>
public sealed record Offer(string Name, long Price, SceneObject? Entrance, params string[] Buttons)
{
    /// <summary>Only for what a switch sells for a video alone: whether it has been given. Its price then only says when he wants it.</summary>
    public Func<bool>? IsGivenForVideo { get; init; }
}
