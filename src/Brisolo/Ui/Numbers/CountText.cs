namespace Brisolo;

/// <summary>Numbers as players read them.</summary>
public static class CountText
{
    const int Decimals = 2;

    /// <summary>At most two decimals, cut and never rounded, so that nobody sees money that he doesn't have: 1234 is "1.23K".</summary>
    public static string Of(double value, string? prefix = "")
    {
        (decimal number, string unit) = Shorten(value);
        return TMP_IntegerText.GetText(number, prefix, unit, Decimals);
    }

    /// <summary>Writes a count into a text, if there is one.</summary>
    public static void Write(double value, Label? text, string? prefix = "")
    {
        (decimal number, string unit) = Shorten(value);
        TMP_IntegerText.SetText(text, number, Decimals, prefix, unit);
    }

    /// <summary>
    /// Decimal numbers hold what is written, so that 7,200,000 is not cut to "7.19M". Only thousands are counted in single
    /// precision, as the game's first players were used to: 1010 is "1K". By way of a double, which keeps its error: straight
    /// into a decimal number it would be rounded.
    /// </summary>
    static (decimal Number, string Unit) Shorten(double value) => value switch
    {
        >= 1_000_000_000 => (decimal.CreateSaturating(value) / 1_000_000_000, "B"),
        >= 1_000_000 => (decimal.CreateSaturating(value) / 1_000_000, "M"),
        >= 1_000 => ((decimal)(double)((float)value * 0.001f), "K"),
        _ => (decimal.CreateSaturating(value), ""),
    };
}
