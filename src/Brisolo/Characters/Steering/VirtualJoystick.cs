namespace Brisolo;

/// <summary>
/// The joystick on the screen. Its pad comes to wherever a finger or the mouse goes down on free ground, and the knob
/// follows from there. A drag across a button or a card beside the cook steers as well. Without one, the keys steer.
/// </summary>
public sealed partial class VirtualJoystick : Singleton<VirtualJoystick>
{
    const float KnobWay = 0.4f;         // of the pad's size, from its middle
    const float ClickThreshold = 0.02f; // of the push, squared: any less is a click

    CanvasGroup look = null!;
    Vector2 joystickPosition;
    Vector2 input;
    int? finger;

    /// <summary>The pad and the knob on it.</summary>
    public UiRect bgTransform = null!;
    public UiRect joystickTransform = null!;

    /// <summary>The finger or the mouse that steered has let go.</summary>
    public event Action? TouchInputEvent;

    public bool IsEnableTouch { get; set; } = true;

    /// <summary>The push as a direction on the floor: x to the right, z up the screen.</summary>
    public Vector3 inputVector => new(input.X, 0, input.Y);

    /// <summary>The last push, also after it has ended.</summary>
    public Vector3 CurrentDirection { get; set; } = Vector3.UnitZ;

    public bool IsMove => input.LengthSquared() > ClickThreshold;

    public float Horizontal => input.X != 0 ? input.X : Input.Axis("Horizontal");

    public float Vertical => input.Y != 0 ? input.Y : Input.Axis("Vertical");

    /// <summary>Lets go: the knob springs back and the pad goes home, out of sight.</summary>
    public void JoystickClear()
    {
        finger = null;
        input = default;
        joystickTransform.AnchoredPosition = default;
        bgTransform.AnchoredPosition = joystickPosition;
        look.Alpha = 0;
    }

    protected override void OnWake()
    {
        if (!touchManager.Exists())
            Object.Add<TouchManager>();
    }

    protected override void OnStart()
    {
        look = bgTransform.Object.GetOrAdd<CanvasGroup>();
        joystickPosition = bgTransform.AnchoredPosition;
        JoystickClear();
    }

    protected override void OnFrame()
    {
        if (!IsEnableTouch || uiManager.OrNull() is { Windows.HoldsCook: true })
        {
            if (finger != null)
                JoystickClear();
            return;
        }

        if (finger == null)
            LookForFinger();
        if (finger is { } steering)
            Follow(steering);
    }

    void LookForFinger()
    {
        foreach (Touch touch in touchManager.TouchDictionary.Values)
        {
            bool isOnGround = touch.Phase == TouchPhase.Began && CanvasInput.TopmostAt(touch.Position) == Object;
            if ((isOnGround ? touch.Position : CanvasInput.StartOfLooseDrag(touch.Finger)) is not { } start)
                continue;
            finger = touch.Finger;
            look.Alpha = 1;
            bgTransform.Object.Position = Screen.ToCanvas(start);
            return;
        }
    }

    void Follow(int steering)
    {
        if (!touchManager.TouchDictionary.TryGetValue(steering, out Touch touch) || touch.Phase == TouchPhase.Ended)
        {
            TouchInputEvent?.Invoke();
            JoystickClear();
            return;
        }

        Vector3 way = Screen.ToCanvas(touch.Position) - bgTransform.Object.Position;
        input = new Vector2(way.X, way.Y) * 2 / bgTransform.Size;
        if (input.Length() > 1)
            input = Vector2.Normalize(input);
        CurrentDirection = inputVector;
        joystickTransform.AnchoredPosition = input * bgTransform.Size * KnobWay;
    }
}
