using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>How large the window is when it opens, and how small the player may drag it.</summary>
static class WindowShape
{
    const float ShareOfScreen = 0.85f;

    /// <summary>Pixels: any smaller, and texts can't be read. Narrow enough for portrait on a laptop.</summary>
    internal static readonly (int Width, int Height) Least = (360, 540);

    /// <summary>A window that was asked for in a smaller size keeps that.</summary>
    internal static void KeepUsable(int width, int height) =>
        Raylib.SetWindowMinSize(Math.Min(width, Least.Width), Math.Min(height, Least.Height));

    /// <summary>In the shape of the screen, and in its middle.</summary>
    internal static void FitScreen()
    {
        int monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        Vector2 size = Vector2.Max(screen * ShareOfScreen, new Vector2(Least.Width, Least.Height));
        Vector2 corner = Raylib.GetMonitorPosition(monitor) + Vector2.Max((screen - size) / 2, Vector2.Zero);
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }
}
