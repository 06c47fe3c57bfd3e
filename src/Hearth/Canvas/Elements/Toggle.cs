namespace Hearth;

/// <summary>A switch with two states, each with a look of its own.</summary>
public sealed class Toggle : Component, IPressable
{
    public event Action<bool>? Changed;

    public bool Interactable { get; set; } = true;

    /// <summary>Shown while the switch is on.</summary>
    public SceneObject? OnLook { get; set; }

    /// <summary>Shown while it is off.</summary>
    public SceneObject? OffLook { get; set; }

    public bool IsOn
    {
        get;
        set
        {
            bool hasChanged = field != value;
            field = value;
            ShowLook();
            if (hasChanged)
                Changed?.Invoke(value);
        }
    }

    protected override void OnWake() => ShowLook();

    void IPressable.OnPressBegan(CanvasPress press)
    {
    }

    void IPressable.OnPressHeld(CanvasPress press)
    {
    }

    void IPressable.OnPressEnded(CanvasPress press)
    {
        if (press is { IsClick: true, IsCancelled: false } && Interactable && CanvasGroup.Lets(Object))
            IsOn = !IsOn;
    }

    void ShowLook()
    {
        if (OnLook.Exists())
            OnLook.Active = IsOn;
        if (OffLook.Exists())
            OffLook.Active = !IsOn;
    }
}
