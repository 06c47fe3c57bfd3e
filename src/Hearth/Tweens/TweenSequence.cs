namespace Hearth;

/// <summary>Putting a sequence together. It can be steered like any tween; its steps can't any more.</summary>
public static class TweenSequence
{
    /// <summary>Plays the tween when everything before it is over.</summary>
    public static Tween Then(this Tween sequence, Tween step) => sequence.Add(step, withStepBefore: false);

    /// <summary>Plays the tween together with the step before it.</summary>
    public static Tween With(this Tween sequence, Tween step) => sequence.Add(step, withStepBefore: true);

    public static Tween Wait(this Tween sequence, float seconds)
    {
        StepsOf(sequence)?.Add(seconds);
        return sequence.Measure();
    }

    public static Tween Call(this Tween sequence, Action action)
    {
        StepsOf(sequence)?.Add(action);
        return sequence;
    }

    static Tween Add(this Tween sequence, Tween step, bool withStepBefore)
    {
        if (StepsOf(sequence) is not { } steps || step.Run is not { Sequence: null } run)
            return sequence;
        if (run.Pace.Loops < 0)
            throw new ArgumentException("A tween without end can't be a step: nothing would come after it.");
        run.Sequence = sequence.Run;
        steps.Add(run, withStepBefore);
        return sequence.Measure();
    }

    static Tween Measure(this Tween sequence)
    {
        if (sequence.Run is { Steps: { } steps } run)
            run.Pace.Seconds = (float)steps.Seconds;
        return sequence;
    }

    static TweenSteps? StepsOf(Tween sequence) => sequence.Run is not { } run
        ? null
        : run.Steps ?? throw new InvalidOperationException("Only a sequence has steps: begin with Tweens.Sequence().");
}
