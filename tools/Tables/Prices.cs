using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.Tables;

/// <summary>What everything in a restaurant costs, in money units. Stations are priced by their place in its <see cref="WishList"/>.</summary>
public static class Prices
{
    const int DriverPays = 4;            // times the price of one item for a package
    const double SecondZonePays = 1.6;   // times the price of the first zone
    const double LastEventPlace = 0.83;  // on the curve: an event has no second zone, which would pay for what is dearer

    /// <summary>The price of each level, by the object's name in the tables.</summary>
    public static Dictionary<string, int[]> In(int stageId)
    {
        // Only the first restaurant has a list of its own: no plan of a later one changes the tables.
        StageLayout first = StageLayouts.Of(0);
        WishList wishes = stageId == 0 ? first.Wishes : UsualWishes.All;
        Func<string, string> keyOf = stageId == 0 ? name => StationKeys.NameOf(first, first.Station(name)) : UsualWishes.KeyOf;
        Dictionary<string, int[]> prices = OfWishes(wishes, lastPlace: Stages.MainIds.Contains(stageId) ? 1 : LastEventPlace)
            .GroupBy(wish => keyOf(wish.Purchase.Station), wish => wish.Price)
            .ToDictionary(station => station.Key, station => station.ToArray());
        foreach ((string name, int[] levels) in Skills.Prices())
            prices[name] = levels;
        prices["StartMoney"] = [wishes.All.Sum(wish => wish.OpeningPrice ?? 0)];
        prices["Burger_Price"] = [Curve.FoodPrice];
        prices["BurgerPackage_Price"] = [Curve.FoodPrice * DriverPays];
        prices["Expand_Burger_Price"] = [(int)(Curve.FoodPrice * SecondZonePays)];
        prices["Expand_BurgerPackage_Price"] = [(int)(Curve.FoodPrice * SecondZonePays) * DriverPays];
        prices["OfflinePlus"] = [Curve.Price(0)];

        // Every key has a row. Those that the plan does not use cost as much as its last wish.
        foreach (string name in StageObjectKeys.NamesIn(stageId))
            prices.TryAdd(name, [.. Enumerable.Repeat(Curve.Price(1), Stations.KindOf(name) != null ? Stations.Grades : 1)]);
        return prices;
    }

    /// <summary>
    /// The opening at its fixed prices, then every other purchase one even step further along the curve. From
    /// <paramref name="lastPlace"/> on all cost the same.
    /// </summary>
    static IEnumerable<(Purchase Purchase, int Price)> OfWishes(WishList wishes, double lastPlace)
    {
        Purchase[] earned = [.. wishes.All.Where(wish => wish.OpeningPrice == null).SelectMany(wish => Purchase.In(wish.Gives))];
        return wishes.All.SelectMany(
            wish => Purchase.In(wish.Gives),
            (wish, purchase) => (purchase, wish.OpeningPrice ?? Curve.Price(Math.Min(PlaceOf(purchase), lastPlace))));

        double PlaceOf(Purchase purchase) => (double)Array.IndexOf(earned, purchase) / (earned.Length - 1);
    }
}
