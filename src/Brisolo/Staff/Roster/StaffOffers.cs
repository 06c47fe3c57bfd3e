/*
 * Walks the current stage's staff, prices each next step through StaffPrices, and names the button
 * that pays for it.
 */
using Brisolo.Scripting;
using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>What the plain player can buy for money in the staff room.</summary>
public static class StaffOffers
{
    public static IEnumerable<Offer> ForMoney()
    {
        if (!StaffRoomManager.IsOpen)
            yield break;
        foreach (StaffRoomInst staff in StaffRoomManager.CurStageStaff.Where(static staff => staff.IsUnlock || staff.IsInOrder))
        {
            // Skips whoever is at his highest level, where the prices are null, and whoever costs
            // something other than money.
            if (StaffPrices.Of(staff) is not { Main: { Currency: ECurrencyType.Money } price } prices)
                continue;
            // Index 0 gives Staff1, so a free unlock points at Staff1GetButton.
            string name = $"Staff{staff.Index + 1}";
            string button = name + (prices.IsFree ? "GetButton" : "PriceButton");
            yield return new Offer(name + (staff.IsUnlock ? "Level" : ""), price.Amount, null, StaffDoor.ButtonName, button);
        }
    }
}
