using System.Collections.Immutable;

namespace Brisolo;

/// <summary>How a game is started, by the program as by a test.</summary>
public sealed record GameOptions
{
    /// <summary>
    /// Where saves and preferences lie: for players <see cref="Storage.PlayerFolder"/>. When empty, the game begins
    /// anew in a folder that goes away with it, so that no test ever touches a player's saves.
    /// </summary>
    public string DataFolder { get; init; } = "";

    /// <summary>The same seed gives the same game; none gives a new one each time.</summary>
    public int? Seed { get; init; }

    /// <summary>Where the game's calendar starts; the computer's clock when empty.</summary>
    public DateTime? Date { get; init; }

    /// <summary>Remote switches by their key, for this run in place of the shipped values.</summary>
    public ImmutableDictionary<string, string> Switches { get; init; } = [];

    /// <summary>The same options with one more switch, written "KEY=VALUE".</summary>
    public GameOptions WithSwitch(string setting) => setting.Split('=', 2) is [{ Length: > 0 } key, var value]
        ? this with { Switches = Switches.SetItem(key, value) }
        : throw new ArgumentException($"A switch is written like AB_DRAW=1, not \"{setting}\".");
}
