namespace Hearth;

/// <summary>A picture on a canvas, or a plain coloured rectangle when it has none.</summary>
public sealed class Image : Graphic, IFilled
{
    public Image() => CatchesPresses = true;

    public Picture? Picture { get; set; }

    public ImageKind Kind { get; set; }

    public FillFrom FillFrom { get; set; }

    /// <summary>The share of a filled image that shows, from 0 to 1.</summary>
    public float Fill
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>How far into its pattern a tiled image begins, in tiles: to the right and upwards.</summary>
    public Vector2 TileShift { get; set; }

    /// <summary>Keeps the picture's proportions: it becomes as large as fits the rectangle.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>How thick the picture looks: that much of a darker edge shows below it.</summary>
    public float Foot { get; set; }

    public void TakePictureSize()
    {
        if (Picture is { } picture)
            Rect.Size = new Vector2(picture.Width, picture.Height);
    }
}
