using Dish = Vantrel.Statics.EFoodType;

namespace Brisolo;

/// <summary>Which item a dish is in which restaurant.</summary>
public static class StageItemTypes
{
    /// <summary>The item that a dish on the menu of a restaurant is; <see cref="ItemType.Total"/> for none.</summary>
    public static ItemType Food(int stageId, Dish dish) => dish switch
    {
        Dish.None => ItemType.Total,
        Dish.Burger when stageId is 6 or 8 => ItemType.Burger6,
        Dish.Burger or Dish.Coke or Dish.Potato => ItemNamed($"{dish}{stageId + 1}"),
        _ => ItemOf(dish),
    };

    /// <summary>The box in which a restaurant packs its food; <see cref="ItemType.Total"/> for none.</summary>
    public static ItemType Package(int stageId) => ItemNamed($"Package{stageId + 1}");

    /// <summary>The same in its second zone.</summary>
    public static ItemType PackageOfSecondZone(int stageId) => ItemNamed($"ExpandStagePackage{stageId + 1}");

    /// <summary>The item whose model another one borrows.</summary>
    public static ItemType ModelOf(ItemType item) => item switch
    {
        ItemType.Burger3 => ItemType.Burger1,
        ItemType.Burger7 or ItemType.Burger9 => ItemType.Burger6,
        _ => item,
    };

    static ItemType ItemOf(Dish dish)
    {
        ItemType item = ItemNamed(Enum.GetName(dish));
        if (item == ItemType.Total)
            Log.Error($"{dish} key isn't exist");
        return item;
    }

    static ItemType ItemNamed(string? name) => Enum.TryParse(name, out ItemType item) ? item : ItemType.Total;
}
