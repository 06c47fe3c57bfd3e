using Rv;
using Zt;

namespace Brisolo.Tests;

/// <summary>Videos in tests. Left alone, the card shows for its three seconds, as it does for players.</summary>
static class Videos
{
    /// <summary>From now on every video of the running game ends this way, without the card; null brings the card back.</summary>
    public static void Force(VideoOutcome? outcome) => PublisherLayer.StandIn.ForcedOutcome = outcome;

    /// <summary>Asks for a video, lets it end as said, and lets time pass until the next one may be asked for.</summary>
    public static void Play(Action press, VideoOutcome outcome = VideoOutcome.Watched)
    {
        Force(outcome);
        press();
        GameLoop.RunSeconds(AD.ClickGapSeconds + 0.1f);
    }
}
