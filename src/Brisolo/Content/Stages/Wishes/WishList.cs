namespace Brisolo.Content;

/// <summary>
/// Everything that can be bought in a restaurant, in the order in which players are meant to buy it. Goals and prices
/// both come from here: the later in the list, the dearer (tools/Tables). The first wish is on offer from the start and
/// is no goal. A save counts the reached goals of each row, so a line may move past those of other rows, but never past
/// one of its own, and a new one comes last in its row.
/// </summary>
public sealed class WishList(params Wish[] wishes)
{
    public IReadOnlyList<Wish> All => wishes;

    /// <summary>The goals of each row, by its number, with <see cref="Wish.After"/> filled in.</summary>
    public Wish[][] Goals() => [.. Enumerable.Range(0, (int)wishes.Max(wish => wish.Row) + 1).Select(row => GoalsOf((GoalRow)row).ToArray())];

    IEnumerable<Wish> GoalsOf(GoalRow row)
    {
        string latest = "";
        foreach (Wish wish in wishes.Where(wish => wish.Row == row))
        {
            if (wish != wishes[0])
                yield return wish with { After = wish.After ?? latest };
            if (wish.Gives.Length > 0)
                latest = wish.Gives;
        }
    }
}
