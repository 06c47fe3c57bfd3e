using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>How large the window is when it opens, and how small the player may drag it.</summary>
static class WindowShape
{
    const float ShareOfScreen = 0.85f;
    const int MainScreen = 0;            // the library always lists it first

    /// <summary>Pixels: any smaller, and texts can't be read. Narrow enough for portrait on a laptop.</summary>
    internal static readonly (int Width, int Height) Least = (360, 540);

    /// <summary>A window that was asked for in a smaller size keeps that.</summary>
    internal static void KeepUsable(int width, int height) =>
        Raylib.SetWindowMinSize(Math.Min(width, Least.Width), Math.Min(height, Least.Height));

    /// <summary>
    /// Puts the window, which is still hidden, into the middle of the main screen, and gives it that one's shape if no size
    /// was asked for. It moves before it grows: on Windows each screen has a scale of its own, which may change the size.
    /// </summary>
    internal static void Place((int Width, int Height)? wish)
    {
        var screen = new Vector2(Raylib.GetMonitorWidth(MainScreen), Raylib.GetMonitorHeight(MainScreen));
        Vector2 size = wish is var (width, height)
            ? new Vector2(width, height)
            : Vector2.Max(screen * ShareOfScreen, new Vector2(Least.Width, Least.Height));
        Vector2 corner = Raylib.GetMonitorPosition(MainScreen) + Vector2.Max((screen - size) / 2, Vector2.Zero);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
    }
}
