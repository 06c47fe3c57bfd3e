namespace Brisolo.Scripting;

/// <summary>Presses and drags through the same input as a player's mouse, one movement a frame.</summary>
public sealed class Finger
{
    const int FramesToDrag = 10;
    const int FramesToRest = 15;        // before letting go, so that a list does not slide on

    readonly Queue<Action> movements = [];

    /// <summary>Makes the movement for the next frame. False when there is none left.</summary>
    public bool Move()
    {
        if (!movements.TryDequeue(out Action? movement))
            return false;
        movement();
        return true;
    }

    public void Press(SceneObject control) => Press(Controls.MiddleOf(control));

    public void Press(Vector2 place)
    {
        Touch(place, isDown: true);
        Touch(place, isDown: false);
    }

    public void Press(Key key)
    {
        movements.Enqueue(() => Input.FeedKey(key, isDown: true));
        movements.Enqueue(() => Input.FeedKey(key, isDown: false));
    }

    /// <summary>Presses the first of these controls that can be pressed, and gives its name. If none can, it scrolls to one.</summary>
    public string? Reach(List<string> names)
    {
        if (names.Count == 0)
            return null;
        List<SceneObject> shown = [.. Controls.Shown().Where(control => names.Contains(control.Name)).OrderBy(control => names.IndexOf(control.Name))];
        if (shown.Find(Controls.CanBePressed) is { } control)
        {
            Press(control);
            return control.Name;
        }

        if (shown is [var hidden, ..] && hidden.GetInParents<ScrollView>() is { } list)
            Scroll(list, Controls.MiddleOf(hidden));
        return null;
    }

    /// <summary>Drags a list so that a place comes nearer to its middle.</summary>
    void Scroll(ScrollView list, Vector2 place)
    {
        Rect view = list.Object.Get<UiRect>()!.ScreenRect;
        if (view.Contains(place))
            return;
        Vector2 way = Vector2.Clamp(view.Center - place, -view.Size / 2, view.Size / 2) * (list.ScrollsUpAndDown ? Vector2.UnitY : Vector2.UnitX);
        for (int frame = 0; frame <= FramesToDrag + FramesToRest; frame++)
            Touch(view.Center + (way * Math.Min(frame, FramesToDrag) / FramesToDrag), isDown: true);
        Touch(view.Center + way, isDown: false);
    }

    void Touch(Vector2 place, bool isDown) => movements.Enqueue(() => Input.FeedPointer(place, isDown));
}
