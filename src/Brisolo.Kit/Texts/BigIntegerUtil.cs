using System.Globalization;

namespace Vantrel.Util;

/// <summary>
/// Very large numbers in four characters or so: 1234 is "1.23A", a thousand times that "1.23B", and after "Z" comes
/// "AA". Digits that do not fit are cut, never rounded.
/// </summary>
public static class BigIntegerUtil
{
    const char ALPHABET_START_CHAR = 'A';
    const int ALPHABET_COUNT = 26;
    const int DigitsPerUnit = 3;

    public static string ToUnitString(this BigInteger value)
    {
        string digits = value.ToString(CultureInfo.InvariantCulture);
        if (digits.Length <= DigitsPerUnit)
            return digits;

        string unit = "";
        for (int factor = (digits.Length - 1) / DigitsPerUnit; factor > 0; factor = (factor - 1) / ALPHABET_COUNT)
            unit = (char)(ALPHABET_START_CHAR + ((factor - 1) % ALPHABET_COUNT)) + unit;

        int whole = ((digits.Length - 1) % DigitsPerUnit) + 1;
        string point = whole < DigitsPerUnit ? "." : "";
        return digits[..whole] + point + digits[whole..DigitsPerUnit] + unit;
    }

    /// <summary>Reads such a text back; 0 and a warning when it is none.</summary>
    public static BigInteger ParseFromUnitString(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return BigInteger.Zero;

        int unitStart = text.AsSpan().IndexOfAnyInRange('A', 'Z');
        string number = unitStart < 0 ? text : text[..unitStart];
        string digits = number.Replace(".", "", StringComparison.Ordinal);
        if (unitStart == 0 || digits.Length > DigitsPerUnit || !digits.All(char.IsAsciiDigit))
        {
            Log.Warning($"[ParseFromDigitString] Is Not Unit String!\n\nValue: {text}");
            return BigInteger.Zero;
        }

        int decimals = number.SkipWhile(static letter => letter != '.').Count(char.IsAsciiDigit);
        int factor = unitStart < 0 ? 0 : UnitFactor(text.AsSpan(unitStart));
        if (factor > 0)
            digits += new string('0', (factor * DigitsPerUnit) - decimals);
        if (BigInteger.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out BigInteger value))
            return value;
        Log.Warning($"[ParseFromDigitString] Failed to Parse!\n\nValue: {text}");
        return BigInteger.Zero;
    }

    /// <summary>A is 1, Z is 26, AA is 27.</summary>
    static int UnitFactor(ReadOnlySpan<char> unit)
    {
        int factor = 0;
        foreach (char letter in unit)
            factor = (factor * ALPHABET_COUNT) + (letter - ALPHABET_START_CHAR + 1);
        return factor;
    }
}
