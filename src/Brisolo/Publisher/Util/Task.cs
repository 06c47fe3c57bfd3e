/*
 * Wraps a Steps routine in a handle and drives it by hand. Start registers the task with
 * TaskManager and hands it Run, a loop that looks at the flags between steps and advances the
 * routine. Stop and Pause do not touch the routine themselves; Run acts on what they set, and
 * raises onStoped or onCompleted at the end.
 */
namespace Rv;

/// <summary>A routine with a handle: it can be paused and stopped, and tells when it ends. It outlives scenes.</summary>
public sealed partial class Task
{
    readonly Steps? routine;

    Task(Steps? routine)
    {
        this.routine = routine;
        Name = $"Task{TaskManager.inst.NextTaskId()}";
    }

    public event Action<Task>? onStarted;
    public event Action<Task>? onPaused;
    public event Action<Task>? onUnpaused;
    public event Action<Task>? onCompleted;
    public event Action<Task>? onStoped;

    /// <summary>
    /// A null or blank name is ignored and the old one stays, so the numbered default from the
    /// constructor survives.
    /// </summary>
    public string Name { get; set => field = string.IsNullOrWhiteSpace(value) ? field : value; } = "";

    public bool IsRunning { get; private set; }

    public bool IsCompleted { get; private set; }

    public bool IsPaused { get; private set; }

    public bool IsStoped { get; private set; }

    public static Task Create(Steps? routine, bool autoStart) => Create(routine, null, autoStart);

    public static Task Create(Steps? routine, Action<Task>? onCompleted, bool autoStart)
    {
        Task task = new Task(routine).OnComplete(onCompleted);
        return autoStart ? task.Start() : task;
    }

    public static Task Start(Steps? routine, Action<Task>? onCompleted = null) => Create(routine, onCompleted, autoStart: true);

    /// <summary>The routine takes its first step in the next frame.</summary>
    public Task Start()
    {
        // A second call while the task runs must not launch a second Run, which would advance the
        // same routine twice per frame.
        if (IsRunning)
            return this;
        IsRunning = true;
        TaskManager.inst.AddTask(this);
        TaskManager.inst.StartRoutine(Run(), Name);
        onStarted?.Invoke(this);
        return this;
    }

    /// <summary>Listeners hear of it at the routine's next step.</summary>
    public void Stop() => (IsStoped, IsRunning) = (true, false);

    public void Pause()
    {
        IsPaused = true;
        onPaused?.Invoke(this);
    }

    public void Unpause()
    {
        IsPaused = false;
        onUnpaused?.Invoke(this);
    }

    async Steps Run()
    {
        await Wait.NextFrame;
        while (IsRunning)
        {
            // Looked at only between steps: a halt already being awaited runs out before a pause
            // takes hold. A null routine yields no halt and so completes at once.
            if (IsPaused)
                await Wait.NextFrame;
            else if (routine?.Advance() is { } halt)
                await halt;
            else
                IsRunning = false;
        }

        routine?.End();
        // Set before the event is raised, so a listener already sees the final state.
        IsCompleted = !IsStoped;
        (IsStoped ? onStoped : onCompleted)?.Invoke(this);
    }
}
