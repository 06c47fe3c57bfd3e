/*
 * Finds the builder for a station plan. The table is filled once, when the class is first used,
 * and Of only reads it afterwards. A new kind of station needs an entry here, unless its plans
 * bring their own builder.
 */
namespace Brisolo.Content;

/// <summary>The builder of each kind of station, by the name that plans use.</summary>
static class StationBuilders
{
    /// <summary>
    /// One builder serves all stations of its kind, so it must not keep anything about a single
    /// station between calls. Keys must match the plan's Kind exactly, including case.
    /// </summary>
    static readonly Dictionary<string, StationBuilder> ByKind = new()
    {
        ["BoostGift"] = new GiftBuilder(hasMoney: false),
        ["CarPark"] = new CarParkBuilder(),
        ["Counter"] = new CounterBuilder(),
        ["Door"] = new DoorBuilder(),
        ["DrinkBar"] = new DrinkBarBuilder(),
        ["DriveWindow"] = new DriveWindowBuilder(),
        ["Gift"] = new GiftBuilder(hasMoney: true),
        ["GoodsTable"] = new GoodsTableBuilder(),
        ["GuestOfHonour"] = new GuestOfHonourBuilder(),
        ["Kiosk"] = new KioskBuilder(),
        ["Machine"] = new MachineBuilder(),
        ["MoneyPile"] = new StartMoneyBuilder(),
        ["PackageTable"] = new PackageTableBuilder(),
        ["PlayerOffice"] = new PlayerOfficeBuilder(),
        ["Plot"] = new PlotBuilder(),
        ["RestRoom"] = new RestRoomBuilder(),
        ["Robot"] = new RobotBuilder(),
        ["ShowCase"] = new ShowCaseBuilder(),
        ["SkinRoom"] = new SkinRoomBuilder(),
        ["StaffOffice"] = new StaffOfficeBuilder(),
        ["Table"] = new TableBuilder(),
        ["TakeOutTable"] = new TakeOutTableBuilder(),
        ["TrashBox"] = new TrashBoxBuilder(),
        ["Zone"] = new ExpansionBuilder(),
    };

    /// <summary>
    /// The plan's own builder wins, even if its Kind is also in the table. Otherwise the Kind
    /// decides, and an unknown one throws with the station's name.
    /// </summary>
    public static StationBuilder Of(StationPlan station) =>
        station.Builder ?? ByKind.GetValueOrDefault(station.Kind) ?? throw new ArgumentException($"There is no builder for {station.Name}.");
}
