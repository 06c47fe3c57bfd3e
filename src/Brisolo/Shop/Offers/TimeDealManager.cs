using Vantrel.Core;
using Vantrel.Liftdeck.Analytics;

namespace Brisolo.Manager;

/// <summary>
/// A short deal on the starter pack for whoever watches videos: at the first one, and then after every
/// <see cref="WatchCountLimit"/>. Nothing of it is saved.
/// </summary>
public sealed class TimeDealManager : IFeature
{
    const int WatchCountLimit = 20;
    const float ActiveSeconds = 300;

    bool IsFirstWatch;
    int WatchCount;

    public bool IsActive { get; private set; }

    /// <summary>How many deals there have been since the start.</summary>
    public int PopupActiveCount { get; private set; }

    public bool Activeable => IsFirstWatch && WatchCount >= WatchCountLimit;

    public void AddWatchCount()
    {
        if (User.NoAds || IsActive)
            return;

        if (IsFirstWatch)
            WatchCount++;
        if (!IsFirstWatch || Activeable)
            ActiveTimeDeal();
        IsFirstWatch = true;
    }

    public void ActiveTimeDeal()
    {
        AnalyticsHelper.IsTimeDealOffering = IsActive = true;
        PopupActiveCount++;
        uiManager.ShowTimeDealBtn();
        Common.Helper.CheckPlayTime(ActiveSeconds, DeactiveTimeDeal);
    }

    public void DeactiveTimeDeal()
    {
        AnalyticsHelper.IsTimeDealOffering = IsActive = false;
        WatchCount = 0;
    }
}
