namespace Hearth;

/// <summary>Something that can be seen on a canvas.</summary>
public abstract class Graphic : Component, IColored
{
    UiRect? rect;

    public UiRect Rect => rect ??= Object.GetOrAdd<UiRect>();

    /// <summary>Tints what is drawn; its alpha fades it.</summary>
    public virtual Color Color { get; set; } = Color.White;

    /// <summary>Whether a press on it ends here, rather than at what lies behind.</summary>
    public bool CatchesPresses { get; set; }

    /// <summary>What it covers in its own space: a text may reach beyond its rectangle.</summary>
    public virtual Rect DrawnArea => Rect.LocalRect;

    /// <summary>For graphics with holes: whether a press at a place in its rectangle counts as a press on it.</summary>
    public virtual bool CatchesPressAt(Vector2 local) => true;

    protected override void OnWake() => Rect.Settle();
}
