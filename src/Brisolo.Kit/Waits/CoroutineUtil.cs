namespace Vantrel.Util;

/// <summary>
/// Waits to await in a routine: for a time, for a condition, or for either or both. A wait with nothing to wait for
/// costs no frame, unlike those of <see cref="Wait"/>. A condition is asked at most once a frame, and only when
/// the time alone does not decide.
/// </summary>
public static class CoroutineUtil
{
    public static Steps WaitForSeconds(double sec) => Job(GameTime, sec, null, isOr: false, isUntil: true);

    public static Steps WaitForSecondsUnscaled(double sec) => Job(UnscaledTime, sec, null, isOr: false, isUntil: true);

    public static Steps WaitForSecondsRealtime(double sec) => Job(RealTime, sec, null, isOr: false, isUntil: true);

    public static Steps WaitUntil(Func<bool>? predicate) => Job(GameTime, 0, predicate, isOr: false, isUntil: true);

    public static Steps WaitWhile(Func<bool>? predicate) => Job(GameTime, 0, predicate, isOr: false, isUntil: false);

    public static Steps WaitForSecondsOrUntil(double sec, Func<bool>? predicate) => Job(GameTime, sec, predicate, isOr: true, isUntil: true);

    public static Steps WaitForSecondsAndUntil(double sec, Func<bool>? predicate) => Job(GameTime, sec, predicate, isOr: false, isUntil: true);

    public static Steps WaitForSecondsOrWhile(double sec, Func<bool>? predicate) => Job(GameTime, sec, predicate, isOr: true, isUntil: false);

    public static Steps WaitForSecondsAndWhile(double sec, Func<bool>? predicate) => Job(GameTime, sec, predicate, isOr: false, isUntil: false);

    public static Steps WaitForSecondsUnscaledOrUntil(double sec, Func<bool>? predicate) => Job(UnscaledTime, sec, predicate, isOr: true, isUntil: true);

    public static Steps WaitForSecondsUnscaledAndUntil(double sec, Func<bool>? predicate) => Job(UnscaledTime, sec, predicate, isOr: false, isUntil: true);

    public static Steps WaitForSecondsUnscaledOrWhile(double sec, Func<bool>? predicate) => Job(UnscaledTime, sec, predicate, isOr: true, isUntil: false);

    public static Steps WaitForSecondsUnscaledAndWhile(double sec, Func<bool>? predicate) => Job(UnscaledTime, sec, predicate, isOr: false, isUntil: false);

    public static Steps WaitForSecondsRealtimeOrUntil(double sec, Func<bool>? predicate) => Job(RealTime, sec, predicate, isOr: true, isUntil: true);

    public static Steps WaitForSecondsRealtimeAndUntil(double sec, Func<bool>? predicate) => Job(RealTime, sec, predicate, isOr: false, isUntil: true);

    public static Steps WaitForSecondsRealtimeOrWhile(double sec, Func<bool>? predicate) => Job(RealTime, sec, predicate, isOr: true, isUntil: false);

    public static Steps WaitForSecondsRealtimeAndWhile(double sec, Func<bool>? predicate) => Job(RealTime, sec, predicate, isOr: false, isUntil: false);

    static double GameTime() => Clock.Now;

    static double UnscaledTime() => Clock.UnscaledNow;

    static double RealTime() => Clock.RealNow;

    /// <summary>The time begins to run when the routine gets to the wait, not when the wait is made.</summary>
    static Steps Job(Func<double> clock, double sec, Func<bool>? predicate, bool isOr, bool isUntil)
    {
        double? deadline = null;
        return Steps.Until(() =>
        {
            deadline ??= clock() + sec;
            bool isTimeUp = clock() >= deadline;
            if (predicate == null || isTimeUp == isOr)
                return isTimeUp;
            return predicate() == isUntil;
        });
    }
}
