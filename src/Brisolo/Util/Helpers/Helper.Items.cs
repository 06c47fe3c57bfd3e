using EFoodType = Vantrel.Statics.EFoodType;

namespace Common;

/// <summary>Which item a dish is in which restaurant.</summary>
public static partial class Helper
{
    /// <summary>The item that a dish on the menu of a restaurant is; <see cref="ItemType.Total"/> for none.</summary>
    public static ItemType GetStageItemType(int stageId, EFoodType dish) => dish switch
    {
        EFoodType.None => ItemType.Total,
        EFoodType.Burger when stageId is 6 or 8 => ItemType.Burger6,
        EFoodType.Burger or EFoodType.Coke or EFoodType.Potato => ItemNamed($"{dish}{stageId + 1}"),
        _ => ItemNamed(dish.ToString()),
    };

    /// <summary>The box in which a restaurant packs its food; <see cref="ItemType.Total"/> for none.</summary>
    public static ItemType GetStagePackageType(int stageId) => ItemNamed($"Package{stageId + 1}");

    /// <summary>The same in its second zone.</summary>
    public static ItemType GetStageExpandStagePackageType(int stageId) => ItemNamed($"ExpandStagePackage{stageId + 1}");

    /// <summary>The item whose model another one borrows.</summary>
    public static ItemType GetItemTypeOffset(ItemType item) => item switch
    {
        ItemType.Burger3 => ItemType.Burger1,
        ItemType.Burger7 or ItemType.Burger9 => ItemType.Burger6,
        _ => item,
    };

    static ItemType ItemNamed(string name) => Enum.TryParse(name, out ItemType item) ? item : ItemType.Total;
}
