namespace Hearth;

/// <summary>A bar that shows a value between two others, and lets the player set it when it may be moved.</summary>
public sealed class Slider : Component, IPressable
{
    public event Action<float>? Changed;

    /// <summary>Off for bars that only show something.</summary>
    public bool Interactable { get; set; } = true;

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public bool WholeNumbers { get; set; }

    /// <summary>Grows with the value: a filled image by its fill, any other element by its width.</summary>
    public UiRect? Bar { get; set; }

    /// <summary>Rides on the end of the bar.</summary>
    public UiRect? Handle { get; set; }

    public float Value
    {
        get;
        set
        {
            float wanted = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, Max);
            bool hasChanged = field != wanted;
            field = wanted;
            Show();
            if (hasChanged)
                Changed?.Invoke(wanted);
        }
    }

    /// <summary>The value as a share of the way from <see cref="Min"/> to <see cref="Max"/>.</summary>
    public float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

    protected override void OnWake() => Show();

    void IPressable.OnPressBegan(CanvasPress press) => Follow(press);

    void IPressable.OnPressHeld(CanvasPress press) => Follow(press);

    void IPressable.OnPressEnded(CanvasPress press)
    {
    }

    void Follow(CanvasPress press)
    {
        if (!Interactable || !CanvasGroup.Lets(Object) || Object.Get<UiRect>() is not { } rect)
            return;
        Rect area = rect.ScreenRect;
        Value = Min + ((Max - Min) * Math.Clamp((press.Point.X - area.X) / area.Width, 0, 1));
    }

    void Show()
    {
        if (Bar.Exists())
        {
            if (Bar.Object.Get<Image>() is { Kind: ImageKind.Filled } image)
                image.Fill = Share;
            else
                Bar.AnchorMax = new Vector2(Share, Bar.AnchorMax.Y);
        }

        if (Handle.Exists())
            Handle.AnchorMin = Handle.AnchorMax = new Vector2(Share, 0.5f);
    }
}
