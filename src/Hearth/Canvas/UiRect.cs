namespace Hearth;

/// <summary>
/// The rectangle of a canvas element. Its anchors are two places in the rectangle above it, from (0, 0) at the bottom
/// left to (1, 1) at the top right; its pivot is the place in itself that <see cref="AnchoredPosition"/> moves and that
/// it turns and grows about. Moving the scene object moves the rectangle, and the other way round.
/// </summary>
public sealed partial class UiRect : Component
{
    Vector2 anchoredPosition;

    public Vector2 AnchorMin { get; set => Change(ref field, value); } = new(0.5f);

    public Vector2 AnchorMax { get; set => Change(ref field, value); } = new(0.5f);

    public Vector2 Pivot { get; set => Change(ref field, value); } = new(0.5f);

    /// <summary>Where the pivot lies, seen from the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            Settle();
            return anchoredPosition;
        }

        set => Change(ref anchoredPosition, value);
    }

    /// <summary>How much larger the rectangle is than the space between its anchors: its size, where the anchors meet.</summary>
    public Vector2 SizeDelta { get; set => Change(ref field, value); } = new(100);

    /// <summary>The size before scaling.</summary>
    public Vector2 Size
    {
        get => LocalRect.Size;
        set => SizeDelta += value - Size;
    }

    public float Width => Size.X;

    public float Height => Size.Y;

    /// <summary>The rectangle as its own children see it: the pivot lies at (0, 0).</summary>
    public Rect LocalRect
    {
        get
        {
            Settle();
            return local;
        }
    }

    /// <summary>The upright rectangle around it in the plane of its canvas, y pointing up.</summary>
    public Rect WorldRect
    {
        get
        {
            Rect local = LocalRect;
            Vector2 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (Vector2 corner in (ReadOnlySpan<Vector2>)[local.Min, local.Max, new(local.X, local.Max.Y), new(local.Max.X, local.Y)])
            {
                Vector3 world = Object.ToWorld(new Vector3(corner, 0));
                min = Vector2.Min(min, world.AsVector2());
                max = Vector2.Max(max, world.AsVector2());
            }

            return Rect.Between(min, max);
        }
    }

    /// <summary>The upright rectangle around it on the screen, from the top left.</summary>
    public Rect ScreenRect
    {
        get
        {
            Rect world = WorldRect;
            return new Rect(world.X, -world.Max.Y, world.Width, world.Height);
        }
    }
}
