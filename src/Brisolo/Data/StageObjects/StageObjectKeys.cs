namespace Vantrel.Statics;

/// <summary>
/// The keys of all stage objects, made by a rule: "Stage_1_Counter" is the counter of the first restaurant.
/// Names that begin with "Expand_" belong to a restaurant's second zone.
/// </summary>
public static class StageObjectKeys
{
    static readonly string[] Everywhere =
    [
        "StartMoney", "Door", "Counter", "DriveThru", "PackageTable", "Kiosk", "TakeOutTable", "RestRoom", "SelfDrink", "Parking", "GoodsTable", "SkinRoom",
        "HR", "PlayerUpgrade", "PlayerMoveSpeed", "PlayerCapacity", "PriceUp", "WorkerMoveSpeed", "WorkerCapacity", "WorkerEmployment",
        "Burger_Price", "BurgerPackage_Price", "OfflinePlus",
    ];

    static readonly string[] InSecondZones = ["ExpandStage", "Expand_Counter", "Expand_Burger_Price", "Expand_BurgerPackage_Price"];

    /// <summary>The key of an object in the stage with that id. Ids count from 0, or from 1000 for events; keys count from 1.</summary>
    public static string Of(int stageId, string name) => $"Stage_{stageId + 1}_{name}";

    public static IEnumerable<string> NamesIn(int stageId)
    {
        int stage = stageId + 1;
        IEnumerable<string> names =
        [
            .. Everywhere,
            .. Numbered("CoffeeMachine", stage is 1 or 2 or 3 or 1001 ? 3 : 2),
            .. Numbered("Table", stage is 1 or 10 or 1001 ? 13 : stage is 2 or 8 ? 12 : 11),
            .. Numbered("District", 10),
        ];
        return stageId >= StageManager.EVENT_STAGE_START_ID
            ? names
            : [.. names, .. InSecondZones, .. Numbered("Expand_CoffeeMachine", stage <= 3 ? 3 : 2), .. Numbered("Expand_Table", 8)];
    }

    static IEnumerable<string> Numbered(string name, int count) => Enumerable.Range(1, count).Select(number => $"{name}_{number}");
}
