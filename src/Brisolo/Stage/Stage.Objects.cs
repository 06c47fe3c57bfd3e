using Vantrel.Statics;

namespace Brisolo;

/// <summary>What can be built and used here. What exists once for each zone stands in lists of two.</summary>
public sealed partial class Stage
{
    public List<StageObjects> StageObjects { get; } = [];

    public PlayerUpgradeAreaOpenArea[] playerUpgradeAreaOpenAreas = [];
    public RestRoomArea[] restRoomArea = [];
    public SelfDrinkArea[] selfDrinkArea = [];
    public ParkingArea? parkingArea;
    public KioskArea? kioskArea;
    public TakeOutTableArea? takeOutTableArea;
    public SkinRoomArea? skinRoomArea;

    /// <summary>Shown once the restaurant's decoration pack is owned.</summary>
    public SceneObject? stageDecoObject;

    /// <summary>Where gifts for watching a video may appear on the floor, by zone.</summary>
    public MoneyBoostAreas[] moneyADBoostAreas = [];
    public BoostAreas[] playerSpeedADBoostAreas = [];
    public BoostAreas[] playerCapacityADBoostAreas = [];
    public BrightDataAreas[] brightDatatAreas = [];

    /// <summary>The goals that lead through this restaurant.</summary>
    public StageFlow[] StageFlows { get; set; } = [];

    /// <summary>What a new player is led through here.</summary>
    public Guide[] Guide { get; set; } = [];

    public DistrictController? DistrictController { get; set; }

    public StructuralController? StructuralController { get; set; }

    public DoorDirection DoorDirectionType { get; set; }

    /// <summary>Fills the pile before the door with the start money, which pays for what the first customer needs.</summary>
    void LayStartMoney(int stageId)
    {
        if (StageObjects is not [{ moneyAreas: [{ } pile, ..] }, ..])
            return;
        DataParseHelper.TryParseCostItem(StageObjectData.Find(StageObjectKeys.Of(stageId, "StartMoney")), out CostItem[] money);
        pile.moneyCount = money.Sum(notes => notes.itemCount);
    }
}
