namespace Brisolo.Scripting;

/// <summary>Something in a panel that can be bought for money now.</summary>
/// <param name="Entrance">The floor that opens the panel; none where the first button does.</param>
/// <param name="Buttons">The names of the controls that lead there; the last one buys.</param>
public sealed record Offer(string Name, long Price, SceneObject? Entrance, params string[] Buttons);
