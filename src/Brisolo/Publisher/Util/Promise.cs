using Settle = System.Action<object?[]>;

namespace Rv;

/// <summary>One step of a chain of work. It is resolved or rejected with some values, and hands both on to the next step.</summary>
public sealed class Promise
{
    Promise? thenPromise;
    Settle? actResolve;
    Settle? actReject;
    Action<Settle, Settle>? handler;
    object?[] paras = [];

    /// <summary>A step that waits to be started by the one before it.</summary>
    public Promise()
    {
    }

    /// <summary>Starts the work at once. It is given two callbacks: one to resolve, one to reject.</summary>
    public Promise(Action<Settle, Settle> handler)
    {
        this.handler = handler;
        Start(Status.None, []);
    }

    public enum Status
    {
        None,
        Pending,
        Resolved,
        Rejected,
    }

    public Status status { get; private set; }

    public bool isResolvedRecursive => status == Status.Resolved && thenPromise?.isResolvedRecursive != false;

    public static Promise All(params Promise[] promises) => WhenResolved(promises.Length, promises);

    public static Promise? Any(params Promise[] promises) => Any(1, promises);

    public static Promise? Any(int count, params Promise[] promises) =>
        promises.Length == 0 ? null : WhenResolved(Math.Clamp(count, 1, promises.Length), promises);

    public Promise Then(Settle? resolve, Settle? reject) => Append(new Promise { actResolve = resolve, actReject = reject });

    /// <summary>The work begins when this step has ended, however it did.</summary>
    public Promise Then(Action<Settle, Settle> handler) => Append(new Promise { handler = handler });

    // A rejected promise never counts: the result may wait for ever.
    static Promise WhenResolved(int count, Promise[] promises)
    {
        var result = new Promise();
        Check();
        return result;

        void Check()
        {
            if (promises.Count(static promise => promise.isResolvedRecursive) >= count)
                result.End(Status.Resolved, []);
            else
                GameTimer.inst.AddFrameTimer(Check);
        }
    }

    Promise Append(Promise next)
    {
        thenPromise = next;
        End(status, paras);
        return next;
    }

    void Start(Status parentStatus, object?[] values)
    {
        if (status != Status.None || handler == null)
        {
            End(parentStatus, values);
            return;
        }

        (status, paras) = (Status.Pending, values);
        handler(results => End(Status.Resolved, results), reasons => End(Status.Rejected, reasons));
    }

    void End(Status outcome, object?[] values)
    {
        (status, paras) = (outcome, values);
        if (outcome is Status.None or Status.Pending)
            return;
        Interlocked.Exchange(ref outcome == Status.Resolved ? ref actResolve : ref actReject, null)?.Invoke(values);
        thenPromise?.Start(outcome, values);
    }
}
