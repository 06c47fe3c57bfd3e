namespace Brisolo;

/// <summary>
/// Where food goes over to whoever stands first in a line. His order is filled from the stock, by whoever sells just
/// then; it is complete when the last item has landed.
/// </summary>
public abstract class Till
{
    readonly Action<Item> landed;
    IBuyer? served;

    protected Till() => landed = Land;

    /// <summary>Somebody waits for something that is in stock.</summary>
    public bool CanServe => Buyer is { } first && NextFor(first) != null;

    /// <summary>The first in the line, once he has ordered and everybody can see what.</summary>
    protected abstract IBuyer? Buyer { get; }

    protected abstract FoodStack? StackOf(ItemType item);

    /// <summary>An item is on its way to the buyer.</summary>
    protected virtual void OnSold(ItemType item) => AnalyticsForStageData.AddSellFoodCount(item, 1);

    /// <summary>Something has arrived, and something is still missing.</summary>
    protected abstract void ShowOrder(IBuyer buyer);

    /// <summary>Takes the money and lets the buyer go.</summary>
    protected abstract void Complete(IBuyer buyer);

    /// <summary>Serves the next buyer, as far as the stock goes. Call it again for the rest and for those behind him.</summary>
    public async Steps Serve(Seller seller)
    {
        while (seller.MustWait() || !CanServe)
        {
            if (seller.IsRelieved())
                return;
            await Wait.NextFrame;
        }

        seller.Begins?.Invoke();
        Animator? hands = seller.Hands();
        try
        {
            hands?.SetBool("Work", true);
            await (seller.SecondsPerItem is { } seconds ? ServeCalmly(Buyer!, seller, seconds) : ServeFast(Buyer!, seller));
        }
        finally
        {
            hands?.SetBool("Work", false);
        }
    }

    async Steps ServeFast(IBuyer buyer, Seller seller)
    {
        int items = 0;
        foreach (int missing in buyer.FoodOrder.Values)
            items += missing;
        var run = new ItemRun(items);
        while (!seller.IsRelieved() && NextFor(buyer) is { } stack)
        {
            run.Knock();
            HandOver(stack, buyer);
            while (!run.IsDue())
                await Wait.NextFrame;
        }
    }

    async Steps ServeCalmly(IBuyer buyer, Seller seller, Func<float> seconds)
    {
        float timeFactor = seller.IsFirstAtOnce ? 0 : 1;
        while (NextFor(buyer) != null)
        {
            await Yielders.WaitForSeconds(seconds() * timeFactor);
            while (seller.MustWait())
                await Wait.NextFrame;
            if (seller.IsRelieved() || NextFor(buyer) is not { } stack)
                return;
            HandOver(stack, buyer);
            timeFactor = buyer.IsVip ? gameManager.VipFoodSellTimeRate : 1;
        }
    }

    /// <summary>The stack with the next item for a buyer; null when nothing that he misses is there.</summary>
    FoodStack? NextFor(IBuyer buyer)
    {
        FoodStack? next = null;
        if (buyer != Buyer)
            return next;
        foreach ((ItemType item, int missing) in buyer.FoodOrder)
        {
            if (missing > buyer.Hands.CountComing(item) && StackOf(item) is { Count: > 0 } stack)
                next = stack;
        }

        return next;
    }

    void HandOver(FoodStack stack, IBuyer buyer)
    {
        served = buyer;
        if (Transfer.One(stack, buyer.Hands, landed: landed))
            OnSold(stack.ItemType);
    }

    // Nobody else is served meanwhile: a buyer stays in front until his last item has landed.
    void Land(Item item)
    {
        IBuyer buyer = served!;
        buyer.Deliver(item.itemType);
        if (buyer.FoodOrder.Count > 0)
            ShowOrder(buyer);
        else
            Complete(buyer);
    }
}
