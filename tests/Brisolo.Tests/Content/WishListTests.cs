/*
 * Holds the wish list of each restaurant against its layout, once for every id in
 * StageLayouts.Ids. One theory replays the wishes in list order and keeps what was bought so far,
 * so order and grades can be checked purchase by purchase. The other compares the keys of the
 * stations with the known object keys and with the number of first purchases.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.Tests;

/// <summary>What holds for the wishes of every restaurant in the registry.</summary>
public class WishListTests
{
    public static TheoryData<int> All => [.. StageLayouts.Ids];

    [Theory]
    [MemberData(nameof(All))]
    public void Every_wish_comes_after_all_that_it_needs_and_grades_come_in_turn(int stageId)
    {
        WishList wishes = StageLayouts.Of(stageId).Wishes;
        List<Purchase> bought = [];
        foreach (Wish wish in wishes.All)
        {
            Assert.All(Purchase.In(wish.After ?? ""), need => Assert.Contains(need, bought));
            foreach (Purchase purchase in Purchase.In(wish.Gives))
            {
                // The grade must equal the number of earlier purchases for that station: 0 for the
                // first, 1 for the next. A skipped or repeated grade fails.
                Assert.Equal(purchase, purchase with { Grade = bought.Count(earlier => earlier.Station == purchase.Station) });
                bought.Add(purchase);
            }
        }
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Every_station_that_is_sold_has_a_key_of_its_own(int stageId)
    {
        StageLayout layout = StageLayouts.Of(stageId);
        string[] names = [.. layout.Stations
            .Where(station => station.Kind is not ("TrashBox" or "Robot" or "Gift" or "BoostGift" or "MoneyPile" or "ShowCase" or "GuestOfHonour"))
            .Select(station => StationKeys.NameOf(layout, station))];

        Assert.Distinct(names);
        Assert.Empty(names.Except(StageObjectKeys.NamesIn(stageId)));
        // A station with a key is either bought by one purchase that is no upgrade or stands there
        // from the start.
        Assert.Equal(
            names.Length, layout.Wishes.All.SelectMany(wish => Purchase.In(wish.Gives)).Count(purchase => !purchase.IsUpgrade) + layout.Stations.Count(IsFree));

        static bool IsFree(StationPlan station) => station.StandsFromStart && station.Kind != "TrashBox";
    }
}
