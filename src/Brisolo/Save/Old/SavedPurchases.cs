/*
 * Reads and changes purchases directly in a save record. Grades lie in lists by zone, at the
 * station's position in the game's own lists; what is left to pay lies in the cost map of each
 * pad. GoalDeal asks Has which goals are bought, then OldProgress calls Add for each goal reached.
 */
using Cost = System.Collections.Generic.Dictionary<Brisolo.ItemType, int>;

namespace Brisolo.Save;

/// <summary>What the record of the current stage says is bought. Adding to it lowers no grade, and leaves stocks and part payments alone.</summary>
sealed class SavedPurchases(GameManager game, InstanceSaveData record)
{
    const int NotBuilt = -1;

    internal bool Has(GoalOwner owner) =>
        (owner.Grade == 0 && IsPaid(owner.Pad)) || (GradesOf(owner.Station) is var (grades, at) && grades[at] >= owner.Grade);

    internal void Add(GoalOwner owner)
    {
        // Must come before the cost is set to zero below, as Has would then find the door paid and
        // the pile would stay.
        if (owner.Pad is DoorCreateArea && !Has(owner))
            SpendStartMoney();
        Cost cost = StageMemory.SavedCostOf(game, record, owner.Pad);
        cost.Clear();
        // A zero has to be entered, since IsPaid takes an empty map as not paid.
        cost[ItemType.Money] = 0;
        if (GradesOf(owner.Station) is var (grades, at))
            grades[at] = Math.Max(grades[at], owner.Grade);
    }

    bool IsPaid(PaidArea pad) => StageMemory.SavedCostOf(game, record, pad) is { Count: > 0 } cost && cost.Values.All(static rest => rest == 0);

    /// <summary>The first pile lies before the door, and is meant for it.</summary>
    void SpendStartMoney()
    {
        List<int> piles = record.zoneMoneyAreaMoneyCount[0];
        if (piles.Count == 0)
            piles.Add(0);
        piles[0] = 0;
    }

    (List<int> Grades, int At)? GradesOf(Graded? station) =>
        PlaceOf(station, game.ZoneNodes, record.zoneNodeGrade) ?? PlaceOf(station, game.ZoneTables, record.zoneTableGrade);

    static (List<int>, int)? PlaceOf(Graded? station, IReadOnlyList<Graded>[] stations, List<int>[] grades)
    {
        for (int zone = 0; zone < stations.Length; zone++)
        {
            if (stations[zone].ToList().FindIndex(other => other == station) is not (>= 0 and var at))
                continue;
            // Even a mere question from Has lengthens a short list, so that the index returned is
            // valid; the filler -1 is below grade 0 and counts as not bought.
            while (grades[zone].Count <= at)
                grades[zone].Add(NotBuilt);
            return (grades[zone], at);
        }

        return null;
    }
}
