namespace Brisolo;

/// <summary>Where one food stands. It shows what belongs here while it is empty, and tells when no more fits.</summary>
public sealed class StockPlace : Component
{
    const float MarkHeight = 0.8f;          // metres over the foot of the uppermost item

    public StorageMarker foodGuide = null!;
    public SceneObject maxItemObject = null!;

    FoodStack? stack;

    public void Watch(FoodStack watched)
    {
        stack = watched;
        foodGuide.Watch(watched);
    }

    protected override void OnLateFrame()
    {
        maxItemObject.Active = stack is { HasRoom: false };
        if (maxItemObject.Active && stack!.Items is [.., var top])
            maxItemObject.LocalPosition = new Vector3(0, top.Object.LocalPosition.Y + MarkHeight, 0);
    }
}
