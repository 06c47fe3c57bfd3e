namespace Brisolo;

/// <summary>Places on the screen, in canvas pixels from the top left.</summary>
public static class ScreenPoints
{
    /// <summary>Without a camera, as the one that follows the cook sees it.</summary>
    public static Vector2 OfWorld(Vector3 point, Camera? camera) => camera?.WorldToScreen(point) ?? followCamera.ChangeWorldToScreen(point);

    /// <summary>The part of the screen that something on a world canvas takes up.</summary>
    public static Rect Around(UiRect sign, Camera camera)
    {
        Rect own = sign.LocalRect;
        Vector2 lowerLeft = camera.WorldToScreen(sign.Object.ToWorld(new Vector3(own.Min, 0)));
        Vector2 upperRight = camera.WorldToScreen(sign.Object.ToWorld(new Vector3(own.Max, 0)));
        return Rect.Between(new Vector2(lowerLeft.X, upperRight.Y), new Vector2(upperRight.X, lowerLeft.Y));
    }

    /// <summary>The viewport goes from (0, 0) at the lower left to (1, 1) at the upper right.</summary>
    public static Vector2 OfViewport(Vector2 point) => new Vector2(point.X, 1 - point.Y) * Screen.Size;

    /// <summary>The joystick lies under the whole screen, and does not count.</summary>
    public static bool IsOnInterface(Vector2 point) => CanvasInput.TopmostAt(point) is { } topmost && topmost.Get<Joystick>() == null;
}
