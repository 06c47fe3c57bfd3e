namespace Brisolo;

/// <summary>Tells whether the player can see something on the screen, or other things lie over all of it.</summary>
public static class CheckUIOcclusionMultipleCanvases
{
    const float alphaThreshold = 0.9f;      // a thing at least this solid hides what is behind it

    static readonly ShownGraphics Shown = new();

    /// <summary>True when all four corners are covered.</summary>
    public static bool IsUIOccluded(UiRect? element)
    {
        if (!element.Exists())
            return false;
        Shown.Collect(inWorld: false);
        Rect area = element.ScreenRect;
        foreach (Vector2 corner in (ReadOnlySpan<Vector2>)[area.Min, new(area.X, area.Max.Y), area.Max, new(area.Max.X, area.Y)])
        {
            if (!IsPositionOccluded(corner, element.Object))
                return false;
        }

        return true;
    }

    /// <summary>Looks down from the topmost thing to the element. What only decorates, such as icons in flight, hides nothing.</summary>
    static bool IsPositionOccluded(Vector2 place, SceneObject element)
    {
        ReadOnlySpan<ShownGraphic> all = Shown.All;
        for (int i = all.Length - 1; i >= 0; i--)
        {
            Graphic graphic = all[i].Graphic;
            if (graphic.Object == element)
                return false;
            bool isSolid = all[i].CanBeHit && graphic.Color.A * all[i].Alpha >= alphaThreshold;
            if (isSolid && all[i].Covers(place) && !graphic.Object.IsWithin(element))
                return true;
        }

        return false;
    }
}
