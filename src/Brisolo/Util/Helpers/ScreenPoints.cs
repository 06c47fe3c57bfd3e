namespace Brisolo;

/// <summary>Places on the screen, in canvas pixels from the top left.</summary>
public static class ScreenPoints
{
    /// <summary>Without a camera, as the one that follows the cook sees it.</summary>
    public static Vector2 OfWorld(Vector3 point, Camera? camera) => camera?.WorldToScreen(point) ?? followCamera.ChangeWorldToScreen(point);

    /// <summary>The viewport goes from (0, 0) at the lower left to (1, 1) at the upper right.</summary>
    public static Vector2 OfViewport(Vector2 point) => new Vector2(point.X, 1 - point.Y) * Screen.Size;

    /// <summary>The joystick lies under the whole screen, and does not count.</summary>
    public static bool IsOnInterface(Vector2 point) => CanvasInput.TopmostAt(point) is { } topmost && topmost.Get<Joystick>() == null;
}
