using System.Globalization;

namespace Brisolo;

/// <summary>
/// Writes numbers into labels without making a string of them: counters, prices and timers change all the time.
/// Decimals are cut, never rounded, and end with their last figure above 0.
/// </summary>
public static class TMP_IntegerText
{
    const int LongestText = 64;

    static readonly char[] arr = new char[LongestText];
    static int charIndex;

    public static void SetText(Label? label, long number, string? prefix = "", string? postfix = "")
    {
        Begin(prefix);
        Add(number);
        Show(label, postfix);
    }

    public static void SetText(Label? label, ulong number, string? prefix = "", string? postfix = "")
    {
        Begin(prefix);
        Add(number);
        Show(label, postfix);
    }

    public static void SetText<T>(Label? label, T number, int precision, string? prefix = "", string? postfix = "")
        where T : struct, IFloatingPoint<T>
    {
        Begin(prefix);
        SetFloat(number, precision);
        Show(label, postfix);
    }

    /// <summary>The same as a string, for those who put it together with others.</summary>
    public static string GetText<T>(T number, string? prefix, string? postfix, int precision)
        where T : struct, IFloatingPoint<T>
    {
        Begin(prefix);
        SetFloat(number, precision);
        AddStringToArray(postfix);
        return new string(arr, 0, charIndex);
    }

    static void Begin(string? prefix)
    {
        charIndex = 0;
        AddStringToArray(prefix);
    }

    static void Show(Label? label, string? postfix)
    {
        AddStringToArray(postfix);
        if (label.Exists())
            label.Write(arr.AsSpan(0, charIndex));
    }

    static void SetFloat<T>(T number, int precision)
        where T : struct, IFloatingPoint<T>
    {
        T size = T.Abs(number), whole = T.Truncate(size), rest = size - whole;
        Span<char> decimals = stackalloc char[Math.Clamp(precision, 0, LongestText)];
        int last = 0;
        for (int i = 0; i < decimals.Length; i++)
        {
            rest *= T.CreateChecked(10);
            int figure = Math.Clamp(int.CreateTruncating(rest), 0, 9);
            rest -= T.CreateChecked(figure);
            decimals[i] = (char)('0' + figure);
            last = figure > 0 ? i + 1 : last;
        }

        // What is cut down to nothing is no longer below it.
        if (number < T.Zero && (last > 0 || whole != T.Zero))
            AddStringToArray("-");
        Add(ulong.CreateSaturating(whole));
        if (last > 0)
            AddStringToArray(".");
        AddStringToArray(decimals[..last]);
    }

    static void Add<T>(T number)
        where T : struct, IBinaryInteger<T>
    {
        number.TryFormat(arr.AsSpan(charIndex), out int length, default, CultureInfo.InvariantCulture);
        charIndex += length;
    }

    static void AddStringToArray(ReadOnlySpan<char> text)
    {
        int length = Math.Min(text.Length, LongestText - charIndex);
        text[..length].CopyTo(arr.AsSpan(charIndex));
        charIndex += length;
    }
}
