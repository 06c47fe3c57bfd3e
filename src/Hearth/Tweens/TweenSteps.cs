/*
 * Keeps the timetable of a sequence and plays it to a given second, forwards or backwards. The Add
 * methods lay out steps, pauses and calls. MoveTo turns the sequence's time into a round and a
 * place within it, and PlayTo then moves the steps and runs the calls that lie between the old
 * place and the new one.
 */
namespace Hearth;

/// <summary>The steps of a sequence, each with the second in which it starts.</summary>
sealed class TweenSteps
{
    readonly List<Step> steps = [];
    double lastStart;
    double place = -1;       // before the start, so that what lies at second 0 is still to come
    long round;

    internal double Seconds { get; private set; }

    /// <summary>Nothing that the sequence moves is there any more.</summary>
    internal bool AreAbandoned
    {
        get
        {
            bool movesSomething = false;
            foreach (Step step in steps)
            {
                if (step.Run is { IsKilled: false, IsAbandoned: false })
                    return false;
                movesSomething |= step.Run != null;
            }

            // False for a sequence of mere calls and pauses, which has nothing to lose and plays
            // on.
            return movesSomething;
        }
    }

    internal void ForEachRun(Action<TweenRun> act)
    {
        foreach (Step step in steps)
        {
            if (step.Run is { } run)
                act(run);
        }
    }

    /// <summary>As new, for the next sequence.</summary>
    internal void Clear()
    {
        steps.Clear();
        (lastStart, place, round, Seconds) = (0, -1, 0, 0);
    }

    /// <summary>
    /// With steps of 2, 1 and 3 seconds, the last one running with the one before, the starts are
    /// 0, 2 and 2, and Seconds becomes 5. The end is worked out now, from the step's delay, length
    /// and loops.
    /// </summary>
    internal void Add(TweenRun run, bool withStepBefore)
    {
        if (!withStepBefore)
            lastStart = Seconds;
        steps.Add(new Step(lastStart, lastStart + run.Pace.End, run, null));
        Seconds = Math.Max(Seconds, lastStart + run.Pace.End);
    }

    internal void Add(float pause)
    {
        // A step added by With after a pause starts along with the pause, not after it.
        lastStart = Seconds;
        Seconds += pause;
    }

    internal void Add(Action call) => steps.Add(new Step(Seconds, Seconds, null, call));

    internal void MoveTo(in TweenPace pace, double time)
    {
        (long newRound, double share) = pace.RoundAt(time);
        // A long frame may pass several rounds: each is played to its end, so that the calls in it
        // still run.
        for (; round < newRound; round++)
        {
            PlayTo(IsWayBack(pace, round) ? 0 : Seconds);
            if (pace.LoopKind == LoopKind.Restart)
                RewindSteps();
        }

        PlayTo(Seconds * (IsWayBack(pace, round) ? 1 - share : share));
    }

    internal void Rewind()
    {
        round = 0;
        RewindSteps();
    }

    static bool IsWayBack(in TweenPace pace, long round) => pace.LoopKind == LoopKind.BackAndForth && round % 2 == 1;

    void PlayTo(double next)
    {
        double last = place;
        place = next;
        if (next >= last)
        {
            foreach (Step step in steps)
                step.PlayForwards(last, next);
        }
        else
        {
            for (int i = steps.Count - 1; i >= 0; i--)
                steps[i].PlayBackwards(last, next);
        }
    }

    // Last step first: where two of them move the same thing, the first one knows where it stood.
    void RewindSteps()
    {
        // Back before second 0, or a call that lies there would not run in the next round.
        place = -1;
        for (int i = steps.Count - 1; i >= 0; i--)
            steps[i].Run?.Rewind();
    }

    readonly record struct Step(double Start, double End, TweenRun? Run, Action? Call)
    {
        internal void PlayForwards(double last, double next)
        {
            // One bound is open and one closed, so a call right at the turning point runs on the
            // way there and not again on the way back.
            if (Call != null && last < Start && next >= Start)
                Call();
            if (Run != null && last < End && next >= Start)
                Run.MoveTo(next - Start);
        }

        internal void PlayBackwards(double last, double next)
        {
            if (Call != null && last > Start && next <= Start)
                Call();
            // Kept at the delay or above, since MoveTo writes nothing before it: going back to
            // second 1.9, a step from second 2 with a delay of 0.5 gets 0.5 and lands on its start
            // value.
            if (Run != null && last > Start && next < End)
                Run.MoveTo(Math.Max(next - Start, Run.Pace.Delay));
        }
    }
}
