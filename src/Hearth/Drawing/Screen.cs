using System.Numerics;

namespace Hearth;

/// <summary>
/// How large the picture is. All places on it are given in canvas pixels from the top left: the smallest canvas is
/// 720 × 1280, and a window of another form sees more at its sides, or above and below.
/// </summary>
public static class Screen
{
    public static readonly Vector2 ReferenceSize = new(720, 1280);

    /// <summary>The window's true pixels.</summary>
    public static Vector2 WindowSize { get; private set; } = ReferenceSize;

    /// <summary>The whole picture in canvas pixels: at least the reference size.</summary>
    public static Vector2 Size => WindowSize / Scale;

    /// <summary>Window pixels for one canvas pixel.</summary>
    public static float Scale { get; private set; } = 1;

    public static void Resize(int width, int height)
    {
        WindowSize = new Vector2(Math.Max(width, 1), Math.Max(height, 1));
        Scale = Math.Min(WindowSize.X / ReferenceSize.X, WindowSize.Y / ReferenceSize.Y);
    }
}
