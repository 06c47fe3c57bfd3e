namespace Brisolo.Content;

/// <summary>One line of a <see cref="WishList"/>: a goal, and the things that can be bought once it is reached.</summary>
/// <param name="Row">The row of goals to which it belongs.</param>
/// <param name="Gives">Names of stations with blanks between them; "Counter1+1" is the first upgrade of Counter1.</param>
/// <param name="After">What must be bought first. Without it: all that the wish before it in its row gives.</param>
public sealed record Wish(GoalRow Row, string Gives, string? After = null)
{
    /// <summary>A fixed price in money units, paid from the start money. All other prices follow from the place in the list.</summary>
    public int? OpeningPrice { get; init; }

    /// <summary>The camera does not visit the new pad.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Happens once, when the goal is reached; not again when the restaurant is restored.</summary>
    public Action? Event { get; init; }

    /// <summary>A goal that gives nothing, so that the last purchase of a row counts as progress too.</summary>
    public static Wish Done(GoalRow row, string? After = null) => new(row, "", After);
}
