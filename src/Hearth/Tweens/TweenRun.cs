namespace Hearth;

/// <summary>
/// One tween at work. Runs are used again and again, so that a thousand flying bills cost no memory;
/// everybody outside holds a <see cref="Tween"/>, which lets go when the run ends its life.
/// </summary>
sealed class TweenRun
{
    internal TweenPace Pace = new();
    double time;
    long setOffInFrame;

    /// <summary>Grows when the tween ends for good.</summary>
    internal int Life { get; private set; }

    /// <summary>Whom the tween belongs to: it is found by them, and ends with them.</summary>
    internal object? Target { get; set; }

    internal string? Id { get; set; }

    /// <summary>What the tween writes to; usually the target itself.</summary>
    internal object? Subject { get; set; }

    internal TweenChannel? Channel { get; set; }

    internal TweenCourse Course { get; set; } = TweenCourses.Straight;

    internal Vector4 From { get; set; }

    internal Vector4 To { get; set; }

    internal Vector3[]? Points { get; set; }

    /// <summary>Hops of a jump, swings of a punch or a shake.</summary>
    internal int Beats { get; set; }

    /// <summary>Set once the tween has looked where its subject stands, or when it was told where to start.</summary>
    internal bool KnowsStart { get; set; }

    /// <summary>Only a sequence has steps. It moves them instead of a value.</summary>
    internal TweenSteps? Steps { get; set; }

    /// <summary>The sequence that this tween is a step of.</summary>
    internal TweenRun? Sequence { get; set; }

    internal TweenRun? NextOfTarget { get; set; }

    internal TweenRun? PreviousOfTarget { get; set; }

    internal bool IsRealTime { get; set; }

    internal bool StaysAfterEnd { get; set; }

    internal Action? Updated { get; set; }

    internal Action? Done { get; set; }

    internal bool IsPaused { get; set; }

    internal bool HasEnded { get; private set; }

    internal bool IsKilled { get; private set; }

    internal bool IsPlaying => !IsPaused && !HasEnded && !IsKilled && Sequence is null or { IsPlaying: true };

    internal bool IsAbandoned => Target is SceneObject { IsDestroyed: true } or Component { IsDestroyed: true } || Steps is { AreAbandoned: true };

    internal void Advance()
    {
        if (IsAbandoned)
            TweenRuns.Kill(this);
        else if (IsPlaying && setOffInFrame != Clock.Frame)
            MoveTo(time + (IsRealTime ? Clock.UnscaledDelta : Clock.Delta));
    }

    internal void MoveTo(double newTime)
    {
        time = newTime;
        if (IsKilled || IsAbandoned || time < Pace.Delay)
            return;

        Write();
        Updated?.Invoke();
        if (!IsKilled && time >= Pace.End)
            End();
    }

    /// <summary>Back to the start, delay included. What the tween has changed already goes back with it.</summary>
    internal void Rewind()
    {
        time = 0;
        HasEnded = false;
        Steps?.Rewind();
        if (KnowsStart && Steps == null && !IsAbandoned)
            Write();
    }

    internal void Restart()
    {
        Rewind();
        IsPaused = false;
        SetOff();
    }

    /// <summary>The frame in which a tween sets off is not part of its time, just as with the waits of a routine.</summary>
    internal void SetOff() => setOffInFrame = Clock.Frame;

    internal void MarkKilled()
    {
        IsKilled = true;
        Life++;
    }

    /// <summary>As new, for the next life.</summary>
    internal void Clear()
    {
        Pace = new TweenPace();
        time = 0;
        Target = Subject = null;
        Id = null;
        Channel = null;
        Course = TweenCourses.Straight;
        Points = null;
        Steps = null;
        Updated = Done = null;
        Sequence = null;
        KnowsStart = IsRealTime = StaysAfterEnd = IsPaused = HasEnded = IsKilled = false;
    }

    void Write()
    {
        if (Steps != null)
        {
            Steps.MoveTo(Pace, time);
            return;
        }

        if (!KnowsStart)
            From = Channel!.Read(Subject!);
        KnowsStart = true;
        Channel!.Write(Subject!, Course(this, Pace.ShareAt(time)));
    }

    void End()
    {
        HasEnded = true;
        Action? done = Done;
        if (!StaysAfterEnd && Sequence == null)
            TweenRuns.Kill(this);
        done?.Invoke();
    }
}
