using Vantrel.Statics;

namespace Brisolo;

/// <summary>What a driver ordered, and what of it is still missing: always boxes of one kind.</summary>
public sealed class CarOrder
{
    int ordered;

    /// <summary>What has not arrived yet; empty once all of it has.</summary>
    public Dictionary<ItemType, int> Missing { get; } = new(1);

    /// <summary>In notes of the restaurant.</summary>
    public long FoodPrice { get; private set; }

    /// <summary>Whoever has not even built his packing table is not asked for much.</summary>
    static bool IsPlayerNew => gameManager.StageId == 0 && GuideManager.Instance?.GuideIndex <= GuideIndex.Create_PackageTable;

    /// <summary>Orders at a window of that zone. An order that is still open stays as it is.</summary>
    public void Place(Zone zone, bool isVip)
    {
        if (Missing.Count > 0)
            return;
        StageItem offer = gameManager.CurStage.DriveCarCoffeeOrder[(int)zone];
        int roll = Dice.Range(offer.minCount, offer.maxCount + 1);
        Missing[offer.itemType] = ordered = isVip ? roll + offer.maxCount : IsPlayerNew ? 1 : roll;
        FoodPrice = Prices.Boosted(ordered * UnitPrice(offer), isVip ? gameManager.VipPriceRate : 1);
    }

    /// <summary>One box has arrived.</summary>
    public void Deliver(ItemType item)
    {
        if (!Missing.ContainsKey(item) || --Missing[item] > 0)
            return;
        Missing.Remove(item);
        if (gameManager.IsEventStage())
            EventStageQuestEventTrigger.EventOccurred(EQuestConditionType.QCN_E_PACKAGE_SELL, ordered);
    }

    public void Clear()
    {
        Missing.Clear();
        FoodPrice = 0;
    }

    // What the cook has learnt to ask for one food counts for each food in the box.
    static long UnitPrice(StageItem offer)
    {
        var outfits = (long)skinManager.BonusOf(ESkinAbilityType.PackagePriceUp);
        return Math.Max(offer.itemPrice + (PackageItem.PACKAGING_MAX_STEP * gameManager.CurStage.Player.PriceUp) + outfits, 1);
    }
}
