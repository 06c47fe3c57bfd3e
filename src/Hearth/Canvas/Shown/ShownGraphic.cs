namespace Hearth;

/// <summary>A graphic as the player sees it now, after all that lies above it in the tree has had its say.</summary>
public readonly record struct ShownGraphic(Graphic Graphic, Canvas Canvas, int Order, float Alpha, Rect? Clip, bool CanBeHit)
{
    public bool Covers(Vector2 place)
    {
        SceneObject thing = Graphic.Object;
        Vector3 scale = thing.Scale;
        if (scale.X == 0 || scale.Y == 0 || Clip is { } clip && !clip.Contains(new Vector2(place.X, -place.Y)))
            return false;
        Vector3 local = thing.ToLocal(Screen.ToCanvas(place));
        return Graphic.Rect.LocalRect.Contains(local.AsVector2()) && Graphic.CatchesPressAt(local.AsVector2());
    }
}
