namespace Brisolo.Content;

/// <summary>A part of the scenery that the game can show and hide as one, such as the fence round land that is not open yet.</summary>
public sealed record Section(string Name, Action<Scenery> Build, bool IsShown = true);
