using System.Globalization;

namespace Common;

/// <summary>
/// What every part of the game asks for now and then, a file for each subject. Here: numbers as players read them.
/// </summary>
public static partial class Helper
{
    const int LongestCount = 64;

    static readonly (float From, float Scale, string Unit)[] CountUnits =
    [
        (1_000_000_000, 0.000000001f, "B"),
        (1_000_000, 0.000001f, "M"),
        (1_000, 0.001f, "K"),
        (float.NegativeInfinity, 1, ""),
    ];

    /// <summary>
    /// At most two decimals, cut and never rounded, so that nobody sees money that he doesn't have: 1234 is "1.23K".
    /// It counts in single precision, as the game's first players were used to: 1010 is "1K".
    /// </summary>
    public static string GetCountText(float value, string? prefix = "")
    {
        (float _, float scale, string unit) = Array.Find(CountUnits, candidate => value >= candidate.From);
        Span<char> text = stackalloc char[LongestCount];
        int length = WriteCut(text, value * scale);
        return string.Concat(prefix, text[..length], unit);
    }

    /// <summary>Writes a count into a text, if there is one.</summary>
    public static void SetCountText(float value, Label? text, string? prefix = "")
    {
        if (text.Exists())
            text.Text = GetCountText(value, prefix);
    }

    static int WriteCut(Span<char> text, float value)
    {
        float size = MathF.Abs(value);
        float whole = MathF.Truncate(size);
        float tenths = (size - whole) * 10;
        int first = Math.Clamp((int)tenths, 0, 9);
        int second = Math.Clamp((int)((tenths - first) * 10), 0, 9);

        int length = 0;
        if (value < 0 && (whole > 0 || first > 0 || second > 0))
            text[length++] = '-';
        ((long)whole).TryFormat(text[length..], out int digits, provider: CultureInfo.InvariantCulture);
        length += digits;
        if (first == 0 && second == 0)
            return length;
        text[length++] = '.';
        text[length++] = (char)('0' + first);
        if (second > 0)
            text[length++] = (char)('0' + second);
        return length;
    }
}
