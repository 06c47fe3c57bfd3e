namespace SimpleFSM;

/// <summary>A machine whose states are known by key. No state runs before the first <see cref="ChangeState"/>.</summary>
public class SimpleStateMachine<T>
    where T : notnull
{
    const string NoStates = "사용할 상태가 하나도 없습니다.";

    Dictionary<T, SimpleState<T>?>? states;

    public bool IsInited => states != null;

    public SimpleState<T>? CurrentState { get; private set; }

    public T? CurrentStateKey => CurrentState is { } state ? state.StateKey : default;

    public virtual void Init(IReadOnlyDictionary<T, SimpleState<T>?>? stateSet, Component? coroutineOwner, object? initParam = null)
    {
        Release();
        if (stateSet == null)
        {
            Complain(nameof(Init), NoStates);
            return;
        }

        if (!coroutineOwner.Exists())
        {
            Complain(nameof(Init), "coroutineOwner 가 없습니다. 상태 내부에서 코루틴을 사용하지 못할 수 있습니다.");
            return;
        }

        // A copy, so that the caller may begin again with the same set.
        states = new(stateSet);
        foreach (SimpleState<T>? state in states.Values)
            state?.Init(coroutineOwner, ChangeState, initParam);
    }

    public virtual void Update() => CurrentState?.Update();

    public virtual void Release()
    {
        CurrentState = null;
        foreach (SimpleState<T>? state in states?.Values.ToArray() ?? [])
            state?.Release();
        states = null;
    }

    /// <summary>A key without a state is an error, and leaves the current state running.</summary>
    public virtual void ChangeState(T key, object? param = null)
    {
        if (states == null)
            Complain(nameof(ChangeState), NoStates);
        else if (!states.TryGetValue(key, out SimpleState<T>? next))
            Complain(nameof(ChangeState), $"변경할 상태를 찾을 수 없습니다. 변경할 상태: {key}");
        else if (next == null)
            Complain(nameof(ChangeState), $"변경할 상태가 정상이 아닙니다. 변경할 상태: {key}");
        else
            Enter(next, param);
    }

    static void Complain(string operation, string fault) => Log.Error($"[SimpleFSM.SimpleStateMachine.{operation}] {fault}");

    void Enter(SimpleState<T> next, object? param)
    {
        T? previous = CurrentStateKey;
        CurrentState?.Finish(next.StateKey);
        CurrentState = next;
        next.Start(previous, param);
    }
}
