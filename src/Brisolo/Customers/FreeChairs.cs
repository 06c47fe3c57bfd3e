namespace Brisolo;

/// <summary>
/// Finds chairs for those who have paid. The customers of a zone fill one table before they begin another, since nobody eats
/// before all chairs at his table are taken.
/// </summary>
static class FreeChairs
{
    /// <summary>A chair for a customer of that zone, if need be in the other one; null while there is none at a clean table.</summary>
    internal static (Table Table, int Chair)? Find(int zone)
    {
        ref Table? table = ref gameManager.selectedTable[zone];
        if (table is not { Object.ActiveInHierarchy: true } || ChairAt(table) < 0)
            table = TableIn(zone) ?? TableIn(1 - zone);
        return table == null ? null : (table, ChairAt(table));
    }

    /// <summary>A clean table at which nobody sits or is going to, if need be in the other zone.</summary>
    internal static Table? FindEmptyTable(int zone) => TableIn(zone, isEmpty: true) ?? TableIn(1 - zone, isEmpty: true);

    static Table? TableIn(int zone, bool isEmpty = false)
    {
        Table? chosen = null;
        int found = 0;
        foreach (Table table in gameManager.ZoneTables[zone])
        {
            if (isEmpty && Array.Exists(table.chairs, static chair => chair.isCustomer))
                continue;
            if (table.Object.ActiveInHierarchy && table.IsClean && ChairAt(table) >= 0 && Dice.IsNextChoice(ref found))
                chosen = table;
        }

        return chosen;
    }

    static int ChairAt(Table table)
    {
        int chosen = -1;
        int found = 0;
        for (int i = 0; i < table.chairs.Length; i++)
        {
            if (!table.chairs[i].isCustomer && Dice.IsNextChoice(ref found))
                chosen = i;
        }

        return chosen;
    }
}
