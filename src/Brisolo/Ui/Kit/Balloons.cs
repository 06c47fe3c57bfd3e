using Brisolo.Content;

namespace Brisolo;

/// <summary>What floats over heads and things in the restaurant, turned to face the camera.</summary>
public static class Balloons
{
    public static readonly Vector3 FacingCamera = new(45, 45, 0);

    const float UnitsPerPixel = 22f / 1280;    // metres: as large as on the screen while the camera is at its usual height
    const float TailHeight = 20;
    const float HopSeconds = 0.9f;
    const float HopHeight = 9;

    static readonly AnimationGraph Hopping = new AnimationGraph().Add(new AnimationState("Hop", HopSeconds) { Act = Hop });

    /// <summary>A canvas in the world, which everything below it lies on.</summary>
    public static SceneObject AddWorldCanvas(this SceneObject parent, string name, Vector3 place, float scale = 1)
    {
        var thing = new SceneObject(name, parent);
        thing.Add<Canvas>(canvas => (canvas.IsWorldSpace, canvas.UnitsPerPixel) = (true, UnitsPerPixel * scale));
        thing.LocalPosition = place;
        thing.Angles = FacingCamera;
        return thing;
    }

    /// <summary>Tells that nothing more fits. It is hidden at first.</summary>
    public static SceneObject AddFullMark(this SceneObject parent, string name, Vector3 place)
    {
        SceneObject mark = parent.AddWorldCanvas(name, place);
        Label text = mark.AddText("Text", "MAX", size: 40).Rimmed(Inks.Deep(Inks.Coral), width: 5);
        text.Color = Inks.Yellow;
        text.Object.Add<Animator>(animator => animator.Graph = Hopping);
        mark.Active = false;
        return mark;
    }

    /// <summary>A speech balloon whose tail ends at the parent's own place.</summary>
    public static UiRect AddBalloon(this SceneObject parent, float width, float height)
    {
        UiRect balloon = parent.AddBox("Balloon").Sized(width, height);
        (balloon.Pivot, balloon.AnchoredPosition) = (new Vector2(0.5f, 0), new Vector2(0, TailHeight));
        balloon.Object.AddPanel("Body", "Balloon").Rect.Stretch();
        balloon.Object.AddPicture("Tail", "BalloonTail").Rect.Pin(Anchor.Bottom, 0, -TailHeight);
        return balloon;
    }

    static void Hop(SceneObject text, float seconds) =>
        text.LocalPosition = new Vector3(0, HopHeight * MathF.Abs(MathF.Sin(seconds / HopSeconds * MathF.PI)), 0);
}
