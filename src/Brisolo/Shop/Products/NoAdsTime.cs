using Brisolo.Save;
using Vantrel.Core;
using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>
/// A time without adverts that was won. It passes while nobody plays, too. Whoever is without adverts and has no such time
/// stored has bought them away, and only the shop can say that this is over.
/// </summary>
public sealed class NoAdsTime : IFeature
{
    const string NO_ADS_BUFF_START_TIME = "NoAds_Buff_StartTime";
    const string NO_ADS_BUFF_END_TIME = "NoAds_Buff_EndTime";

    DateTime start;
    DateTime? end;

    public TimeSpan Left => end is { } last && last > Calendar.UtcNow ? last - Calendar.UtcNow : default;

    public float ShareLeft => Left > TimeSpan.Zero ? (float)Math.Min(Left / (end!.Value - start).Duration(), 1) : 0;

    /// <summary>Begins such a time, or makes the present one longer.</summary>
    public void Extend(float minutes)
    {
        if (User.NoAds && end == null)
            return;
        if (Left == default)
            end = start = Calendar.UtcNow;
        end = end!.Value.AddMinutes(minutes);
        StoredDate.Write(NO_ADS_BUFF_START_TIME, start, TextForms.DateAndTime);
        StoredDate.Write(NO_ADS_BUFF_END_TIME, end.Value, TextForms.DateAndTime);
        SetNoAds(true);
    }

    /// <summary>No product keeps adverts away any more. A time that was won still does.</summary>
    public void EndUnlessWon()
    {
        if (User.NoAds && end == null)
            SetNoAds(false);
    }

    /// <summary>Something else decides about adverts from now on.</summary>
    public void Forget()
    {
        end = null;
        StoredDate.Delete(NO_ADS_BUFF_START_TIME);
        StoredDate.Delete(NO_ADS_BUFF_END_TIME);
    }

    void IFeature.Load()
    {
        if (Preferences.Has(NO_ADS_BUFF_END_TIME))
            (start, end) = (Stored(NO_ADS_BUFF_START_TIME), Stored(NO_ADS_BUFF_END_TIME));

        static DateTime Stored(string key) => StoredDate.Read(key) ?? Calendar.UtcNow;
    }

    Steps IFeature.Run() => NoAdsBuffCheck();

    static void SetNoAds(bool noAds)
    {
        User.NoAds = noAds;
        User.Save();
        gameManager.StopRoutine(nameof(gameManager.WaitShowBanner));
        if (noAds)
            AdsHelper.Banner.Hide();
        else if (gameManager.CheckInterstitialTime())
            gameManager.StartRoutine(gameManager.WaitShowBanner(), nameof(gameManager.WaitShowBanner));
    }

    async Steps NoAdsBuffCheck()
    {
        if (Left > TimeSpan.Zero)
            SetNoAds(true);
        while (true)
        {
            while (end == null || Left > TimeSpan.Zero)
                await Wait.NextFrame;
            Forget();
            SetNoAds(false);
        }
    }
}
