namespace Brisolo;

/// <summary>
/// Which foods a customer asks for. At a counter most take some of everything, some leave one out, a few want only one. Who
/// taps his order at the kiosk rather takes what lies there already.
/// </summary>
public static class MenuChoice
{
    const int EverythingPercent = 80;
    const int AllButOnePercent = 15;

    static readonly EFoodType[][] Menus = [[EFoodType.Type1, EFoodType.Type2, EFoodType.Type3], [EFoodType.Type4]];

    /// <summary>What a zone's counter offers.</summary>
    public static List<EFoodType> OnOffer(int zone, EFoodTypeFlag machines) => OnOffer(Menus[zone], machines);

    /// <summary>The foods of a menu for which a machine is built: nobody may order anything else.</summary>
    public static List<EFoodType> OnOffer(IReadOnlyCollection<EFoodType> menu, EFoodTypeFlag machines)
    {
        List<EFoodType> foods = [.. menu.Where(food => machines.HasFlag((EFoodTypeFlag)(1 << (int)food))).Order()];
        return foods.Count > 0 ? foods : [menu.FirstOrDefault(EFoodType.Type1)];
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

    public static List<EFoodType> ChooseAtKiosk(List<EFoodType> foods, Predicate<EFoodType> isInStock)
    {
        var wanted = new List<EFoodType>();
        for (int left = Dice.Range(0, foods.Count) + 1; left > 0; left--)
        {
            List<EFoodType> ready = foods.FindAll(isInStock);
            wanted.Add(Dice.Pick(ready.Count > 0 ? ready : foods));
            foods.Remove(wanted[^1]);
        }

        return wanted;
    }
}
