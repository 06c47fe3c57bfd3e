using static Brisolo.Content.GoalRow;

namespace Brisolo.Content;

/// <summary>
/// What can be bought in every restaurant after the first, in order. Prices follow from this list, and are the same
/// units everywhere; a restaurant's goals are those lines whose stations its plan has.
/// </summary>
public static class UsualWishes
{
    /// <summary>The second zone's machines and tables count on from here, whatever the first has: "Table21".</summary>
    public const int NumbersInZone = 20;

    /// <summary>The star level, from 0, that opens the second zone.</summary>
    public const int SecondZoneLevel = 7;

    // What stands behind "After" is in every plan that has the line's own station. Land and the second zone ask for so
    // little that their pads lie there before a star level puts them up for sale.
    public static WishList All => new(
        new(Opening, "Door") { OpeningPrice = 10 },
        new(Opening, "Table1") { OpeningPrice = 10 },
        new(Opening, "Machine1") { OpeningPrice = 15 },
        new(Opening, "Counter1") { OpeningPrice = 15 },
        new(Opening, "Table2") { IsQuiet = true },
        new(Opening, "Counter1+1 StaffOffice"),
        Wish.Done(Opening),

        new(Seats, "Table3", After: "StaffOffice"),
        new(Rooms, "PlayerOffice", After: "StaffOffice"),
        new(Kitchen, "Machine1+1", After: "Table3"),
        new(Kitchen, "Machine2"),
        new(Seats, "Table4"),
        new(NicerTables, "Table1+1", After: "Table4"),
        new(TakeAway, "PackageTable DriveWindow", After: "Table4 Machine2"),
        new(Land, "Plot1", After: "Table3"),
        new(Rooms, "DrinkBar", After: "Plot1"),
        new(NicerTables, "Table2+1"),
        new(TakeAway, "DriveWindow+1"),
        new(Seats, "Table5"),
        new(Kitchen, "Machine3"),
        new(TakeAway, "PackageTable+1"),
        new(NicerTables, "Table3+1"),
        new(TakeAway, "Kiosk"),
        new(Kitchen, "Machine2+1"),
        new(Land, "Plot2", After: "Table4"),
        new(Rooms, "RestRoom", After: "Plot2"),
        new(Seats, "Table6"),
        new(NicerTables, "Table4+1"),
        new(Kitchen, "Counter1+2"),
        new(Seats, "Table7"),
        new(TakeAway, "TakeOutTable"),
        new(NicerTables, "Table5+1"),
        new(Kitchen, "Machine3+1"),
        new(Seats, "Table8"),
        Wish.Done(Seats),

        new(SecondHall, "Zone2", After: "Table5"),
        new(SecondHall, "Counter2"),
        new(SecondHall, "Machine21"),
        new(SecondHall, "Table21 Table22"),
        new(NicerTables, "Table6+1"),
        new(SecondHall, "Counter2+1"),
        new(Land, "Plot3", After: "Table5"),
        Wish.Done(Land),
        new(Rooms, "CarPark", After: "Plot3"),
        Wish.Done(Rooms),
        new(Kitchen, "Machine1+2"),
        new(SecondHall, "Table23 Machine22"),
        new(NicerTables, "Table7+1"),
        new(NicerHallTables, "Table21+1", After: "Table21 Table22"),
        new(SecondHall, "Machine21+1"),
        new(NicerTables, "Table8+1"),
        new(SecondHall, "Table24 GoodsTable"),
        new(NicerTables, "Table1+2"),
        new(TakeAway, "DriveWindow+2"),
        new(NicerHallTables, "Table22+1"),
        new(SecondHall, "Machine22+1"),
        new(NicerTables, "Table2+2"),
        new(TakeAway, "PackageTable+2"),
        Wish.Done(TakeAway),
        new(Kitchen, "Machine2+2"),
        new(SecondHall, "Table25 SkinRoom"),
        new(NicerHallTables, "Table23+1"),
        new(NicerTables, "Table3+2"),
        new(SecondHall, "Table26 Counter2+2"),
        new(NicerHallTables, "Table24+1"),
        new(Kitchen, "Machine3+2"),
        Wish.Done(Kitchen),
        new(NicerTables, "Table4+2"),
        new(SecondHall, "Machine21+2"),
        new(NicerHallTables, "Table25+1"),
        new(NicerTables, "Table5+2"),
        new(NicerHallTables, "Table26+1"),
        new(SecondHall, "Machine22+2"),
        Wish.Done(SecondHall),
        new(NicerTables, "Table6+2"),
        new(NicerHallTables, "Table21+2"),
        new(NicerTables, "Table7+2"),
        new(NicerHallTables, "Table22+2"),
        new(NicerTables, "Table8+2"),
        Wish.Done(NicerTables),
        new(NicerHallTables, "Table23+2"),
        new(NicerHallTables, "Table24+2"),
        new(NicerHallTables, "Table25+2"),
        new(NicerHallTables, "Table26+2"),
        Wish.Done(NicerHallTables));

    /// <summary>The lines of these stations.</summary>
    public static WishList For(StationPlan[] stations)
    {
        HashSet<string> names = [.. stations.Select(station => station.Name)];
        List<Wish> kept = [];
        foreach (Wish wish in All.All)
        {
            Purchase[] offers = [.. Purchase.In(wish.Gives).Where(offer => names.Contains(offer.Station))];
            string? latest = kept.FindLast(earlier => earlier.Row == wish.Row)?.Gives;
            if (offers.Length == 0 && (wish.Gives != "" || latest == null))
                continue;
            kept.Add(wish with { Gives = string.Join(' ', offers), After = wish.After ?? latest });
        }

        return new([.. kept]);
    }

    /// <summary>The name under which the tables know a station of this list.</summary>
    public static string KeyOf(string name)
    {
        var station = new StationPlan(name, 0, 0);
        int number = name == station.Kind ? 1 : int.Parse(name[station.Kind.Length..]);
        return StationKeys.NameOf(station, number > NumbersInZone || name == "Counter2" ? Zone.Zone_2 : Zone.Zone_1, number % NumbersInZone);
    }
}
