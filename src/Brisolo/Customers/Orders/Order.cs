using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// What somebody ordered, and what of it is still missing. How it comes about is told in Order.Placing.cs, what it costs in
/// Order.Pricing.cs.
/// </summary>
public sealed partial class Order
{
    readonly Dictionary<ItemType, int> ordered = new(3);

    /// <summary>What has not arrived yet; empty once all of it has.</summary>
    public Dictionary<ItemType, int> Missing { get; } = new(3);

    /// <summary>In notes of the restaurant.</summary>
    public long FoodPrice { get; private set; }

    public void Clear()
    {
        ordered.Clear();
        Missing.Clear();
        FoodPrice = 0;
    }

    /// <summary>One item has arrived. False when it was not missing.</summary>
    public bool Deliver(ItemType item, ECustomerType guest)
    {
        if (!Missing.TryGetValue(item, out int missing))
            return false;
        if (missing > 1)
            Missing[item] = missing - 1;
        else
            Complete(item, guest);
        return true;
    }

    void Complete(ItemType item, ECustomerType guest)
    {
        Missing.Remove(item);
        ordered.Remove(item, out int count);
        if (gameManager.IsEventStage())
            TellEvent(Common.Helper.GetEFoodType(item), count);
        else if (guest == ECustomerType.VIP && Missing.Count == 0)
            RollingQuestEventTrigger.EventOccurred(ERollingQuestType.VIP, 1);
    }

    static void TellEvent(EFoodType food, int count)
    {
        if (food is >= EFoodType.Type1 and <= EFoodType.Type3)
            EventStageQuestEventTrigger.EventOccurred(EQuestConditionType.QCN_E_SELL_1 + (int)food, count);
    }
}
