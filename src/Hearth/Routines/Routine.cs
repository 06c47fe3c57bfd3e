using System.Collections;

namespace Hearth;

/// <summary>
/// Timed work written in order: a method that yields its waits. A step, once begun, always runs to its next yield;
/// whatever a step waits for costs at least one frame, so that no loop of waits can hang the game.
/// </summary>
public sealed class Routine
{
    /// <summary>Routines begin and end all the time: each that nests its steps borrows one of these for its life.</summary>
    static readonly Stack<Stack<(IEnumerator, long)>> SpareStacks = [];

    Stack<(IEnumerator Steps, long BegunInFrame)>? nested;
    IEnumerator steps;
    long begunInFrame;
    long steppedInFrame;
    Wait? wait;
    double waitBegun;
    Routine? awaited;
    Tween awaitedTween;
    List<Routine>? waiting;
    bool isInStep;

    internal Routine(Component owner, IEnumerator steps, string name)
    {
        Owner = owner;
        Name = name;
        this.steps = steps;
    }

    public bool IsDone { get; private set; }

    internal Component Owner { get; }

    /// <summary>The call that made the steps, as it was written: "Restock()".</summary>
    internal string Name { get; }

    internal bool WaitsForFrameEnd => wait is Wait.FrameEndWait;

    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        if (!isInStep)
            LetGo();
    }

    /// <summary>Whether the steps come from that method, however the call was written.</summary>
    internal bool IsCalled(string method)
    {
        int end = Name.IndexOf('(', StringComparison.Ordinal);
        ReadOnlySpan<char> called = end < 0 ? Name : Name.AsSpan(0, end);
        return called[(called.LastIndexOf('.') + 1)..].SequenceEqual(method);
    }

    internal void ResumeIfReady()
    {
        bool hadItsStep = steppedInFrame == Clock.Frame && !WaitsForFrameEnd;
        if (IsDone || hadItsStep || awaited is { IsDone: false } || !awaitedTween.HasEnded)
            return;
        try
        {
            if (wait != null && !wait.IsOver(waitBegun))
                return;
        }
        catch (Exception failure)
        {
            End(failure);
            LetGo();
            return;
        }

        Step();
    }

    internal void Step()
    {
        wait = null;
        awaited = null;
        awaitedTween = default;
        steppedInFrame = Clock.Frame;
        isInStep = true;
        try
        {
            while (!IsDone && !RunToNextWait())
            {
            }
        }
        catch (Exception failure)
        {
            End(failure);
        }

        isInStep = false;
        if (!IsDone)
            return;
        LetGo();
        ResumeWaiting();
    }

    /// <summary>False when there is more to do in this very frame.</summary>
    bool RunToNextWait()
    {
        if (!steps.MoveNext())
            return FinishSteps();

        switch (steps.Current)
        {
            case Wait next:
                wait = next;
                waitBegun = next.Begin();
                return true;
            case Tween tween:
                awaitedTween = tween;
                return true;
            case Routine other:
                awaited = other;
                if (!other.IsDone)
                    (other.waiting ??= []).Add(this);
                return true;
            case IEnumerator inner:
                nested ??= SpareStacks.TryPop(out Stack<(IEnumerator, long)>? spare) ? spare : [];
                nested.Push((steps, begunInFrame));
                steps = inner;
                begunInFrame = Clock.Frame;
                return false;
            default:
                return true;
        }
    }

    bool FinishSteps()
    {
        if (nested is not { Count: > 0 })
        {
            IsDone = true;
            return true;
        }

        bool endedAtOnce = begunInFrame == Clock.Frame && steps is not PromptSteps;
        (steps as IDisposable)?.Dispose();
        (steps, begunInFrame) = nested.Pop();
        return endedAtOnce;
    }

    void End(Exception failure)
    {
        IsDone = true;
        Log.Error($"Routine {Name} of {Owner.GetType().Name}: ", failure);
    }

    // Whoever waits for this one goes on in the same frame: a chain of short tasks must not lose a frame at each link.
    void ResumeWaiting()
    {
        if (waiting == null)
            return;
        foreach (Routine other in waiting)
        {
            if (other.awaited == this)
                other.ResumeIfReady();
        }
    }

    void LetGo()
    {
        try
        {
            (steps as IDisposable)?.Dispose();
            while (nested != null && nested.TryPop(out var outer))
                (outer.Steps as IDisposable)?.Dispose();
            if (nested != null)
                SpareStacks.Push(nested);
            nested = null;
        }
        catch (Exception failure)
        {
            End(failure);
        }
    }
}
