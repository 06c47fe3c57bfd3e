namespace Brisolo;

/// <summary>Things of one kind that lie in layers around a middle, such as burgers on a grill or notes on the floor.</summary>
/// <param name="raw">How many lie side by side along z.</param>
/// <param name="col">How many such rows make a layer.</param>
public readonly struct ItemGrid(int raw, int col)
{
    /// <summary>Where the thing with that number lies, counted from the lowest.</summary>
    public Vector3 PlaceOf(int index, Item item)
    {
        (int layer, int inLayer) = Math.DivRem(index, raw * col);
        (int column, int row) = Math.DivRem(inLayer, raw);
        return new Vector3(item.itemSizeX * (column - ((col - 1) / 2f)), item.itemSizeY * layer, item.itemSizeZ * (row - ((raw - 1) / 2f)));
    }
}
