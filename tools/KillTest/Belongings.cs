using System.Text.Json;
using Brisolo;

namespace KillTest;

/// <summary>What the player has at one moment. <paramref name="Owed"/> is what each pad that can be paid still asks for.</summary>
sealed record Belongings(int Stage, long Money, long Notes, long Jewels, int Stars, int Level, int Goals, Dictionary<string, int> Owed)
{
    public static Belongings Now()
    {
        GameManager game = Singletons.gameManager;
        InstanceSaveData record = game.CurInstanceData!;
        return new(
            game.StageId,
            game.Money,
            game.ZoneMoneyAreas.SelectMany(piles => piles).Sum(pile => (long)pile.MoneyCountForData),
            game.Jewel,
            Math.Min(record.stageStarExp, MostStarsIn(game.StageId)),
            record.stageStarLevel,
            game.StageFlowIndex.Sum(),
            Scenes.FindAll<PaidArea>().Where(pad => pad.Object.ActiveInHierarchy)
                .ToDictionary(pad => PathOf(pad.Object), pad => pad.curCost.Values.Sum()));
    }

    /// <summary>
    /// Whether this is what a start should make of a save. A start may finish what was under way: a paid pad builds, its
    /// goal is reached, and its stars bring a level with that level's presents.
    /// </summary>
    public bool Continues(Belongings saved, Func<int, long> jewelsForLevel) =>
        (Level == saved.Level ? Money == saved.Money : Level > saved.Level && Money >= saved.Money)
        && Jewels == saved.Jewels + Enumerable.Range(saved.Level + 1, Level - saved.Level).Sum(jewelsForLevel)
        && (Stage, Notes, Stars) == (saved.Stage, saved.Notes, saved.Stars)
        && Goals >= saved.Goals
        && saved.Owed.All(pad => pad.Value == 0 || Owed.GetValueOrDefault(pad.Key, pad.Value) == pad.Value);

    public override string ToString() => JsonSerializer.Serialize(this);

    /// <summary>What is paid for in a full restaurant brings more, but only until it stands there.</summary>
    static int MostStarsIn(int stage) => StarLevelHelper.GetNeedExp(stage, StarLevelHelper.GetMaxStarLevelInGroup(stage) - 1);

    static string PathOf(SceneObject thing) => thing.Parent is { } parent ? $"{PathOf(parent)}/{thing.Name}" : thing.Name;
}
