namespace Brisolo;

/// <summary>What floats over heads and things in the restaurant, turned to face the camera.</summary>
public static class Balloons
{
    const float TailHeight = 20;

    /// <summary>Metres: as large as on the screen while the camera is at its usual height.</summary>
    internal static readonly float UnitsPerPixel = 2 * MyCamera.ORIGIN_OFFSET_SIZE / Screen.ReferenceSize.Y;

    public static Vector3 FacingCamera => MyCamera.UsualAngles with { Y = MyCamera.Instance?.Side ?? MyCamera.UsualSide };

    /// <summary>The camera looks from another corner now. Those that wait in the pools are turned, too.</summary>
    public static void TurnAllToCamera()
    {
        foreach (Canvas canvas in Scenes.FindAll<Canvas>(includeHidden: true).Where(static canvas => canvas.IsWorldSpace))
            canvas.Object.Angles = FacingCamera;
    }

    /// <summary>A canvas in the world, which everything below it lies on.</summary>
    public static SceneObject AddWorldCanvas(this SceneObject parent, string name, Vector3 place, float scale = 1, LabelRank rank = LabelRank.Usual)
    {
        var thing = new SceneObject(name, parent);
        thing.Add<Canvas>(canvas => (canvas.IsWorldSpace, canvas.UnitsPerPixel, canvas.Order) = (true, UnitsPerPixel * scale, (int)rank));
        thing.LocalPosition = place;
        thing.Angles = FacingCamera;
        return thing;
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
}
