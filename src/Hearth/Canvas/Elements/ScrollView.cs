namespace Hearth;

/// <summary>A window on something larger: drag it and it slides on a little, pull it past its end and it springs back.</summary>
public sealed class ScrollView : Component, IDraggable
{
    const float Slowing = 0.135f;      // share of the speed that is left after a second
    const float SpringSeconds = 0.1f;  // how quickly an overpulled content comes back
    const float Stretch = 0.4f;        // how much of a pull past the end is followed
    const float StandstillSpeed = 5;   // canvas units a second
    const float StillInside = 0.5f;    // canvas units past the end that nobody sees

    const float WheelSpeed = 900;      // canvas units a second for each notch of the mouse wheel

    /// <summary>What slides; the view shows the part of it that lies inside its own rectangle.</summary>
    public UiRect? Content { get; set; }

    public bool ScrollsAcross { get; set; }

    public bool ScrollsUpAndDown { get; set; } = true;

    public bool Interactable { get; set; } = true;

    public Vector2 Speed { get; set; }

    public bool IsDragged { get; private set; }

    /// <summary>A finger lies on it, or on something in it: nothing may slide away from under that.</summary>
    public bool IsTouched => CanvasInput.IsTouched(Object);

    /// <summary>How much of the content's height the view can't show at once.</summary>
    public float HiddenHeight => Content.Exists() ? MathF.Max(0, Content.Height - Object.Get<UiRect>()!.Height) : 0;

    /// <summary>How far the content may still go to come back inside: zero while it lies well.</summary>
    public Vector2 Overhang
    {
        get
        {
            if (!Content.Exists() || Object.Get<UiRect>() is not { } view)
                return Vector2.Zero;
            Rect window = view.LocalRect, inner = Content.LocalRect;
            Vector2 min = inner.Min + Content.Object.LocalPosition.AsVector2(), max = min + inner.Size;
            return new Vector2(
                ScrollsAcross ? Back(window.X, window.Max.X, min.X, max.X, leansToStart: true) : 0,
                ScrollsUpAndDown ? Back(window.Y, window.Max.Y, min.Y, max.Y, leansToStart: false) : 0);
        }
    }

    /// <summary>The mouse wheel was turned over the view.</summary>
    internal void Roll(float notches)
    {
        if (Interactable)
            Speed -= notches * WheelSpeed * (ScrollsUpAndDown ? Vector2.UnitY : -Vector2.UnitX);
    }

    protected override void OnWake() => Object.GetOrAdd<ClipArea>();

    bool IDraggable.WantsDrag(CanvasPress press)
    {
        Vector2 way = Vector2.Abs(press.Point - press.Start);
        return Interactable && (way.X > way.Y ? ScrollsAcross : ScrollsUpAndDown);
    }

    void IPressable.OnPressBegan(CanvasPress press)
    {
        IsDragged = Interactable;
        Speed = Vector2.Zero;
    }

    void IPressable.OnPressHeld(CanvasPress press)
    {
        if (!IsDragged)
            return;
        var step = new Vector2(ScrollsAcross ? press.Step.X : 0, ScrollsUpAndDown ? -press.Step.Y : 0);
        Vector2 overhang = Overhang;
        Slide(step * new Vector2(overhang.X == 0 ? 1 : Stretch, overhang.Y == 0 ? 1 : Stretch));
        if (Clock.UnscaledDelta > 0)
            Speed = Vector2.Lerp(Speed, step / Clock.UnscaledDelta, 0.4f);
    }

    void IPressable.OnPressEnded(CanvasPress press) => IsDragged = false;

    // Nobody tells a list that was closed under the finger when the finger lets go.
    protected override void OnDisable() => IsDragged = false;

    protected override void OnFrame()
    {
        float seconds = Clock.UnscaledDelta;
        if (IsDragged || seconds == 0)
            return;
        if (IsTouched)
        {
            Speed = Vector2.Zero;
            return;
        }

        // A glide stops at the end. What was pulled past it comes back by and by, and faster if the player turns round.
        Vector2 overhang = Overhang;
        bool isPulledOut = overhang.Length() > StillInside;
        Slide(Speed * seconds);
        if (!isPulledOut)
            overhang = Overhang;
        Slide(isPulledOut ? overhang * (1 - MathF.Exp(-seconds / SpringSeconds)) : overhang);
        Speed = new Vector2(LeadsOut(Speed.X, overhang.X) ? 0 : Speed.X, LeadsOut(Speed.Y, overhang.Y) ? 0 : Speed.Y);
        Speed *= MathF.Pow(Slowing, seconds);
        if (Speed.Length() < StandstillSpeed)
            Speed = Vector2.Zero;
    }

    static bool LeadsOut(float step, float overhang) => step * overhang < 0;

    void Slide(Vector2 step)
    {
        if (Content.Exists() && step != Vector2.Zero)
            Content.AnchoredPosition += step;
    }

    // Content smaller than the window keeps to the side where reading starts: left, and top.
    static float Back(float windowMin, float windowMax, float min, float max, bool leansToStart)
    {
        bool fits = max - min <= windowMax - windowMin;
        if (fits)
            return leansToStart ? windowMin - min : windowMax - max;
        return min > windowMin ? windowMin - min : max < windowMax ? windowMax - max : 0;
    }
}
