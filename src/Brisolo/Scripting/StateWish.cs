/*
 * Tests one value of the game's state against a wanted one. Find follows the dotted path, IsTrue
 * compares what it finds, and Tell words the reason when the wait has failed. The state is passed
 * in on each call, so one wish can be tested again on later frames.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Something a script waits for, such as "player.carried.Burger1 &gt;= 2".</summary>
sealed class StateWish(string path, string comparison, string value)
{
    static readonly string[] Comparisons = ["<", "<=", "=", "!=", ">=", ">"];

    /// <summary>
    /// Checked on construction, so a mistyped sign fails before any waiting. The last arm of the
    /// number comparison relies on this: only "&gt;" can reach it.
    /// </summary>
    readonly string comparison = Comparisons.Contains(comparison)
        ? comparison
        : throw new ScriptError($"\"{comparison}\" compares nothing: write one of {string.Join(' ', Comparisons)}");

    internal bool IsTrue(JsonObject state)
    {
        if (Find(state) is not { } found)
            return false;
        string text = found.ToString();
        // Unless both sides are numbers, only equality has a meaning, and an ordering such as "<"
        // is false.
        if (!IsNumber(text, out double number) || !IsNumber(value, out double wanted))
            return comparison switch
            {
                "=" => text == value,
                "!=" => text != value,
                _ => false,
            };
        return comparison switch
        {
            "<" => number < wanted,
            "<=" => number <= wanted,
            "=" => number == wanted,
            "!=" => number != wanted,
            ">=" => number >= wanted,
            _ => number > wanted,
        };
    }

    internal string Tell(JsonObject state) =>
        Find(state) is { } found ? $"{path} is {found}, not {comparison} {value}." : $"the state has no {path}.";

    /// <summary>The value at the end of the dots. Of something that is counted by name, what is not there counts as 0.</summary>
    JsonNode? Find(JsonObject state)
    {
        JsonNode? at = state;
        foreach (string key in path.Split('.'))
        {
            // A missing key gives null at the top level but 0 deeper down:
            // "player.carried.Burger1" is 0 while "carried" lacks that key. A null at any step
            // stays null to the end.
            at = at switch
            {
                JsonObject counts when at != state && !counts.ContainsKey(key) => 0,
                JsonObject named when named.ContainsKey(key) => named[key] ?? "null",
                JsonArray list when int.TryParse(key, out int place) && place >= 0 && place < list.Count => list[place],
                _ => null,
            };
        }

        return at;
    }

    static bool IsNumber(string text, out double number) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
