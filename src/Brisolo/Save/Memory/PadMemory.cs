/*
 * Builds the rows that carry unpaid prices between pads and the record, either for zones full of
 * pads or for one pad that a stage may lack. Keeping stores a copy of the pad's current cost.
 * SavedCostOf hands out the record's own dictionary instead, so whoever changes it changes the
 * save.
 */
using Cost = System.Collections.Generic.Dictionary<Brisolo.ItemType, int>;

namespace Brisolo.Save;

/// <summary>What is still to pay. A pad without a saved price, or one that is hidden now, asks for the whole price again.</summary>
static class PadMemory
{
    internal static MemoryRow Pads(Func<GameManager, IReadOnlyList<PaidArea>[]> pads, Func<InstanceSaveData, List<Cost>[]> costs) =>
        MemoryRow.Each(pads, costs, CostOf, RestorePrice) with
        {
            SavedCostOf = (game, record, pad) => pads(game)
                .Zip(costs(record), (present, stored) => EntryOf(pad, present, stored))
                .FirstOrDefault(static cost => cost != null),
        };

    internal static MemoryRow OnePad(Func<GameManager, PaidArea?> find, SaveField.Place<Cost> cost) => new(
        (game, record) =>
        {
            // A stage without this pad leaves the stored cost untouched.
            if (find(game) is { } pad)
                cost(record) = CostOf(pad);
        },
        (game, record) =>
        {
            if (find(game) is { } pad)
                RestorePrice(pad, cost(record));
        })
    {
        SavedCostOf = (game, record, pad) => find(game) == pad ? cost(record) : null,
    };

    static Cost? EntryOf(PaidArea pad, IReadOnlyList<PaidArea> pads, List<Cost> stored)
    {
        int at = pads.ToList().IndexOf(pad);
        // A pad of another zone gives -1: nothing is added and the result is null. With the pad at
        // 2 and one stored entry, two empty ones are added and the last is returned.
        while (stored.Count <= at)
            stored.Add([]);
        return stored.ElementAtOrDefault(at);
    }

    static Cost CostOf(PaidArea pad) => new(pad.curCost);

    static void RestorePrice(PaidArea pad, Cost cost)
    {
        if (pad.Object.Active && cost.Count > 0)
            pad.SetPrice(cost);
        else if (pad is GradeArea upgrade)
            upgrade.PriceSetting();
        else
            pad.InitPrice();
    }
}
