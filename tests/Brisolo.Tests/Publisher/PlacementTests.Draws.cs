/*
 * Opens the draw store or the staff window with an offer for a video, and counts the draws made or
 * the slots opened beyond those open at the start.
 */
using Game.Staff;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Publisher;

public sealed partial class PlacementTests
{
    static Offer DrawForVideo()
    {
        Open("AB_DRAW=1");
        Unlock(0);
        StaffManager.Draws.ConditionalAd.Model.Play();
        Calendar.Skip(TimeSpan.FromHours(1));
        Singletons.uiManager.Windows.Open<DrawStoreView>();
        GameLoop.RunSeconds(1);
        return new(Pressing("AdDrawButton"), static () => StaffManager.GetTotalDrawCount());
    }

    static Offer SlotForVideo()
    {
        Open("AB_DRAW=1");
        int open = StaffManager.Formation.OpenSlots(0);
        // The slot after the open ones gets a price of one video before the view opens and shows
        // its price button.
        StaffSlotData.Data[open + 1] = (ECurrencyType.AD, 1);
        Singletons.uiManager.Windows.Open<StaffView>();
        GameLoop.RunSeconds(1);
        return new(Pressing($"Slot{open + 1}PriceButton"), () => StaffManager.Formation.OpenSlots(0) - open);
    }
}
