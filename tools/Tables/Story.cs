/*
 * Holds the order in which a restaurant is built and upgraded, and derives its prices from that
 * order. Prices takes the fixed sums of Opening first, then gives each line of Wishes a place from
 * 0 to 1 by its position and asks Curve for the price there. Adding or removing a line therefore
 * moves the places of others too, since they are spread over the whole list.
 */
namespace Brisolo.Tables;

/// <summary>
/// In which order a restaurant grows. "Counter+1" is the counter's first upgrade. What stands on one line is
/// wished for at the same time and costs the same.
/// </summary>
public static class Story
{
    /// <summary>Paid from the notes that lie before the door on the first day.</summary>
    public static readonly (string Name, int Price)[] Opening = [("Door", 10), ("Table_1", 10), ("CoffeeMachine_1", 15), ("Counter", 15)];

    /// <summary>
    /// A space parts the names and a plus sign leads to the level, so neither can be used inside a
    /// name. The same name and level must not come twice, and the names in Opening already have
    /// their level 0.
    /// </summary>
    static readonly string[] Wishes =
    [
        "Counter+1",
        "Table_2",
        "District_1",
        "HR",
        "PlayerUpgrade",
        "Table_3",
        "CoffeeMachine_1+1",
        "CoffeeMachine_2",
        "Table_1+1",
        "Table_4",
        "PackageTable",
        "DriveThru",
        "Table_2+1",
        "SelfDrink",
        "DriveThru+1",
        "Table_5 Table_7",
        "PackageTable+1",
        "Kiosk",
        "Table_3+1",
        "CoffeeMachine_2+1 CoffeeMachine_3",
        "District_2 District_4",
        "RestRoom",
        "Table_6 Table_8",
        "Table_4+1",
        "Counter+2",
        "TakeOutTable",
        "Table_5+1 Table_7+1",
        "ExpandStage",
        "Expand_Counter",
        "Expand_CoffeeMachine_1",
        "Expand_Table_1 Table_9",
        "Expand_Table_2 Table_10",
        "Table_6+1 Table_8+1",
        "Expand_Counter+1",
        "District_3 District_5",
        "Parking",
        "CoffeeMachine_1+2 CoffeeMachine_3+1",
        "Expand_Table_3 Table_11",
        "Expand_CoffeeMachine_2 Expand_CoffeeMachine_3",
        "Table_1+2 Table_9+1",
        "Expand_Table_1+1",
        "Expand_Table_4 Table_12",
        "GoodsTable District_6",
        "Expand_CoffeeMachine_1+1",
        "Table_2+2 Table_10+1",
        "DriveThru+2 District_7",
        "Expand_Table_2+1",
        "Expand_Table_5 Table_13",
        "PackageTable+2",
        "Table_3+2 Table_11+1",
        "CoffeeMachine_2+2 CoffeeMachine_3+2",
        "SkinRoom District_8",
        "Expand_Table_3+1 Table_12+1",
        "Expand_CoffeeMachine_2+1 Expand_CoffeeMachine_3+1",
        "Table_4+2 Table_7+2",
        "Expand_Table_6 Expand_Table_7 Table_13+1",
        "Expand_Counter+2",
        "Expand_Table_4+1 Expand_Table_8",
        "Table_5+2 Table_8+2",
        "Expand_Table_1+2 Table_9+2",
        "Expand_CoffeeMachine_1+2 District_9",
        "Expand_Table_5+1 Expand_Table_7+1",
        "Table_6+2 Table_10+2",
        "Expand_Table_2+2 Table_11+2",
        "Expand_Table_6+1 Expand_Table_8+1",
        "Expand_CoffeeMachine_2+2 Expand_CoffeeMachine_3+2",
        "Expand_Table_3+2 Table_12+2",
        "Expand_Table_4+2 Expand_Table_7+2 District_10",
        "Expand_Table_5+2 Expand_Table_8+2 Table_13+2",
        "Expand_Table_6+2",
    ];

    /// <summary>The price of every level of every object, by name.</summary>
    public static Dictionary<string, SortedDictionary<int, int>> Prices()
    {
        // The inner dictionaries sort by level, so an object's prices read in order however far
        // apart its upgrades lie in the list.
        var prices = new Dictionary<string, SortedDictionary<int, int>>();
        // Opening has to go in first: the assignment replaces whatever a name held, so after the
        // other loop it would wipe out Counter+1 and Counter+2.
        foreach ((string name, int price) in Opening)
            prices[name] = new() { [0] = price };
        for (int i = 0; i < Wishes.Length; i++)
        {
            foreach (string wish in Wishes[i].Split(' '))
            {
                // Counter+1 splits into Counter and 1, while Table_2 has no second part and counts
                // as level 0.
                string[] parts = wish.Split('+');
                if (!prices.TryGetValue(parts[0], out SortedDictionary<int, int>? levels))
                    prices[parts[0]] = levels = [];
                // The cast keeps the division from being cut to 0. With 70 lines, the first lies
                // at 0, Table_2 on the second at 1/69, about 0.014, and the last at 1. Names on
                // one line share i, and each costs the full price. Add throws on a level that is
                // already there, so a doubled wish stops the run instead of replacing a price.
                levels.Add(parts.Length > 1 ? int.Parse(parts[1]) : 0, Curve.Price((double)i / (Wishes.Length - 1)));
            }
        }

        return prices;
    }
}
