namespace Worker_State;

/// <summary>A kind of work that a worker takes up with empty hands.</summary>
public abstract class JobState : WorkerState
{
    /// <summary>Whether the worker would find a station if he entered this state now.</summary>
    public abstract bool HasJobFor(Worker worker);

    protected override WorkerState Next(Worker worker) => Unloading(worker) ?? Idle.instance;
}
