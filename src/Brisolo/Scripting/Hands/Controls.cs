namespace Brisolo.Scripting;

/// <summary>What a finger finds on the screen.</summary>
public static class Controls
{
    /// <summary>The controls that work, and that would get a press on their middle.</summary>
    public static List<SceneObject> Pressable() => [.. Shown().Where(CanBePressed)];

    /// <summary>The controls of the screen, also those that are covered, scrolled away or switched off.</summary>
    public static List<SceneObject> Shown()
    {
        var shown = new ShownGraphics();
        shown.Collect(inWorld: false);
        var controls = new List<SceneObject>();
        foreach (ShownGraphic graphic in shown.All)
        {
            if (graphic.CanBeHit && graphic.Graphic.Object.GetInParents<IPressable>() is Component control and not IDraggable
                && !IsJoystick(control.Object) && !controls.Contains(control.Object))
                controls.Add(control.Object);
        }

        return controls;
    }

    public static bool CanBePressed(SceneObject control) =>
        control.Get<IPressable>() is not (Button { CanBePressed: false } or Toggle { Interactable: false } or Slider { Interactable: false })
        && control.Get<UiRect>() is { ScreenRect: { IsEmpty: false, Center: var middle } }
        && IsOnScreen(middle)
        && At(middle) == control;

    /// <summary>What gets a press there; null for the restaurant itself.</summary>
    public static SceneObject? At(Vector2 place) =>
        CanvasInput.TopmostAt(place) is { } topmost && !IsJoystick(topmost)
            ? (topmost.GetInParents<IPressable>() as Component)?.Object ?? topmost
            : null;

    public static Vector2 MiddleOf(SceneObject control) => control.Get<UiRect>()!.ScreenRect.Center;

    public static bool IsOnScreen(Vector2 place) => Rect.Between(Vector2.Zero, Screen.Size).Contains(place);

    /// <summary>The joystick lies below all else and fills the screen.</summary>
    static bool IsJoystick(SceneObject thing) => thing.Get<Joystick>() != null;
}
