namespace Brisolo;

/// <summary>A streamer has the table to herself, and her whole order is heaped on it.</summary>
public sealed partial class Table
{
    Platter Platter => field ??= new Platter(Object, PARENT_POSITION_ONE_MENU);

    /// <summary>The heaps are the table's from now on: the next meal eats them.</summary>
    public FoodStack[] LayFeast(Dictionary<ItemType, int> order)
    {
        FoodStack[] heaps = Platter.Lay(order);
        foreach (FoodStack heap in heaps)
            GetItems[heap.ItemType] = heap;
        return heaps;
    }

    /// <summary>She has gone without finishing.</summary>
    public void EndFeast()
    {
        StopRoutine(nameof(Eat));
        ClearFood();
        foreach (ref Chair chair in chairs.AsSpan())
            chair.Free();
    }
}
