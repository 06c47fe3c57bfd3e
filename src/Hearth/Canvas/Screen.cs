using System.Numerics;

namespace Hearth;

/// <summary>
/// The player's screen, measured in canvas units: a window of the reference shape shows exactly 720 × 1280 of them,
/// any other shape shows that much and more. Points on it count from the top left; the objects of a canvas live in a
/// plane whose y points up, so that the two differ only in the sign of y.
/// </summary>
public static class Screen
{
    public static readonly Vector2 Reference = new(720, 1280);

    /// <summary>The size of the window in canvas units, never less than <see cref="Reference"/> either way.</summary>
    public static Vector2 Size { get; private set; } = Reference;

    /// <summary>How many pixels of the window one canvas unit covers.</summary>
    public static float PixelsPerUnit { get; private set; } = 1;

    public static event Action? Resized;

    /// <summary>Fits the canvases to a window of that many pixels.</summary>
    public static void Fit(int pixelsWide, int pixelsHigh)
    {
        float fitting = MathF.Min(pixelsWide / Reference.X, pixelsHigh / Reference.Y);
        if (fitting <= 0)
            return;
        Vector2 size = new Vector2(pixelsWide, pixelsHigh) / fitting;
        if (size == Size && fitting == PixelsPerUnit)
            return;
        Size = size;
        PixelsPerUnit = fitting;
        Resized?.Invoke();
    }

    /// <summary>Where a point of the screen lies for the objects of a canvas.</summary>
    public static Vector3 ToCanvas(Vector2 point) => new(point.X, -point.Y, 0);

    /// <summary>The point of the screen at which an object of a canvas stands.</summary>
    public static Vector2 FromCanvas(Vector3 position) => new(position.X, -position.Y);

    public static Vector2 FromPixels(Vector2 pixel) => pixel / PixelsPerUnit;
}
