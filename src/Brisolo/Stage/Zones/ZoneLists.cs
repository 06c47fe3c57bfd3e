/*
 * Sorts the objects of the current restaurant into arrays of lists, with the zone as the index.
 * EnterStage binds both zones, clears the selected tables and then counts the active ones. The
 * lists leave out missing objects and repeats, so a place in a list is the place among what
 * exists. The table counts are not held here but in the restaurant's save record, which must be
 * loaded before they are read or counted.
 */
namespace Brisolo;

/// <summary>
/// What stands in the current restaurant, by zone. Filled anew whenever the player comes to a restaurant. Saves go by
/// the place in these lists.
/// </summary>
public sealed class ZoneLists : IFeature
{
    public List<MoneyArea>[] MoneyAreas { get; } = [[], []];

    public List<Node>[] Nodes { get; } = [[], []];

    public List<CreateArea>[] CreateAreas { get; } = [[], []];

    public List<UpgradeArea>[] UpgradeAreas { get; } = [[], []];

    public List<CoffeeMachine>[] CoffeeMachines { get; } = [[], []];

    public List<PackageTable>[] PackageTables { get; } = [[], []];

    public List<Counter>[] Counters { get; } = [[], []];

    public List<ShowCase>[] ShowCases { get; } = [[], []];

    public List<DriveCarCounter>[] DriveCarCounters { get; } = [[], []];

    public List<TableArea>[] TableAreas { get; } = [[], []];

    public List<TableUpgradeArea>[] TableUpgradeAreas { get; } = [[], []];

    public List<Table>[] Tables { get; } = [[], []];

    public List<DoorCreateArea>[] DoorCreateAreas { get; } = [[], []];

    public List<TrashBox>[] TrashBox { get; } = [[], []];

    public List<HRUpgradeAreaOpenArea>[] HRUpgradeAreaOpenAreas { get; } = [[], []];

    public List<GoodsTableCreateArea>[] GoodsTableCreateAreas { get; } = [[], []];

    public List<GoodsTable>[] GoodsTables { get; } = [[], []];

    public List<ExpandStageArea>[] ExpandStageArea { get; } = [[], []];

    /// <summary>The table that arriving customers are sent to.</summary>
    public Table?[] SelectedTable { get; } = new Table?[2];

    /// <summary>How many tables are built.</summary>
    public int[] ActiveTableCount => gameManager.CurInstanceData!.zoneActiveTableCount;

    /// <summary>
    /// Both zones together: counts of 4 and 2 give 6.
    /// </summary>
    public int TotalActiveTableCount => ActiveTableCount.Sum();

    bool IFeature.IsVital => true;

    /// <summary>The player is in that restaurant, and its office for hiring people stands.</summary>
    public bool GetCreatedHROffice(int stageId) =>
        stageId == gameManager.StageId && HRUpgradeAreaOpenAreas[0].FirstOrDefault()?.hrUpgradeArea.Object.Active == true;

    /// <summary>Counts the tables anew, when one has been put up.</summary>
    public void CountTables()
    {
        // Writes straight into the array of the save record. Only active tables count: of 5 tables
        // in the list with 3 active, the zone gets 3.
        for (int zone = 0; zone < Tables.Length; zone++)
            ActiveTableCount[zone] = Tables[zone].Count(static table => table.Object.Active);
    }

    void IFeature.EnterStage()
    {
        IReadOnlyList<StageObjects> zones = gameManager.CurStage.StageObjects;
        // A restaurant with a single zone gets an empty StageObjects for the second, which empties
        // that zone's lists instead of leaving the last restaurant's objects in them.
        for (int zone = 0; zone < Tables.Length; zone++)
            BindZone(zone, zones.ElementAtOrDefault(zone) ?? new StageObjects());
        // The tables selected so far belong to the restaurant that was left.
        Array.Clear(SelectedTable);
        // Has to follow the binding, since it counts what is now in Tables.
        CountTables();
    }

    /// <summary>
    /// Keeps the order in which the stage lists its objects. What is missing leaves no gap: from A,
    /// nothing, B the list becomes A, B, and B has place 1. Reordering a source list would
    /// therefore move saved state to another object.
    /// </summary>
    void BindZone(int zone, StageObjects things)
    {
        Nodes[zone].RefillExisting(things.nodes);
        // A node without a create area is skipped, so places here need not match those in Nodes.
        // The same goes for the other lists that are drawn from nodes.
        CreateAreas[zone].RefillExisting(things.nodes.Select(node => node.createArea));
        UpgradeAreas[zone].RefillExisting(things.nodes.Select(node => node.upgradeArea));
        CoffeeMachines[zone].RefillExisting(things.nodes.OfType<CoffeeMachineNode>().Select(node => node.coffeeMachine));
        PackageTables[zone].RefillExisting(things.nodes.OfType<PackageTableNode>().Select(node => node.packageTable));
        Counters[zone].RefillExisting(things.nodes.OfType<CounterNode>().Select(node => node.counter));
        // Tells each counter its zone, after the refill has replaced those of the last restaurant.
        Counters[zone].ForEach(counter => counter.ZoneIndex = zone);
        ShowCases[zone].RefillExisting(things.showCases);
        DriveCarCounters[zone].RefillExisting(things.nodes.OfType<DriveCarCounterNode>().Select(node => node.driveCarCounter));

        TableAreas[zone].RefillExisting(things.tableAreas);
        TableUpgradeAreas[zone].RefillExisting(things.tableAreas.Select(pad => pad.tableUpgradeArea));
        Tables[zone].RefillExisting(things.tableAreas.Select(pad => pad.table));

        DoorCreateAreas[zone].RefillExisting(things.doorCreateAreas);
        TrashBox[zone].RefillExisting(things.trashBoxs);
        HRUpgradeAreaOpenAreas[zone].RefillExisting(things.hrUpgradeAreaOpenAreas);
        GoodsTableCreateAreas[zone].RefillExisting(things.goodsTableCreateAreas);
        GoodsTables[zone].RefillExisting(things.goodsTableCreateAreas.Select(pad => pad.createGoodsTable));
        ExpandStageArea[zone].RefillExisting(things.expandStageAreas);

        // Comes last, because it reads Tables, GoodsTables and ShowCases of this zone, which must
        // be refilled by then. The piles that belong to no zone go to zone 0 only, so that they
        // are listed once. They stand before those of the showcases, and moving any group would
        // shift the places by which saves find the piles.
        MoneyAreas[zone].RefillExisting(
            [
                .. things.moneyAreas,
                .. things.nodes.Select(PileOf),
                .. Tables[zone].Select(table => table.moneyArea),
                .. GoodsTables[zone].Select(table => table.moneyArea),
                .. zone == 0 ? gameManager.Rooms.MoneyAreas : [],
                .. ShowCases[zone].Select(display => display.moneyArea),
            ]);
    }

    /// <summary>
    /// Only the two kinds of counter node have a pile to add here; the null for other nodes is
    /// filtered out by RefillExisting.
    /// </summary>
    static MoneyArea? PileOf(Node node) => node switch
    {
        CounterNode slot => slot.counter.moneyArea,
        DriveCarCounterNode slot => slot.driveCarCounter.moneyArea,
        _ => null,
    };
}
