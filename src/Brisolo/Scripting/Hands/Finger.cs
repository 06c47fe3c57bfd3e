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

    /// <summary>Drags the list that a control lies in, so that the control comes nearer to its middle.</summary>
    public void ScrollTo(SceneObject control)
    {
        if (control.GetInParents<ScrollView>()?.Object.Get<UiRect>()?.ScreenRect is not { } list)
            return;
        Vector2 way = Vector2.Clamp(list.Center - Controls.MiddleOf(control), -list.Size / 2, list.Size / 2);
        way = control.GetInParents<ScrollView>()!.ScrollsUpAndDown ? way with { X = 0 } : way with { Y = 0 };
        for (int frame = 0; frame <= FramesToDrag + FramesToRest; frame++)
            Touch(list.Center + (way * Math.Min(frame, FramesToDrag) / FramesToDrag), isDown: true);
        Touch(list.Center + way, isDown: false);
    }

    void Touch(Vector2 place, bool isDown) => movements.Enqueue(() => Input.FeedPointer(place, isDown));
}
