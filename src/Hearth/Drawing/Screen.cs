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

    public static event Action? Resized;

    /// <summary>For the window: the game would like it to have so many pixels.</summary>
    public static event Action<int, int>? SizeWanted;

    /// <summary>The picture follows once the window has changed; without a window, at once.</summary>
    public static void AskForSize(int width, int height) => (SizeWanted ?? Resize)(width, height);

    public static void Resize(int width, int height)
    {
        var size = new Vector2(Math.Max(width, 1), Math.Max(height, 1));
        if (size == WindowSize)
            return;
        WindowSize = size;
        Scale = Math.Min(size.X / ReferenceSize.X, size.Y / ReferenceSize.Y);
        Canvas.FitAllToScreen();
        Resized?.Invoke();
    }

    public static void Reset()
    {
        Resize((int)ReferenceSize.X, (int)ReferenceSize.Y);
        Quality = PictureQuality.Best;
    }

    /// <summary>Where a place on the screen lies for the objects of a canvas: there y points up, from the top edge at 0.</summary>
    public static Vector3 ToCanvas(Vector2 place) => new(place.X, -place.Y, 0);
}
