namespace Hearth;

/// <summary>
/// A short vector drawing, or a model seen by itself. It has no pixels of its own: whoever shows it draws it as sharp
/// as the screen needs.
/// </summary>
public sealed class Picture(int width, int height, Action<Pen> draw)
{
    /// <summary>The size of the drawing sheet, in canvas units; y counts from the top.</summary>
    public int Width { get; } = width;

    public int Height { get; } = height;

    public Action<Pen> Draw { get; } = draw;

    /// <summary>How much of each edge keeps its size when the picture is stretched in slices.</summary>
    public Padding Border { get; init; }

    /// <summary>How far the drawing reaches beyond its sheet: a shadow or a glow that does not count as the thing itself.</summary>
    public Padding Bleed { get; init; }

    /// <summary>The whole sheet, with what reaches beyond it.</summary>
    public Vector2 SheetSize => new Vector2(Width, Height) + Bleed.Size;

    /// <summary>The model that is shown in place of a drawing.</summary>
    public Func<Mesh?>? Model { get; private init; }

    public float ModelYaw { get; private init; }

    /// <summary>Without colours: how a thing looks that can't be had.</summary>
    public bool IsGrey { get; private init; }

    /// <summary>The model reaches the edges of the sheet. Otherwise its whole box fits, which leaves margins that differ from model to model.</summary>
    public bool IsCropped { get; private init; }

    public Picture InGrey() =>
        new(Width, Height, Draw) { Border = Border, Bleed = Bleed, Model = Model, ModelYaw = ModelYaw, IsCropped = IsCropped, IsGrey = true };

    public Picture Cropped() => new(Width, Height, Draw) { Model = Model, ModelYaw = ModelYaw, IsGrey = IsGrey, IsCropped = true };

    /// <summary>A model of the world as a picture, seen as the player sees it there.</summary>
    public static Picture OfModel(string path, int size = 128, float yaw = 0) => OfModel(() => Assets.Get<Mesh>(path), size, yaw);

    /// <summary>The same for a model without a name. It is asked for only when the picture is drawn.</summary>
    public static Picture OfModel(Func<Mesh?> model, int size = 128, float yaw = 0) =>
        new(size, size, static _ => { }) { Model = model, ModelYaw = yaw };
}
