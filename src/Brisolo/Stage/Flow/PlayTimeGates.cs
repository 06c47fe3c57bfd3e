using Brisolo.Save;

namespace Brisolo;

/// <summary>What waits for the calendar or for some minutes of play. On his first day a player is offered nothing by the clock.</summary>
public sealed class PlayTimeGates : IFeature
{
    const string FirstDateKey = "gm_fd_24";
    const float OFFER_COOL_TIME_5MIN = 300;
    const float OFFER_COOL_TIME_15MIN = 900;

    /// <summary>When the game was first played. A date that cannot be read begins the count anew.</summary>
    public static DateTime FirstDate_24 => StoredDate.ReadOrBegin(FirstDateKey);

    /// <summary>Whole days since then: 0 for the first 24 hours.</summary>
    public static int ElapsedDay => (Calendar.UtcNow - FirstDate_24).Days;

    static OfferManager Offers => GameFeatures.Get<OfferManager>();

    public static void CheckPlayTime()
    {
        if (ElapsedDay > 0)
            Common.Helper.CheckPlayTime(OFFER_COOL_TIME_5MIN, Offers.OfferAfterStartTime);
    }

    public static void OfferCreateTable()
    {
        Offers.OfferCreateTable(isLater: false);
        Common.Helper.CheckPlayTime(OFFER_COOL_TIME_15MIN, static () => Offers.OfferCreateTable(isLater: true));
    }

    void IFeature.Load() => _ = FirstDate_24;

    void IFeature.AfterStart() => CheckPlayTime();
}
