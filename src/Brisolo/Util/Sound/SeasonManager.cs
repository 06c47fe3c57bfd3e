using Vantrel.Statics;

namespace Brisolo;

/// <summary>Whether it is that time of the year. The publisher switches the seasons on and says how long they last.</summary>
public static class SeasonManager
{
    public static bool SEASON_BGM_ACTIVE => RemoteConfig.AB_SE_BGM.RemoteConfigAsInt() == 1;

    public static bool IsChristmas => RemoteConfig.AB_SEASON.RemoteConfigAsInt() == 1 && IsAround(month: 12, day: 25);

    static bool IsAround(int month, int day)
    {
        var holiday = new DateTime(Calendar.UtcNow.Year, month, day, 0, 0, 0, DateTimeKind.Utc);
        return Calendar.UtcNow > holiday.AddDays(-RemoteConfig.AB_SE_S_D.RemoteConfigAsInt())
            && Calendar.UtcNow < holiday.AddDays(RemoteConfig.AB_SE_E_D.RemoteConfigAsInt());
    }
}
