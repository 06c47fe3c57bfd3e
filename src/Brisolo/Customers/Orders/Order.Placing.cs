using Vantrel.Statics;

namespace Brisolo;

/// <summary>How much guests want, and what they pay for it. The more tables there are, the hungrier they come.</summary>
public sealed partial class Order
{
    const int TablesForMore = 2;        // with fewer, everybody takes one thing only
    const int MostOnFirstDay = 2;       // of each food, while the player still learns to carry

    static GameManager Game => Singletons.gameManager;

    static Stage Stage => Game.CurStage;

    /// <summary>Orders at the counter of a zone.</summary>
    public void PlaceOrder(ECustomerType guest, int zone)
    {
        StageItem offer = Stage.CustomerCoffeeOrder[zone];
        int tables = Game.ZoneActiveTableCount[zone];
        List<EFoodType> foods = MenuChoice.Choose(MenuChoice.OnOffer(zone, Stage.GetActiveMachineTypes()));
        int each = Share(tables < TablesForMore ? 1 : SizeOf(offer, tables, guest), foods.Count);

        long total = 0;
        foreach (EFoodType food in foods)
            total += Ask(Stage.GetItemType(food), each);
        if (guest != ECustomerType.Normal)
            total = (long)MathF.Ceiling(total * Game.VipPriceRate);
        FoodPrice = total * UnitPrice(offer);
    }

    static int SizeOf(StageItem offer, int tables, ECustomerType guest)
    {
        int more = Stage.MoreForTables(tables);
        int size = Dice.Range(offer.minCount + more, offer.maxCount + more + 1);
        return guest == ECustomerType.Normal ? size : size + more + offer.maxCount;
    }

    static int Share(int size, int foods) => (size + foods - 1) / foods;

    int Ask(ItemType item, int count)
    {
        if (Game.StageId == 0 && count > MostOnFirstDay && GuideManager.Instance?.GuideIndex <= GuideIndex.Clean_Table)
            count = Dice.Range(1, MostOnFirstDay + 1);
        return ordered[item] = Missing[item] = count;
    }

    /// <summary>Everything in an order costs the same, whatever it is.</summary>
    static long UnitPrice(StageItem offer)
    {
        var decorations = (long)Singletons.decorationManager.ApplyDecorationStats(EDecorationAbilityType.SinglePriceUp);
        var outfits = (long)Singletons.skinManager.ApplySkinStats(ESkinAbilityType.SinglePriceUp);
        long unit = (offer.itemPrice * (1 + decorations)) + Stage.Player.PriceUp + outfits;
        return Math.Max(unit, 1);
    }
}
