using System.Globalization;
using System.Text;

namespace Vantrel.Util;

/// <summary>Small questions about texts that are to be shown.</summary>
public static class Wording
{
    /// <summary>A rank in English: "1st", "12th", "23rd".</summary>
    public static string Ordinal(int number) => number.ToString(CultureInfo.InvariantCulture) + (number % 100, number % 10) switch
    {
        ( >= 11 and <= 13, _) => "th",
        (_, 1) => "st",
        (_, 2) => "nd",
        (_, 3) => "rd",
        _ => "th",
    };

    /// <summary>Whether the fonts lack one of its letters. The first such letter is named in the log.</summary>
    public static bool LacksLetter(Label text)
    {
        foreach (Rune letter in text.PlainText.EnumerateRunes())
        {
            if (TextMetrics.Current.Has(text.Font, letter, text.IsBold))
                continue;
            Log.Warning($"Character '{letter}' is not supported in the current font!");
            return true;
        }

        return false;
    }
}
