namespace Brisolo;

/// <summary>Shows what belongs on a station, as long as nothing lies there.</summary>
public sealed class StorageMarker : Component
{
    public SceneObject Sign { get; set; } = null!;

    public Image Picture { get; set; } = null!;

    Func<bool>? isEmpty;

    /// <summary>Begins to watch a stock, and pictures its first food.</summary>
    public void Watch(FoodStock watched)
    {
        if (watched.Values.FirstOrDefault() is { } first)
            Watch(first);
        isEmpty = () => !watched.HasFood;
    }

    public void Watch(FoodStack watched)
    {
        Picture.Picture = Content.Pictures.GreyTwinOf(Common.Helper.GetItemTypeOffset(watched.ItemType));
        isEmpty = () => watched.Count == 0;
    }

    protected override void OnLateFrame() => Sign.Active = isEmpty?.Invoke() == true;
}
