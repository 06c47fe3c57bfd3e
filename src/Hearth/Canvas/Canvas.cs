namespace Hearth;

/// <summary>
/// The top of a tree of screen elements. It covers the whole window, or it stands in the world like any other thing:
/// a label on a wall, a gauge over a table, a balloon over a head.
/// </summary>
public sealed class Canvas : Component
{
    static readonly List<Canvas> ShownNow = [];

    /// <summary>All canvases that are live, the lowest first.</summary>
    public static IReadOnlyList<Canvas> Shown => ShownNow;

    /// <summary>Canvases of a higher order lie on top.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            if (ShownNow.Remove(this))
                Show();
        }
    }

    public bool IsWorldSpace
    {
        get;
        set
        {
            field = value;
            Rect.Place();
        }
    }

    /// <summary>In the world: the size of one canvas unit there.</summary>
    public float UnitsPerPixel
    {
        get => Object.LocalScale.X;
        set => Object.LocalScale = new(value);
    }

    /// <summary>In the world: whether people and walls may stand before it. Otherwise only <see cref="PersonView.StaysInSight"/> covers it.</summary>
    public bool HidesBehindThings { get; set; }

    public UiRect Rect => Object.GetOrAdd<UiRect>();

    /// <summary>A canvas inside another is only a part of that one.</summary>
    internal bool IsOutermost => Object.Parent?.GetInParents<Canvas>() == null;

    internal bool FillsScreen => !IsWorldSpace && IsOutermost;

    internal static void FitAllToScreen()
    {
        foreach (Canvas canvas in ShownNow.ToArray())
            canvas.Rect.Place();
        CanvasLayout.SettleAnew();
    }

    protected override void OnWake() => Rect.Place();

    protected override void OnEnable()
    {
        Show();
        Rect.Place();
    }

    protected override void OnLateFrame() => CanvasLayout.Settle();

    protected override void OnDisable() => ShownNow.Remove(this);

    // Canvases of one order lie as they appeared.
    void Show()
    {
        int place = ShownNow.Count;
        while (place > 0 && ShownNow[place - 1].Order > Order)
            place--;
        ShownNow.Insert(place, this);
    }
}
