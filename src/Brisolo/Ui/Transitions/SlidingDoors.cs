namespace Brisolo;

/// <summary>Two doors that meet in the middle of the screen. One brings a plate, the other the food on it, and a sign that swings.</summary>
sealed class SlidingDoors
{
    const float LeastWay = 550;         // canvas units; on wide screens the doors go further
    const float PlateSize = 320;
    const float RailHeight = 150;
    const float InlayMargin = 44;
    const float WidestAwning = 20;      // in stripes: more than half of any screen
    const float SwingDegrees = 12;
    const float LeanSeconds = 0.25f;
    const float SwingSeconds = 0.1f;

    /// <summary>How the sign swings out once the doors have met: when, in seconds, and to which angle.</summary>
    static readonly (float Delay, float Degrees)[] Swings = [(0.5f, -SwingDegrees), (0.6f, 7), (0.7f, -3), (0.8f, 0)];

    readonly SceneObject both;
    readonly UiRect left, right, leftIcon, rightIcon;
    readonly SceneObject sign;
    Tween sliding;

    internal SlidingDoors(SceneObject parent, string name, Color color, string food)
    {
        both = parent.AddBox(name).Stretch().Object;
        both.Active = false;
        left = AddDoor("Left", color, from: 0);
        right = AddDoor("Right", color, from: 0.5f);
        sign = right.Object.AddPicture("Sign", "DoorSign").Rect.Pin(Anchor.Top, 0, 230).Object;
        sign.AddPicture("Cook", "IconCook", 116).Rect.Pin(Anchor.Bottom, 0, 24);
        leftIcon = both.AddPicture("Plate", "DoorPlate", PlateSize).Rect;
        rightIcon = both.AddBox("Food").Sized(PlateSize, PlateSize);
        rightIcon.Object.AddPicture("Icon", food, 0.66f * PlateSize);
        (leftIcon.Pivot, rightIcon.Pivot) = (new Vector2(1, 0.5f), new Vector2(0, 0.5f));
    }

    internal bool IsMoving => !sliding.HasEnded;

    static float Way => MathF.Max(LeastWay, Screen.Size.X / 2);

    internal void Shut(float seconds)
    {
        if (!both.Active)
        {
            left.AnchoredPosition = leftIcon.AnchoredPosition = new Vector2(-Way, 0);
            right.AnchoredPosition = rightIcon.AnchoredPosition = new Vector2(Way, 0);
        }

        both.Active = true;
        Slide(doors: 0, icons: -PlateSize / 2, seconds);
        Turn(SwingDegrees, LeanSeconds);
        foreach ((float delay, float degrees) in Swings)
            Turn(degrees, SwingSeconds).Delay(delay);
    }

    internal void Open(float seconds, Action opened)
    {
        Turn(-SwingDegrees, LeanSeconds);
        Slide(Way, Way, seconds).OnDone(() =>
        {
            both.Active = false;
            opened();
        });
    }

    static Tween Slide(UiRect part, float x, float seconds) => part.TweenAnchoredPositionX(x, seconds).RealTime().Id(Kit.TweenId);

    /// <summary>Moves both sides apart: <paramref name="doors"/> and <paramref name="icons"/> are distances from the middle.</summary>
    Tween Slide(float doors, float icons, float seconds)
    {
        Slide(leftIcon, -icons, seconds);
        Slide(rightIcon, icons, seconds);
        Slide(right, doors, seconds);
        return sliding = Slide(left, -doors, seconds);
    }

    Tween Turn(float degrees, float seconds) => sign.TweenLocalAngles(new Vector3(0, 0, degrees), seconds).RealTime().Id(Kit.TweenId);

    UiRect AddDoor(string name, Color color, float from)
    {
        UiRect door = both.AddGround(name, color).Rect;
        (door.AnchorMin, door.AnchorMax) = (new Vector2(from, 0), new Vector2(from + 0.5f, 1));
        Image inlay = door.Object.AddPanel("Inlay", "Round");
        inlay.Rect.Stretch(InlayMargin, RailHeight + InlayMargin, InlayMargin, RailHeight + InlayMargin);
        inlay.Color = Color.Mix(color, Color.White, 0.22f);
        inlay.Object.AddWallpaper("DoorTiles", Color.White.WithAlpha(0.14f)).Rect.Stretch(20, 20, 20, 20);
        foreach (Anchor edge in (ReadOnlySpan<Anchor>)[Anchor.Top, Anchor.Bottom])
            door.Object.AddGround($"{edge}Rail", color.Shade(0.78f)).Rect.Band(edge, 0, RailHeight);

        // Both awnings begin in the middle, or their stripes would not meet there.
        Image awning = door.Object.AddStrip("Awning", "Awning", Anchor.Top);
        awning.Rect.Pin(from == 0 ? Anchor.TopRight : Anchor.TopLeft).Sized(WidestAwning * awning.Picture!.Width, awning.Picture.Height);
        return door;
    }
}
