using System.Globalization;

namespace Brisolo.Scripting;

/// <summary>One line of a script: a command and its words. A "#" starts a comment.</summary>
public sealed class ScriptLine
{
    readonly string[] words;

    public ScriptLine(string text) =>
        words = [.. text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).TakeWhile(word => word[0] != '#')];

    public bool IsEmpty => words.Length == 0;

    public string Command => words[0];

    /// <summary>The number of words after the command.</summary>
    public int Count => words.Length - 1;

    /// <summary>Everything after the command, for names that may hold blanks.</summary>
    public string Rest => Count > 0 ? string.Join(' ', words[1..]) : throw new ScriptError($"{Command} needs a word more.");

    /// <summary>A word after the command, counted from 1.</summary>
    public string Word(int place) =>
        place <= Count ? words[place] : throw new ScriptError($"{Command} needs {place} words, not {Count}.");

    public float Number(int place) =>
        IsNumber(place, out float number) ? number : throw new ScriptError($"{Command} needs a number in place of \"{Word(place)}\".");

    public int WholeNumber(int place) =>
        int.TryParse(Word(place), CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new ScriptError($"{Command} needs a whole number in place of \"{Word(place)}\".");

    /// <summary>Seconds that a command may take: none less than 0.</summary>
    public float Seconds(int place, float otherwise)
    {
        float seconds = place <= Count ? Number(place) : otherwise;
        return seconds >= 0 ? seconds : throw new ScriptError($"{Command} can't go back in time.");
    }

    public bool IsNumber(int place, out float number) =>
        float.TryParse(Word(place), NumberStyles.Float, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);
}
