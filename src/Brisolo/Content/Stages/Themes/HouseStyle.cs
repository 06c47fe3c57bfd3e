namespace Brisolo.Content;

/// <summary>
/// A restaurant's own furniture. It takes the place of the first basic look of a station's later grades, so that a player
/// who takes what he is offered ends with a room like no other.
/// </summary>
public abstract class HouseStyle
{
    /// <summary>From the middle of the door to the middle of a post.</summary>
    protected const float Post = (Doors.Width / 2) + 0.16f;

    const float RugRadius = 1.42f;          // metres

    /// <summary>Of the last grade's sofas and bar stools.</summary>
    public abstract (Color Frame, Color Cloth) Upholstery { get; }

    /// <summary>Of counters and cabinets.</summary>
    protected abstract Color Worktop { get; }

    /// <summary>Of the rug under a table of the last grade.</summary>
    protected abstract (Color Ground, Color Pattern) Rug { get; }

    /// <summary>The look of a restaurant that has a style, and the usual one elsewhere.</summary>
    internal static Action<Shape, Theme> Or(Action<Shape, Theme> usual, Action<Shape, HouseStyle> own) => (shape, theme) =>
    {
        if (theme.Style is { } style)
            own(shape, style);
        else
            usual(shape, theme);
    };

    /// <summary>Its middle stays flat for the food.</summary>
    public abstract void Table(Shape shape, bool isFine);

    public abstract void Chair(Shape shape, bool isFine);

    /// <summary>Two posts with something slender between them, high above the door: whoever is behind it must still be seen.</summary>
    public abstract void Gateway(Shape shape);

    /// <summary>The body of a counter, a machine or a stall. It is panelled all round, since each is seen from another side somewhere.</summary>
    public Shape Cabinet(Shape shape, Vector3 size, bool isFine)
    {
        const float Slab = 0.09f, Panels = 0.05f;
        Vector3 core = size - new Vector3(2 * Panels, Slab, 2 * Panels);
        shape.Paint(Palette.Patty).Box(default, core, 0)
            .Around(2, half => half
                .At(new(0, 0, core.Z / 2), front => Panel(front, core.X + Panels, core.Y))
                .At(new(core.X / 2, 0, 0), 90, end => Panel(end, core.Z + Panels, core.Y)));
        if (isFine)
            shape.Paint(Palette.Gold).Box(new(0, core.Y - 0.02f, 0), new(size.X + 0.14f, 0.07f, size.Z + 0.14f), 0.02f)
                .Box(default, new(size.X + 0.08f, 0.07f, size.Z + 0.08f), 0.02f);
        return shape.Paint(isFine ? Worktop : Palette.LightWood).Box(new(0, core.Y, 0), new(size.X + 0.06f, Slab, size.Z + 0.06f));
    }

    public void FineTable(Shape shape) => Table(
        shape.Paint(Rug.Pattern).Prism(default, 0.013f, 0, Outline.Circle(RugRadius, 32))
            .Paint(Rug.Ground).Prism(default, 0.016f, 0, Outline.Circle(RugRadius - 0.07f, 32))
            .Paint(Rug.Pattern).Around(16, spot => spot.At(new(0, 0.019f, RugRadius - 0.24f), 45, diamond => diamond.Sheet(default, 0.13f, 0.13f))),
        isFine: true);

    /// <summary>One side of a cabinet: it stands on its origin, looks along +z, and is about 0.05 thick.</summary>
    protected abstract void Panel(Shape shape, float width, float height);

    /// <summary>Cuts a width into equal parts of about that size, and draws each around its own middle.</summary>
    protected static Shape Divide(Shape shape, float width, float about, Action<Shape, int, float> part)
    {
        int count = Math.Max(1, (int)MathF.Round(width / about));
        for (int i = 0; i < count; i++)
            shape.At(new(((i + 0.5f) * width / count) - (width / 2), 0, 0), place => part(place, i, width / count));
        return shape;
    }

    /// <summary>A flat figure on a panel.</summary>
    protected static Shape Badge(Shape shape, Color color, float height, float proud, (float X, float Z)[] outline) =>
        shape.Paint(color).Upright(new(0, height, 0), badge => badge.Prism(default, proud, 0, outline));

    /// <summary>Points on half an ellipse from one post to the other.</summary>
    protected static Vector3[] Bow(float foot, float rise, int steps) =>
        [.. Enumerable.Range(0, steps + 1).Select(step => MathF.PI * step / steps)
            .Select(angle => new Vector3(Post * MathF.Cos(angle), foot + (rise * MathF.Sin(angle)), 0))];
}
