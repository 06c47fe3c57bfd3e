namespace Vantrel.Ads.AppOpenAdapter;

/// <summary>Has no adverts, and only tells the log what it was asked for.</summary>
public sealed class EditorAdapter : IAppOpenAdapter
{
    public bool IsAdAvailable => false;

    public bool IsShowingAd => false;

    public void LoadAd() => Log.Info($"[{GetType()}.{nameof(LoadAd)}]");

    public void ShowAdIfAvailable() => Log.Info($"[{GetType()}.{nameof(ShowAdIfAvailable)}]");
}
