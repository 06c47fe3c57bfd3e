namespace Brisolo.Content;

/// <summary>
/// Puts up the sign over an empty stock: a dashed ring, and in it what belongs there, small and without colours. Anything
/// closer to the real food is taken for it while a guest asks for some.
/// </summary>
public static class StorageMarkerBuilder
{
    /// <summary>In canvas pixels, for places that lie side by side.</summary>
    public const float Small = 42;

    const float Usual = 64;
    const float FoodSize = 0.9f;            // of the ring
    static readonly Vector3 OverPlace = new(0, 0.25f, 0);

    public static StorageMarker AddTo(SceneObject place, float size = Usual)
    {
        var thing = new SceneObject("StorageMarker", place) { LocalPosition = OverPlace };
        SceneObject sign = thing.AddWorldCanvas("Sign", default);
        Image picture = sign.AddPicture("Ring", "IconEmptyPlace", size).Object.AddPicture("Food", nameof(ItemType.Burger1), FoodSize * size);
        return thing.Add<StorageMarker>(marker => (marker.Sign, marker.Picture) = (sign, picture));
    }
}
