namespace Brisolo;

/// <summary>Room for a hundred things: a heap for each food, side by side and shrunk. In columns they would reach out of the picture.</summary>
public sealed class Platter
{
    const int MostFoods = 3;
    const int Across = 4;               // things from one edge to the other
    const float ItemWidth = 0.55f;      // metres, before they shrink
    const float Shrink = 0.4f;

    readonly SceneObject[] places;

    public Platter(SceneObject parent, Vector3 place)
    {
        var middle = new SceneObject("Platter", parent) { LocalPosition = place, LocalScale = new Vector3(Shrink) };
        places = [.. Enumerable.Range(1, MostFoods).Select(number => new SceneObject($"Heap{number}", middle))];
    }

    /// <summary>Empty heaps that have room for this order and no more.</summary>
    public FoodStack[] Lay(Dictionary<ItemType, int> order)
    {
        int columns = Across / order.Count;
        return [.. order.Select((food, number) =>
        {
            places[number].LocalPosition = new Vector3((number - ((order.Count - 1) / 2f)) * ItemWidth * Across / order.Count, 0, 0);
            return new FoodStack(food.Key, food.Value) { Place = places[number], Grid = new ItemGrid(Across, columns) };
        })];
    }
}
