/*
 * Binds each key of a stored stage to the field of the record that holds its value, with the text
 * form that converts between them. Writing, reading, clearing and mending a record all walk this
 * one table from top to bottom, so a value without a row here is neither saved nor emptied.
 * Reading fills the record as it goes: a row may depend on rows above it, as looks do on grades
 * and the offset on lastConnectTime, and must stay below them. Keys are what saves are searched
 * for, so changing one loses the stored value, while a field may be renamed freely. Keys that
 * begin with "zone" are also looked up among the old preferences, and those that begin with
 * "lastConnectTime" are rewritten alone while a stage only earns.
 */
using Brisolo.Save;
using static Brisolo.Save.SaveField;

namespace Brisolo;

public sealed partial class InstanceSaveData
{
    /// <summary>The values in the order of the file. Looks are read by grade, so grades come before them.</summary>
    static readonly SaveField[] Layout =
    [
        One("stageProgress", TextForms.Percent, record => ref record.stageProgress),
        One("stageStarLevel", TextForms.Count, record => ref record.stageStarLevel),
        One("stageStarExp", TextForms.Amount, record => ref record.stageStarExp),
        One("stagePrestigeStarLevel", TextForms.Count, record => ref record.stagePrestigeStarLevel),
        One("untoldStarLevels", TextForms.Count, record => ref record.untoldStarLevels),
        One("untoldStarMoney", TextForms.Whole(new StoredRange(0, int.MaxValue)), record => ref record.untoldStarMoney),
        Many("stageFlowIndex", JoinedForms.Ints, record => record.stageFlowIndex),
        OneEach("zoneProgressIndex", record => record.zoneProgressIndex),
        One("guideProgressIndex", TextForms.Count, record => ref record.guideProgressIndex),
        One("isRewardNewStage", TextForms.Bool, record => ref record.isRewardNewStage),
        One("lastConnectTime", TextForms.Date, record => ref record.lastConnectTime),
        OffsetOf("lastConnectTime", record => ref record.lastConnectTime),

        ManyEach("zoneMoneyAreaMoneyCount", JoinedForms.Piles, record => record.zoneMoneyAreaMoneyCount),
        ManyEach("zoneMachinesIngredientCount", JoinedForms.Ints, record => record.zoneCoffeeMachinesIngredientCount),
        ThreeEach(
            "zonePackageTableIngredientCount",
            record => record.zonePackageTableIngredientCount1,
            record => record.zonePackageTableIngredientCount2,
            record => record.zonePackageTableIngredientCount3),
        ManyEach("zonePackageTableItemCount", JoinedForms.Ints, record => record.zonePackageTableItemCount),
        ThreeEach(
            "zoneCounterFoodCount",
            record => record.zoneCounterFoodCount1,
            record => record.zoneCounterFoodCount2,
            record => record.zoneCounterFoodCount3),
        ManyEach("zoneDriveCounterItemCount", JoinedForms.Ints, record => record.zoneDriveCounterItemCount),
        ManyEach("zoneShowCaseItemCount", JoinedForms.Ints, record => record.zoneShowCaseItemCount),

        ManyEach("zoneTableGrade", JoinedForms.GradesInOrder, record => record.zoneTableGrade),
        ManyEach("zoneTableType", Looks(record => record.zoneTableGrade), record => record.zoneTableType),
        ManyEach("zoneTablePurchasedType", LookForms.Bought, record => record.zoneTablePurchasedType).EmptyWhenMissing(),
        ManyEach("zoneTableGarbage", JoinedForms.Garbage, record => record.zoneTableGarbage),
        ManyEach("zoneTableGarbageCount", JoinedForms.Ints, record => record.zoneTableGarbageCount),
        Many("kioskItemCount", JoinedForms.Ints, record => record.kioskItemCount),
        Many("takeOutTableIngredientCount", JoinedForms.Ints, record => record.takeOutTableIngredientCount),
        One("takeOutTableItemCount", TextForms.Count, record => ref record.takeOutTableItemCount),

        ManyEach("zoneNodeGrade", JoinedForms.GradesInOrder, record => record.zoneNodeGrade),
        ManyEach("zoneCounterGrade", JoinedForms.GradesInOrder, record => record.zoneCounterGrade),
        ManyEach("zoneCounterType", Looks(record => record.zoneCounterGrade), record => record.zoneCounterType),
        ManyEach("zoneCounterPurchasedType", LookForms.Bought, record => record.zoneCounterPurchasedType).EmptyWhenMissing(),
        ManyEach("zoneMachineGrade", JoinedForms.Grades, record => record.zoneMachineGrade),
        ManyEach(
            "zoneMachineType",
            (record, zone) => LookForms.OfMachines(number => record.zoneMachineGrade[zone].GetValueOrDefault(number)),
            record => record.zoneMachineType),
        ManyEach("zoneMachinePurchasedType", LookForms.BoughtForMachines, record => record.zoneMachinePurchasedType).EmptyWhenMissing(),
        ManyEach("zonePackageTableGrade", JoinedForms.GradesInOrder, record => record.zonePackageTableGrade),
        ManyEach("zonePackageTableType", Looks(record => record.zonePackageTableGrade), record => record.zonePackageTableType),
        ManyEach("zonePackageTablePurchasedType", LookForms.Bought, record => record.zonePackageTablePurchasedType).EmptyWhenMissing(),
        ManyEach("zoneDriveCounterGrade", JoinedForms.GradesInOrder, record => record.zoneDriveCounterGrade),
        ManyEach("zoneDriveCounterType", Looks(record => record.zoneDriveCounterGrade), record => record.zoneDriveCounterType),
        ManyEach("zoneDriveCounterPurchasedType", LookForms.Bought, record => record.zoneDriveCounterPurchasedType).EmptyWhenMissing(),

        ManyEach("zoneCreateAreaCostCount", JoinedForms.Costs, record => record.zoneCreateAreaCostCount),
        ManyEach("zoneUpgradeAreaCostCount", JoinedForms.Costs, record => record.zoneUpgradeAreaCostCount),
        ManyEach("zoneTableAreaCostCount", JoinedForms.Costs, record => record.zoneTableAreaCostCount),
        ManyEach("zoneTableUpgradeAreaCostCount", JoinedForms.Costs, record => record.zoneTableUpgradeAreaCostCount),
        ManyEach("zoneDoorAreaCostCount", JoinedForms.Costs, record => record.zoneDoorAreaCostCount),
        ManyEach("zoneHRUpgradeOpenAreaCostCount", JoinedForms.Costs, record => record.zoneHRUpgradeOpenAreaCostCount),
        Many("playerUpgradeOpenAreaCostCount", JoinedForms.Costs, record => record.playerUpgradeOpenAreaCostCount),
        ManyEach("zoneGoodsTableAreaCostCount", JoinedForms.Costs, record => record.zoneGoodsTableAreaCostCount),
        Many("restRoomAreaCostCount", JoinedForms.Costs, record => record.restRoomAreaCostCount),
        Many("selfDrinkAreaCostCount", JoinedForms.Costs, record => record.selfDrinkAreaCostCount),
        Many("districtAreaCostCount", JoinedForms.Costs, record => record.districtAreaCostCount),
        Many("parkingAreaCostCount", JoinedForms.Counts, record => record.parkingAreaCostCount),
        Many("kioskAreaCostCount", JoinedForms.Counts, record => record.kioskAreaCostCount),
        Many("takeOutTableAreaCostCount", JoinedForms.Counts, record => record.takeOutTableAreaCostCount),
        Many("skinRoomAreaCostCount", JoinedForms.Counts, record => record.skinRoomAreaCostCount),
        ManyEach("zoneExpandAreaCostCount", JoinedForms.Costs, record => record.zoneExpandAreaCostCount),
        Many("stageZone", JoinedForms.OpenZones, record => record.stageZone),

        One("playerLastPosition", TextForms.Text, record => ref record.playerLastPosition, ""),
        One("playerLastAngle", TextForms.Text, record => ref record.playerLastAngle, ""),
        One("playerLastZone", TextForms.Text, record => ref record.playerLastZone, nameof(Zone.Zone_1)),
        One("playerMaxCountLevel", TextForms.Count, record => ref record.playerMaxCountLevel),
        One("playerMoveSpeedLevel", TextForms.Count, record => ref record.playerMoveSpeedLevel),
        One("playerPriceUpLevel", TextForms.Count, record => ref record.playerPriceUpLevel),
        Many("playerItemCount", JoinedForms.Counts, record => record.playerItemCount).WrittenWhenEmptyAs("Money_0"),
        Many("playerItems", JoinedForms.Items, record => record.playerItems),

        OneEach("zoneWorkerCount", record => record.zoneWorkerCount),
        OneEach("zoneWorkerMaxCountLevel", record => record.zoneWorkerMaxCountLevel),
        OneEach("zoneWorkerMoveSpeedLevel", record => record.zoneWorkerMoveSpeedLevel),
        ManyEach("zoneWorkerLastPosition", JoinedForms.Texts, record => record.zoneWorkerLastPosition),
        One("offlineRewardPlusADCount", TextForms.Count, record => ref record.offlineRewardPlusADCount),
        OneEach("zoneActiveTableCount", record => record.zoneActiveTableCount),
        Many("sellFoodCount", JoinedForms.Counts, record => record.sellFoodCount),
        One("sellPackageCount", TextForms.Amount, record => ref record.sellPackageCount),
    ];

    /// <summary>
    /// Gives ManyEach a form made anew for each record and zone, because how a station's looks are
    /// read depends on its grade. The grade is fetched from the record only when the form asks for
    /// it, so the grades of that zone must already be filled in; otherwise the form works with
    /// grade 0 or with what the list held before. A station beyond the end of the list also counts
    /// as grade 0: with grades 2 and 3 in a zone, station 1 gives 3 and station 2 gives 0. Machines
    /// can't use this, as their grades lie in a dictionary by number, so their row builds its form
    /// itself.
    /// </summary>
    static Func<InstanceSaveData, int, JoinedForm<List<int>>> Looks(Func<InstanceSaveData, List<int>[]> grades) =>
        (record, zone) => LookForms.Of(station => grades(record)[zone].ElementAtOrDefault(station));
}
