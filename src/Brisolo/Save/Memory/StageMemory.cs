/*
 * Holds one ordered table of rows and runs it in either direction: Keep lets the rows copy the
 * running game into the record, and Restore lets them apply the record to the game, from the top
 * down in both cases. Rows of stations match by zone and by place in the zone's list, so the order
 * of stations in a stage is part of the save's meaning. SavedCostOf asks the rows of pads in turn
 * and takes the first answer; for a pad that no row knows it returns a new, empty dictionary that
 * belongs to no record.
 */
using Vantrel.Util;
using static Brisolo.Save.MemoryRow;
using static Brisolo.Save.PadMemory;
using static Brisolo.Save.StationMemory;

namespace Brisolo.Save;

/// <summary>
/// Everything that a restaurant remembers, in the order in which it comes back: looks before grades, grades and payments
/// before contents, since a better machine holds more. A new kind of station adds a row.
/// </summary>
static class StageMemory
{
    /// <summary>
    /// The order matters because later rows read what earlier ones have set. Goals switches objects
    /// on and off, and grades and prices then depend on whether their slot or pad is active.
    /// Upgrades needs the reached goals and the restored grades: with 3 upgrades granted, a slot at
    /// grade 2 and a createGrade of 1, 3 - (2 - 1) = 2 are left and the pad stays active, so its
    /// saved price can be applied further down. Zones follows the expansion pads, whose own state
    /// it overrides. Contents skip stations that are not active in the hierarchy, so they come
    /// after whatever shows or builds these.
    /// </summary>
    static readonly MemoryRow[] Rows =
    [
        new((game, record) => record.stageProgress = game.StageProgress, (game, record) => game.StageProgress = record.stageProgress),
        new((_, record) => record.guideProgressIndex = (int)Guide.GuideIndex, (_, record) => Guide.GuideIndex = (GuideIndex)record.guideProgressIndex),
        GoalMemory.Goals,

        Each(game => game.ZoneTables, record => record.zoneTableType, table => LooksOf(table.type), (table, looks) => table.SetType(looks)),
        Each(
            game => game.ZoneTables, record => record.zoneTablePurchasedType,
            table => [.. table.purchasedType], (table, looks) => table.purchasedType.Refill(looks)),
        .. Looks<CounterNode>(record => record.zoneCounterGrade, record => record.zoneCounterType, record => record.zoneCounterPurchasedType),
        .. Looks<DriveCarCounterNode>(
            record => record.zoneDriveCounterGrade, record => record.zoneDriveCounterType, record => record.zoneDriveCounterPurchasedType),
        .. Looks<PackageTableNode>(
            record => record.zonePackageTableGrade, record => record.zonePackageTableType, record => record.zonePackageTablePurchasedType),
        .. LooksOfMachines(),
        Each(game => game.ZoneTables, record => record.zoneTableGrade, table => table.grade, RestoreGrade),
        Each(game => game.ZoneNodes, record => record.zoneNodeGrade, slot => slot.grade, RestoreGrade),
        GoalMemory.Upgrades,

        Pads(game => game.ZoneCreateAreas, record => record.zoneCreateAreaCostCount),
        Pads(game => game.ZoneUpgradeAreas, record => record.zoneUpgradeAreaCostCount),
        Pads(game => game.ZoneTableAreas, record => record.zoneTableAreaCostCount),
        Pads(game => game.ZoneTableUpgradeAreas, record => record.zoneTableUpgradeAreaCostCount),
        Pads(game => game.ZoneDoorCreateAreas, record => record.zoneDoorAreaCostCount),
        Pads(game => game.ZoneHRUpgradeAreaOpenAreas, record => record.zoneHRUpgradeOpenAreaCostCount),
        Pads(game => game.ZoneGoodsTableCreateAreas, record => record.zoneGoodsTableAreaCostCount),
        Pads(game => game.ZoneExpandStageArea, record => record.zoneExpandAreaCostCount),
        GoalMemory.Zones,
        Pads(game => [game.RestRoomArea], record => [record.restRoomAreaCostCount]),
        Pads(game => [game.SelfDrinkArea], record => [record.selfDrinkAreaCostCount]),
        Pads(game => [game.DistrictArea], record => [record.districtAreaCostCount]),
        Pads(game => [game.PlayerUpgradeAreaOpenArea], record => [record.playerUpgradeOpenAreaCostCount]),
        OnePad(game => game.ParkingArea, record => ref record.parkingAreaCostCount),
        OnePad(game => game.KioskArea, record => ref record.kioskAreaCostCount),
        OnePad(game => game.TakeOutTableArea, record => ref record.takeOutTableAreaCostCount),
        OnePad(game => game.SkinRoomArea, record => ref record.skinRoomAreaCostCount),

        Each(
            game => game.ZoneMoneyAreas, record => record.zoneMoneyAreaMoneyCount,
            pile => pile.MoneyCountForData, (pile, count) => pile.SetMoneyCount(count)),
        Contents(
            game => game.ZoneCoffeeMachines, record => record.zoneCoffeeMachinesIngredientCount,
            machine => machine.Ingredients.Count, (machine, count) => machine.SetCount(count)),
        .. Stocks(
            game => game.ZonePackageTables,
            table => table.IngredientTypes,
            (table, food) => table.IngredientCountForData(food),
            (table, food, count) => table.SetIngredientCount(food, count),
            record => record.zonePackageTableIngredientCount1,
            record => record.zonePackageTableIngredientCount2,
            record => record.zonePackageTableIngredientCount3),
        Contents(
            game => game.ZonePackageTables, record => record.zonePackageTableItemCount,
            table => table.Output.CountForData, (table, count) => table.SetItemCount(count)),
        .. Stocks(
            game => game.ZoneCounters,
            counter => counter.ItemTypes,
            (counter, food) => counter.GetFoodList.GetValueOrDefault(food)?.CountForData ?? 0,
            (counter, food, count) => counter.SetItemCount(food, count),
            record => record.zoneCounterFoodCount1,
            record => record.zoneCounterFoodCount2,
            record => record.zoneCounterFoodCount3),
        Contents(
            game => game.ZoneDriveCarCounters, record => record.zoneDriveCounterItemCount,
            window => window.Boxes.CountForData, (window, count) => window.SetItemCount(count)),
        Each(game => game.ZoneShowCases, record => record.zoneShowCaseItemCount,
            display => display.Stack.Count, (display, count) => display.SetItemCount(count)),
        Stock(game => game.Kiosk, record => record.kioskItemCount),
        Stock(game => game.TakeOutTable, record => record.takeOutTableIngredientCount),
        Bags,
        Each(game => game.ZoneTables, record => record.zoneTableGarbage, GarbageOn, WhenBuilt<Table, GarbageType>(RestoreGarbage)),
        Each(game => game.ZoneTables, record => record.zoneTableGarbageCount, table => table.cupCount, WhenBuilt<Table, int>(RestoreCups)),

        .. PeopleMemory.Rows,
    ];

