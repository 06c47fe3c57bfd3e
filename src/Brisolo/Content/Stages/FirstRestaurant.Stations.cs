/*
 * Fills a stage with all that can be bought in this restaurant. Furnish has the Furnisher build
 * each thing from a place name and a design row, and sorts the results into the two halls and the
 * stage's own fields. Then it has the goals written and the guide laid over the finished things.
 * The place names here must match those in Places and Goals.
 */
namespace Brisolo.Content;

/// <summary>
/// What can be built here. Its order is that of the saves: whatever comes later is added at the end of its list, never
/// between.
/// </summary>
public static partial class FirstRestaurant
{
    const float VipPercent = 10;

    /// <summary>Besides the money before the door. Everything else is to be built.</summary>
    static string[] FirstDay => ["TrashBox1"];

    /// <summary>
    /// The first StageObjects is the hall that is there from the beginning, the second the one
    /// behind the Zone2 expansion. Rooms and land belong to the stage itself, not to a hall.
    /// </summary>
    static void Furnish(Furnisher put, Stage stage)
    {
        stage.StageObjects.Add(new StageObjects
        {
            moneyAreas = [put.Pile("MoneyPile")],
            nodes =
            [
                put.Machine("Machine1", "CoffeeMachine_1", EFoodType.Type1),
                put.Counter("Counter1", "Counter"),
                put.Machine("Machine2", "CoffeeMachine_2", EFoodType.Type2, FountainLook.Grades),
                put.PackageTable("PackageTable", "PackageTable"),
                put.DriveWindow("DriveWindow", "DriveThru"),
            ],
            tableAreas = [.. Enumerable.Range(1, 6).Select(number => put.Table($"Table{number}", $"Table_{number}"))],
            doorCreateAreas = [put.Door("Door", "Door")],
            trashBoxs = [put.TrashBox("TrashBox1")],
            hrUpgradeAreaOpenAreas = [put.StaffOffice("StaffOffice", "HR")],
            expandStageAreas = [put.Expansion("Zone2", "ExpandStage")],
        });
        // Places are numbered on through both halls while design rows start again, so Table7 takes
        // its price from Expand_Table_1 and Table12 from Expand_Table_6.
        stage.StageObjects.Add(new StageObjects
        {
            nodes =
            [
                put.Counter("Counter2", "Expand_Counter"),
                put.Machine("Machine3", "Expand_CoffeeMachine_1", EFoodType.Type4),
                put.Machine("Machine4", "Expand_CoffeeMachine_2", EFoodType.Type4),
            ],
            tableAreas = [.. Enumerable.Range(1, 6).Select(number => put.Table($"Table{number + 6}", $"Expand_Table_{number}"))],
            trashBoxs = [put.TrashBox("TrashBox2")],
            goodsTableCreateAreas = [put.GoodsTable("GoodsTable", "GoodsTable")],
        });

        stage.playerUpgradeAreaOpenAreas = [put.PlayerOffice("PlayerOffice", "PlayerUpgrade")];
        stage.restRoomArea = [put.RestRoom("RestRoom", "RestRoom")];
        stage.selfDrinkArea = [put.DrinkBar("DrinkBar", "SelfDrink")];
        stage.parkingArea = put.CarPark("CarPark", "Parking");
        stage.kioskArea = put.Kiosk("Kiosk", "Kiosk");
        stage.takeOutTableArea = put.TakeOutTable("TakeOutTable", "TakeOutTable");
        stage.skinRoomArea = put.SkinRoom("SkinRoom", "SkinRoom");
        // Two groups: Gift1 and Gift2 lie in the first hall, Gift3 at x = 28.3 in the second.
        stage.moneyADBoostAreas = [new(put.Gift("Gift1"), put.Gift("Gift2")), new(put.Gift("Gift3"))];
        stage.DistrictController = stage.Object.Add<DistrictController>(land =>
            land.DistrictAreas = [put.Plot("Plot1", "District_1"), put.Plot("Plot2", "District_2"), put.Plot("Plot3", "District_3")]);

        // Stays below the building above: the goals and the guide refer to things by name, and
        // these are looked up under the stage's object.
        var things = new ThingFinder(stage.Object);
        stage.StageFlows = new GoalWriter(things).Write(Goals);
        stage.Guide = LeadThrough(things);

        stage.DoorDirectionType = DoorDirection.LowerLeft;
        stage.customerType.Add(CustomerType.Customer);
        stage.customerVIPType.Add(CustomerVIPType.VIPCustomer);
        stage.customerVIPRate = VipPercent;
    }
}
