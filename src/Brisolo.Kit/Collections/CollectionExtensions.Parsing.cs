using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Vantrel.Util;

/// <summary>Numbers out of texts that somebody else wrote: whatever does not read as one takes the caller's fallback.</summary>
public static partial class CollectionExtensions
{
    public static int IntValue(this string? text, int fallback) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public static float FloatValue(this string? text, float fallback) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : fallback;

    public static double DoubleValue(this string? text, double fallback) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double value) ? value : fallback;

    /// <summary>Stored texts say "null" where there was nothing.</summary>
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text) || text == "null";

    /// <summary>The numbers of a text such as "1;4;9". Empty parts are skipped, others that are no numbers count as 0.</summary>
    public static List<int> ToIntList(this string? text, char separator)
    {
        var numbers = new List<int>();
        if (separator == '\0' || text.IsNullOrEmpty())
            return numbers;
        foreach (string part in text.Split(separator))
        {
            if (!part.IsNullOrEmpty())
                numbers.Add(part.IntValue(0));
        }

        return numbers;
    }
}
