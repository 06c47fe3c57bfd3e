namespace Brisolo;

/// <summary>What customers want at each of the places where they can order. Orders grow with the number of tables.</summary>
public sealed partial class Order
{
    const int TablesForMore = 2;        // with fewer, everybody at a counter takes one thing only

    static Stage Stage => gameManager.CurStage;

    /// <summary>Orders at the counter of a zone.</summary>
    public void PlaceOrder(ECustomerType guest, int zone)
    {
        StageItem offer = Stage.CustomerCoffeeOrder[zone];
        int tables = gameManager.ZoneActiveTableCount[zone];
        FoodSet foods = MenuChoice.Choose(MenuChoice.OnOffer(zone, Stage.GetActiveMachineTypes()));
        Ask(foods, tables < TablesForMore ? 1 : SizeOf(offer, tables, guest), offer, guest);
    }

    /// <summary>Orders by phone, for a table of his own or to fetch it: everything that a zone has, and enough for a party.</summary>
    public void PlacePhoneOrder(ECustomerType guest, int zone)
    {
        int tables = guest == ECustomerType.Table ? gameManager.ZoneActiveTableCount[zone] : gameManager.TotalActiveTableCount;
        int size = PhoneOrderManager.MENU_COUNT + (tables * Stage.orderCountPerTable);
        Ask(MenuChoice.OnOffer(zone, Stage.GetActiveMachineTypes()), size, Stage.CustomerCoffeeOrder[zone], guest);
    }

    /// <summary>Writes a phone order down anew, with all that was ordered, whether it has been handed over or not.</summary>
    public void LoadPlaceOrderData(Dictionary<EFoodType, int> foods, int zone)
    {
        foreach ((EFoodType food, int count) in foods)
            ordered[Stage.GetItemType(food)] = Missing[Stage.GetItemType(food)] = count;
        FoodPrice = foods.Values.Sum() * UnitPrice(Stage.CustomerCoffeeOrder[zone]);
    }

    /// <summary>Orders at the kiosk, which may offer the food of both zones: a choice of its foods, or all of them.</summary>
    public void KioskOrder(ECustomerType guest, bool takesEverything = false)
    {
        StageItem offer = Stage.CustomerCoffeeOrder[0];
        FoodSet menu = default, inStock = default;
        foreach ((EFoodType food, FoodStack stack) in gameManager.Kiosk?.Stock ?? [])
            (menu, inStock) = (menu.With(food), stack.Count > 0 ? inStock.With(food) : inStock);
        FoodSet foods = MenuChoice.OnOffer(menu, Stage.GetActiveMachineTypes());
        if (!takesEverything)
            foods = MenuChoice.ChooseAtKiosk(foods, inStock);
        Ask(foods, SizeOf(offer, gameManager.TotalActiveTableCount, guest), offer, guest);
    }

    /// <summary>Orders at the take-out table.</summary>
    public void TakeOutOrder(ECustomerType guest)
    {
        if (gameManager.TakeOutTable is { ItemType: var bag })
            Ask([bag], 1, Stage.CustomerCoffeeOrder[0], guest);
    }

    static int SizeOf(StageItem offer, int tables, ECustomerType guest)
    {
        int more = Stage.MoreForTables(tables);
        int size = Dice.Range(offer.minCount + more, offer.maxCount + more + 1);
        return guest == ECustomerType.Normal ? size : size + more + offer.maxCount;
    }
}
