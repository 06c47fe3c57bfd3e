namespace Common;

/// <summary>The player's country, as the service in the channel file tells by his address. The shipped game names none.</summary>
public static class WebRequest
{
    public static ECountryType CountryCode { get; private set; }

    public static bool IsCheckCountryType { get; private set; }

    public static async Steps RequestCurrentCountry()
    {
        if (CountryCode == ECountryType.Unknown)
        {
            var request = Zt.WebRequest.Get(Rv.GameCtrl.inst.channelConfig.countryUrl);
            await Wait.Until(() => request.IsDone);
            if (request.Error == null)
                CountryCode = request.Text.Trim() == "US" ? ECountryType.US : ECountryType.NONE;
            else
                Log.Warning("The player's country is not known: " + request.Error);
        }

        IsCheckCountryType = true;
    }

    internal static void Reset() => (CountryCode, IsCheckCountryType) = (ECountryType.Unknown, false);
}
