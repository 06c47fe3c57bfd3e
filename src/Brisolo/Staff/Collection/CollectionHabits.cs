/*
 * Names the buttons to press in the staff screens. Errands leads to the staff door when there is
 * something to do; InScreen, InInfo and InStore then name the next button each time they are
 * asked. Nothing is remembered between answers: each is worked out anew from formation, inventory
 * and purse, and with nothing left to do it is the close button.
 */
using Brisolo.Scripting;
using Game.StaffRoom;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>How the plain player draws staff and puts it to work. Jewels go into draws while he lacks people, and then into levels.</summary>
public static class CollectionHabits
{
    const string Close = "CloseButton";

    static Formation Formation => StaffManager.Formation;

    static bool HasScreen => StaffManager.IsOn && gameManager.CheckHrRoomButtonTime;

    static StaffInst? BestWaiting => StaffManager.Inventory.Waiting.FirstOrDefault();

    /// <summary>
    /// People count whether placed or waiting, and against all four slots, not just the open ones:
    /// 2 placed and 1 waiting make 3, so one more is wanted.
    /// </summary>
    static bool LacksPeople => Formation.StaffOf(gameManager.StageId).Count() + StaffManager.Inventory.Waiting.Count() < Formation.SlotCount;

    static bool WantsDrawForJewels => LacksPeople && Helper.IsEnableDraw(EDrawType.One);

    static bool WantsDraw => WantsDrawForJewels || StaffManager.CanFreeDraw();

    static StaffInst? Learner => LacksPeople ? null
        : Formation.StaffOf(gameManager.StageId).FirstOrDefault(static staff => staff.IsUpgradable && StaffInfoView.PriceOfLevel(staff).IsWithinReach);

    /// <summary>An empty slot, or else that of somebody of a lower grade.</summary>
    static int? SlotForBest => BestWaiting is not { } best ? null
        : Formation.FirstEmptySlot() ?? Formation.StaffOf(gameManager.StageId).LastOrDefault(staff => staff.Grade < best.Grade)?.EquipSlotIndex;

    public static IEnumerable<Errand> Errands(Habits habits) => HasScreen && (SlotForBest != null || Learner != null || WantsDraw)
        ? [new Errand("see to the staff") { Buttons = [StaffDoor.ButtonName] }]
        : [];

    public static IEnumerable<Offer> SlotsForSale()
    {
        // The count of open slots is also the index of the next closed one: with 1 open, next is 1
        // and the offer is Slot2.
        int next = Formation.OpenSlots(gameManager.StageId);
        if (HasScreen && next < Formation.SlotCount && BestWaiting != null && Formation.PriceOf(next) is { Currency: ECurrencyType.Money } price)
            yield return new Offer($"Slot{next + 1}", price.Amount, null, StaffDoor.ButtonName, $"Slot{next + 1}PriceButton");
    }

    public static IEnumerable<string> InScreen(StaffView screen)
    {
        // Placing takes two answers: the first selects the best one waiting, and the second, now
        // that he is selected, names the slot.
        if (SlotForBest is { } slot)
            return [screen.Selected == BestWaiting ? $"Slot{slot + 1}Button" : $"Staff{BestWaiting!.ID}Button"];
        if (Learner is { } learner)
            return [$"Staff{learner.ID}{(screen.Selected == learner ? "Info" : "")}Button"];
        return [WantsDraw ? "DrawStoreButton" : Close];
    }

    public static IEnumerable<string> InInfo(StaffInfoView info) => [info.Staff == Learner ? "LevelPriceButton" : Close];

    public static IEnumerable<string> InStore(DrawStoreView store) =>
        [StaffManager.CanFreeDraw() ? "AdDrawButton" : WantsDrawForJewels ? "OneDrawJewelButton" : Close];
}
