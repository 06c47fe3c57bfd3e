namespace Vantrel.UI.Culling;

/// <summary>Tells whether anything of a rectangle lies in a viewport.</summary>
public static class UICullingHelper
{
    /// <summary>Rectangles that only touch don't count, nor do empty ones.</summary>
    public static bool CalculateVisibility(UiRect? rect, UiRect? viewport) =>
        rect.Exists() && viewport.Exists() && !rect.WorldRect.Intersect(viewport.WorldRect).IsEmpty;
}
