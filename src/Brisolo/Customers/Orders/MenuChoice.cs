namespace Brisolo;

/// <summary>
/// Which foods a customer asks for. At a counter most take some of everything, some leave one out, a few want only one. Who
/// taps his order at the kiosk rather takes what lies there already.
/// </summary>
public static class MenuChoice
{
    const int EverythingPercent = 80;
    const int AllButOnePercent = 15;

    static readonly FoodSet[] Menus = [new(EFoodTypeFlag.Type1 | EFoodTypeFlag.Type2 | EFoodTypeFlag.Type3), new(EFoodTypeFlag.Type4)];

    /// <summary>What a zone's counter offers.</summary>
    public static FoodSet OnOffer(int zone, EFoodTypeFlag machines) => OnOffer(Menus[zone], machines);

    /// <summary>The foods of a menu for which a machine is built: nobody may order anything else.</summary>
    public static FoodSet OnOffer(FoodSet menu, EFoodTypeFlag machines) =>
        menu.Within(new FoodSet(machines)) is { Count: > 0 } foods ? foods : FoodSet.Of(menu.Count > 0 ? menu[0] : EFoodType.Type1);

    public static FoodSet Choose(FoodSet foods)
    {
        int roll = Dice.Range(0, 100);
        if (roll < EverythingPercent)
            return foods;
        bool wantsOnlyOne = foods.Count < 3 || roll >= EverythingPercent + AllButOnePercent;
        return wantsOnlyOne ? FoodSet.Of(AnyOf(foods)) : foods.Without(AnyOf(foods));
    }

    public static FoodSet ChooseAtKiosk(FoodSet foods, FoodSet inStock)
    {
        FoodSet wanted = default;
        for (int left = Dice.Range(0, foods.Count) + 1; left > 0; left--)
        {
            EFoodType food = AnyOf(foods.Within(inStock) is { Count: > 0 } ready ? ready : foods);
            (wanted, foods) = (wanted.With(food), foods.Without(food));
        }

        return wanted;
    }

    static EFoodType AnyOf(FoodSet foods) => foods[Dice.Range(0, foods.Count)];
}
