namespace Brisolo.Tests.Stations;

/// <summary>Guests who are there at once, and want what the test wants.</summary>
static class Guest
{
    /// <summary>Puts somebody at the front of a counter's line who wants that many burgers, or what stands for them there.</summary>
    public static Customer At(Counter counter, int burgers, ItemType dish = ItemType.Burger1, bool isVip = false)
    {
        Customer guest = Appear(counter.Line.Path[^1], isVip);
        guest.SetTargetCounter(counter);
        guest.FoodOrder[dish] = burgers;
        Singletons.orderBalloonManager.SetOrderBalloon(guest.FoodOrder, guest.Object.Position, counter);
        return guest;
    }

    /// <summary>Sends somebody who has his burgers to a chair.</summary>
    public static Customer SentTo(Table table, int chair, int burgers, bool isVip = false)
    {
        Customer guest = Appear(table.Object.Position + new Vector3(0, 0, -2.5f), isVip);
        for (int i = 0; i < burgers; i++)
            guest.Hands.Put(Singletons.objectPoolManager.PopFromPool(ItemType.Burger1).Get<Item>()!);
        guest.SetTargetCounter(Singletons.gameManager.ZoneCounters[0][0]);
        guest.navAgent.Enabled = true;
        guest.TakeUpAChair(table, chair);
        guest.movement.MoveToTable();
        return guest;
    }

    /// <summary>Whether somebody has got everything and paid.</summary>
    public static bool HasPaid(this Customer guest) => guest.GetItems.Count > 0 && guest.FoodOrder.Count == 0;

    static Customer Appear(Vector3 place, bool isVip)
    {
        ObjectPoolManager pool = Singletons.objectPoolManager;
        SceneObject body = isVip ? pool.PopFromPool(CustomerVIPType.VIPCustomer, place) : pool.PopFromPool(CustomerType.Customer, place);
        return body.Get<Customer>()!;
    }
}
