namespace Brisolo;

/// <summary>Keeps what lies below it clear of the parts of the screen that a device cuts away.</summary>
public sealed class SafeArea : Component
{
    /// <summary>Whether to keep clear of the upper edge, and of the lower one.</summary>
    public bool upper = true;
    public bool under = true;

    protected override void OnWake() => ApplySafeArea(Within(Screen.SafeArea, Screen.WindowSize));

    /// <summary>The area to use, in pixels of the window.</summary>
    public Rect Within(Rect safe, Vector2 window)
    {
        if (!upper && !under)
            return new Rect(0, 0, window.X, window.Y);
        float bottom = under ? safe.Y : 0;
        float top = upper ? safe.Max.Y : window.Y;
        return new Rect(safe.X, bottom, safe.Width, top - bottom);
    }

    public void ApplySafeArea(Rect area)
    {
        UiRect panel = Object.GetOrAdd<UiRect>();
        panel.AnchorMin = area.Min / Screen.WindowSize;
        panel.AnchorMax = area.Max / Screen.WindowSize;
    }
}
