namespace Brisolo.Content;

/// <summary>
/// A goal as its designer writes it: what must stand, and what can be had then. Things are called by their names, with
/// blanks between them; "Counter1+1" is the first upgrade of the counter.
/// </summary>
public sealed record GoalPlan(string Needs, string Gives = "")
{
    /// <summary>What it gives can't be used yet. The goal keeps its place in the saves, and nobody reaches it.</summary>
    public bool IsClosed { get; init; }

    /// <summary>Nobody needs to be shown what it gives.</summary>
    public bool IsQuiet { get; init; }
}
