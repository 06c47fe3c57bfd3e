namespace Brisolo;

/// <summary>
/// The joystick on the screen. Its pad comes to wherever a finger or the mouse goes down on free ground, and the knob
/// follows from there. Without one, the keys steer.
/// </summary>
public sealed class VirtualJoystick : Singleton<VirtualJoystick>
{
    const float KnobWay = 0.4f;         // of the pad's size, from its middle

    // At rest it only shows newcomers how to walk, and leaves the restaurant in view.
    const float AlphaAtRest = 0.35f;
    const float SizeAtRest = 0.7f;

    CanvasGroup look = null!;
    Vector2 joystickPosition;
    Vector2 input;
    int? finger;

    /// <summary>The pad and the knob on it.</summary>
    public UiRect bgTransform = null!;
    public UiRect joystickTransform = null!;

    public float Horizontal => input.X != 0 ? input.X : Input.Axis("Horizontal");

    public float Vertical => input.Y != 0 ? input.Y : Input.Axis("Vertical");

    /// <summary>Lets go: the knob springs back and the pad goes home.</summary>
    public void JoystickClear()
    {
        finger = null;
        input = default;
        joystickTransform.AnchoredPosition = default;
        bgTransform.AnchoredPosition = joystickPosition;
        Show(AlphaAtRest, SizeAtRest);
    }

    protected override void OnWake()
    {
        if (!Singletons.touchManager.Exists())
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
        if (Singletons.uiManager.OrNull()?.OpenPopupCount > 0)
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

    void Show(float alpha, float size)
    {
        look.Alpha = alpha;
        bgTransform.Object.LocalScale = new Vector3(size);
    }

    void LookForFinger()
    {
        foreach (Touch touch in Singletons.touchManager.TouchDictionary.Values)
        {
            if (touch.Phase != TouchPhase.Began || CanvasInput.TopmostAt(touch.Position) != Object)
                continue;
            finger = touch.Finger;
            Show(alpha: 1, size: 1);
            bgTransform.Object.Position = Screen.ToCanvas(touch.Position);
            return;
        }
    }

    void Follow(int steering)
    {
        if (!Singletons.touchManager.TouchDictionary.TryGetValue(steering, out Touch touch) || touch.Phase == TouchPhase.Ended)
        {
            JoystickClear();
            return;
        }

        Vector3 way = Screen.ToCanvas(touch.Position) - bgTransform.Object.Position;
        input = new Vector2(way.X, way.Y) * 2 / bgTransform.Size;
        if (input.Length() > 1)
            input = Vector2.Normalize(input);
        joystickTransform.AnchoredPosition = input * bgTransform.Size * KnobWay;
    }
}
