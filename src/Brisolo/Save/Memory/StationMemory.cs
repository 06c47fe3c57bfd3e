using Vantrel.Util;

namespace Brisolo.Save;

/// <summary>Grades, looks and contents of stations.</summary>
static class StationMemory
{
    const int MostCups = 2 * PhoneOrderManager.MENU_COUNT;    // on one table: more than a streamer leaves

    /// <summary>What is packed on the take-out table.</summary>
    internal static readonly MemoryRow Bags = new(
        static (game, record) => record.takeOutTableItemCount = game.TakeOutTable?.GetFoodList.Count ?? 0,
        static (game, record) =>
        {
            if (game.TakeOutTable is { Object.ActiveInHierarchy: true } table)
                table.SetItemCount(record.takeOutTableItemCount);
        });

    /// <summary>Grades and looks of the slots of one kind. The grades only help to read old saves: those of all slots come back together.</summary>
    internal static MemoryRow[] Looks<TSlot>(
        Func<InstanceSaveData, List<int>[]> grades,
        Func<InstanceSaveData, List<List<int>>[]> looks,
        Func<InstanceSaveData, List<List<int>>[]> bought)
        where TSlot : Node =>
    [
        MemoryRow.Each(SlotsOf<TSlot>, grades, slot => slot.grade, static (_, _) => { }),
        MemoryRow.Each(SlotsOf<TSlot>, looks, slot => LooksOf(slot.type), (slot, saved) => slot.SetType(saved)),
        MemoryRow.Each(SlotsOf<TSlot>, bought, slot => [.. slot.purchasedType], (slot, saved) => slot.purchasedType.Refill(saved)),
    ];

    internal static MemoryRow[] LooksOfMachines() =>
    [
        MemoryRow.EachNumbered(SlotsOf<CoffeeMachineNode>, record => record.zoneMachineGrade, slot => slot.grade, static (_, _) => { }),
        MemoryRow.EachNumbered(
            SlotsOf<CoffeeMachineNode>, record => record.zoneMachineType,
            slot => LooksOf(slot.type), (slot, saved) => slot.SetType(saved)),
        MemoryRow.EachNumbered(
            SlotsOf<CoffeeMachineNode>, record => record.zoneMachinePurchasedType,
            slot => [.. slot.purchasedType], (slot, saved) => slot.purchasedType.Refill(saved)),
    ];

    /// <summary>How many things lie in each station.</summary>
    internal static MemoryRow Contents<TStation>(
        Func<GameManager, IReadOnlyList<TStation>[]> stations,
        Func<InstanceSaveData, List<int>[]> counts,
        Func<TStation, int> countOf,
        Action<TStation, int> restore)
        where TStation : Component => MemoryRow.Each(stations, counts, countOf, WhenBuilt(restore));

    /// <summary>A station's stock of its first, its second and its third food: a list of counts for each.</summary>
    internal static IEnumerable<MemoryRow> Stocks<TStation>(
        Func<GameManager, IReadOnlyList<TStation>[]> stations,
        Func<TStation, ItemType[]> foods,
        Func<TStation, EFoodType, int> countOf,
        Action<TStation, EFoodType, int> restore,
        params Func<InstanceSaveData, List<int>[]>[] counts)
        where TStation : Component => counts.Select((count, place) => MemoryRow.Each(
            stations,
            count,
            station => countOf(station, FoodAt(foods(station), place)),
            WhenBuilt<TStation, int>((station, saved) => restore(station, FoodAt(foods(station), place), saved))));

    /// <summary>The stock of a station of which a restaurant has one at most: a count for each of its foods.</summary>
    internal static MemoryRow Stock(Func<GameManager, SelfServiceStation?> find, Func<InstanceSaveData, List<int>> counts) => new(
        (game, record) => counts(record).Refill(find(game) is { } station
            ? station.ItemTypes.Select((_, place) => station.CountForData(FoodAt(station.ItemTypes, place)))
            : []),
        (game, record) =>
        {
            if (find(game) is not { Object.ActiveInHierarchy: true } station)
                return;
            for (int place = 0; place < counts(record).Count; place++)
                station.SetItemCount(FoodAt(station.ItemTypes, place), counts(record)[place]);
        });

    static EFoodType FoodAt(ItemType[] foods, int place) => place < foods.Length ? Common.Helper.GetEFoodType(foods[place]) : EFoodType.None;

    /// <summary>What is not built holds nothing.</summary>
    internal static Action<TStation, TValue> WhenBuilt<TStation, TValue>(Action<TStation, TValue> restore)
        where TStation : Component => (station, saved) =>
    {
        if (station.Object.ActiveInHierarchy)
            restore(station, saved);
    };

    internal static void RestoreGrade(Node slot, int grade)
    {
        if (slot.Object.Active)
            slot.SetGrade(grade);
        else
            slot.GradeInit();
    }

    internal static void RestoreGrade(Table table, int grade)
    {
        if (table.tablearea.Object.Active)
            table.SetGrade(grade);
        else
            table.GradeInit();
    }

    internal static GarbageType GarbageOn(Table table) => table.garbage.Exists() ? table.garbage.garbageType : GarbageType.Total;

    internal static void RestoreGarbage(Table table, GarbageType garbage)
    {
        if (garbage != GarbageType.Total)
            table.SetGarbage(garbage);
    }

    internal static void RestoreCups(Table table, int count) => table.SetGarbageCount(Repairs.Clamp(count, 0, MostCups, $"cups on {table.Object.Name}"));

    /// <summary>The look of each grade from the first on.</summary>
    internal static List<int> LooksOf(Dictionary<int, int> byGrade) =>
        [.. Enumerable.Range(0, byGrade.Keys.DefaultIfEmpty(-1).Max() + 1).Select(grade => byGrade.GetValueOrDefault(grade))];

    static TSlot[][] SlotsOf<TSlot>(GameManager game)
        where TSlot : Node => Array.ConvertAll(game.ZoneNodes, slots => slots.OfType<TSlot>().ToArray());
}
