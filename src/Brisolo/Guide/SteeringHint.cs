using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// Shows a new player how to walk, without a word: a hand drags the joystick the way that the guide points, and the
/// keys that lead there go down. It goes with the first step.
/// </summary>
public sealed class SteeringHint : Component
{
    const float RoundSeconds = 2;
    const float PressAt = 0.15f;            // shares of a round
    const float DraggedAt = 0.5f;
    const float ReleaseAt = 0.85f;
    const float FadeSeconds = 0.3f;

    const float AboveBottom = 36;           // canvas pixels
    const float PadSize = 160;
    const float KnobSize = 72;
    const float HandSize = 96;
    const float DragWay = 50;
    static readonly Vector2 CardSize = new(680, 236);
    static readonly Vector2 PadPlace = new(-222, 14);
    static readonly Vector2 FromFingertip = new(9, -38);    // to the middle of the hand's picture

    readonly Picture? hovering = Pictures.Get("IconHand");
    readonly Picture? pressing = Pictures.Get("IconHandPressed");
    CanvasGroup card = null!;
    UiRect knob = null!;
    Image hand = null!;
    KeyCross[] keys = [];
    bool hasWalked;

    public bool IsShown => card.Object.Active;

    /// <summary>The lower edge of the screen must be kept free for it.</summary>
    internal static bool IsDue => FirstGoal != null;

    /// <summary>The first thing that the guide asks for; whoever is further has walked before.</summary>
    static SceneObject? FirstGoal => GuideManager.Instance is { GuideIndex: GuideIndex.PickUp_Money } guide ? guide.Target : null;

    internal static void Build(SceneObject screen) => new SceneObject("SteeringHint", screen).Add<SteeringHint>(static hint => hint.Dress());

    protected override void OnFrame()
    {
        SceneObject? goal = FirstGoal;
        hasWalked |= IsShown && Singletons.Joystick.Direction != Vector2.Zero;
        float fading = Clock.SmoothDelta / FadeSeconds;
        bool isWanted = goal != null && !hasWalked && uiManager.Windows.Top == null;
        card.Alpha = Math.Clamp(card.Alpha + (isWanted ? fading : -fading), 0, 1);
        card.Object.Active = card.Alpha > 0;
        if (IsShown && goal != null)
            Demonstrate(WayTo(goal), (float)(Clock.Now % RoundSeconds / RoundSeconds));
    }

    /// <summary>From the cook, as on the screen: x to the right and y up.</summary>
    static Vector2 WayTo(SceneObject goal)
    {
        if (Camera.Main is not { } camera || FollowCamera.Player is not { } cook)
            return Vector2.UnitY;
        Vector3 way = Vector3.Transform((goal.Position - cook.Position) with { Y = 0 }, Turns.FromAngles(0, -camera.Object.Angles.Y, 0));
        return way == Vector3.Zero ? Vector2.UnitY : Vector2.Normalize(new Vector2(way.X, way.Z));
    }

    void Demonstrate(Vector2 way, float round)
    {
        bool isDown = round is >= PressAt and < ReleaseAt;
        float dragged = round < ReleaseAt ? Math.Clamp((round - PressAt) / (DraggedAt - PressAt), 0, 1) : (1 - round) / (1 - ReleaseAt);
        Vector2 finger = way * DragWay * Easing.At(Ease.InOutSine, dragged);
        knob.AnchoredPosition = isDown ? finger : default;
        hand.Rect.AnchoredPosition = finger + FromFingertip;
        hand.Picture = isDown ? pressing : hovering;
        foreach (KeyCross cross in keys)
            cross.Press(isDown ? way : default);
    }

    void Dress()
    {
        Object.Add<UiRect>().Stretch();
        SceneObject ground = Object.AddPanel("Card", "DarkPill").Rect.Pin(Anchor.Bottom, 0, AboveBottom).Sized(CardSize.X, CardSize.Y).Object;
        ground.Active = false;
        // Whoever tries it on the picture of the joystick must get the real one.
        card = ground.Add<CanvasGroup>(static group => (group.Alpha, group.BlocksPresses) = (0, false));
        SceneObject pad = ground.AddPicture("Pad", "JoystickPad", PadSize).Rect.Pin(Anchor.Center, PadPlace.X, PadPlace.Y).Object;
        knob = pad.AddPicture("Knob", "JoystickKnob", KnobSize).Rect;
        hand = pad.AddPicture("Hand", "IconHand", HandSize);
        keys = [new KeyCross(ground, "Letters", x: 0, "WASD"), new KeyCross(ground, "Arrows", x: 218)];
    }
}
