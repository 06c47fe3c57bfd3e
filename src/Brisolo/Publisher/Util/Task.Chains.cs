namespace Rv;

/// <summary>Setting a task up in one line, and joining several. A task that is stopped never completes, so nothing follows it.</summary>
public sealed partial class Task
{
    public static Task WhenAll(params Task[] tasks) => Start(AwaitCompleted(tasks.Length, tasks));

    public static Task WhenAny(params Task[] tasks) => WhenAny(1, tasks);

    public static Task WhenAny(int count, params Task[] tasks) => Start(AwaitCompleted(Math.Min(Math.Max(count, 1), tasks.Length), tasks));

    public Task SetName(string name) => With(() => Name = name);

    public Task OnStart(Action<Task>? handler) => With(() => onStarted += handler);

    public Task OnPause(Action<Task>? handler) => With(() => onPaused += handler);

    public Task OnUnPause(Action<Task>? handler) => With(() => onUnpaused += handler);

    public Task OnStop(Action<Task>? handler) => With(() => onStoped += handler);

    public Task OnComplete(Action<Task>? handler) => With(() => onCompleted += handler);

    public Task Then(Steps? next, Action<Task>? onCompleted = null) => ContinueWith(next, onCompleted);

    public Task Then(Task next) => ContinueWith(next);

    public Task ContinueWith(Steps? next, Action<Task>? onCompleted = null) => ContinueWith(Create(next, onCompleted, autoStart: false));

    /// <summary>Holds the next task back, even if it has been started, until this one has completed.</summary>
    public Task ContinueWith(Task next)
    {
        next.IsPaused = true;
        Start(AwaitCompleted(1, [this]), _ => next.With(() => next.IsPaused = false).Start());
        return next;
    }

    static async Steps AwaitCompleted(int count, Task[] tasks)
    {
        while (tasks.Count(static task => task.IsCompleted) < count)
            await Wait.NextFrame;
    }

    Task With(Action change)
    {
        change();
        return this;
    }
}
