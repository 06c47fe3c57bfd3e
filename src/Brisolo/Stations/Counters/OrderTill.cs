namespace Brisolo;

/// <summary>A counter's till: it serves who stands in front, once his order floats over his head.</summary>
sealed class OrderTill(Counter counter) : Till
{
    static OrderBalloonManager Balloons => Singletons.orderBalloonManager;

    protected override IBuyer? Buyer =>
        counter.Line.Front is { IsTableCustomer: false, FoodOrder.Count: > 0 } guest && Balloons.IsActiveCustomerOrderBalloon(counter.ZoneIndex) ? guest : null;

    protected override FoodStack? StackOf(ItemType item) => counter.GetFoodList.Of(item);

    protected override void ShowOrder(IBuyer buyer) => Balloons.SetCustomerOrderText(buyer.FoodOrder, counter.ZoneIndex);

    protected override void Complete(IBuyer buyer)
    {
        Balloons.InActiveCustomerOrder(counter.ZoneIndex);
        counter.TakeMoney((Customer)buyer);
    }
}
