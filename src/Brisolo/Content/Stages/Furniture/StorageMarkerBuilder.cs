namespace Brisolo.Content;

/// <summary>
/// Puts up the sign over an empty stock: a dashed ring, and in it what belongs there, small and without colours. Anything
/// closer to the real food is taken for it while a guest asks for some.
/// </summary>
public static class StorageMarkerBuilder
{
    const float RingSize = 68;              // canvas pixels
    const float FoodSize = 60;
    static readonly Vector3 OverPlace = new(0, 0.25f, 0);

    public static StorageMarker AddTo(SceneObject place)
    {
        var thing = new SceneObject("StorageMarker", place) { LocalPosition = OverPlace };
        SceneObject sign = thing.AddWorldCanvas("Sign", default);
        Image picture = sign.AddPicture("Ring", "IconEmptyPlace", RingSize).Object.AddPicture("Food", nameof(ItemType.Burger1), FoodSize);
        return thing.Add<StorageMarker>(marker => (marker.Sign, marker.Picture) = (sign, picture));
    }
}
