using System.Collections;

namespace Vantrel.Util;

/// <summary>
/// Waits to yield in a routine: for a time, for a condition, or for either or both. A wait with nothing to wait for
/// costs no frame, unlike those of <see cref="Wait"/>. A condition is asked at most once a frame, and only when
/// the time alone does not decide.
/// </summary>
public static class CoroutineUtil
{
    public static IEnumerator WaitForSeconds(double sec) => Job(GameTime, sec, null, isOr: false, isUntil: true);

    public static IEnumerator WaitForSecondsUnscaled(double sec) => Job(UnscaledTime, sec, null, isOr: false, isUntil: true);

    public static IEnumerator WaitForSecondsRealtime(double sec) => Job(RealTime, sec, null, isOr: false, isUntil: true);

    public static IEnumerator WaitUntil(Func<bool>? predicate) => Job(GameTime, 0, predicate, isOr: false, isUntil: true);

    public static IEnumerator WaitWhile(Func<bool>? predicate) => Job(GameTime, 0, predicate, isOr: false, isUntil: false);

    public static IEnumerator WaitForSecondsOrUntil(double sec, Func<bool>? predicate) => Job(GameTime, sec, predicate, isOr: true, isUntil: true);

    public static IEnumerator WaitForSecondsAndUntil(double sec, Func<bool>? predicate) => Job(GameTime, sec, predicate, isOr: false, isUntil: true);

    public static IEnumerator WaitForSecondsOrWhile(double sec, Func<bool>? predicate) => Job(GameTime, sec, predicate, isOr: true, isUntil: false);

    public static IEnumerator WaitForSecondsAndWhile(double sec, Func<bool>? predicate) => Job(GameTime, sec, predicate, isOr: false, isUntil: false);

    public static IEnumerator WaitForSecondsUnscaledOrUntil(double sec, Func<bool>? predicate) => Job(UnscaledTime, sec, predicate, isOr: true, isUntil: true);

    public static IEnumerator WaitForSecondsUnscaledAndUntil(double sec, Func<bool>? predicate) => Job(UnscaledTime, sec, predicate, isOr: false, isUntil: true);

    public static IEnumerator WaitForSecondsUnscaledOrWhile(double sec, Func<bool>? predicate) => Job(UnscaledTime, sec, predicate, isOr: true, isUntil: false);

    public static IEnumerator WaitForSecondsUnscaledAndWhile(double sec, Func<bool>? predicate) => Job(UnscaledTime, sec, predicate, isOr: false, isUntil: false);

    public static IEnumerator WaitForSecondsRealtimeOrUntil(double sec, Func<bool>? predicate) => Job(RealTime, sec, predicate, isOr: true, isUntil: true);

    public static IEnumerator WaitForSecondsRealtimeAndUntil(double sec, Func<bool>? predicate) => Job(RealTime, sec, predicate, isOr: false, isUntil: true);

    public static IEnumerator WaitForSecondsRealtimeOrWhile(double sec, Func<bool>? predicate) => Job(RealTime, sec, predicate, isOr: true, isUntil: false);

    public static IEnumerator WaitForSecondsRealtimeAndWhile(double sec, Func<bool>? predicate) => Job(RealTime, sec, predicate, isOr: false, isUntil: false);

    static double GameTime() => Clock.Now;

    static double UnscaledTime() => Clock.UnscaledNow;

    static double RealTime() => Clock.RealNow;

    /// <summary>The time begins to run when the routine gets to the wait, not when the wait is made.</summary>
    static PromptSteps Job(Func<double> clock, double sec, Func<bool>? predicate, bool isOr, bool isUntil)
    {
        double? deadline = null;
        return new PromptSteps(() =>
        {
            deadline ??= clock() + sec;
            bool isTimeUp = clock() >= deadline;
            if (predicate == null || isTimeUp == isOr)
                return isTimeUp;
            return predicate() == isUntil;
        });
    }
}
