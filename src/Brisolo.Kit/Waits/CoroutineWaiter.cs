namespace Vantrel.Util;

/// <summary>
/// A gate for one: <see cref="Signal"/> opens it, and the first routine that passes closes it again. A signal given
/// before anybody waits is kept.
/// </summary>
public sealed class CoroutineWaiter
{
    bool _isWait = true;

    public void Signal() => _isWait = false;

    public Steps Wait() => Steps.Until(() => TryPass(isTimeUp: false));

    /// <summary>Waits no longer than <paramref name="timeoutSec"/>, in real time.</summary>
    public Steps Wait(float timeoutSec)
    {
        double? start = null;
        return Steps.Until(() =>
        {
            start ??= Clock.RealNow;
            return TryPass(isTimeUp: Clock.RealNow - start >= timeoutSec);
        });
    }

    bool TryPass(bool isTimeUp)
    {
        if (_isWait && !isTimeUp)
            return false;
        _isWait = true;
        return true;
    }
}
