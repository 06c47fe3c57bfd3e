using System.Collections;

namespace Brisolo;

/// <summary>
/// Where food goes over to whoever stands first in a line. His order is filled from the stock, by whoever sells just
/// then; it is complete when the last item has landed.
/// </summary>
public abstract class Till
{
    readonly List<Item> coming = [];

    /// <summary>The first in the line, once he has ordered and everybody can see what.</summary>
    protected abstract IBuyer? Buyer { get; }

    protected abstract FoodStack? StackOf(ItemType item);

    /// <summary>Something has arrived, and something is still missing.</summary>
    protected abstract void ShowOrder(IBuyer buyer);

    /// <summary>Takes the money and lets the buyer go.</summary>
    protected abstract void Complete(IBuyer buyer);

    /// <summary>Serves the next buyer, as far as the stock goes. Call it again for the rest and for those behind him.</summary>
    public IEnumerator Serve(Seller seller)
    {
        while (seller.MustWait() || Buyer is not { } first || NextFor(first) == null)
        {
            if (seller.IsRelieved())
                yield break;
            yield return null;
        }

        seller.Begins?.Invoke();
        Animator? hands = seller.Hands();
        hands?.SetBool("Work", true);
        yield return seller.SecondsPerItem is { } seconds ? ServeCalmly(Buyer!, seller, seconds) : ServeFast(Buyer!, seller);
        hands?.SetBool("Work", false);
    }

    /// <summary>Closes for now. What is still in the air goes back where it came from.</summary>
    public void Close() => coming.Clear();

    IEnumerator ServeFast(IBuyer buyer, Seller seller)
    {
        var run = new ItemRun(buyer.FoodOrder.Values.Sum());
        while (!seller.IsRelieved() && NextFor(buyer) is { } stack)
        {
            run.Knock();
            HandOver(stack.Take(), buyer);
            while (!run.IsDue())
                yield return null;
        }
    }

    IEnumerator ServeCalmly(IBuyer buyer, Seller seller, Func<float> seconds)
    {
        float haste = 1;
        while (NextFor(buyer) != null)
        {
            yield return Yielders.WaitForSeconds(seconds() * haste);
            while (seller.MustWait())
                yield return null;
            if (seller.IsRelieved() || NextFor(buyer) is not { } stack)
                yield break;
            HandOver(stack.Take(), buyer);
            haste = buyer.IsVip ? Singletons.gameManager.VipFoodSellTimeRate : 1;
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
            if (missing > CountComing(item) && StackOf(item) is { Count: > 0 } stack)
                next = stack;
        }

        return next;
    }

    void HandOver(Item item, IBuyer buyer)
    {
        float heightComing = 0;
        foreach (Item other in coming)
            heightComing += other.ItemSizeY;
        coming.Add(item);
        item.Parabola(buyer.HandsAbove(heightComing), () => Land(item, buyer));
        AnalyticsForStageData.AddSellFoodCount(item.itemType, 1);
    }

    void Land(Item item, IBuyer buyer)
    {
        if (!coming.Remove(item) || !buyer.Receive(item))
            item.PutAway();
        else if (buyer.FoodOrder.Count > 0)
            ShowOrder(buyer);
        else
            Complete(buyer);
    }

    int CountComing(ItemType kind)
    {
        int count = 0;
        foreach (Item item in coming)
            count += item.itemType == kind ? 1 : 0;
        return count;
    }
}
