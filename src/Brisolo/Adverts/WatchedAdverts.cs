namespace Brisolo;

/// <summary>What the game remembers of the adverts that were watched.</summary>
public sealed class WatchedAdverts : IFeature
{
    /// <summary>A video was watched since the game was started.</summary>
    public bool SeeTheAdInFirstSession { get; private set; }

    public void CompleteRewardAd() => SeeTheAdInFirstSession = true;
}
