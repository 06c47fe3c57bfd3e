/*
 * Keeps foods as bits of one number, lowest bit first on the menu; every change returns a new set.
 */
namespace Brisolo;

/// <summary>Some of a restaurant's foods, in the order of its menu.</summary>
public readonly record struct FoodSet(EFoodTypeFlag Flags)
{
    public int Count => int.PopCount((int)Flags);

    /// <summary>
    /// Drops the lowest food index times: with bits 0 and 2, index 1 gives 2. Past the end it gives
    /// 32, which is no food.
    /// </summary>
    public EFoodType this[int index] => index > 0 ? Without(this[0])[index - 1] : (EFoodType)int.TrailingZeroCount((int)Flags);

    public static FoodSet Of(EFoodType food) => new((EFoodTypeFlag)(1 << (int)food));

    public FoodSet With(EFoodType food) => new(Flags | Of(food).Flags);

    public FoodSet Without(EFoodType food) => new(Flags & ~Of(food).Flags);

    public FoodSet Within(FoodSet other) => new(Flags & other.Flags);
}
