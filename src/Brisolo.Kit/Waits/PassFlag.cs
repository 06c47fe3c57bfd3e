namespace Vantrel.Util;

/// <summary>The result of something that a routine waits for.</summary>
public sealed class PassFlag
{
    public enum EResult
    {
        None,
        Timeout,
        Succeed,
        Failed,
    }

    public EResult Result { get; private set; }

    public bool IsPassed => Result == EResult.Succeed;

    public void Reset() => Result = EResult.None;

    public void SetPassed(bool succeedOrFailed) => Result = succeedOrFailed ? EResult.Succeed : EResult.Failed;

    public Steps Wait(string? log = "") => Wait(float.PositiveInfinity, log);

    /// <summary>Waits for a result, at most <paramref name="timeoutSec"/> in real time.</summary>
    /// <param name="log">Is written in every frame of the wait.</param>
    public async Steps Wait(float timeoutSec, string? log = "")
    {
        double begin = Clock.RealNow;
        while (Result == EResult.None)
        {
            if (Clock.RealNow - begin >= timeoutSec)
            {
                Result = EResult.Timeout;
                return;
            }

            if (log != null)
                Log.Info(log);
            await Hearth.Wait.NextFrame;
        }
    }
}
