/*
 * Hands out tween runs, moves them once a frame, ends them and reuses them. Begin takes a spare
 * run or makes one, adds it to Running and links it to its target. Advance walks Running and moves
 * the runs that stand alone, while a sequence moves its own steps. Kill only marks and unlinks a
 * run; it stays in Running until the end of an Advance, when RemoveEnded takes it out and Release
 * clears it for the next Begin.
 */
namespace Hearth;

/// <summary>Moves all tweens along once a frame, and keeps those that have ended for the next ones.</summary>
static class TweenRuns
{
    static readonly List<TweenRun> Running = [];
    static readonly List<TweenRun> Ended = [];
    static readonly Stack<TweenRun> Spare = [];
    static readonly Stack<TweenSteps> SpareSteps = [];
    /// <summary>
    /// Compares by reference, so two targets that count as equal keep separate chains. The value is
    /// the newest run, from which NextOfTarget leads to the older ones.
    /// </summary>
    static readonly Dictionary<object, TweenRun> FirstOfTarget = new(ReferenceEqualityComparer.Instance);

    internal static IEnumerable<Tween> Playing
    {
        get
        {
            for (int i = 0; i < Running.Count; i++)
            {
                if (Running[i] is { IsPlaying: true, Sequence: null } run)
                    yield return new Tween(run);
            }
        }
    }

    internal static TweenRun Begin(object? target, object? subject, TweenChannel? channel, Vector4 to, float seconds)
    {
        TweenRun run = Spare.TryPop(out TweenRun? spare) ? spare : new TweenRun();
        (run.Subject, run.Channel, run.To, run.Pace.Seconds) = (subject, channel, to, seconds);
        run.SetOff();
        Running.Add(run);
        Assign(run, target);
        return run;
    }

    internal static TweenRun BeginSequence()
    {
        // Length 0 for now: TweenSequence measures it anew as steps and pauses are added.
        TweenRun run = Begin(null, null, null, default, 0);
        run.Steps = SpareSteps.TryPop(out TweenSteps? spare) ? spare : new TweenSteps();
        return run;
    }

    /// <summary>Finding by target happens for every item of every stack in every frame, so each target knows its first tween.</summary>
    internal static void Assign(TweenRun run, object? target)
    {
        Unassign(run);
        run.Target = target;
        if (target == null)
            return;
        if (FirstOfTarget.TryGetValue(target, out TweenRun? neighbour))
            neighbour.PreviousOfTarget = run;
        run.NextOfTarget = neighbour;
        FirstOfTarget[target] = run;
    }

    internal static void Advance()
    {
        // Whoever starts during the walk sets off with the next frame.
        int count = Running.Count;
        for (int i = 0; i < count; i++)
        {
            TweenRun run = Running[i];
            try
            {
                if (run.Sequence == null)
                    run.Advance();
            }
            catch (Exception failure)
            {
                Log.Error($"Tween {run.Id} of {run.Target ?? "nobody"}: ", failure);
                // A run that throws is ended, so it can't fail again in the next frame, and the
                // walk goes on with the others.
                Kill(run);
            }
        }

        RemoveEnded();
    }

    internal static void Kill(TweenRun run)
    {
        if (run.IsKilled)
            return;
        // Raises Life, so handles to this run go dead at once, although the run itself is still in
        // the list.
        run.MarkKilled();
        Unassign(run);
        run.Steps?.ForEachRun(Kill);
    }

    internal static void ForEach(object targetOrId, Action<TweenRun> act)
    {
        if (targetOrId is string id)
        {
            for (int i = 0; i < Running.Count; i++)
            {
                if (Running[i].Id == id)
                    act(Running[i]);
            }

            return;
        }

        TweenRun? next = FirstOfTarget.GetValueOrDefault(targetOrId);
        while (next is { } run)
        {
            // Read before the call, because act may kill the run, which clears its links.
            next = run.NextOfTarget;
            act(run);
        }
    }

    internal static bool IsPlaying(object targetOrId)
    {
        if (targetOrId is string id)
            return IsAnyPlaying(id);
        for (TweenRun? run = FirstOfTarget.GetValueOrDefault(targetOrId); run != null; run = run.NextOfTarget)
        {
            if (run.IsPlaying)
                return true;
        }

        return false;
    }

    internal static void Reset()
    {
        Running.Clear();
        FirstOfTarget.Clear();
    }

    // By itself, since a method that makes a closure pays for it in every call.
    static bool IsAnyPlaying(string id) => Playing.Any(tween => tween.TextId == id);

    static void Unassign(TweenRun run)
    {
        if (run.Target is not { } target)
            return;
        // Inside the chain, the run before is linked past this one; at the head, the next run
        // becomes the first; alone, the target is forgotten.
        if (run.PreviousOfTarget != null)
            run.PreviousOfTarget.NextOfTarget = run.NextOfTarget;
        else if (run.NextOfTarget != null)
            FirstOfTarget[target] = run.NextOfTarget;
        else
            FirstOfTarget.Remove(target);
        run.NextOfTarget?.PreviousOfTarget = run.PreviousOfTarget;
        run.NextOfTarget = run.PreviousOfTarget = null;
        run.Target = null;
    }

    static void RemoveEnded()
    {
        // First out of the list, then back to the spare ones: a sequence stands before its steps.
        foreach (TweenRun run in Running)
        {
            // A killed step is left to its sequence, which still holds it: released here, it could
            // serve a new tween while the old sequence still reaches it.
            if (run is { IsKilled: true, Sequence: null })
                Ended.Add(run);
        }

        // Steps leave the list too, killed or not, and are then moved through their sequence. This
        // must come before Release, which clears the marks tested here.
        Running.RemoveAll(static run => run.IsKilled || run.Sequence != null);
        foreach (TweenRun run in Ended)
            Release(run);
        Ended.Clear();
    }

    static void Release(TweenRun run)
    {
        if (run.Steps is { } steps)
        {
            steps.ForEachRun(Release);
            steps.Clear();
            SpareSteps.Push(steps);
        }

        run.Clear();
        Spare.Push(run);
    }
}
