using System.Collections;

namespace Hearth;

/// <summary>All routines that run, resumed once a frame in the order of their start.</summary>
static class Routines
{
    static readonly List<Routine> Running = [];

    internal static Routine Start(Component owner, IEnumerator steps, string name)
    {
        var routine = new Routine(owner, steps, name);
        if (owner.IsDestroyed || !owner.Object.ActiveInHierarchy)
        {
            Log.Warning($"Routine {name} was not started: {owner.Object.Name} is switched off.");
            routine.Stop();
            return routine;
        }

        Running.Add(routine);
        routine.Step();
        return routine;
    }

    internal static void Stop(Component owner, string method)
    {
        for (int i = 0; i < Running.Count; i++)
        {
            if (Running[i].Owner == owner && Running[i].IsCalled(method))
                Running[i].Stop();
        }
    }

    internal static void StopAll(Component owner)
    {
        for (int i = 0; i < Running.Count; i++)
        {
            if (Running[i].Owner == owner)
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

        Running.RemoveAll(static routine => routine.IsDone);
    }

    internal static void Reset() => Running.Clear();
}
