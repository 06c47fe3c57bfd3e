/*
 * Base for the states that a SimpleStateMachine drives. The machine calls Init on its states, then
 * Start, Update and Finish on the current one, and Release at the end; these public methods pass
 * on to the underscored hooks that a derived state overrides. Between Init and Release the state
 * holds the owner of its routines and the callback to the machine.
 */
using Vantrel.Util;

namespace SimpleFSM;

/// <summary>A state of a <see cref="SimpleStateMachine{T}"/>. It may run routines on the machine's owner, and ask for the next state.</summary>
public abstract class SimpleState<T>
    where T : notnull
{
    Component? coroutineOwner;
    Action<T, object?>? onChangeState;

    public abstract T StateKey { get; }

    public void Init(Component coroutineOwner, Action<T, object?> onChangeState, object? initParam)
    {
        // Runs the _Release hook even before the first _Init, so overrides must cope with having
        // nothing to let go.
        Release();
        (this.coroutineOwner, this.onChangeState) = (coroutineOwner, onChangeState);
        _Init(initParam);
    }

    /// <summary>
    /// The callback is gone before the hook runs, so a ChangeState from within _Release does
    /// nothing.
    /// </summary>
    public void Release()
    {
        (coroutineOwner, onChangeState) = (null, null);
        _Release();
    }

    /// <summary>
    /// On the machine's first change preStateKey is the default of T, which for an enum is its zero
    /// value.
    /// </summary>
    public void Start(T? preStateKey, object? startParam) => _Start(preStateKey, startParam);

    public void Finish(T nextStateKey) => _Finish(nextStateKey);

    public void Update() => _Update();

    /// <summary>
    /// The machine switches at once: when this returns after a successful change, this state's
    /// Finish and the next one's Start have already run.
    /// </summary>
    public void ChangeState(T key, object? param = null) => onChangeState?.Invoke(key, param);

    public Routine? StartCoroutine(Steps routine) => OwnerFor(nameof(StartCoroutine))?.StartRoutine(routine, GetType().Name);

    public void SwapCoroutine(ref Routine? slot, Steps? routine) => OwnerFor(nameof(SwapCoroutine))?.SwapCoroutine(ref slot, routine, GetType().Name);

    /// <summary>
    /// Clears only its own copy of the reference; ReleaseCoroutine also empties the caller's
    /// variable.
    /// </summary>
    public void StopCoroutine(Routine? routine) => coroutineOwner?.ReleaseCoroutine(ref routine);

    public void ReleaseCoroutine(ref Routine? slot)
    {
        StopCoroutine(slot);
        slot = null;
    }

    protected virtual void _Init(object? initParam)
    {
    }

    protected virtual void _Release()
    {
    }

    protected virtual void _Start(T? preStateKey, object? startParam)
    {
    }

    protected virtual void _Finish(T nextStateKey)
    {
    }

    protected virtual void _Update()
    {
    }

    /// <summary>
    /// Null without an owner, so the caller's operation is skipped after the error and a slot stays
    /// as it was.
    /// </summary>
    Component? OwnerFor(string operation)
    {
        if (!coroutineOwner.Exists())
            Log.Error($"[SimpleFSM.SimpleState.{operation}] 코루틴을 사용할 수 있는 상태가 아닙니다.");
        return coroutineOwner.OrNull();
    }
}
