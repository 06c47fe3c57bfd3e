namespace Rv;

/// <summary>Somebody's wish to hear when a video becomes ready, or stops being so.</summary>
public sealed class SubscribeInfo(string adName, bool loop, float interval, bool ignoreTimeScale, Action<bool> callback)
{
    GameTimer.SecondsTimerInfo? timer;

    public bool isReady { get; private set; }

    internal bool IsFor(string name, Action<bool> listener) => name == adName && listener == callback;

    internal void CheckAfter(float seconds) => timer = GameTimer.inst.AddTimer(seconds, loops: 1, ignoreTimeScale, Check);

    internal void Cancel() => GameTimer.inst.RemoveTimer(timer);

    void Check()
    {
        // Before the callback, which may unsubscribe.
        if (loop)
            CheckAfter(interval);
        if (AD.IsVideoReady(adName) == isReady)
            return;
        isReady = !isReady;
        callback(isReady);
    }
}
