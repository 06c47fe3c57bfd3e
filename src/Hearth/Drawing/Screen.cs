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

    /// <summary>The part of the window, in its true pixels, that no camera hole or rounded corner cuts into; y counts from the bottom.</summary>
    public static Rect SafeArea => new(0, 0, WindowSize.X, WindowSize.Y);

    public static PictureQuality Quality { get; set; } = PictureQuality.Best;

    /// <summary>The most pixels that the world is drawn with along the window's shorter side. Canvases on the screen stay sharp.</summary>
    public static int ResolutionLimit { get; set => field = Math.Max(value, 1); } = int.MaxValue;

    /// <summary>The pixels that the world is drawn with before it is stretched over the window: in its form, and never more than it has.</summary>
    public static (int Width, int Height) Resolution
    {
        get
        {
            (long width, long height) = ((long)WindowSize.X, (long)WindowSize.Y);
            long native = Math.Min(width, height), drawn = Math.Min(ResolutionLimit, native);
            return ((int)(width * drawn / native), (int)(height * drawn / native));
        }
    }

    public static void Resize(int width, int height)
    {
        var size = new Vector2(Math.Max(width, 1), Math.Max(height, 1));
        if (size == WindowSize)
            return;
        WindowSize = size;
        Scale = Math.Min(size.X / ReferenceSize.X, size.Y / ReferenceSize.Y);
        Canvas.FitAllToScreen();
    }

    public static void Reset()
    {
        Resize((int)ReferenceSize.X, (int)ReferenceSize.Y);
        (Quality, ResolutionLimit) = (PictureQuality.Best, int.MaxValue);
    }

    /// <summary>Where a place on the screen lies for the objects of a canvas: there y points up, from the top edge at 0.</summary>
    public static Vector3 ToCanvas(Vector2 place) => new(place.X, -place.Y, 0);
}
