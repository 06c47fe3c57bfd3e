/*
 * Builds a restaurant's menu from its table row and passes it to the stations that make or sell
 * the food. WriteMenu fills two lookups, from place to item within each zone and from item back to
 * place, then derives the first orders from them. HandOutMenu reads the result, so it must run
 * after WriteMenu and once StageObjects is filled. The lookup methods answer None or Total for
 * whatever this restaurant doesn't cook.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What is cooked here, for which place on the menu, and what customers and drivers ask for first.</summary>
public sealed partial class Stage
{
    const int MostInAPackageOrder = 3;

    readonly Dictionary<ItemType, EFoodType> places = [];

    /// <summary>By zone, as are the orders.</summary>
    public List<ZoneFoodType> FoodTypes { get; } = new(2);

    /// <summary>
    /// One entry for each zone, in zone order; an empty StageItem stands in where the zone's first
    /// place has no dish.
    /// </summary>
    public List<StageItem> CustomerCoffeeOrder { get; } = new(2);

    public List<StageItem> DriveCarCoffeeOrder { get; } = new(2);

    /// <summary>The place of an item on the menu.</summary>
    public EFoodType GetEFoodType(ItemType item) => places.GetValueOrDefault(item, EFoodType.None);

    /// <summary>
    /// The place's number is the position of its bit, so place 2 gives 1 &lt;&lt; 2 = 4, and flags
    /// of several places can be joined with |.
    /// </summary>
    public EFoodTypeFlag GetEFoodTypeFlag(ItemType item) =>
        GetEFoodType(item) is var place and not EFoodType.None ? (EFoodTypeFlag)(1 << (int)place) : EFoodTypeFlag.None;

    /// <summary>What is cooked for a place on the menu; <see cref="ItemType.Total"/> for nothing.</summary>
    public ItemType GetItemType(EFoodType place)
    {
        foreach (ZoneFoodType zone in FoodTypes)
        {
            if (zone.FoodTypes.TryGetValue(place, out ItemType item))
                return item;
        }

        return ItemType.Total;
    }

    void WriteMenu(StageData data)
    {
        places.Clear();
        FoodTypes.Clear();
        FoodTypes.Add(new ZoneFoodType { PackageType = Common.Helper.GetStagePackageType(data.stage_id) });
        // The order of these two entries matters: a zone, cast to int, is the index into this
        // list.
        FoodTypes.Add(new ZoneFoodType { PackageType = Common.Helper.GetStageExpandStagePackageType(data.stage_id) });
        foreach ((int number, Vantrel.Statics.EFoodType dish) in data.FoodType)
        {
            var place = (EFoodType)number;
            ItemType item = Common.Helper.GetStageItemType(data.stage_id, dish);
            // A dish without an item here is left out, so Total never becomes a key in places and
            // a machine that makes nothing adds no flag.
            if (item == ItemType.Total)
                continue;
            FoodTypes[(int)ZoneOf(place)].FoodTypes[place] = item;
            // An item cooked for two places keeps the first one read; FoodTypes still holds both.
            places.TryAdd(item, place);
        }

        WriteFirstOrders(data);
    }

    void WriteFirstOrders(StageData data)
    {
        CustomerCoffeeOrder.Clear();
        DriveCarCoffeeOrder.Clear();
        // Type1 and Type4 are the lowest places of their zones, as ZoneOf divides them.
        foreach ((Zone zone, EFoodType place) in new[] { (Zone.Zone_1, EFoodType.Type1), (Zone.Zone_2, EFoodType.Type4) })
        {
            ZoneFoodType food = FoodTypes[(int)zone];
            bool isServed = food.FoodTypes.TryGetValue(place, out ItemType item);
            CustomerCoffeeOrder.Add(isServed ? new StageItem { itemType = item, itemPrice = data.GetCoffeeCostItem(0, zone).itemCount } : new StageItem());
            DriveCarCoffeeOrder.Add(isServed
                ? new StageItem { itemType = food.PackageType, itemPrice = data.GetPackageCostItem(0, zone).itemCount, maxCount = MostInAPackageOrder }
                : new StageItem());
        }
    }

    /// <summary>Tells every station what its zone sells.</summary>
    void HandOutMenu()
    {
        var menus = new List<IReadOnlyDictionary<EFoodType, ItemType>>();
        // Zip stops at the shorter list, so a stage with one set of objects hands out only the
        // first zone's menu.
        foreach ((StageObjects things, ZoneFoodType food) in StageObjects.Zip(FoodTypes))
        {
            foreach (Node node in things.nodes)
            {
                switch (node)
                {
                    case CoffeeMachineNode slot:
                        slot.coffeeMachine.IngredientType = GetItemType(slot.MachineType);
                        break;
                    case CounterNode slot:
                        slot.counter.InitItemType(food.FoodTypes);
                        things.showCases.ForEach(display => display.Join(slot.counter));
                        // Adds the zone's own dictionary, once for each counter; a zone without a
                        // counter adds nothing.
                        menus.Add(food.FoodTypes);
                        break;
                    case PackageTableNode slot:
                        slot.packageTable.InitItemType(food.FoodTypes, food.PackageType);
                        break;
                    case DriveCarCounterNode slot:
                        slot.driveCarCounter.InitItemType(food.PackageType);
                        break;
                }
            }
        }

        // These two serve across zones, so they wait until the loop has gathered the menus.
        kioskArea?.kiosk.InitItemType(menus);
        takeOutTableArea?.takeOutTable.InitItemType(menus);
    }

    static Zone ZoneOf(EFoodType place) => place > EFoodType.Type3 ? Zone.Zone_2 : Zone.Zone_1;
}
