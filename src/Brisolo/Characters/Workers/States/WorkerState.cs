namespace Worker_State;

/// <summary>
/// One task of a worker, written as one routine from the first step to the last, so that its claims end with it. However
/// the routine ends, the worker goes on to the next state. All workers share one instance of each.
/// </summary>
public abstract class WorkerState : State<Worker>
{
    /// <summary>After a worker has taken or given his last item.</summary>
    protected const float SecondsToSettle = 0.3f;

    public sealed override void Enter(Worker character) => character.Task = character.StartRoutine(Run(character));

    public sealed override void Excute(Worker character)
    {
        if (character.Task.IsDone)
            character.thisStateMachine.ChangeState(Next(character));
    }

    public sealed override void Exit(Worker character) => character.Task.Stop();

    protected abstract Steps Run(Worker worker);

    protected virtual WorkerState Next(Worker worker) => Idle.instance;

    /// <summary>The state that gets rid of what he carries; null with empty hands.</summary>
    protected static WorkerState? Unloading(Worker worker) => worker.Hands.Lowest?.itemType switch
    {
        null => null,
        ItemType.EmptyCup => DumpTrash.instance,
        _ => DeliveryCoffee.instance,
    };
}
