/*
 * Keeps a list for each kind of timer and walks them in every frame: seconds first, then frames,
 * then conditions, and last come the listeners of OnMonoUpdate. The Add methods return the timer
 * as a handle for binding or removal. Removing only marks a timer as finished, and Advance drops
 * it after its walk.
 */
namespace Rv;

/// <summary>Runs actions after some seconds, after some frames, or once a condition holds. Loops below 0 mean for ever.</summary>
public sealed partial class GameTimer : SingletonComponent<GameTimer>
{
    readonly List<TimerInfo> secondsTimers = [];
    readonly List<TimerInfo> frameTimers = [];
    readonly List<TimerInfo> waits = [];

    /// <summary>Every frame, with its game seconds and its real ones.</summary>
    public event Action<float, float>? OnMonoUpdate;

    public SecondsTimerInfo? AddTimer(float seconds, Action? action) => AddTimer(seconds, 1, action);

    public SecondsTimerInfo? AddTimer(float seconds, int loops, Action? action) => AddTimer(seconds, loops, unscale: false, action);

    public SecondsTimerInfo? AddUnscaleTimer(float seconds, Action? action) => AddUnscaleTimer(seconds, 1, action);

    public SecondsTimerInfo? AddUnscaleTimer(float seconds, int loops, Action? action) => AddTimer(seconds, loops, unscale: true, action);

    /// <summary>
    /// Null means that nothing was added. With seconds 2 and loops 3, frames of 0.5 seconds run the
    /// action at 2, 4 and 6 seconds, after which the timer is over.
    /// </summary>
    public SecondsTimerInfo? AddTimer(float seconds, int loops, bool unscale, Action? action) =>
        seconds > 0 && action != null ? Add(secondsTimers, new SecondsTimerInfo(seconds, loops, unscale, action)) : null;

    public FrameTimerInfo? AddFrameTimer(Action? action) => AddFrameTimer(1, action);

    public FrameTimerInfo? AddFrameTimer(int frames, Action? action) => AddFrameTimer(frames, 1, action);

    /// <summary>
    /// A count below 1 is refused because the timer takes a remainder by it, which fails for 0.
    /// </summary>
    public FrameTimerInfo? AddFrameTimer(int frames, int loops, Action? action) =>
        frames >= 1 && action != null ? Add(frameTimers, new FrameTimerInfo(frames, loops, action)) : null;

    public WaitConditionInfo WaitUtil(Func<bool> condition, Action action) => Add(waits, new WaitConditionInfo(condition, action));

    public void RemoveTimer(SecondsTimerInfo? timer) => timer?.Finish();

    /// <summary>
    /// Finishes the timers whose action equals this delegate, in game time or real time. A lambda
    /// written anew is another delegate and finds nothing.
    /// </summary>
    public void RemoveTimer(Action action) => Finish(secondsTimers, action);

    public void RemoveFrameTimer(FrameTimerInfo? timer) => timer?.Finish();

    public void RemoveFrameTimer(Action action) => Finish(frameTimers, action);

    public void RemoveWaitUtil(WaitConditionInfo? wait) => wait?.Finish();

    public void RemoveWaitUtil(Action action) => Finish(waits, action);

    protected override void OnFrame()
    {
        Advance(secondsTimers);
        Advance(frameTimers);
        Advance(waits);
        OnMonoUpdate?.Invoke(Clock.Delta, Clock.UnscaledDelta);
    }

    static T Add<T>(List<TimerInfo> timers, T timer)
        where T : TimerInfo
    {
        timers.Add(timer);
        return timer;
    }

    // Timers are only marked here and dropped after the walk, so that an action may remove any of them.
    static void Finish(List<TimerInfo> timers, Action action) => timers.FindAll(timer => timer.action == action).ForEach(static timer => timer.Finish());

    static void Advance(List<TimerInfo> timers)
    {
        // Backwards by index, so an action may add to this list during the walk: the new timer
        // lands behind i and first counts in the next frame.
        for (int i = timers.Count - 1; i >= 0; i--)
            timers[i].Advance();
        timers.RemoveAll(static timer => timer.IsOver);
    }
}
