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
        if (isOver)
            return null;
        HaltedAt = null;
        call.MoveNext();
        isOver = HaltedAt == null;
        if (Failure is not { } failure)
            return HaltedAt;

        Failure = null;
        if (failure is not CutOff)
            ExceptionDispatchInfo.Throw(failure);
        return null;
    }

    internal override void End()
    {
        Life++;
        if (HaltedAt != null && HasFinally)
        {
            CutOff.Arm();
            Advance();
        }

        (call, HaltedAt) = (default!, null);
        Spare.Push(this);
    }
}
