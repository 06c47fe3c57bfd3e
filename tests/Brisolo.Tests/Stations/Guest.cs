namespace Brisolo.Tests.Stations;

/// <summary>Guests who are there at once, and want what the test wants.</summary>
static class Guest
{
    /// <summary>Puts somebody at the front of a counter's line who wants that many burgers, or what stands for them there.</summary>
    public static Customer At(Counter counter, int burgers, ItemType dish = ItemType.Burger1)
    {
        var guest = Singletons.objectPoolManager.PopFromPool(CustomerType.Customer, counter.Line.Path[^1]).Get<Customer>()!;
        guest.SetTargetCounter(counter);
        guest.FoodOrder[dish] = burgers;
        Singletons.orderBalloonManager.SetOrderBalloon(guest.FoodOrder, guest.Object.Position, counter);
        return guest;
    }

    /// <summary>Whether somebody has got everything and paid.</summary>
    public static bool HasPaid(this Customer guest) => guest.GetItems.Count > 0 && guest.FoodOrder.Count == 0;
}
