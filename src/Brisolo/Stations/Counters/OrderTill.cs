namespace Brisolo;

/// <summary>
/// Serves who stands in front of a counter, once his order floats over his head. The counter has one, and so has its
/// <see cref="ShowCase"/>: the till that hands over the last item is paid for the whole order.
/// </summary>
sealed class OrderTill(Counter counter, Func<ItemType, FoodStack?> stackOf, MoneyArea pile) : Till
{
    static OrderBalloonManager Balloons => orderBalloonManager;

    protected override IBuyer? Buyer =>
        counter.Line.Front is { IsTableCustomer: false, FoodOrder.Count: > 0 } guest && Balloons.IsActiveCustomerOrderBalloon(counter.ZoneIndex)
            ? guest
            : null;

    protected override FoodStack? StackOf(ItemType item) => stackOf(item);

    protected override void ShowOrder(IBuyer buyer) => Balloons.SetCustomerOrderText(buyer.FoodOrder, counter.ZoneIndex);

    protected override void Complete(IBuyer buyer)
    {
        Balloons.InActiveCustomerOrder(counter.ZoneIndex);
        pile.Earn(buyer.FoodPrice);
        counter.SendToTable((Customer)buyer);
    }
}
