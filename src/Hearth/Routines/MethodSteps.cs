using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;

namespace Hearth;

/// <summary>One call of an <c>async Steps</c> method. Its builder leaves here how the last step ended.</summary>
abstract class MethodSteps : StepSource
{
    /// <summary>Null before the first step and after the last.</summary>
    internal Halt? HaltedAt { get; set; }

    internal Exception? Failure { get; set; }
}

/// <summary>Holds the variables of one call. A method keeps as many of these as it has ever had calls running at once.</summary>
/// <typeparam name="T">What the compiler has made of the method.</typeparam>
sealed class MethodSteps<T> : MethodSteps
    where T : IAsyncStateMachine
{
    static readonly Stack<MethodSteps<T>> Spare = [];

    /// <summary>Only then is a cut-off worth its exception.</summary>
    static readonly bool HasFinally = typeof(T).GetInterfaceMap(typeof(IAsyncStateMachine)).TargetMethods
        .SelectMany(static method => method.GetMethodBody()!.ExceptionHandlingClauses)
        .Any(static clause => clause.Flags == ExceptionHandlingClauseOptions.Finally);

    T call = default!;
    bool isOver;

    internal static MethodSteps<T> Borrow() => Spare.TryPop(out MethodSteps<T>? spare) ? spare : new();

    internal void Hold(T begun) => (call, isOver) = (begun, false);

    internal override Halt? Advance()
    {
        if (!isOver && RunStep() is { } failure)
            ExceptionDispatchInfo.Throw(failure);
        return HaltedAt;
    }

    internal override void End()
    {
        Life++;
        Exception? failure = HaltedAt != null && HasFinally ? Unwind() : null;
        (call, HaltedAt) = (default!, null);
        Spare.Push(this);
        if (failure != null)
            ExceptionDispatchInfo.Throw(failure);
    }

    /// <summary>Gives what the step has thrown, if anything.</summary>
    Exception? RunStep()
    {
        HaltedAt = null;
        call.MoveNext();
        isOver = HaltedAt == null;
        (Exception? failure, Failure) = (Failure, null);
        return failure;
    }

    /// <summary>Leaves the method through its <c>finally</c> blocks. Gives what went wrong on the way, if anything.</summary>
    Exception? Unwind()
    {
        CutOff.Arm();
        return RunStep() switch
        {
            CutOff => null,
            null => new InvalidOperationException($"{typeof(T).Name} has caught its cut-off, and went on after it was stopped."),
            var failure => failure,
        };
    }
}
