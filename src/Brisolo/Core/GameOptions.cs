using System.Collections.Immutable;
using System.Globalization;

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

    /// <summary>Where the game's calendar starts, in UTC; the computer's clock when empty.</summary>
    public DateTime? Date { get; init; }

    /// <summary>How far local time is ahead of UTC in a game with a start date.</summary>
    public TimeSpan UtcOffset { get; init; }

    /// <summary>Remote switches by their key, for this run in place of the shipped values.</summary>
    public ImmutableDictionary<string, string> Switches { get; init; } = [];

    /// <summary>The arguments that <see cref="With"/> knows, for a line of usage.</summary>
    public static string Usage => $"[--seed N] [--date 2026-01-31T12:00:00Z] [--set {SwitchSet.Names}] [--switch KEY=VALUE]...";

    /// <summary>The same options with one more argument of a command line. What comes later goes before what came earlier.</summary>
    /// <exception cref="ArgumentException">It tells the user what is wrong.</exception>
    public GameOptions With(string argument, string value) => argument switch
    {
        "--seed" => this with { Seed = ReadSeed(value) },
        "--date" => WithDate(value),
        "--set" => WithSet(SwitchSet.Named(value)),
        "--switch" => WithSwitch(value),
        _ => throw new ArgumentException($"Unknown argument \"{argument}\"."),
    };

    /// <summary>The same options with one more switch, written "KEY=VALUE".</summary>
    public GameOptions WithSwitch(string setting) => setting.Split('=', 2) is [{ Length: > 0 } key, var value]
        ? this with { Switches = Switches.SetItem(key, value) }
        : throw new ArgumentException($"A switch is written like AB_DRAW=1, not \"{setting}\".");

    GameOptions WithSet(SwitchSet set) =>
        set.Settings.Aggregate(this with { Date = set.Date ?? Date }, static (options, setting) => options.WithSwitch(setting));

    /// <summary>A date without an offset is one in UTC, and so is the game's local time.</summary>
    GameOptions WithDate(string text) =>
        DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out DateTimeOffset date)
            ? this with { Date = date.UtcDateTime, UtcOffset = date.Offset }
            : throw new ArgumentException($"The date is written like 2026-01-31T12:00:00Z, not \"{text}\".");

    static int ReadSeed(string text) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int seed)
            ? seed
            : throw new ArgumentException($"The seed is a whole number, not \"{text}\".");
}
