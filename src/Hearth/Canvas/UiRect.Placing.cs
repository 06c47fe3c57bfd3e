namespace Hearth;

/// <summary>Turning anchors into a place, whoever changed what.</summary>
public sealed partial class UiRect
{
    Rect local;                  // the rectangle as its children see it
    Vector2 anchorPoint;         // where the anchors lay, below the parent, when the rectangle was last placed
    Vector3 placedAt;            // what the rectangle itself made of the object's position: anything else was moved by others
    SceneObject? placedBelow;
    bool isPlaced;

    /// <summary>Puts the rectangle where its anchors say, if anything has changed that nobody told it.</summary>
    public void Settle()
    {
        if (!isPlaced || placedBelow != Object.Parent || placedAt != Object.LocalPosition)
            Place();
    }

    protected override void OnWake() => Settle();

    /// <summary>Places the rectangle anew, and with it everything that is anchored to it.</summary>
    internal void Place()
    {
        SceneObject? parent = Object.Parent;
        Rect area = parent?.Get<UiRect>()?.LocalRect ?? default;
        Vector2 anchorsBefore = anchorPoint;
        anchorPoint = area.Min + (area.Size * (AnchorMin + ((AnchorMax - AnchorMin) * Pivot)));
        if (placedAt != Object.LocalPosition)
            anchoredPosition = Object.LocalPosition.AsVector2() - (isPlaced && placedBelow == parent ? anchorsBefore : anchorPoint);

        bool fillsScreen = Object.Get<Canvas>() is { FillsScreen: true };
        Vector2 size = fillsScreen ? Screen.Size : (area.Size * (AnchorMax - AnchorMin)) + SizeDelta;
        placedAt = fillsScreen
            ? Screen.ToCanvas(size * new Vector2(Pivot.X, 1 - Pivot.Y))
            : new Vector3(anchorPoint + anchoredPosition, Object.LocalPosition.Z);
        if (placedAt != Object.LocalPosition)
            Object.LocalPosition = placedAt;
        placedBelow = parent;
        isPlaced = true;

        var localNow = new Rect(-Pivot.X * size.X, -Pivot.Y * size.Y, size.X, size.Y);
        if (localNow == local)
            return;
        local = localNow;
        CanvasLayout.NoteChange(Object);
        PlaceChildren();
    }

    void PlaceChildren()
    {
        for (int i = 0; i < Object.Children.Count; i++)
            Object.Children[i].Get<UiRect>()?.Place();
    }

    void Change(ref Vector2 part, Vector2 value)
    {
        Settle();
        if (part == value)
            return;
        part = value;
        Place();
    }
}
