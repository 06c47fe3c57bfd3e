namespace Brisolo;

/// <summary>Shows what belongs on a station, as long as nothing lies there.</summary>
public sealed class StorageMarker : Component
{
    public SceneObject Sign { get; set; } = null!;

    public Image Picture { get; set; } = null!;

    FoodStock? stock;

    /// <summary>Begins to watch a stock, and pictures its first food.</summary>
    public void Watch(FoodStock watched)
    {
        stock = watched;
        if (watched.Values.FirstOrDefault() is { } first)
            Picture.Picture = Content.Pictures.Get(Common.Helper.GetItemTypeOffset(first.ItemType).ToString());
    }

    protected override void OnLateFrame() => Sign.Active = stock is { HasFood: false };
}
