namespace Vantrel.UI.Util;

/// <summary>Anchors its object inside the part of the screen that no device cuts away, or on a strip outside it, and follows when that changes.</summary>
public sealed class SafeAreaFitter : Component
{
    (Rect Safe, Vector2 Window)? fitted;

    [Flags]
    public enum AreaType
    {
        None = 0,
        Top = 1,
        Bottom = 2,
        Vertical = Top | Bottom,
        Left = 4,
        Right = 8,
        Horizontal = Left | Right,
    }

    /// <summary>Covers the strip at an edge in place of keeping clear of it.</summary>
    public bool IsOuter { get; set; }

    /// <summary>The edges that it heeds.</summary>
    public AreaType Type { get; set; } = AreaType.Vertical;

    /// <summary>Both in pixels of the window.</summary>
    public void Fit(Rect safe, Vector2 window)
    {
        if (Object.Get<UiRect>() is not { } rect)
            return;
        (Vector2 ratioMin, Vector2 ratioMax) = (safe.Min / window, safe.Max / window);
        (float left, float right) = Span(AreaType.Left, AreaType.Right, ratioMin.X, ratioMax.X);
        (float bottom, float top) = Span(AreaType.Bottom, AreaType.Top, ratioMin.Y, ratioMax.Y);
        (rect.AnchorMin, rect.AnchorMax) = (new Vector2(left, bottom), new Vector2(right, top));
    }

    protected override void OnLateFrame()
    {
        if (fitted == (Screen.SafeArea, Screen.WindowSize))
            return;
        fitted = (Screen.SafeArea, Screen.WindowSize);
        Fit(Screen.SafeArea, Screen.WindowSize);
    }

    (float From, float To) Span(AreaType lower, AreaType upper, float safeFrom, float safeTo) => ((Type & lower) != 0, (Type & upper) != 0) switch
    {
        (true, true) => (safeFrom, safeTo),
        (true, false) => IsOuter ? (0, safeFrom) : (safeFrom, 1),
        (false, true) => IsOuter ? (safeTo, 1) : (0, safeTo),
        _ => (0, 1),
    };
}
