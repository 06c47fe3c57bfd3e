/*
 * Merges the values of one record into another, field by field. The three tables pick the fields
 * by their shape, and Merge applies to each the rule for what is better: the maximum for numbers,
 * stocks and grades, the minimum for costs. PrefsLoad calls it last, when both records are filled
 * from the old keys.
 */
using Cost = System.Collections.Generic.Dictionary<Brisolo.ItemType, int>;

namespace Brisolo.Save;

/// <summary>
/// Restaurants once had a single zone, and a save may hold its values beside those of today's first zone. Of the two, the
/// one that is better for the player counts: the larger stock, the higher grade, the smaller rest to pay.
/// </summary>
static class SingleZone
{
    /// <summary>
    /// Each entry returns the record's own array, not a copy, so Merge can write through it. A
    /// field that is in none of the tables, nor named in Merge, is not merged.
    /// </summary>
    static readonly Func<InstanceSaveData, int[]>[] Numbers =
    [
        record => record.zoneProgressIndex,
        record => record.zoneWorkerCount,
        record => record.zoneWorkerMaxCountLevel,
        record => record.zoneWorkerMoveSpeedLevel,
        record => record.zoneActiveTableCount,
    ];

    static readonly Func<InstanceSaveData, List<int>[]>[] Counts =
    [
        record => record.zoneMoneyAreaMoneyCount,
        record => record.zoneCoffeeMachinesIngredientCount,
        record => record.zonePackageTableIngredientCount1,
        record => record.zonePackageTableIngredientCount2,
        record => record.zonePackageTableIngredientCount3,
        record => record.zonePackageTableItemCount,
        record => record.zoneCounterFoodCount1,
        record => record.zoneCounterFoodCount2,
        record => record.zoneCounterFoodCount3,
        record => record.zoneDriveCounterItemCount,
        record => record.zoneTableGarbageCount,
        record => record.zoneNodeGrade,
        record => record.zoneCounterGrade,
        record => record.zonePackageTableGrade,
        record => record.zoneDriveCounterGrade,
    ];

    /// <summary>
    /// These hold what is still to be paid, so the smaller number wins: with 300 and 120 left, 120
    /// stays.
    /// </summary>
    static readonly Func<InstanceSaveData, List<Cost>[]>[] Costs =
    [
        record => record.zoneCreateAreaCostCount,
        record => record.zoneUpgradeAreaCostCount,
        record => record.zoneTableAreaCostCount,
        record => record.zoneDoorAreaCostCount,
        record => record.zoneHRUpgradeOpenAreaCostCount,
        record => record.zoneGoodsTableAreaCostCount,
    ];

    /// <summary>Only the first zone of either record is looked at.</summary>
    internal static void Merge(InstanceSaveData old, InstanceSaveData into)
    {
        Array.ForEach(Numbers, of => of(into)[0] = Math.Max(of(into)[0], of(old)[0]));
        Array.ForEach(Counts, of => MergeList(of(old)[0], of(into)[0], Math.Max));
        Array.ForEach(Costs, of => MergeList(of(old)[0], of(into)[0], static (oldCost, cost) => MergeMap(oldCost, cost, Math.Min)));
        MergeList(old.zoneTableGarbage[0], into.zoneTableGarbage[0], static (one, other) => one > other ? one : other);
        MergeMap(old.zoneMachineGrade[0], into.zoneMachineGrade[0], Math.Max);
    }

    static void MergeList<T>(List<T> old, List<T> into, Func<T, T, T> better)
    {
        // Entries are compared by position as far as both lists reach, and the rest of a longer
        // old list is appended. With Math.Max, old 5, 2, 7 and new 3, 4 give 5, 4, 7.
        for (int i = 0; i < Math.Min(old.Count, into.Count); i++)
            into[i] = better(old[i], into[i]);
        into.AddRange(old.Skip(into.Count));
    }

    static Dictionary<TKey, int> MergeMap<TKey>(Dictionary<TKey, int> old, Dictionary<TKey, int> into, Func<int, int, int> better)
        where TKey : notnull
    {
        // A key missing from the newer map falls back to the old value, not to 0: with Math.Min a
        // 0 would turn 300 left to pay into paid.
        foreach ((TKey key, int value) in old)
            into[key] = better(value, into.GetValueOrDefault(key, value));
        return into;
    }
}
