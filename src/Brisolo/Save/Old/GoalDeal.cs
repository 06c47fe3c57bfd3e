namespace Brisolo.Save;

/// <summary>
/// Works out which goals an old save has reached, row by row, but never one that asks for something that is not on offer yet: a
/// station whose pad no goal has shown would be hidden again, and its row stuck for good.
/// </summary>
sealed class GoalDeal(Stage stage)
{
    readonly List<Progress> goals = [];

    /// <summary>For each row, how many of its goals are reached.</summary>
    internal int[] Reached { get; } = new int[stage.StageFlows.Length];

    internal IReadOnlyList<Progress> Goals => goals;

    /// <summary>Reaches every goal for which all is bought already.</summary>
    internal void ReachWhere(Func<GoalOwner, bool> isBought) => Reach(int.MaxValue, isBought);

    /// <summary>Goes on until <paramref name="count"/> are reached in all.</summary>
    internal void ReachUpTo(int count) => Reach(count, static _ => true);

    void Reach(int count, Func<GoalOwner, bool> counts)
    {
        while (goals.Count < count && Enumerable.Range(0, Reached.Length).FirstOrDefault(row => IsReady(NextIn(row), counts), -1) is >= 0 and var ready)
        {
            goals.Add(NextIn(ready)!);
            Reached[ready]++;
        }
    }

    Progress? NextIn(int row) => stage.StageFlows[row].Progresses.ElementAtOrDefault(Reached[row]);

    bool IsReady(Progress? goal, Func<GoalOwner, bool> counts) => goal?.checkObjects is { } needed
        && Array.TrueForAll(needed, thing => GoalOwner.Of(thing, stage) is { } owner ? IsOffered(owner) && counts(owner) : IsShown(thing));

    bool IsOffered(GoalOwner owner) =>
        IsShown(owner.Place) && goals.Sum(goal => goal.upgradeAreaObjects.Count(pad => pad == owner.UpgradePad?.Object)) >= owner.Grade;

    /// <summary>What no goal shows, such as the door's pad, is there from the start.</summary>
    bool IsShown(SceneObject thing) =>
        stage.StageFlows.SelectMany(static row => row.Progresses).FirstOrDefault(goal => Shows(goal, thing)) is not { } shower || goals.Contains(shower);

    static bool Shows(Progress goal, SceneObject thing) => goal.createObjects.Contains(thing) || goal.districtAreaObjects.Contains(thing);
}
