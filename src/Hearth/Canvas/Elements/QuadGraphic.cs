namespace Hearth;

/// <summary>A graphic that is many small pieces of one picture. They lie, fade and are clipped as any other graphic is.</summary>
public abstract class QuadGraphic : Graphic
{
    const float Reach = 10_000;

    public abstract Picture? Picture { get; }

    /// <summary>Asked for only when it is drawn.</summary>
    public abstract ReadOnlySpan<CanvasQuad> Quads { get; }

    /// <summary>The pieces may lie anywhere.</summary>
    public override Rect DrawnArea => Rect.LocalRect.Grow(Reach);
}
