namespace Brisolo;

/// <summary>What flies into the cook's hands. It keeps its room there from the moment it sets off.</summary>
public sealed partial class Player
{
    readonly List<Item> coming = [];

    /// <summary>How many more things fit into his hands.</summary>
    public int Room => MaxCount - GetItems.Count - coming.Count;

    /// <summary>Lets something that was let go fly onto the stack where it belongs, and takes it there.</summary>
    public void Catch(Item item)
    {
        EFoodType column = ColumnOf(item);
        item.Object.SetParent(column == EFoodType.None ? ItemParent : Tray.ColumnOf(column));
        item.Object.TweenLocalAngles(default, Item.FlightSeconds);
        float height = HeightOf(GetItems, column) + HeightOf(coming, column);
        item.ParabolaLocal(height > 0 ? new Vector3(0, height, 0) : PlaceOfLowest(item), Item.FlightSeconds, Item.ArcHeight, () => Land(item));
        coming.Add(item);
    }

    /// <summary>What the cook is to hold after a restart: also what still flies to him.</summary>
    public IEnumerable<Item> ItemsForData => GetItems.Concat(coming).Where(item => item.Exists());

    // The pool takes back whatever was in the air when the restaurant closed.
    protected override void OnDisable() => coming.Clear();

    void Land(Item item)
    {
        coming.Remove(item);
        GetItem(item);
    }

    static float HeightOf(List<Item> items, EFoodType column)
    {
        float height = 0;
        foreach (Item item in items)
            height += column == EFoodType.None || ColumnOf(item) == column ? item.ItemSizeY : 0;
        return height;
    }
}
