/*
 * Lays down the order in which the restaurant grows, as rows of goals that Furnish hands to the
 * GoalWriter. Each goal names what must be had and then what this makes available; a goal without
 * a second part leads to nothing new. Rows are linked only by names that occur in several of them,
 * so a misspelt or removed name can cut off a whole branch. Names are those given to the
 * Furnisher, and "+1" or "+2" stands for a grade above the first.
 */
namespace Brisolo.Content;

/// <summary>
/// The life of the restaurant: what can be had after what. The rows go on side by side. Saves count the goals of each
/// row, so new ones are added at its end. Other parts of the game open with some of them, see GameManager.Gates.cs.
/// </summary>
public static partial class FirstRestaurant
{
    /// <summary>
    /// Several names in one string are separated by spaces: on the left all are needed, on the
    /// right all become available. Traced from the start: Door leads to Table1, Machine1, Counter1
    /// and Table2, which offers Counter1+1 and Plot1. Plot1 offers both offices, StaffOffice leads
    /// to Table3, and only PlayerOffice and Table3 together offer Machine1+1. That leads to
    /// Machine2, from where the kitchen, Table4 and the nicer tables go on side by side. A name may
    /// be used by more than one goal, as Table6 is in its row.
    /// </summary>
    static readonly GoalPlan[][] Goals =
    [
        // The opening, through which the guide leads.
        [
            new("Door", "Table1"),
            new("Table1", "Machine1"),
            new("Machine1", "Counter1"),
            new("Counter1", "Table2") { IsQuiet = true },
            new("Table2", "Counter1+1 Plot1"),
            new("Counter1+1"),
        ],

        // The offices, and with them staff.
        [
            new("Plot1", "StaffOffice PlayerOffice"),
            new("StaffOffice", "Table3"),
            new("PlayerOffice Table3", "Machine1+1"),
            new("Machine1+1"),
        ],

        // The kitchen.
        [
            new("Machine1+1", "Machine2"),
            new("Machine2", "Machine2+1"),
            new("Machine2+1", "Counter1+2"),
            new("Counter1+2", "Machine1+2"),
            new("Machine1+2", "Machine2+2"),
            new("Machine2+2"),
        ],

        // Room for more guests.
        [
            new("Machine2", "Table4"),
            new("Table4", "Table5"),
            new("Table5", "Table6"),
            new("Table6"),
            new("Table6", "Zone2") { IsClosed = true },
        ],

        // The land along the street.
        [
            new("Table4", "Plot2"),
            new("Plot2", "Plot3"),
            new("Plot3"),
            new("Plot1 Machine2", "DrinkBar") { IsClosed = true },
            new("Plot2 DrinkBar", "RestRoom") { IsClosed = true },
            new("Plot3 RestRoom", "CarPark") { IsClosed = true },
        ],

        // Nicer tables.
        [
            new("Machine2", "Table1+1"),
            new("Table1+1", "Table2+1"),
            new("Table2+1", "Table3+1"),
            new("Table3+1", "Table4+1"),
            new("Table4+1", "Table5+1"),
            new("Table5+1", "Table6+1"),
            new("Table6+1", "Table1+2"),
            new("Table1+2", "Table2+2"),
            new("Table2+2", "Table3+2"),
            new("Table3+2", "Table4+2"),
            new("Table4+2", "Table5+2"),
            new("Table5+2", "Table6+2"),
            new("Table6+2"),
        ],

        // Food that is taken away.
        [
            new("Table4", "PackageTable DriveWindow") { IsClosed = true },
            new("DriveWindow PackageTable", "DriveWindow+1") { IsClosed = true },
            new("DriveWindow+1", "PackageTable+1") { IsClosed = true },
            new("PackageTable+1", "Kiosk") { IsClosed = true },
            new("Kiosk", "TakeOutTable") { IsClosed = true },
            new("TakeOutTable", "DriveWindow+2") { IsClosed = true },
            new("DriveWindow+2", "PackageTable+2") { IsClosed = true },
            new("PackageTable+2") { IsClosed = true },
        ],

        // The second hall.
        [
            new("Zone2", "Counter2") { IsClosed = true },
            new("Counter2", "Machine3") { IsClosed = true },
            new("Machine3", "Table7 Table8") { IsClosed = true },
            new("Table7 Table8", "Counter2+1") { IsClosed = true },
            new("Counter2+1", "Table9 Machine4") { IsClosed = true },
            new("Machine4 Table9", "Machine3+1") { IsClosed = true },
            new("Machine3+1", "Table10 GoodsTable") { IsClosed = true },
            new("Table10 GoodsTable", "Machine4+1") { IsClosed = true },
            new("Machine4+1", "Table11 SkinRoom") { IsClosed = true },
            new("Table11", "Table12 Counter2+2") { IsClosed = true },
            new("Table12 Counter2+2", "Machine3+2") { IsClosed = true },
            new("Machine3+2", "Machine4+2") { IsClosed = true },
            new("Machine4+2") { IsClosed = true },
        ],

        // Nicer tables there.
        [
            new("Table8", "Table7+1") { IsClosed = true },
            new("Table7+1", "Table8+1") { IsClosed = true },
            new("Table8+1", "Table9+1") { IsClosed = true },
            new("Table9+1", "Table10+1") { IsClosed = true },
            new("Table10+1", "Table11+1") { IsClosed = true },
            new("Table11+1", "Table12+1") { IsClosed = true },
            new("Table12+1", "Table7+2") { IsClosed = true },
            new("Table7+2", "Table8+2") { IsClosed = true },
            new("Table8+2", "Table9+2") { IsClosed = true },
            new("Table9+2", "Table10+2") { IsClosed = true },
            new("Table10+2", "Table11+2") { IsClosed = true },
            new("Table11+2", "Table12+2") { IsClosed = true },
            new("Table12+2") { IsClosed = true },
        ],
    ];
}
