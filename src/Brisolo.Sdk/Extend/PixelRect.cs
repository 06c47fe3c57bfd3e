using System.Numerics;

namespace Zt.Extend;

/// <summary>A place in the window's true pixels, from the top left: the other side of the bridge knows no canvas.</summary>
readonly record struct PixelRect(int w, int h, int x, int y)
{
    /// <summary>All zero for a rectangle that lies on no canvas.</summary>
    public static PixelRect Of(UiRect rect)
    {
        if (rect.Object.GetInParents<Canvas>() == null)
            return default;
        Rect place = rect.ScreenRect;
        return Of(place.Width, place.Height, place.X, place.Y, Screen.Size);
    }

    public static PixelRect Of(float width, float height, float x, float y, Vector2 canvasSize)
    {
        Vector2 scale = Screen.WindowSize / canvasSize;
        return new((int)(scale.X * width), (int)(scale.Y * height), (int)(scale.X * x), (int)(scale.Y * y));
    }
}
