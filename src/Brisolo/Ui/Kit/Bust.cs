namespace Brisolo;

/// <summary>Head and shoulders of somebody who speaks, cut out of a photo of all of him.</summary>
static class Bust
{
    const float Zoom = 1.5f;
    const float Headroom = 0.06f;       // of the plate's height

    /// <summary>Gives the photo, so that it can be changed.</summary>
    internal static Image AddBust(this SceneObject parent, string name, string portrait, float size)
    {
        SceneObject window = parent.AddPlate($"{name}Plate", size).AddBox("Window").Stretch().Object.Add<ClipArea>().Object;
        Image photo = window.AddPicture(name, portrait, Zoom * size);
        photo.Rect.Pin(Anchor.Top, 0, Headroom * size);
        return photo;
    }
}
