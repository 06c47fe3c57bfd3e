/*
 * Sorts what stands in the current restaurant into lists for two zones and keeps the number of
 * active tables in the stage's record. BindZone takes the StageObjects of one zone and fills that
 * zone's lists through Refill, which drops missing things and duplicates. The money areas come
 * last, because they are gathered partly from the table lists filled just before. Since saves find
 * things by index, the order of the sources belongs to the save format: changing it makes an old
 * save point at other things.
 */
using Vantrel.Util;

namespace Brisolo;

/// <summary>
/// What stands in the current restaurant, by zone. Filled anew whenever the player comes to a restaurant. Saves go by
/// the place in these lists.
/// </summary>
public sealed partial class GameManager
{
    /// <summary>
    /// Index 0 and 1 are the zones. The arrays have no setter and BindZone changes the lists in
    /// place, so whoever holds a list sees its contents change with the stage.
    /// </summary>
    public List<MoneyArea>[] ZoneMoneyAreas { get; } = [[], []];

    public List<Node>[] ZoneNodes { get; } = [[], []];

    public List<CreateArea>[] ZoneCreateAreas { get; } = [[], []];

    public List<UpgradeArea>[] ZoneUpgradeAreas { get; } = [[], []];

    public List<CoffeeMachine>[] ZoneCoffeeMachines { get; } = [[], []];

    public List<PackageTable>[] ZonePackageTables { get; } = [[], []];

    public List<Counter>[] ZoneCounters { get; } = [[], []];

    public List<DriveCarCounter>[] ZoneDriveCarCounters { get; } = [[], []];

    public List<TableArea>[] ZoneTableAreas { get; } = [[], []];

    public List<TableUpgradeArea>[] ZoneTableUpgradeAreas { get; } = [[], []];

    public List<Table>[] ZoneTables { get; } = [[], []];

    public List<DoorCreateArea>[] ZoneDoorCreateAreas { get; } = [[], []];

    public List<TrashBox>[] ZoneTrashBox { get; } = [[], []];

    public List<HRUpgradeAreaOpenArea>[] ZoneHRUpgradeAreaOpenAreas { get; } = [[], []];

    public List<GoodsTableCreateArea>[] ZoneGoodsTableCreateAreas { get; } = [[], []];

    public List<GoodsTable>[] ZoneGoodsTables { get; } = [[], []];

    public List<ExpandStageArea>[] ZoneExpandStageArea { get; } = [[], []];

    /// <summary>The table that arriving guests are sent to.</summary>
    public Table?[] selectedTable { get; } = new Table?[2];

    /// <summary>How many tables are built.</summary>
    public int[] ZoneActiveTableCount => CurInstanceData!.zoneActiveTableCount;

    public int TotalActiveTableCount => ZoneActiveTableCount.Sum();

    /// <summary>Counts the tables anew, when one has been put up.</summary>
    public void CountTables()
    {
        // Writes into the current stage's record, which must exist, but does not save it. With
        // three active tables in zone 0 and one in zone 1 the record holds 3 and 1, and
        // TotalActiveTableCount gives 4.
        for (int zone = 0; zone < ZoneTables.Length; zone++)
            ZoneActiveTableCount[zone] = ZoneTables[zone].Count(static table => table.Object.Active);
    }

    void BindZone(int zone, StageObjects things)
    {
        Refill(ZoneNodes[zone], things.nodes);
        Refill(ZoneCreateAreas[zone], things.nodes.Select(node => node.createArea));
        Refill(ZoneUpgradeAreas[zone], things.nodes.Select(node => node.upgradeArea));
        Refill(ZoneCoffeeMachines[zone], things.nodes.OfType<CoffeeMachineNode>().Select(node => node.coffeeMachine));
        Refill(ZonePackageTables[zone], things.nodes.OfType<PackageTableNode>().Select(node => node.packageTable));
        Refill(ZoneCounters[zone], things.nodes.OfType<CounterNode>().Select(node => node.counter));
        // Runs after the refill, so it reaches just the counters that were kept.
        ZoneCounters[zone].ForEach(counter => counter.ZoneIndex = zone);
        Refill(ZoneDriveCarCounters[zone], things.nodes.OfType<DriveCarCounterNode>().Select(node => node.driveCarCounter));

        Refill(ZoneTableAreas[zone], things.tableAreas);
        Refill(ZoneTableUpgradeAreas[zone], things.tableAreas.Select(pad => pad.tableUpgradeArea));
        // Indexes need not match those of ZoneTableAreas: if the second of three pads has no
        // table, the third pad's table stands at index 1.
        Refill(ZoneTables[zone], things.tableAreas.Select(pad => pad.table));

        Refill(ZoneDoorCreateAreas[zone], things.doorCreateAreas);
        Refill(ZoneTrashBox[zone], things.trashBoxs);
        Refill(ZoneHRUpgradeAreaOpenAreas[zone], things.hrUpgradeAreaOpenAreas);
        Refill(ZoneGoodsTableCreateAreas[zone], things.goodsTableCreateAreas);
        Refill(ZoneGoodsTables[zone], things.goodsTableCreateAreas.Select(pad => pad.createGoodsTable));
        Refill(ZoneExpandStageArea[zone], things.expandStageAreas);

        // With two loose money areas, then a counter, a coffee machine and a drive counter among
        // the nodes, and one table, the piles get 0 and 1, 2, 3 and 4; the coffee machine takes no
        // index. Piles of the whole stage go to zone 0 alone, so that they are not listed in both.
        Refill(
            ZoneMoneyAreas[zone],
            [
                .. things.moneyAreas,
                .. things.nodes.Select(PileOf),
                .. ZoneTables[zone].Select(table => table.moneyArea),
                .. ZoneGoodsTables[zone].Select(table => table.moneyArea),
                .. zone == 0 ? PilesOfWholeStage() : [],
            ]);
    }

    /// <summary>
    /// Null means a node without a pile, and Refill leaves it out. The counter itself must be set,
    /// as its pile is read without a check.
    /// </summary>
    static MoneyArea? PileOf(Node node) => node switch
    {
        CounterNode slot => slot.counter.moneyArea,
        DriveCarCounterNode slot => slot.driveCarCounter.moneyArea,
        _ => null,
    };

    /// <summary>What is missing leaves no gap, and nothing stands in a list twice.</summary>
    static void Refill<T>(List<T> list, IEnumerable<T?> things)
        where T : Component => list.Refill(things.OfType<T>().Where(thing => thing.Exists()).Distinct());
}
