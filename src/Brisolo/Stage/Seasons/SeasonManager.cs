using Brisolo.Game.Manager;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Whether it is that time of the year. The publisher switches the seasons on and says how long they last.</summary>
public static class SeasonManager
{
    public static bool SEASON_CHECK_ACTIVE => RemoteConfig.AB_SEASON.RemoteConfigAsInt() == 1;

    public static bool SEASON_BGM_ACTIVE => RemoteConfig.AB_SE_BGM.RemoteConfigAsInt() == 1;

    /// <summary>Days before the holiday.</summary>
    public static int DAY_CHEACK_START => RemoteConfig.AB_SE_S_D.RemoteConfigAsInt();

    /// <summary>Days after it.</summary>
    public static int DAY_CHEACK_END => RemoteConfig.AB_SE_E_D.RemoteConfigAsInt();

    public static bool IsHalloween => IsAround(month: 10, day: 31);

    public static bool IsChristmas => IsAround(month: 12, day: 25);

    static bool IsAround(int month, int day)
    {
        DateTime now = TimerManager.GetCurrentTime();
        return SEASON_CHECK_ACTIVE && (IsWithin(0) || IsWithin(-1) || IsWithin(1));

        // A season may reach into the next year or begin in the last one.
        bool IsWithin(int yearsLater)
        {
            double daysAfter = (now - new DateTime(now.Year + yearsLater, month, day)).TotalDays;
            return daysAfter > -DAY_CHEACK_START && daysAfter < DAY_CHEACK_END;
        }
    }
}
