/*
 * Opens the contents of the current stage to callers through four features: the lists by zone, the
 * rooms and areas, the main light and the music. Each feature is fetched on first use and kept;
 * the names below only pass calls and values on. Things kept by zone come as arrays of lists,
 * while rooms come as plain lists or single things.
 */
namespace Brisolo;

/// <summary>Forwards: what stands, shines and plays in the current stage.</summary>
public sealed partial class GameManager
{
    /// <summary>
    /// In GameFeatures the lists and rooms stand above the light and the music. EnterStage
    /// therefore reaches ZoneLists and StageRooms before StageMusic and MainLight, and LeaveStage,
    /// which runs in reverse, reaches them after.
    /// </summary>
    public ZoneLists Zones => field ??= GameFeatures.Get<ZoneLists>();
    public StageRooms Rooms => field ??= GameFeatures.Get<StageRooms>();
    public MainLight Light => field ??= GameFeatures.Get<MainLight>();
    public StageMusic Music => field ??= GameFeatures.Get<StageMusic>();

    public List<MoneyArea>[] ZoneMoneyAreas => Zones.MoneyAreas;
    public List<Node>[] ZoneNodes => Zones.Nodes;
    public List<CreateArea>[] ZoneCreateAreas => Zones.CreateAreas;
    public List<UpgradeArea>[] ZoneUpgradeAreas => Zones.UpgradeAreas;
    public List<CoffeeMachine>[] ZoneCoffeeMachines => Zones.CoffeeMachines;
    public List<PackageTable>[] ZonePackageTables => Zones.PackageTables;
    public List<Counter>[] ZoneCounters => Zones.Counters;
    public List<ShowCase>[] ZoneShowCases => Zones.ShowCases;
    public List<DriveCarCounter>[] ZoneDriveCarCounters => Zones.DriveCarCounters;
    public List<TableArea>[] ZoneTableAreas => Zones.TableAreas;
    public List<TableUpgradeArea>[] ZoneTableUpgradeAreas => Zones.TableUpgradeAreas;
    public List<Table>[] ZoneTables => Zones.Tables;
    public List<DoorCreateArea>[] ZoneDoorCreateAreas => Zones.DoorCreateAreas;
    public List<TrashBox>[] ZoneTrashBox => Zones.TrashBox;
    public List<HRUpgradeAreaOpenArea>[] ZoneHRUpgradeAreaOpenAreas => Zones.HRUpgradeAreaOpenAreas;
    public List<GoodsTableCreateArea>[] ZoneGoodsTableCreateAreas => Zones.GoodsTableCreateAreas;
    public List<GoodsTable>[] ZoneGoodsTables => Zones.GoodsTables;
    public List<ExpandStageArea>[] ZoneExpandStageArea => Zones.ExpandStageArea;
    /// <summary>
    /// An entry can be null, so test it before use.
    /// </summary>
    public Table?[] selectedTable => Zones.SelectedTable;
    public int[] ZoneActiveTableCount => Zones.ActiveTableCount;
    public int TotalActiveTableCount => Zones.TotalActiveTableCount;
    public void CountTables() => Zones.CountTables();
    /// <summary>
    /// Takes a stage id, unlike its neighbours, so the question can be put for a stage other than
    /// the current one.
    /// </summary>
    public bool GetCreatedHROffice(int stageId) => Zones.GetCreatedHROffice(stageId);

    /// <summary>
    /// Not split by zone: one list serves the whole stage, so an index from a zone list means
    /// nothing here.
    /// </summary>
    public List<PlayerUpgradeAreaOpenArea> PlayerUpgradeAreaOpenArea => Rooms.PlayerUpgradeAreaOpenArea;
    public List<RestRoomArea> RestRoomArea => Rooms.RestRoomArea;
    public List<SelfDrinkArea> SelfDrinkArea => Rooms.SelfDrinkArea;
    public List<DistrictArea> DistrictArea => Rooms.DistrictArea;
    public List<RestRoom> RestRoom => Rooms.RestRoom;
    public List<SelfDrink> SelfDrink => Rooms.SelfDrink;
    /// <summary>
    /// From here on a stage has at most one of each, and null stands for none; callers must check
    /// before they use it.
    /// </summary>
    public ParkingArea? ParkingArea => Rooms.ParkingArea;
    public KioskArea? KioskArea => Rooms.KioskArea;
    public TakeOutTableArea? TakeOutTableArea => Rooms.TakeOutTableArea;
    public SkinRoomArea? SkinRoomArea => Rooms.SkinRoomArea;
    public Parking? Parking => Rooms.Parking;
    public Kiosk? Kiosk => Rooms.Kiosk;
    public TakeOutTable? TakeOutTable => Rooms.TakeOutTable;

    public SceneObject GO_Light => Light.Object;
    public void ActiveMainLight(bool isActive) => Light.Switch(isActive);
    public void ChangeMainLightToMain() => Light.TurnToMain();
    public void ChangeMainLightToDrawAngle() => Light.TurnToDrawAngle();

    /// <summary>
    /// This only passes the permission on to StageMusic; StartMusic is the separate call that asks
    /// it to play.
    /// </summary>
    public bool isEnablePlayBGM { get => Music.MayPlay; set => Music.MayPlay = value; }
    public void StartMusic() => Music.Start();
}
