/*
 * Picks the front car as buyer while it still has food on order and its zone's balloon shows; a
 * finished order clears the balloon and passes the car to the window for payment.
 */
namespace Brisolo;

/// <summary>A window's till: it serves the car that has pulled up, once the order floats over it.</summary>
sealed class WindowTill(DriveCarCounter window) : Till
{
    static OrderBalloonManager Balloons => orderBalloonManager;

    protected override IBuyer? Buyer => window.Line.Front is { HasAnyFoodOrder: true } car && Balloons.IsActiveCarOrderBalloon(window.Zone) ? car : null;

    protected override FoodStack? StackOf(ItemType item) => window.StackOf(item);

    protected override void OnSold(ItemType item)
    {
        AnalyticsForStageData.AddSellPackageCount(1);
        GuideManager.Finish(GuideIndex.Sell_Package);
    }

    protected override void ShowOrder(IBuyer buyer) => Balloons.SetCarOrderText(buyer.FoodOrder, window.Zone);

    protected override void Complete(IBuyer buyer)
    {
        soundManager.PlayRestaurantFX(SoundId.CarHorns);
        Balloons.InActiveCarOrder(window.Zone);
        // The cast holds because Buyer yields only cars; the window books the money, then lets the
        // car go.
        window.TakeMoney((Car)buyer);
    }
}
