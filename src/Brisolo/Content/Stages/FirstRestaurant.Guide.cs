/*
 * Lists the guide's steps for a new player. Lead makes a plain step from an object to point at, a
 * text and an offset for the arrow; Build makes a step for something to be bought and adds its
 * PaidArea and the object that results. The step that waits for the meal also has a callback,
 * FillTable, which can send the guide back to earlier steps.
 */
using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>Where the guide leads a new player, in the order of <see cref="GuideIndex"/>.</summary>
public static partial class FirstRestaurant
{
    // From the arrow's usual height down to what it points at. Over floor it clears the hat of a cook who stands there.
    static readonly Vector3 OverNotes = new(0, -3.9f, 0);
    static readonly Vector3 OverFloor = new(0, -3.3f, 0);
    /// <summary>
    /// The least negative offset, so the arrow stays highest here: 0.4 above its height over floor
    /// and 1.0 above its height over notes.
    /// </summary>
    static readonly Vector3 OverStation = new(0, -2.9f, 0);

    /// <summary>
    /// A step's position in this array is its index, so a step added or removed here needs the same
    /// change in GuideIndex; otherwise FillTable would send the player to the wrong step. The
    /// objects are looked up while the array is made, except those in the Meanwhile callback, which
    /// are looked up whenever it runs.
    /// </summary>
    static Guide[] LeadThrough(ThingFinder all) =>
    [
        Lead(all.Find("MoneyPile"), LocaleKey.PickUp_Money, OverNotes),
        Build(all, "Door", LocaleKey.Create_Door),
        Build(all, "Table1", LocaleKey.Create_Table),
        Build(all, "Machine1", LocaleKey.Create_Coffee_Machine),
        Build(all, "Counter1", LocaleKey.Create_Counter),
        Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Wait_Customer, OverFloor),
        Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Wait_Order, OverFloor),
        Lead(all.Find("Machine1"), LocaleKey.PickUp_Coffee, OverStation),
        Lead(all.Find("Counter1"), LocaleKey.Put_It_Counter, OverStation),
        Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Sell_Coffee, OverFloor),
        Lead(all.Find("Table1"), LocaleKey.Wait_Eat, OverStation) with { Meanwhile = () => FillTable(all.Find("Table1").Get<Table>()!, all.Find("Counter1").Get<Counter>()!) },
        Lead(all.Find("Table1"), LocaleKey.Clean_Table, OverStation),
        Lead(all.Find("TrashBox1"), LocaleKey.Throw_EmptyCup, OverStation),
        Lead(all.UpgradePadOf("Counter1"), LocaleKey.Hire_Cashier, OverFloor),
        Build(all, "Table2", LocaleKey.Create_Table),
        Build(all, "Plot1", LocaleKey.Open_DistrictArea),
        Build(all, "StaffOffice", LocaleKey.Open_HROffice),
        Build(all, "PlayerOffice", LocaleKey.Open_UpgradeOffice),
        Build(all, "DriveWindow", LocaleKey.Create_DriveThru),
        Build(all, "PackageTable", LocaleKey.Create_PackageTable),
        Lead(all.Find("Machine1"), LocaleKey.PickUp_Coffee, OverStation),
        Lead(all.Find("PackageTable"), LocaleKey.Put_It_PackageTable, OverStation),
        Lead(all.Find("PackageTable"), LocaleKey.Wait_Packaging, OverStation),
        Lead(all.Find("PackageTable"), LocaleKey.PickUp_CoffeePackage, OverStation),
        Lead(all.Find("DriveWindow"), LocaleKey.Put_It_Counter, OverStation),
        Lead(all.PartOf("DriveWindow", "Post"), LocaleKey.Sell_Coffee, OverFloor),
        Lead(all.Find("Machine1"), LocaleKey.PickUp_Coffee, OverStation),
        Lead(all.Find("Kiosk"), LocaleKey.Put_It_Kiosk, OverStation),
        Lead(all.Find("RestRoom"), LocaleKey.Clean_Toilet, OverStation),
    ];

    /// <summary>The meal starts only at a full table: until then the guide leads through further sales.</summary>
    static GuideIndex FillTable(Table table, Counter counter)
    {
        // Checked first, so a full table keeps the guide at the meal whatever the player carries
        // or the counter holds.
        if (table.IsFull)
            return GuideIndex.Wait_Eat;
        // Anything in the player's hands counts, and it goes to the counter before more is
        // fetched. The player is read from the current stage at the time of the call.
        if (Singletons.gameManager.CurStage.Player.GetItems.Count > 0)
            return GuideIndex.Put_It_Counter1;
        // With empty hands, one food on the counter is enough to go on selling. If each list is
        // empty, or there are none, the round starts again at the machine.
        return counter.GetFoodList.Values.Any(static food => food.Count > 0) ? GuideIndex.Sell_Coffee : GuideIndex.PickUp_Coffee1;
    }

    static Guide Lead(SceneObject goal, string text, Vector3 place) => new() { transform = goal, textID = text, modelOffsetPosition = place };

    /// <summary>
    /// The arrow points at the place where the thing is paid for, while Result is the thing itself,
    /// found under the same name.
    /// </summary>
    static Guide Build(ThingFinder all, string name, string text)
    {
        SceneObject place = all.PlaceOf(name);
        // Hidden objects are searched too, because a pad can be switched off until a goal offers
        // it.
        return Lead(place, text, OverFloor) with { checkArea = place.GetInChildren<PaidArea>(includeHidden: true), Result = all.Find(name) };
    }
}
