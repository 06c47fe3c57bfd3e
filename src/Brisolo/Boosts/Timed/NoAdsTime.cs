using Brisolo.Save;

namespace Brisolo;

/// <summary>A time without adverts that was won. It passes while nobody plays, too.</summary>
public static class NoAdsTime
{
    const string NO_ADS_BUFF_START_TIME = "NoAds_Buff_StartTime";
    const string NO_ADS_BUFF_END_TIME = "NoAds_Buff_EndTime";

    /// <summary>Begins such a time, or makes the present one longer.</summary>
    public static void Extend(float minutes)
    {
        DateTime end = TextForms.Date.Read(Preferences.GetText(NO_ADS_BUFF_END_TIME));
        DateTime now = Calendar.Now;
        if (end <= now)
        {
            end = now;
            Preferences.SetText(NO_ADS_BUFF_START_TIME, TextForms.Date.Write(now));
        }

        Preferences.SetText(NO_ADS_BUFF_END_TIME, TextForms.Date.Write(end.AddMinutes(minutes)));
    }
}
