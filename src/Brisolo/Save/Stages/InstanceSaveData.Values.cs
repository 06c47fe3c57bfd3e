using Cost = System.Collections.Generic.Dictionary<Brisolo.ItemType, int>;

namespace Brisolo;

// Arrays of two hold one value for each zone. Lists stand in the order in which the stage lists its piles, stations
// and pads; they and their arrays are emptied and filled again, never replaced, since others may hold on to them.
// A cost is what is still to pay into a pad.
public sealed partial class InstanceSaveData
{
    /// <summary>The stage's index; 1000 and more for event stages.</summary>
    public int stageId;

    // How far the restaurant has come.
    public float stageProgress;
    public int stageStarLevel;
    public int stageStarExp;
    public int stagePrestigeStarLevel;

    /// <summary>How many of the last star levels the player has not been told of, or has not answered.</summary>
    public int untoldStarLevels;

    /// <summary>The money that came with them, which their window offers again.</summary>
    public int untoldStarMoney;
    public readonly List<int> stageFlowIndex = [];
    public readonly int[] zoneProgressIndex = new int[2];
    public int guideProgressIndex;
    public bool isRewardNewStage;
    public DateTime lastConnectTime;
    public readonly Dictionary<Zone, bool> stageZone = [];

    // What lies in the stations.
    public readonly List<int>[] zoneMoneyAreaMoneyCount = [[], []];
    public readonly List<int>[] zoneCoffeeMachinesIngredientCount = [[], []];
    public readonly List<int>[] zonePackageTableIngredientCount1 = [[], []];
    public readonly List<int>[] zonePackageTableIngredientCount2 = [[], []];
    public readonly List<int>[] zonePackageTableIngredientCount3 = [[], []];
    public readonly List<int>[] zonePackageTableItemCount = [[], []];
    public readonly List<int>[] zoneCounterFoodCount1 = [[], []];
    public readonly List<int>[] zoneCounterFoodCount2 = [[], []];
    public readonly List<int>[] zoneCounterFoodCount3 = [[], []];
    public readonly List<int>[] zoneDriveCounterItemCount = [[], []];
    public readonly List<int>[] zoneShowCaseItemCount = [[], []];
    public readonly List<GarbageType>[] zoneTableGarbage = [[], []];
    public readonly List<int>[] zoneTableGarbageCount = [[], []];
    public readonly List<int> kioskItemCount = [];
    public readonly List<int> takeOutTableIngredientCount = [];
    public int takeOutTableItemCount;

    // Grades of the stations; their looks, one for each grade; and the looks that were bought. Machines go by number.
    public readonly List<int>[] zoneNodeGrade = [[], []];
    public readonly List<int>[] zoneTableGrade = [[], []];
    public readonly List<List<int>>[] zoneTableType = [[], []];
    public readonly List<List<int>>[] zoneTablePurchasedType = [[], []];
    public readonly List<int>[] zoneCounterGrade = [[], []];
    public readonly List<List<int>>[] zoneCounterType = [[], []];
    public readonly List<List<int>>[] zoneCounterPurchasedType = [[], []];
    public readonly Dictionary<int, int>[] zoneMachineGrade = [[], []];
    public readonly Dictionary<int, List<int>>[] zoneMachineType = [[], []];
    public readonly Dictionary<int, List<int>>[] zoneMachinePurchasedType = [[], []];
    public readonly List<int>[] zonePackageTableGrade = [[], []];
    public readonly List<List<int>>[] zonePackageTableType = [[], []];
    public readonly List<List<int>>[] zonePackageTablePurchasedType = [[], []];
    public readonly List<int>[] zoneDriveCounterGrade = [[], []];
    public readonly List<List<int>>[] zoneDriveCounterType = [[], []];
    public readonly List<List<int>>[] zoneDriveCounterPurchasedType = [[], []];

    // Pads.
    public readonly List<Cost>[] zoneCreateAreaCostCount = [[], []];
    public readonly List<Cost>[] zoneUpgradeAreaCostCount = [[], []];
    public readonly List<Cost>[] zoneTableAreaCostCount = [[], []];
    public readonly List<Cost>[] zoneTableUpgradeAreaCostCount = [[], []];
    public readonly List<Cost>[] zoneDoorAreaCostCount = [[], []];
    public readonly List<Cost>[] zoneHRUpgradeOpenAreaCostCount = [[], []];
    public readonly List<Cost>[] zoneGoodsTableAreaCostCount = [[], []];
    public readonly List<Cost>[] zoneExpandAreaCostCount = [[], []];
    public readonly List<Cost> playerUpgradeOpenAreaCostCount = [];
    public readonly List<Cost> restRoomAreaCostCount = [];
    public readonly List<Cost> selfDrinkAreaCostCount = [];
    public readonly List<Cost> districtAreaCostCount = [];
    public Cost parkingAreaCostCount = [];
    public Cost kioskAreaCostCount = [];
    public Cost takeOutTableAreaCostCount = [];
    public Cost skinRoomAreaCostCount = [];

    // The player, and what he carries from the bottom up.
    public string playerLastPosition = "";
    public string playerLastAngle = "";
    public string playerLastZone = nameof(Zone.Zone_1);
    public int playerMaxCountLevel;
    public int playerMoveSpeedLevel;
    public int playerPriceUpLevel;
    public readonly Dictionary<ItemType, int> playerItemCount = [];
    public readonly List<ItemType> playerItems = [];

    // Staff and customers.
    public readonly int[] zoneWorkerCount = new int[2];
    public readonly int[] zoneWorkerMaxCountLevel = new int[2];
    public readonly int[] zoneWorkerMoveSpeedLevel = new int[2];
    public readonly List<string>[] zoneWorkerLastPosition = [[], []];
    public readonly int[] zoneActiveTableCount = new int[2];
    public int offlineRewardPlusADCount;
    public readonly Dictionary<ItemType, int> sellFoodCount = [];
    public int sellPackageCount;
}
