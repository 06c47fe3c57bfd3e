namespace Common;

/// <summary>The present restaurant's menu.</summary>
public static partial class Helper
{
    /// <summary>The place of an item on the menu; none for what is no food here.</summary>
    public static EFoodType GetEFoodType(ItemType item) => gm?.CurStage.OrNull()?.GetEFoodType(item) ?? EFoodType.None;

    public static EFoodTypeFlag GetEFoodTypeFlag(ItemType item) => gm?.CurStage.OrNull()?.GetEFoodTypeFlag(item) ?? EFoodTypeFlag.None;

    /// <summary>What is cooked for a place; <see cref="ItemType.Total"/> for nothing.</summary>
    public static ItemType GetItemType(EFoodType place) => gm?.CurStage.OrNull()?.GetItemType(place) ?? ItemType.Total;
}
