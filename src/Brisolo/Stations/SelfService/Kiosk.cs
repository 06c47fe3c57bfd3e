namespace Brisolo;

/// <summary>Two screens at which guests tap their order, and get it straight from the stock.</summary>
public sealed class Kiosk : SelfServiceStation
{
    public override float OrderTime => 5;

    internal override void TakeOrder(Customer guest) => guest.Order.KioskOrder(guest.Type);

    internal override FoodStack? ForSale(ItemType kind) => StackOf(kind);

    internal override OrderBalloon BalloonOf(int line) => Singletons.orderBalloonManager.KioskOrders[line];
}
