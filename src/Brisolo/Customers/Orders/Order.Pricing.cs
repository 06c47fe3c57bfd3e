using Vantrel.Statics;

namespace Brisolo;

/// <summary>How much of each thing is written down, and what all of it costs.</summary>
public sealed partial class Order
{
    const int MostDuringGuide = 2;      // of each food, while the player still learns to carry

    void Ask(FoodSet foods, int size, StageItem offer, ECustomerType guest)
    {
        Span<ItemType> items = stackalloc ItemType[foods.Count];
        for (int i = 0; i < items.Length; i++)
            items[i] = Stage.GetItemType(foods[i]);
        Ask(items, size, offer, guest);
    }

    /// <summary>Splits the size evenly among the items, rounding up. An order that is already placed stays as it is.</summary>
    void Ask(ReadOnlySpan<ItemType> items, int size, StageItem offer, ECustomerType guest)
    {
        if (ordered.Count > 0)
            return;
        long total = 0;
        foreach (ItemType item in items)
            total += ordered[item] = Missing[item] = WithinReach((size + items.Length - 1) / items.Length);
        if (guest == ECustomerType.VIP)
            total = (long)MathF.Ceiling(total * gameManager.VipPriceRate);
        FoodPrice = total * UnitPrice(offer);
    }

    static int WithinReach(int count) =>
        gameManager.StageId == 0 && count > MostDuringGuide && GuideManager.Instance?.GuideIndex <= GuideIndex.Clean_Table
            ? Dice.Range(1, MostDuringGuide + 1)
            : count;

    /// <summary>Everything in an order costs the same, whatever it is.</summary>
    public static long UnitPrice(StageItem offer, bool withDecorations = true)
    {
        long decorations = withDecorations ? (long)decorationManager.ApplyDecorationStats(EDecorationAbilityType.SinglePriceUp) : 0;
        var outfits = (long)skinManager.BonusOf(ESkinAbilityType.SinglePriceUp);
        long unit = (offer.itemPrice * (1 + decorations)) + Stage.Player.PriceUp + outfits;
        return Math.Max(unit, 1);
    }
}
