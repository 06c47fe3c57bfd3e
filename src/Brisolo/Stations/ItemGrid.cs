namespace Brisolo;

/// <summary>Things of one kind that lie in layers around a middle, such as burgers on a grill or notes on the floor.</summary>
/// <param name="raw">How many lie side by side along z.</param>
/// <param name="col">How many such rows make a layer.</param>
/// <param name="mostHeight">Metres. A higher pile would hide what is behind it: the rest lies within its top layer.</param>
public readonly struct ItemGrid(int raw, int col, float mostHeight = 1.9f)
{
    /// <summary>How many of them one can see.</summary>
    public int MostShown(Item item) => raw * col * LayersOf(item);

    /// <summary>Where the thing with that number lies, counted from the lowest.</summary>
    public Vector3 PlaceOf(int index, Item item)
    {
        (int layer, int inLayer) = Math.DivRem(index, raw * col);
        layer = Math.Min(layer, LayersOf(item) - 1);
        (int column, int row) = Math.DivRem(inLayer, raw);
        return new Vector3(item.itemSizeX * (column - ((col - 1) / 2f)), item.itemSizeY * layer, item.itemSizeZ * (row - ((raw - 1) / 2f)));
    }

    int LayersOf(Item item) => Math.Max(1, (int)(mostHeight / item.itemSizeY));
}
