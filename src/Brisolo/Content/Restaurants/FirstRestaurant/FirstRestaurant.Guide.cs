using Game.Staff;
using Game.StaffRoom;
using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>Where the guide leads a new player, in the order of <see cref="GuideIndex"/>.</summary>
public static partial class FirstRestaurant
{
    // From the arrow's usual height down to what it points at. Over floor it clears the hat of a cook who stands there.
    static readonly Vector3 OverNotes = new(0, -3.9f, 0);
    static readonly Vector3 OverFloor = new(0, -3.3f, 0);
    static readonly Vector3 OverStation = new(0, -2.9f, 0);
    static readonly Vector3 OverFullGrill = new(0, -2, 0);      // clear of the sign "MAX"

    static Guide[] LeadThrough(ThingFinder all) =>
    [
        Lead(all.Find("MoneyPile"), LocaleKey.PickUp_Money, OverNotes),
        Build(all, "Door", LocaleKey.Create_Door),
        Build(all, "Table1", LocaleKey.Create_Table),
        Build(all, "Machine1", LocaleKey.Create_Coffee_Machine),
        Build(all, "Counter1", LocaleKey.Create_Counter),
        Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Wait_Customer, OverFloor),
        Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Wait_Order, OverFloor),
        Lead(all.Find("Machine1"), LocaleKey.PickUp_Coffee, OverFullGrill) with { IsDone = static () => PlayerSpot.Player.GetItems.Count > 0 },
        Lead(all.Find("Counter1"), LocaleKey.Put_It_Counter, OverStation),
        Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Sell_Coffee, OverFloor),
        Lead(all.Find("Table1"), LocaleKey.Wait_Eat, OverStation)
            with { Meanwhile = () => FillTable(all.Find("Table1").Get<Table>()!, all.Find("Counter1").Get<Counter>()!) },
        Lead(all.Find("Table1"), LocaleKey.Clean_Table, OverStation),
        Lead(all.Find("TrashBox1"), LocaleKey.Throw_EmptyCup, OverStation),
        Lead(all.UpgradePadOf("Counter1"), LocaleKey.Hire_Cashier, OverFloor),
        Build(all, "Table2", LocaleKey.Create_Table) with { First = WhilePurseIsEmpty(all.PartOf("Counter1", "Money")) },
        Build(all, "Plot1", LocaleKey.Open_DistrictArea) with { First = UntilTillIsManned(all.UpgradePadOf("Counter1")) },
        Build(all, "StaffOffice", LocaleKey.Open_HROffice),
        Build(all, "PlayerOffice", LocaleKey.Open_UpgradeOffice) with { First = UntilSomebodyIsHired(all.Find("StaffOffice")) },
        Build(all, "DriveWindow", LocaleKey.Create_DriveThru),
        Build(all, "PackageTable", LocaleKey.Create_PackageTable),
        LeadToFirstBox(all, all.Find("Machine1"), LocaleKey.PickUp_Coffee) with { modelOffsetPosition = OverFullGrill },
        LeadToFirstBox(all, all.PartOf("PackageTable", "Storage"), LocaleKey.Put_It_PackageTable),
        LeadToFirstBox(all, all.PartOf("PackageTable", "Post"), LocaleKey.Wait_Packaging),
        LeadToFirstBox(all, all.PartOf("PackageTable", "Pickup"), LocaleKey.PickUp_CoffeePackage),
        LeadToFirstBox(all, all.PartOf("DriveWindow", "Storage"), LocaleKey.Put_It_Counter),
        LeadToFirstBox(all, all.PartOf("DriveWindow", "Post"), LocaleKey.Sell_Coffee),
        Lead(all.Find("Machine1"), LocaleKey.PickUp_Coffee, OverFullGrill) with { Meanwhile = StockKiosk },
        Lead(all.PartOf("Kiosk", "Front"), LocaleKey.Put_It_Kiosk, OverFloor) with { Meanwhile = StockKiosk },
        Lead(all.PartOf("RestRoom", "Mess"), LocaleKey.Clean_Toilet, OverFloor),
    ];

    /// <summary>The meal starts only at a full table: until then the guide leads through further sales.</summary>
    static GuideIndex FillTable(Table table, Counter counter)
    {
        if (table.IsFull)
            return GuideIndex.Wait_Eat;
        if (gameManager.CurStage.Player.GetItems.Count > 0)
            return GuideIndex.Put_It_Counter1;
        return counter.GetFoodList.Values.Any(static food => food.Count > 0) ? GuideIndex.Sell_Coffee : GuideIndex.PickUp_Coffee1;
    }

    static Guide LeadToFirstBox(ThingFinder all, SceneObject floor, string text)
    {
        (PackageTable table, DriveCarCounter window) = (all.Find("PackageTable").Get<PackageTable>()!, all.Find("DriveWindow").Get<DriveCarCounter>()!);
        return Lead(floor, text, OverFloor) with { Meanwhile = () => SellFirstBox(GuideManager.Instance!.GuideIndex, table, window) };
    }

    /// <summary>A box takes more food than a new cook carries, and workers may take it away: the guide leads back to what is missing.</summary>
    static GuideIndex SellFirstBox(GuideIndex step, PackageTable table, DriveCarCounter window) => PlayerSpot.Player.Hands.Lowest?.itemType switch
    {
        _ when step == GuideIndex.Sell_Package && window.Boxes.CountForData > 0 => step,
        ItemType.EmptyCup => GuideIndex.Throw_EmptyCup,
        { } load when load.IsPackage() => GuideIndex.Put_It_Counter2,
        not null => GuideIndex.Put_It_PackageTable,
        _ when step >= GuideIndex.Wait_Packaging && table.Output.Count > 0 => GuideIndex.PickUp_Package,
        _ when step >= GuideIndex.Wait_Packaging && (table.HasWork || table.Tray.IsFull || table.Output.CountForData > 0) => GuideIndex.Wait_Packaging,
        _ => GuideIndex.PickUp_Coffee2,
    };

    /// <summary>The opening has taken all his money, and nobody has told him yet that what guests pay must be fetched.</summary>
    static Func<Guide?> WhilePurseIsEmpty(SceneObject pile)
    {
        Guide collecting = Lead(pile, LocaleKey.COLLECT_TAKINGS, OverNotes);
        MoneyArea takings = pile.Get<MoneyArea>()!;
        return () => gameManager.Money == 0 && takings.MoneyCountForData > 0 ? collecting : null;
    }

    /// <summary>The cashier's own step is over before his pad shows. Without him nothing is sold while the cook is in the garden.</summary>
    static Func<Guide?> UntilTillIsManned(SceneObject upgrade)
    {
        Guide hiring = Lead(upgrade, LocaleKey.Hire_Cashier, OverFloor);
        PaidArea pad = upgrade.Get<PaidArea>()!;
        return () => pad is { IsLive: true, IsPaidByVideo: false, MoneyOwed: > 0 } && gameManager.Money >= pad.MoneyOwed ? hiring : null;
    }

    /// <summary>Nobody should miss the free helper, even if he closed the staff room without a look.</summary>
    static Func<Guide?> UntilSomebodyIsHired(SceneObject office)
    {
        Guide hiring = Lead(office, LocaleKey.STAFF_FIRST_HIRE, OverStation);
        return () => office.ActiveInHierarchy && IsFirstHelperWaiting() ? hiring : null;
    }

    static bool IsFirstHelperWaiting() => gameManager.ABStaffRoom switch
    {
        Switches.StaffRoom => StaffRoomManager.CurStageStaff is [{ IsUnlock: false }, ..],
        Switches.StaffDraws => gameManager.CurStage.WorkersAtWork.Count == 0 && (StaffManager.CanFreeDraw() || StaffManager.GetIsExistUnlockStaff()),
        _ => false,
    };

    /// <summary>Until the kiosk stands, its own step is named, which cannot be shown. Other loads are put away first.</summary>
    static GuideIndex StockKiosk() => gameManager.Kiosk is not { IsLive: true } kiosk
        ? GuideIndex.Put_It_Kiosk
        : PlayerSpot.Player.Hands.Lowest?.itemType switch
        {
            null => GuideIndex.PickUp_Coffee3,
            ItemType.EmptyCup => GuideIndex.Throw_EmptyCup,
            { } load when load.IsPackage() => GuideIndex.Put_It_Counter2,
            { } load when kiosk.StackOf(load) is not { HasRoom: true } => GuideIndex.Put_It_Counter1,
            _ => GuideManager.Instance!.GuideIndex,
        };

    static Guide Lead(SceneObject goal, string text, Vector3 place) => new() { transform = goal, textID = text, modelOffsetPosition = place };

    static Guide Build(ThingFinder all, string name, string text)
    {
        (SceneObject place, SceneObject result) = (all.PlaceOf(name), all.Find(name));
        return Lead(place, text, OverFloor) with { checkArea = place.GetInChildren<PaidArea>(includeHidden: true), IsDone = () => result.ActiveInHierarchy };
    }
}
