namespace Hearth;

/// <summary>One thing that a figure can be doing.</summary>
public sealed record AnimationState(string Name, float Seconds, Clip? Clip = null)
{
    /// <summary>Begins anew at its end; otherwise the figure holds the last pose.</summary>
    public bool Loops { get; init; } = true;

    /// <summary>Left only by changes of its own, not by those from everywhere: for what somebody plays by name.</summary>
    public bool IsHeld { get; init; }

    /// <summary>A number parameter that the speed is multiplied with.</summary>
    public string? SpeedParameter { get; init; }

    /// <summary>How many degrees the figure leans to the side at most, as a bicycle does in a curve.</summary>
    public float LeanInTurns { get; init; }

    /// <summary>Names told to <see cref="Animator.Event"/> when the state gets to that share of its length.</summary>
    public (float At, string Name)[] Events { get; init; } = [];

    /// <summary>
    /// Moves the animated object itself, or what lies below it: a door leaf, a building that pops up. The game sees
    /// these moves, so they are made in every frame, with a window or without.
    /// </summary>
    public Action<SceneObject, float>? Act { get; init; }

    /// <summary>Seconds into the clip for a normalised time.</summary>
    internal float SecondsAt(double normalizedTime) =>
        Seconds * (float)(Loops ? normalizedTime - Math.Floor(normalizedTime) : Math.Min(normalizedTime, 1));

    /// <summary>Whether the way from one normalised time to the next leads past a moment of the state.</summary>
    internal bool Passes(float moment, double from, double to) => Loops
        ? Math.Ceiling(from - moment) < Math.Ceiling(to - moment)
        : moment >= from && moment < to;
}