    /// <summary>
    /// Looked up anew at each use. The rows are built only once, so a stored reference would hold
    /// on to the manager that was there at that moment.
    /// </summary>
    static GuideManager Guide => guideManager;

    /// <summary>Copies what the restaurant looks like now into its record.</summary>
    internal static void Keep(GameManager game, InstanceSaveData record) => Array.ForEach(Rows, row => row.Keep(game, record));

    /// <summary>Makes the restaurant look as its record says.</summary>
    internal static void Restore(GameManager game, InstanceSaveData record)
    {
        // Must come before the rows run, because they fill this set with stations whose saved
        // value could not be applied. The next Keep writes the stored value back for those instead
        // of reading the station; clearing the set after the rows would let the failed state
        // replace the saved one.
        ForgetLost();
        // Rows made by Each or EachNumbered catch and log what a single station throws while its
        // value is applied, and go on with the next station. Rows built straight from two actions,
        // such as Goals or those of OnePad, have no such guard: an exception there ends the whole
        // pass, and the rows below do not run.
        Array.ForEach(Rows, row => row.Restore(game, record));
    }

    /// <summary>What the record says is still to pay into a pad of the current stage. Changing it changes the record.</summary>
    internal static Dictionary<ItemType, int> SavedCostOf(GameManager game, InstanceSaveData record, PaidArea pad) =>
        Rows.Select(row => row.SavedCostOf?.Invoke(game, record, pad)).FirstOrDefault(static cost => cost != null) ?? [];
}
