namespace Brisolo;

/// <summary>Two screens at which customers tap their order, and get it straight from the stock.</summary>
public sealed class Kiosk : SelfServiceStation
{
    public override float OrderTime => 5;

    internal override void TakeOrder(Customer guest) => guest.Order.KioskOrder(guest.Type);

    internal override FoodStack? ForSale(ItemType kind) => StackOf(kind);

    /// <summary>The two balloons lean apart, or one would hide the other: the first belongs to the line that is further right on the screen.</summary>
    internal override OrderBalloon BalloonOf(int line)
    {
        bool isSeenFromBehind = MathF.Cos(float.DegreesToRadians(Object.Angles.Y - Balloons.FacingCamera.Y)) > 0;
        return orderBalloonManager.KioskOrders[isSeenFromBehind ? 1 - line : line];
    }
}
