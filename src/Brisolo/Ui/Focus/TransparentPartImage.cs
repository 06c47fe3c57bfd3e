namespace Brisolo;

/// <summary>
/// A dim over all of its parent with one hole in it, through which one sees and presses. It draws nothing itself: four
/// plain strips lie round the hole, and a picture rounds its corners.
/// </summary>
public sealed class TransparentPartImage : Graphic
{
    readonly List<Image> strips = [];
    Image? corners;

    public TransparentPartImage() => CatchesPresses = true;

    /// <summary>From the middle of the dim, y upwards.</summary>
    public Rect Hole { get; private set; }

    /// <summary>A circle as wide as the hole, or else a rectangle.</summary>
    public bool IsRound { get; set; } = true;

    public override Color Color
    {
        get => base.Color;
        set
        {
            base.Color = value;
            strips.ForEach(strip => strip.Color = value);
            corners?.Color = value;
        }
    }

    public static TransparentPartImage AddTo(SceneObject parent, Color color)
    {
        TransparentPartImage dim = parent.AddBox("FocusDimed").Stretch().Object.Add<TransparentPartImage>();
        dim.strips.AddRange(Enumerable.Range(0, 4).Select(_ => dim.Object.AddGround("Strip", color)));
        dim.strips.ForEach(static strip => (strip.CatchesPresses, strip.Rect.AnchorMin, strip.Rect.AnchorMax) = (false, new(0.5f), new(0.5f)));
        dim.corners = dim.Object.AddPicture("Corners", "RoundHole");
        dim.Color = color;
        dim.SetTransparentArea(Vector2.Zero, Vector2.Zero);
        return dim;
    }

    public void SetTransparentArea(Vector2 middle, Vector2 size)
    {
        Vector2 half = (IsRound ? new Vector2(size.X) : size) / 2;
        Hole = Hearth.Rect.Between(middle - half, middle + half);

        // Far enough for any window, so that a change of its size needs no care.
        Vector2 far = new(Screen.ReferenceSize.Y * 4);
        Cover(strips[0], -far, far with { Y = Hole.Y });
        Cover(strips[1], new Vector2(-far.X, Hole.Max.Y), far);
        Cover(strips[2], new Vector2(-far.X, Hole.Y), new Vector2(Hole.X, Hole.Max.Y));
        Cover(strips[3], new Vector2(Hole.Max.X, Hole.Y), far with { Y = Hole.Max.Y });
        Cover(corners!, Hole.Min, Hole.Max);
        corners!.Enabled = IsRound && !Hole.IsEmpty;
    }

    public override bool CatchesPressAt(Vector2 local) => IsRound ? Vector2.Distance(local, Hole.Center) >= Hole.Width / 2 : !Hole.Contains(local);

    static void Cover(Image part, Vector2 min, Vector2 max) => (part.Rect.AnchoredPosition, part.Rect.SizeDelta) = ((min + max) / 2, max - min);
}
