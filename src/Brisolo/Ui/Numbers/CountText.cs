namespace Brisolo;

/// <summary>Numbers as players read them.</summary>
public static class CountText
{
    const int Decimals = 2;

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
    public static string Of(float value, string? prefix = "")
    {
        (float _, float scale, string unit) = UnitOf(value);
        return TMP_IntegerText.GetText(value * scale, prefix, unit, Decimals);
    }

    /// <summary>Writes a count into a text, if there is one.</summary>
    public static void Write(float value, Label? text, string? prefix = "")
    {
        (float _, float scale, string unit) = UnitOf(value);
        TMP_IntegerText.SetText(text, value * scale, Decimals, prefix, unit);
    }

    static (float From, float Scale, string Unit) UnitOf(float value)
    {
        int place = 0;
        while (value < CountUnits[place].From)
            place++;
        return CountUnits[place];
    }
}
