namespace Vantrel.Ads.AppOpenAdapter;

/// <summary>An advert network, as far as <see cref="AppOpenAdManager"/> needs one.</summary>
public interface IAppOpenAdapter
{
    bool IsAdAvailable { get; }

    bool IsShowingAd { get; }

    void LoadAd();

    void ShowAdIfAvailable();
}
