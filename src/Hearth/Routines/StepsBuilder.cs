using System.ComponentModel;
using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>What the compiler calls in an <c>async Steps</c> method. The language fixes the names; nobody else needs them.</summary>
[EditorBrowsable(EditorBrowsableState.Never)]
public struct StepsBuilder
{
    MethodSteps steps;

    public readonly Steps Task => new(steps);

    public static StepsBuilder Create() => default;

    /// <summary>Puts the call aside without running any of it.</summary>
    public void Start<T>(ref T call)
        where T : IAsyncStateMachine
    {
        // This builder lies inside the call, so it has to know its steps before the call is copied there.
        var borrowed = MethodSteps<T>.Borrow();
        steps = borrowed;
        borrowed.Hold(call);
    }

    // Asking for IHalt makes it a build error to await a task, which would go on outside the frame.
    public readonly void AwaitOnCompleted<TAwaiter, T>(ref TAwaiter awaiter, ref T call)
        where TAwaiter : IHalt
        where T : IAsyncStateMachine => steps.HaltedAt = awaiter.GetAwaiter();

    public readonly void AwaitUnsafeOnCompleted<TAwaiter, T>(ref TAwaiter awaiter, ref T call)
        where TAwaiter : IHalt
        where T : IAsyncStateMachine => AwaitOnCompleted(ref awaiter, ref call);

    public readonly void SetException(Exception failure) => steps.Failure = failure;

    public readonly void SetResult()
    {
    }

    public readonly void SetStateMachine(IAsyncStateMachine call)
    {
    }
}
