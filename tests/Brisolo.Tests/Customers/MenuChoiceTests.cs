/*
 * Checks what guests choose from the food on offer. The shares are counted over ten thousand draws
 * and compared with percentages written as text, while the kiosk and the second zone are checked
 * by rules that hold for each choice.
 */
namespace Brisolo.Tests.Customers;

public class MenuChoiceTests
{
    const int Guests = 10_000;
    const EFoodTypeFlag SecondZone = EFoodTypeFlag.Type4 | EFoodTypeFlag.Type5 | EFoodTypeFlag.Type6;

    /// <summary>
    /// Four in five want everything. With three foods, 15 percent is split among the three pairs
    /// and 5 among the three single foods, 1.67 each.
    /// </summary>
    [Theory]
    [InlineData(EFoodTypeFlag.Type1, "Type1: 100")]
    [InlineData(EFoodTypeFlag.Type1 | EFoodTypeFlag.Type2, "Type1+Type2: 80, Type1: 10, Type2: 10")]
    [InlineData(EFoodTypeFlag.Type1 | EFoodTypeFlag.Type2 | EFoodTypeFlag.Type3,
        "Type1+Type2+Type3: 80, Type1+Type2: 5, Type1+Type3: 5, Type2+Type3: 5, Type1: 1.67, Type2: 1.67, Type3: 1.67")]
    [InlineData(EFoodTypeFlag.Type1 | SecondZone, "Type1: 100")]
    [InlineData(EFoodTypeFlag.None, "Type1: 100")]
    public void Guests_want_some_of_everything_that_is_cooked_for_them(EFoodTypeFlag machines, string expected)
    {
        // A fixed seed repeats the same draws in each run, so the shares do not waver.
        Dice.Seed(1);
        Dictionary<string, int> orders = Enumerable.Range(0, Guests)
            .Select(_ => MenuChoice.Choose(MenuChoice.OnOffer(zone: 0, machines)).Flags.ToString().Replace(", ", "+"))
            .CountBy(order => order).ToDictionary();

        string[] shares = expected.Split(", ");
        // Equal counts mean that a combination missing from the expected text fails too.
        Assert.Equal(shares.Length, orders.Count);
        foreach (string share in shares)
        {
            string[] parts = share.Split(": ");
            // The tolerance is one percentage point: 80 allows 7,900 to 8,100 orders.
            Assert.Equal(double.Parse(parts[1], System.Globalization.CultureInfo.InvariantCulture), 100.0 * orders[parts[0]] / Guests, tolerance: 1.0);
        }
    }

    [Fact]
    public void At_the_kiosk_guests_rather_take_what_lies_there()
    {
        Dice.Seed(1);
        var menu = new FoodSet(EFoodTypeFlag.Type1 | EFoodTypeFlag.Type2 | EFoodTypeFlag.Type4);
        for (int i = 0; i < Guests; i++)
        {
            FoodSet wanted = MenuChoice.ChooseAtKiosk(menu, inStock: FoodSet.Of(EFoodType.Type4));
            // Nothing is cut off by the menu, so nothing was wanted that is not on it.
            Assert.Equal(wanted, wanted.Within(menu));
            Assert.Equal(EFoodType.Type4, wanted[^1]);
        }
    }

    [Fact]
    public void The_second_zone_sells_one_thing() =>
        Assert.Equal(FoodSet.Of(EFoodType.Type4), MenuChoice.OnOffer(zone: 1, EFoodTypeFlag.Type1 | SecondZone));
}
