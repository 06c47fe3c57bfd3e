namespace Brisolo;

/// <summary>A station to which workers bring food or boxes.</summary>
public interface IStorageStation
{
    /// <summary>Added to its stock when workers compare stations: one that cannot get rid of what it makes needs less.</summary>
    int Backlog => 0;

    /// <summary>Where items of that kind go; null when the station does not take them.</summary>
    FoodStack? StackOf(ItemType kind);

    /// <summary>Where a worker stands to fill one of its stacks.</summary>
    Vector3 DropPoint(FoodStack stack);
}
