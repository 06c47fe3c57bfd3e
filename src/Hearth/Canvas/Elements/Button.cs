namespace Hearth;

/// <summary>A control that does something when it is pressed and let go.</summary>
public sealed class Button : Component, IPressable
{
    double restsUntil;

    public event Action? Clicked;

    /// <summary>A finger has come down on the button, and may still slide off.</summary>
    public event Action? Touched;

    public bool Interactable { get; set; } = true;

    /// <summary>Without it, letting go does nothing: somebody who listens to <see cref="Touched"/> clicks it.</summary>
    public bool ClicksOnRelease { get; set; } = true;

    /// <summary>The part that sinks onto its foot while the button is held.</summary>
    public SceneObject? Face
    {
        get;
        set
        {
            field = value;

            // The face would sink away from a finger at its upper edge. The button's own rectangle stays where it is.
            if (value != null && Object.Get<Graphic>() == null)
                Object.Add<PressArea>();
        }
    }

    /// <summary>How far the face sinks, in canvas units.</summary>
    public float Sinks { get; set; } = 5;

    public bool IsHeld { get; private set; }

    public bool CanBePressed => IsLive && Interactable && Clock.UnscaledNow >= restsUntil && CanvasGroup.Lets(Object);

    /// <summary>Forgets everybody who listens: for buttons whose meaning changes.</summary>
    public void ClearClicked() => Clicked = null;

    /// <summary>Acts as if pressed, if the button can be.</summary>
    public void Click()
    {
        if (CanBePressed)
            Clicked?.Invoke();
    }

    /// <summary>Takes no click for <paramref name="seconds"/>, in real time.</summary>
    public void Rest(float seconds) => restsUntil = Clock.UnscaledNow + seconds;

    void IPressable.OnPressBegan(CanvasPress press)
    {
        Hold(CanBePressed);
        if (IsHeld)
            Touched?.Invoke();
    }

    void IPressable.OnPressHeld(CanvasPress press) => Hold(press.IsClick && CanBePressed);

    void IPressable.OnPressEnded(CanvasPress press)
    {
        bool wasHeld = IsHeld;
        Hold(false);
        if (wasHeld && ClicksOnRelease && !press.IsCancelled)
            Click();
    }

    protected override void OnDisable() => Hold(false);

    void Hold(bool held)
    {
        if (IsHeld == held)
            return;
        IsHeld = held;
        if (!Face.Exists())
            return;
        float step = held ? Sinks : -Sinks;
        Face.LocalPosition -= new Vector3(0, step, 0);
        if (Face.Get<Image>() is { Foot: > 0 } image)
            image.Foot -= step;
    }
}
