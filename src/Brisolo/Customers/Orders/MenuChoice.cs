namespace Brisolo;

/// <summary>Which foods a guest at a counter asks for: most take some of everything, some leave one out, a few want only one.</summary>
public static class MenuChoice
{
    const int EverythingPercent = 80;
    const int AllButOnePercent = 15;

    static readonly EFoodType[][] Menus = [[EFoodType.Type1, EFoodType.Type2, EFoodType.Type3], [EFoodType.Type4]];

    /// <summary>What a zone's counter offers: nobody may wait for food that no machine makes.</summary>
    public static List<EFoodType> OnOffer(int zone, EFoodTypeFlag machines)
    {
        List<EFoodType> foods = [.. Menus[zone].Where(food => machines.HasFlag((EFoodTypeFlag)(1 << (int)food)))];
        return foods.Count > 0 ? foods : [Menus[zone][0]];
    }

    /// <summary>Leaves in the list what is wanted.</summary>
    public static List<EFoodType> Choose(List<EFoodType> foods)
    {
        int roll = Dice.Range(0, 100);
        if (roll < EverythingPercent)
            return foods;
        if (foods.Count < 3 || roll >= EverythingPercent + AllButOnePercent)
            return [Dice.Pick(foods)];
        foods.RemoveAt(Dice.Range(0, foods.Count));
        return foods;
    }
}
