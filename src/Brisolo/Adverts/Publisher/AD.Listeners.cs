/*
 * Spreads news of videos in two ways. Handlers in the three lists are told by IsVideoReady and
 * OpenVideo as things happen, while a SubscribeInfo asks by timer and calls back only on a change.
 * Between them stands a cache of readiness by name, for callers that ask very often. All of it is
 * static state, emptied by Reset through ResetListeners.
 */
namespace Rv;

/// <summary>For those who want to hear of videos without showing any.</summary>
public static partial class AD
{
    const float INTERVAL_LAZY_READY = 5;    // real seconds
    const float ShortestInterval = 1;

    static readonly VideoListeners eventVideReady = new(nameof(eventVideReady));
    static readonly VideoListeners eventVideoPlayed = new(nameof(eventVideoPlayed));
    static readonly VideoListeners eventVideoFailed = new(nameof(eventVideoFailed));
    /// <summary>
    /// Real time of the last true check and its answer, by advert name. The name alone is the key,
    /// so callers with different isForUI share one entry.
    /// </summary>
    static readonly Dictionary<string, (double lastTime, bool isReady)> lazyReadyStates = [];
    static readonly List<SubscribeInfo> subscribes = [];

    /// <summary>
    /// Unless multi is set, an earlier registration of the same handler is taken out first, so
    /// registering twice still gives one call.
    /// </summary>
    public static void RegEventVideoReady(Action<string>? handler, bool multi = false) => eventVideReady.Add(handler, multi);

    public static void RegEventVideoPlayed(Action<string>? handler, bool multi = false) => eventVideoPlayed.Add(handler, multi);

    public static void RegEventVideoFailed(Action<string>? handler, bool multi = false) => eventVideoFailed.Add(handler, multi);

    public static void UnRegEventVideoReady(Action<string> handler) => eventVideReady.Remove(handler);

    public static void UnRegEventVideoPlayed(Action<string> handler) => eventVideoPlayed.Remove(handler);

    public static void UnRegEventVideoFailed(Action<string> handler) => eventVideoFailed.Remove(handler);

    /// <summary>For those who ask in every frame: the answer may be some seconds old.</summary>
    public static bool IsVideoReady_Lazy(string adName, bool isForUI)
    {
        // An answer from second 10 is repeated until just before 15, when the difference reaches 5
        // and IsVideoReady is asked again. Only that fresh check can tell the ready listeners; a
        // repeated answer tells nobody.
        if (!lazyReadyStates.TryGetValue(adName, out (double lastTime, bool isReady) known) || Clock.RealNow - known.lastTime >= INTERVAL_LAZY_READY)
            lazyReadyStates[adName] = known = (Clock.RealNow, IsVideoReady(adName, null, isForUI));
        return known.isReady;
    }

    public static void ResetVideoReady_Lazy(string adName) => lazyReadyStates.Remove(adName);

    /// <summary>Calls back when the video becomes ready or stops being so. Without a delay it is never looked at.</summary>
    public static SubscribeInfo SubscribeVideoReady(string adName, bool loop, float interval, float delay, bool ignoreTimeScale, Action<bool> callback)
    {
        // An interval of 0.2 becomes 1 second; the delay before the first check is not raised. The
        // subscription starts as not ready, so the first callback comes only once a check finds
        // the video ready.
        var subscription = new SubscribeInfo(adName, loop, Math.Max(interval, ShortestInterval), ignoreTimeScale, callback);
        subscribes.Add(subscription);
        subscription.CheckAfter(delay);
        return subscription;
    }

    /// <summary>
    /// Matches by name and delegate equality and ends the first match only. When there is none,
    /// Find gives null, which the overload ignores.
    /// </summary>
    public static void UnsubscribeVideoReady(string adName, Action<bool> callback) =>
        UnsubscribeVideoReady(subscribes.Find(subscription => subscription.IsFor(adName, callback)));

    public static void UnsubscribeVideoReady(SubscribeInfo? subscription)
    {
        // Only a subscription still in the list has its timer removed, so a second call does
        // nothing.
        if (subscription != null && subscribes.Remove(subscription))
            subscription.Cancel();
    }

    static void ResetListeners()
    {
        eventVideReady.Clear();
        eventVideoPlayed.Clear();
        eventVideoFailed.Clear();
        lazyReadyStates.Clear();
        subscribes.Clear();
    }
}
