namespace Brisolo.Tables;

/// <summary>
/// What money is worth while a restaurant grows. A place on the way runs from 0, when the first customers are served,
/// to 1, when there is nothing left to buy. Amounts are in money units: a restaurant's unit makes them its own.
/// </summary>
public static class Curve
{
    /// <summary>What a customer pays for one item.</summary>
    public const int FoodPrice = 5;

    const double FirstIncome = 140;     // a minute, in the first minute of sales
    const double IncomeGrowth = 70;     // how much more a full house earns
    const double Haste = 0.65;          // below 1 the first builds help more than the last
    const double FirstWait = 0.4;       // minutes of income that the first wish costs
    const double LastWait = 1.7;        // and the last
    const double Patience = 3.2;        // above 1 the waits stay short for long: newcomers have least of it
    const double UnitGrowth = 2.39;     // from one restaurant to the next

    const int FirstMoneyUnit = 10;

    /// <summary>What a restaurant earns in <paramref name="minutes"/> at that place on its way.</summary>
    public static int Income(double place, double minutes) => Round(FirstIncome * Math.Pow(IncomeGrowth, Math.Pow(place, Haste)) * minutes);

    /// <summary>The price of something that players wish for at that place, or of a small thing that is worth a share of it.</summary>
    public static int Price(double place, double share = 1) => Income(place, share * double.Lerp(FirstWait, LastWait, Math.Pow(place, Patience)));

    /// <summary>How much money one unit is in a restaurant.</summary>
    public static int MoneyUnit(int stageId) => Round(FirstMoneyUnit * Math.Pow(UnitGrowth, stageId));

    /// <summary>To two digits that are easy to read: 46, 48, 50, 55, 60.</summary>
    static int Round(double amount)
    {
        double digit = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(amount)) - 1));
        double step = amount < 10 ? 1 : digit * (amount < 50 * digit ? 2 : 5);
        return (int)(Math.Round(amount / step) * step);
    }
}
