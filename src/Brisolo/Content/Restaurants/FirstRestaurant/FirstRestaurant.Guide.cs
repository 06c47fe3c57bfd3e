using Game.Staff;
using Game.StaffRoom;
using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>Where the guide leads a new player, in the order of <see cref="GuideIndex"/>.</summary>
public static partial class FirstRestaurant
{
    static Guide[] LeadThrough(ThingFinder all)
    {
        Func<GuideIndex?> fillTable = FillFirstTable(all), sellBox = SellFirstBox(all);
        return
        [
            Lead(all.Find("MoneyPile"), LocaleKey.PickUp_Money),
            Build(all, "Door", LocaleKey.Create_Door),
            Build(all, "Table1", LocaleKey.Create_Table),
            Build(all, "Machine1", LocaleKey.Create_Coffee_Machine),
            Build(all, "Counter1", LocaleKey.Create_Counter),
            Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Wait_Customer),
            Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Wait_Order),
            Lead(all.Find("Machine1"), LocaleKey.PickUp_Coffee) with { Next = fillTable },
            Bring(all.Find("Counter1"), LocaleKey.Put_It_Counter) with { Next = fillTable },
            Lead(all.PartOf("Counter1", "SellPoint"), LocaleKey.Sell_Coffee) with { Next = fillTable },
            Lead(all.Find("Table1"), LocaleKey.Wait_Eat) with { Next = fillTable },
            Lead(all.Find("Table1"), LocaleKey.Clean_Table)
                with { Next = static () => AfterLoad(GuideIndex.Put_It_Counter1) ?? GuideIndex.Clean_Table, NeedsFreeHands = true },
            Lead(all.Find("TrashBox1"), LocaleKey.Throw_EmptyCup),
            Lead(all.UpgradePadOf("Counter1"), LocaleKey.Hire_Cashier),
            Build(all, "Table2", LocaleKey.Create_Table) with { First = EarnPriceOf(all, "Table2", fillTable) },
            Build(all, "Plot1", LocaleKey.Open_DistrictArea) with { First = UntilTillIsManned(all.UpgradePadOf("Counter1")) },
            Build(all, "StaffOffice", LocaleKey.Open_HROffice),
            Build(all, "PlayerOffice", LocaleKey.Open_UpgradeOffice) with { First = UntilSomebodyIsHired(all.Find("StaffOffice")) },
            Build(all, "DriveWindow", LocaleKey.Create_DriveThru),
            Build(all, "PackageTable", LocaleKey.Create_PackageTable),
            Lead(all.Find("Machine1"), LocaleKey.PickUp_Coffee) with { Next = sellBox },
            Bring(all.PartOf("PackageTable", "Storage"), LocaleKey.Put_It_PackageTable) with { Next = sellBox },
            Lead(all.PartOf("PackageTable", "Post"), LocaleKey.Wait_Packaging) with { Next = sellBox, NeedsFreeHands = true },
            Lead(all.PartOf("PackageTable", "Pickup"), LocaleKey.PickUp_CoffeePackage) with { Next = sellBox, NeedsFreeHands = true },
            Bring(all.PartOf("DriveWindow", "Storage"), LocaleKey.BRING_BOXES) with { Next = sellBox },
            Lead(all.PartOf("DriveWindow", "Post"), LocaleKey.SELL_BOXES) with { Next = sellBox },
            Lead(all.Find("Machine1"), LocaleKey.PickUp_Coffee) with { Next = StockKiosk },
            Bring(all.PartOf("Kiosk", "Front"), LocaleKey.Put_It_Kiosk) with { Next = StockKiosk },
            Lead(all.PartOf("RestRoom", "Mess"), LocaleKey.Clean_Toilet)
                with { Next = CleanToilet(all.PartOf("RestRoom", "Mess")), NeedsFreeHands = true },
        ];
    }

    /// <summary>The first meal starts only at a full table: until then the guide leads through further sales.</summary>
    static Func<GuideIndex?> FillFirstTable(ThingFinder all)
    {
        (Table table, Counter counter) = (all.Find("Table1").Get<Table>()!, all.Find("Counter1").Get<Counter>()!);
        return () => table.IsFull
            ? GuideIndex.Wait_Eat
            : WhileFilling(GuideIndex.PickUp_Coffee1)
            ?? AfterLoad(GuideIndex.Put_It_Counter1)
            ?? (counter.HasStock || counter.IsBeingFilled ? ManPost(counter, GuideIndex.Sell_Coffee) : GuideIndex.PickUp_Coffee1);
    }

    /// <summary>A box takes more food than a new cook carries, and workers lend a hand: what is nearest to a driver goes first.</summary>
    static Func<GuideIndex?> SellFirstBox(ThingFinder all)
    {
        (PackageTable table, DriveCarCounter window) = (all.Find("PackageTable").Get<PackageTable>()!, all.Find("DriveWindow").Get<DriveCarCounter>()!);
        return () => WhileFilling(GuideIndex.PickUp_Coffee2) ?? AfterLoad(GuideIndex.Put_It_PackageTable) ?? NextWithEmptyHands();

        GuideIndex? NextWithEmptyHands()
        {
            if (window.Boxes.CountForData > 0)
                return ManPost(window, GuideIndex.Sell_Package);
            if (table.Output.Count > 0)
                return GuideIndex.PickUp_Package;
            bool isPacking = table.HasWork || table.StorageIngredients.IsBeingFilled || table.Tray.IsFull || table.Output.CountForData > 0;
            return isPacking ? ManPost(table, GuideIndex.Wait_Packaging) : GuideIndex.PickUp_Coffee2;
        }
    }

    /// <summary>Whoever comes back with a night's earnings may hire a station's own staff before he has learnt its work.</summary>
    static GuideIndex? ManPost(StaffedStation station, GuideIndex step) => station.Post is { IsStaffed: true } ? null : step;

    /// <summary>Until the kiosk stands there is nothing to do, and nothing more once it is full.</summary>
    static GuideIndex? StockKiosk() => gameManager.Kiosk is not { IsLive: true } kiosk
        ? null
        : WhileFilling(GuideIndex.PickUp_Coffee3)
        ?? AfterLoad(GuideIndex.Put_It_Kiosk)
        ?? (kiosk.StackOf(ItemType.Burger1) is { HasRoom: false } ? GuideIndex.Clean_Toilet : GuideIndex.PickUp_Coffee3);

    /// <summary>He can't clean with food in his hands.</summary>
    static Func<GuideIndex?> CleanToilet(SceneObject mess) =>
        () => mess.ActiveInHierarchy ? AfterLoad(GuideIndex.Put_It_Counter1) ?? GuideIndex.Clean_Toilet : null;

    /// <summary>Nobody is sent away from the grill with half a load.</summary>
    static GuideIndex? WhileFilling(GuideIndex fetching) => StepAt(fetching).transform?.Get<PickupZone>() is { IsHandingOut: true } ? fetching : null;

    /// <summary>
    /// Whatever the cook carries goes where it belongs before he begins something else, or the guide would lead in circles.
    /// Null with empty hands.
    /// </summary>
    /// <param name="wanted">Where the lesson wants food. The counter gets what does not fit there.</param>
    static GuideIndex? AfterLoad(GuideIndex wanted) => PlayerSpot.Player.Hands.Lowest?.itemType switch
    {
        null => null,
        ItemType.EmptyCup => GuideIndex.Throw_EmptyCup,
        { } load when load.IsPackage() => GuideIndex.Put_It_Counter2,
        _ when Takes(wanted) => wanted,
        _ when Takes(GuideIndex.Put_It_Counter1) => GuideIndex.Put_It_Counter1,
        _ => GuideIndex.Throw_EmptyCup,
    };

    static bool Takes(GuideIndex bringing) =>
        StepAt(bringing).Delivery is { IsLive: true } floor && floor.Stock.HasRoomForAnyOf(PlayerSpot.Player.Hands);

    static Guide StepAt(GuideIndex index) => gameManager.CurStage.Guide[(int)index];

    /// <summary>
    /// The opening has taken all his money, and nobody has told him yet that what guests pay must be fetched. The first
    /// takings are not enough: he is led through further sales until the rest lies there.
    /// </summary>
    static Func<Guide?> EarnPriceOf(ThingFinder all, string name, Func<GuideIndex?> sell)
    {
        PaidArea pad = all.PlaceOf(name).GetInChildren<PaidArea>(includeHidden: true)!;
        Table table = all.Find("Table1").Get<Table>()!;
        (MoneyArea atCounter, MoneyArea atTable) = (all.Find("Counter1").Get<Counter>()!.moneyArea, table.moneyArea);
        (Guide fromCounter, Guide fromTable) = (Collect(atCounter), Collect(atTable));
        return () => gameManager.Money >= pad.MoneyOwed ? null : NextToEarn();

        Guide? NextToEarn()
        {
            long takings = ((long)atCounter.MoneyCountForData + atTable.MoneyCountForData) * gameManager.MoneyUnit;
            if (takings > 0 && (gameManager.Money == 0 || gameManager.Money + takings >= pad.MoneyOwed))
                return atCounter.MoneyCountForData > 0 ? fromCounter : fromTable;
            GuideIndex? next = table.NeedsCleaning ? AfterLoad(GuideIndex.Put_It_Counter1) ?? GuideIndex.Clean_Table : sell();
            return next is { } index ? StepAt(index) : null;
        }

        static Guide Collect(MoneyArea pile) => Lead(pile.Object, LocaleKey.COLLECT_TAKINGS);
    }

    /// <summary>The cashier's own step is over before his pad shows. Without him nothing is sold while the cook is in the garden.</summary>
    static Func<Guide?> UntilTillIsManned(SceneObject upgrade)
    {
        Guide hiring = Lead(upgrade, LocaleKey.Hire_Cashier);
        PaidArea pad = upgrade.Get<PaidArea>()!;
        return () => pad is { IsLive: true, IsPaidByVideo: false, MoneyOwed: > 0 } && gameManager.Money >= pad.MoneyOwed ? hiring : null;
    }

    /// <summary>
    /// Nobody should miss the free helper, even if he closed the staff room without a look. It opens once for each visit, so
    /// he is called back when he has left.
    /// </summary>
    static Func<Guide?> UntilSomebodyIsHired(SceneObject office)
    {
        Office desk = office.Get<Office>()!;
        Guide hiring = Lead(office, LocaleKey.STAFF_FIRST_HIRE) with { IsThere = () => desk.HasVisitor };
        return () => office.ActiveInHierarchy && IsFirstHelperWaiting() ? hiring : null;
    }

    static bool IsFirstHelperWaiting() => gameManager.ABStaffRoom switch
    {
        Switches.StaffRoom => StaffRoomManager.CurStageStaff is [{ IsUnlock: false }, ..],
        Switches.StaffDraws => gameManager.CurStage.WorkersAtWork.Count == 0 && (StaffManager.CanFreeDraw() || StaffManager.GetIsExistUnlockStaff()),
        _ => false,
    };

    static Guide Lead(SceneObject goal, string text) => new() { transform = goal, textID = text };

    static Guide Bring(SceneObject station, string text) =>
        Lead(station, text) with { Delivery = station.GetInChildren<StorageZone>(includeHidden: true) };

    static Guide Build(ThingFinder all, string name, string text)
    {
        (SceneObject place, SceneObject result) = (all.PlaceOf(name), all.Find(name));
        return Lead(place, text) with { checkArea = place.GetInChildren<PaidArea>(includeHidden: true), IsDone = () => result.ActiveInHierarchy };
    }
}
