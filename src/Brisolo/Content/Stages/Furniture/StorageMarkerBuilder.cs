namespace Brisolo.Content;

/// <summary>Puts up the pale picture of a food that floats over an empty stock.</summary>
public static class StorageMarkerBuilder
{
    const float Size = 62;                  // canvas pixels
    const float Paleness = 0.55f;
    static readonly Vector3 OverPlace = new(0, 0.25f, 0);

    public static StorageMarker AddTo(SceneObject place)
    {
        var thing = new SceneObject("StorageMarker", place) { LocalPosition = OverPlace };
        SceneObject sign = thing.AddWorldCanvas("Sign", default);
        Image picture = sign.AddPicture("Food", nameof(ItemType.Burger1), Size);
        picture.Color = Color.White with { A = Paleness };
        return thing.Add<StorageMarker>(marker => (marker.Sign, marker.Picture) = (sign, picture));
    }
}
