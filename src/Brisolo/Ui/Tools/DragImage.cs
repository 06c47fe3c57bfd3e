namespace Brisolo;

/// <summary>Lets the player drag an image about between two corners.</summary>
public sealed class DragImage : Component, IPressable
{
    public bool horizontal = true;
    public bool vertical = true;

    /// <summary>The lowest and the highest anchored position.</summary>
    public (Vector2 Min, Vector2 Max) bound;

    /// <summary>Moves it by a step, along one axis if only one is allowed. Within one more such step of the bound it goes all the way.</summary>
    public void Drag(Vector2 step)
    {
        UiRect image = Object.Get<UiRect>()!;
        if (horizontal != vertical)
            step *= horizontal ? Vector2.UnitX : Vector2.UnitY;
        Vector2 place = image.AnchoredPosition + step;
        image.AnchoredPosition = new Vector2(Held(place.X, step.X, bound.Min.X, bound.Max.X), Held(place.Y, step.Y, bound.Min.Y, bound.Max.Y));
    }

    void IPressable.OnPressBegan(CanvasPress press)
    {
    }

    // The screen counts downwards, anchored positions upwards.
    void IPressable.OnPressHeld(CanvasPress press) => Drag(press.Step with { Y = -press.Step.Y });

    void IPressable.OnPressEnded(CanvasPress press)
    {
    }

    static float Held(float place, float step, float min, float max) => place + step < min ? min : place + step > max ? max : place;
}
