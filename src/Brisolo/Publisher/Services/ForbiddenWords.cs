/*
 * Loads the word list into a static set at the first check, then looks for each word anywhere
 * inside the given text. List and text both go through Squeezed, so they are compared in the same
 * form.
 */
using Brisolo.Content;

namespace Rv;

/// <summary>Keeps names free of the words in "ForbiddenWords.txt", however they are spaced or capitalised.</summary>
public static class ForbiddenWords
{
    const char Comma = '、';
    const string Comment = "--";

    static readonly HashSet<string> words = [];

    public static void Load()
    {
        // A list that gave no words is read again at the next call.
        if (words.Count > 0)
            return;
        // Comment lines are dropped before squeezing, so "--" must stand at the very start of a
        // line. Squeezing also removes the carriage return of Windows line ends.
        words.UnionWith((ContentFiles.ReadFile("ForbiddenWords.txt") ?? "").Split('\n')
            .Where(static line => !line.StartsWith(Comment, StringComparison.Ordinal))
            .SelectMany(static line => Squeezed(line).Split(Comma, StringSplitOptions.RemoveEmptyEntries)));
    }

    public static bool isForbidden(string? word)
    {
        Load();
        string text = Squeezed(word ?? "");
        // A part is enough: with "bad" in the list, "Not B a D" becomes "NotBaD" and is forbidden.
        return words.Any(forbidden => text.Contains(forbidden, StringComparison.OrdinalIgnoreCase));
    }

    public static string CheckedName(string name, string nameWhileForbiden) => isForbidden(name) ? nameWhileForbiden : name;

    static string Squeezed(string text) => string.Concat(text.Where(static letter => !char.IsWhiteSpace(letter)));
}
