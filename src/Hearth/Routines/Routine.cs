using System.Collections;

namespace Hearth;

/// <summary>
/// Timed work written in order: a method that yields its waits. A step, once begun, always runs to its next yield;
/// whatever a step waits for costs at least one frame, so that no loop of waits can hang the game.
/// </summary>
public sealed class Routine
{
    readonly Stack<(IEnumerator Steps, long BegunInFrame)> nested = [];
    IEnumerator steps;
    long begunInFrame;
    Wait? wait;
    double waitBegun;
    Routine? awaited;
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

    internal bool IsCalled(string method) =>
        Name.StartsWith(method, StringComparison.Ordinal) && (Name.Length == method.Length || Name[method.Length] == '(');

    internal void ResumeIfReady()
    {
        if (IsDone || awaited is { IsDone: false })
            return;
        try
        {
            if (wait != null && !wait.IsOver(waitBegun))
                return;
        }
        catch (Exception failure)
        {
            End(failure);
            return;
        }

        Step();
    }

    internal void Step()
    {
        wait = null;
        awaited = null;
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
        if (IsDone)
            LetGo();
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
                wait = Wait.Until(() => tween.HasEnded);
                return true;
            case Routine other:
                awaited = other;
                return true;
            case IEnumerator inner:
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
        if (nested.Count == 0)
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

    void LetGo()
    {
        (steps as IDisposable)?.Dispose();
        while (nested.TryPop(out var outer))
            (outer.Steps as IDisposable)?.Dispose();
    }
}
