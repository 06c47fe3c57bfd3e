namespace Common;

/// <summary>The player's country. The game asks no server: without a <see cref="CountrySource"/> it stays unknown.</summary>
public static class WebRequest
{
    /// <summary>Gives the country's two letters, or null when it has no answer.</summary>
    public static Func<string?>? CountrySource { get; set; }

    public static ECountryType CountryCode { get; private set; }

    public static bool IsCheckCountryType { get; private set; }

    public static async Steps RequestCurrentCountry()
    {
        await Wait.NextFrame;
        if (CountryCode == ECountryType.Unknown && CountrySource?.Invoke() is { } answer)
            CountryCode = answer.Trim() == "US" ? ECountryType.US : ECountryType.NONE;
        if (CountryCode == ECountryType.Unknown)
            Log.Warning("The player's country is not known.");
        IsCheckCountryType = true;
    }

    internal static void Reset() => (CountrySource, CountryCode, IsCheckCountryType) = (null, ECountryType.Unknown, false);
}
