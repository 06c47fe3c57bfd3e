namespace Hearth;

/// <summary>
/// <see cref="Steps"/> that run: hold on to it to stop them. A step, once begun, always runs to its next await;
/// whatever a step waits for costs at least one frame, so that no loop of waits can hang the game.
/// </summary>
public readonly record struct Routine
{
    readonly RoutineRun? run;
    readonly int life;

    internal Routine(RoutineRun run)
    {
        this.run = run;
        life = run.Life;
    }

    public bool IsDone => Run == null;

    /// <summary>For another routine to await.</summary>
    public Halt UntilDone => new() { Routine = this };

    internal RoutineRun? Run => run is { IsDone: false } && run.Life == life ? run : null;

    public void Stop() => Run?.Stop();
}
