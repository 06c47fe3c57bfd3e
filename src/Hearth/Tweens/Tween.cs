namespace Hearth;

/// <summary>
/// A change that plays over time: hold on to it to steer it. Once it has ended, by itself or with its target,
/// all calls do nothing.
/// </summary>
public readonly record struct Tween
{
    readonly TweenRun? run;
    readonly int life;

    internal Tween(TweenRun run)
    {
        this.run = run;
        life = run.Life;
    }

    /// <summary>Whether there is still something to steer: also while the tween is paused.</summary>
    public bool IsAlive => Run != null;

    public bool IsPlaying => Run is { IsPlaying: true };

    /// <summary>Everything done, also for a tween that stays after its end.</summary>
    public bool HasEnded => Run is null or { HasEnded: true };

    /// <summary>For a routine to await.</summary>
    public Halt UntilDone => new() { Tween = this };

    public string? TextId => Run?.Id;

    internal TweenRun? Run => run != null && run.Life == life ? run : null;

    public Tween Ease(Ease ease)
    {
        Run?.Pace.Ease = ease;
        return this;
    }

    /// <summary>An ease drawn by hand, from time 0 to 1.</summary>
    public Tween Curve(Curve? curve)
    {
        Run?.Pace.Curve = curve;
        return this;
    }

    /// <summary>Seconds before anything moves. Where the way starts is looked up when they are over.</summary>
    public Tween Delay(float seconds)
    {
        Run?.Pace.Delay = seconds;
        return this;
    }

    /// <summary>Runs that many times, below 0 without end.</summary>
    public Tween Loop(int times = -1, LoopKind kind = LoopKind.Restart)
    {
        if (Run is { } mine)
            (mine.Pace.Loops, mine.Pace.LoopKind) = (times, kind);
        return this;
    }

    /// <summary>Plays on while the game's time stands still.</summary>
    public Tween RealTime(bool isRealTime = true)
    {
        Run?.IsRealTime = isRealTime;
        return this;
    }

    public Tween Id(string? id)
    {
        Run?.Id = id;
        return this;
    }

    /// <summary>Ties the tween to somebody: it is found by them, and ends with them.</summary>
    public Tween For(object? target)
    {
        if (Run is { } mine)
            TweenRuns.Assign(mine, target);
        return this;
    }

    /// <summary>Keeps the tween after its end, so that it can play again, until it is killed.</summary>
    public Tween Stay()
    {
        Run?.StaysAfterEnd = true;
        return this;
    }

    public Tween OnUpdate(Action updated)
    {
        Run?.Updated += updated;
        return this;
    }

    public Tween OnDone(Action done)
    {
        Run?.Done += done;
        return this;
    }

    public Tween Pause()
    {
        Run?.IsPaused = true;
        return this;
    }

    public Tween Play()
    {
        Run?.IsPaused = false;
        return this;
    }

    /// <summary>Plays from the very start, delay included.</summary>
    public Tween Restart()
    {
        Run?.Restart();
        return this;
    }

    /// <summary>Ends the tween where it stands. Nobody is told that it is done.</summary>
    public void Kill()
    {
        if (Run is { } mine)
            TweenRuns.Kill(mine);
    }
}
