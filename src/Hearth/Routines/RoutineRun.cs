namespace Hearth;

/// <summary>Where a routine stands. Routines begin and end all the time, so a run that is over is kept for the next one.</summary>
sealed class RoutineRun
{
    readonly Stack<(Steps Steps, long BegunInFrame)> nested = new(8);
    readonly List<RoutineRun> waiting = [];
    Steps steps;
    long begunInFrame;
    long steppedInFrame;
    Halt halt;
    double waitBegun;
    bool isInStep;

    /// <summary>Goes up with each routine that the run is used for, so that the handle of an earlier one can't touch it.</summary>
    internal int Life { get; private set; }

    internal bool IsDone { get; private set; }

    internal Component? Owner { get; private set; }

    /// <summary>The call that made the steps, as it was written: "Restock()".</summary>
    internal string Name { get; private set; } = "";

    internal bool WaitsForFrameEnd => halt.Wait == Wait.EndOfFrame;

    internal Routine Begin(Component owner, Steps first, string name)
    {
        Life++;
        (Owner, Name, steps, IsDone) = (owner, name, first, false);
        return new Routine(this);
    }

    /// <summary>A spare run must not keep a stage alive.</summary>
    internal void Forget()
    {
        (Owner, halt) = (null, default);
        waiting.Clear();
    }

    internal void Stop()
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
        if (IsDone || hadItsStep || !halt.Routine.IsDone || !halt.Tween.HasEnded)
            return;
        try
        {
            if (halt.Wait is { } wait && !wait.IsOver(waitBegun))
                return;
        }
        catch (Exception failure)
        {
            Fail(failure);
            LetGo();
            return;
        }

        Step();
    }

    internal void Step()
    {
        halt = default;
        steppedInFrame = Clock.Frame;
        isInStep = true;
        try
        {
            bool mustWait = false;
            while (!IsDone && !mustWait)
                mustWait = RunToNextWait();
        }
        catch (Exception failure)
        {
            Fail(failure);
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
        if (steps.Advance() is not { } next)
            return FinishSteps();

        if (next.Steps is { } inner)
        {
            nested.Push((steps, begunInFrame));
            (steps, begunInFrame) = (inner, Clock.Frame);
            return false;
        }

        halt = next;
        waitBegun = next.Wait?.Begin() ?? 0;
        next.Routine.Run?.waiting.Add(this);
        return true;
    }

    /// <summary>Goes back to the steps that awaited these. They wait a frame for steps that took no time, see <see cref="Routine"/>.</summary>
    bool FinishSteps()
    {
        if (nested.Count == 0)
        {
            IsDone = true;
            return true;
        }

        bool endedAtOnce = begunInFrame == Clock.Frame && !steps.IsImmediate;
        steps.End();
        (steps, begunInFrame) = nested.Pop();
        return endedAtOnce;
    }

    void Fail(Exception failure)
    {
        IsDone = true;
        Log.Error($"Routine {Name} of {Owner?.GetType().Name}: ", failure);
    }

    // Whoever waits for this one goes on in the same frame: a chain of short tasks must not lose a frame at each link.
    void ResumeWaiting()
    {
        foreach (RoutineRun other in waiting)
        {
            if (other.halt.Routine == new Routine(this))
                other.ResumeIfReady();
        }
    }

    void LetGo()
    {
        GiveUp(steps);
        while (nested.TryPop(out var outer))
            GiveUp(outer.Steps);
    }

    // A finally block that fails must not keep those around it from letting go of what they hold.
    void GiveUp(Steps open)
    {
        try
        {
            open.End();
        }
        catch (Exception failure)
        {
            Fail(failure);
        }
    }
}
