/*
 * Reads the command line into an immutable request. Each call takes one option off the front,
 * makes a changed copy and hands the remaining words to that copy. The checks and defaults that
 * need the whole line wait until no words are left, so the options may come in any order.
 */
using System.Collections.Immutable;
using Brisolo;
using Tools;

namespace Campaign;

/// <summary>What the arguments ask for.</summary>
sealed record Request(GameOptions Options, ImmutableList<int> Seeds)
{
    internal int From { get; private init; }

    internal int To { get; private init; } = StageManager.EVENT_STAGE_START_ID - 1;

    /// <summary>After which he quits until the next day.</summary>
    internal int MinutesADay { get; private init; } = int.MaxValue;

    internal bool IsInspected { get; private init; }

    internal bool WithDetails { get; private init; }

    /// <exception cref="ArgumentException">They make no sense.</exception>
    internal static Request Read(string[] words) => new Request(ToolGame.Usual, Seeds: []).With(words);

    /// <summary>
    /// The order of the cases matters: the two flags take no value, so they must come before the
    /// general pair, which would swallow the word after them. A seed that is no number also falls
    /// through to that pair and goes to the game's options. Repeated seeds add up, while a repeated
    /// --from or --to replaces the earlier one.
    /// </summary>
    Request With(string[] words) => words switch
    {
        [] when From > To => throw new ArgumentException($"There is no restaurant from {From} to {To}."),
        [] => Seeds.IsEmpty ? this with { Seeds = [1] } : this,
        ["--inspect", .. var rest] => (this with { IsInspected = true }).With(rest),
        ["--details", .. var rest] => (this with { WithDetails = true }).With(rest),
        ["--from", var value, .. var rest] => (this with { From = ToolGame.ReadRestaurant(value) }).With(rest),
        ["--to", var value, .. var rest] => (this with { To = ToolGame.ReadRestaurant(value) }).With(rest),
        ["--nights", var value, .. var rest] => (this with { MinutesADay = ReadMinutes(value) }).With(rest),
        ["--seed", var value, .. var rest] when int.TryParse(value, out int seed) => (this with { Seeds = Seeds.Add(seed) }).With(rest),
        [var name, var value, .. var rest] => (this with { Options = Options.With(name, value) }).With(rest),
        [var last] => throw new ArgumentException($"\"{last}\" is unknown, or needs a value."),
    };

    /// <summary>
    /// Zero is refused, since a day of no length would end after every frame.
    /// </summary>
    static int ReadMinutes(string text) => int.TryParse(text, out int minutes) && minutes > 0
        ? minutes
        : throw new ArgumentException($"He plays for some minutes a day, not \"{text}\".");
}
