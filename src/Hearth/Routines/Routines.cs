namespace Hearth;

/// <summary>All routines that run, resumed once a frame in the order of their start.</summary>
static class Routines
{
    static readonly List<RoutineRun> Running = [];
    static readonly Stack<RoutineRun> Spare = [];

    internal static Routine Start(Component owner, Steps steps, string name)
    {
        RoutineRun run = Spare.TryPop(out RoutineRun? spare) ? spare : new RoutineRun();
        Routine routine = run.Begin(owner, steps, name);
        if (owner.IsDestroyed || !owner.Object.ActiveInHierarchy)
        {
            Log.Warning($"Routine {name} was not started: {owner.Object.Name} is switched off.");
            routine.Stop();
            return routine;
        }

        Running.Add(run);
        run.Step();
        return routine;
    }

    /// <summary>Stops the owner's routines that come from that method; without one, all of them.</summary>
    internal static void Stop(Component owner, string? method = null)
    {
        // Only those that run now: a routine whose finally block starts it again would otherwise be stopped for ever.
        int count = Running.Count;
        for (int i = 0; i < count; i++)
        {
            if (Running[i].Owner == owner && (method == null || Running[i].IsCalled(method)))
                Running[i].Stop();
        }
    }

    internal static void Resume()
    {
        // Whoever starts during the walk has had a first step already.
        int count = Running.Count;
        for (int i = 0; i < count; i++)
        {
            if (!Running[i].WaitsForFrameEnd)
                Running[i].ResumeIfReady();
        }
    }

    internal static void ResumeAtFrameEnd()
    {
        int count = Running.Count;
        for (int i = 0; i < count; i++)
        {
            if (Running[i].WaitsForFrameEnd)
                Running[i].ResumeIfReady();
        }

        Running.RemoveAll(PutAwayIfDone);
    }

    internal static void Reset() => Running.Clear();

    static bool PutAwayIfDone(RoutineRun run)
    {
        if (!run.IsDone)
            return false;
        run.Forget();
        Spare.Push(run);
        return true;
    }
}
