using Vantrel.Ads.AppOpenAdapter;

namespace Vantrel.Ads;

/// <summary>The advert that greets whoever comes back to the game.</summary>
public sealed class AppOpenAdManager
{
    readonly IAppOpenAdapter _adapter = new EditorAdapter();

    public static AppOpenAdManager Instance => field ??= new();

    public bool IsAdAvailable => _adapter.IsAdAvailable;

    public bool IsShowingAd => _adapter.IsShowingAd;

    public void LoadAd() => _adapter.LoadAd();

    public void ShowAdIfAvailable() => _adapter.ShowAdIfAvailable();
}
