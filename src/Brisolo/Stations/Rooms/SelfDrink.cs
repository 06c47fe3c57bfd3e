/*
 * Plays one customer's visit to a tap that Serve in GuestRoom has picked; Serve counts the use and
 * earns the price only after this ends normally.
 */
namespace Brisolo;

/// <summary>The bar where customers draw their own drinks, and take a cup along.</summary>
public sealed class SelfDrink : GuestRoom
{
    const int PRICE_RATE = 1;               // times the price of a food
    const float DRINK_TIME = 10;            // seconds
    const float SecondsToTurn = 0.1f;
    const float SecondsToChoose = 0.5f;
    const ItemType Cup = ItemType.Coke2;

    /// <summary>
    /// True only once every tap is used up; while one is merely occupied, customers go on waiting.
    /// </summary>
    public override bool TurnsGuestsAway => IsUsedUp;

    protected override long Price => PRICE_RATE * Order.UnitPrice(stageItem);

    protected override async Steps Use(Customer guest, ServicePoint point)
    {
        var tap = (SelfDrinkRefill)point;
        guest.Object.TweenLookAt(tap.fixture.Position with { Y = 0 }, SecondsToTurn);
        await Yielders.WaitForSeconds(SecondsToChoose);
        try
        {
            tap.kioskBalloon.ShowOver(guest.Object.Position);
            guest.ThisAnimator.SetBool("Kiosk", true);
            await Yielders.WaitForSeconds(DRINK_TIME);
        }
        finally
        {
            // Also runs when the visit is cut off, so neither balloon nor animation stays on.
            tap.kioskBalloon.Hide();
            guest.ThisAnimator.SetBool("Kiosk", false);
        }

        await Yielders.WaitForSeconds(SecondsToTurn);
        // Comes after the finally block, so a visit cut off earlier gives no cup.
        guest.Hands.CatchNew(Cup, tap.fixture.Position);
    }
}
