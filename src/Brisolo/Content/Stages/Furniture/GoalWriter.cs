/*
 * Turns rows of goal plans into stage flows, in the same order. Names are looked up through
 * ThingFinder, which throws on one it can't find, so the stations must be up before Write runs.
 * Each gift ends in one list only: upgrades, land or things to create.
 */
namespace Brisolo.Content;

/// <summary>Turns the goals that a designer wrote into those of the game.</summary>
sealed class GoalWriter(ThingFinder things)
{
    public StageFlow[] Write(GoalPlan[][] rows) => [.. rows.Select(row => new StageFlow([.. row.Select(Write)]))];

    Progress Write(GoalPlan plan)
    {
        string[] gifts = NamesIn(plan.Gives);
        return new Progress
        {
            checkObjects = plan.IsClosed ? null : [.. NamesIn(plan.Needs).Select(Standing)],
            createObjects = [.. gifts.Where(gift => !IsUpgrade(gift) && !IsLand(gift)).Select(things.PlaceOf)],
            upgradeAreaObjects = [.. gifts.Where(IsUpgrade).Select(gift => things.UpgradePadOf(Split(gift).Name))],
            districtAreaObjects = [.. gifts.Where(IsLand).Select(things.PlaceOf)],
            noFocus = plan.IsQuiet,
        };
    }

    /// <summary>What stands there once somebody has it.</summary>
    SceneObject Standing(string name)
    {
        (string thing, int grade) = Split(name);
        return grade > 0 ? things.ModelOf(thing, grade) : things.Find(thing);
    }

    /// <summary>
    /// The upgrade test must come first: PlaceOf would look for "Counter1+1Pad" and throw.
    /// </summary>
    bool IsLand(string gift) => !IsUpgrade(gift) && things.PlaceOf(gift).Get<DistrictArea>() != null;

    static bool IsUpgrade(string gift) => Split(gift).Grade > 0;

    static string[] NamesIn(string list) => list.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// "Counter1+1" gives ("Counter1", 1), and a name without a plus gets grade 0. Just one digit
    /// is read after the plus, so 9 is the highest grade.
    /// </summary>
    static (string Name, int Grade) Split(string wish)
    {
        int plus = wish.IndexOf('+', StringComparison.Ordinal);
        return plus < 0 ? (wish, 0) : (wish[..plus], wish[plus + 1] - '0');
    }
}
