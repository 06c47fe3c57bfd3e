using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>Tables where food is packed. Their tops stay free for food and boxes: only the corners at the back carry anything.</summary>
static class PackingTables
{
    const float Width = 3.2f;
    const float Depth = 1;
    const float Top = Benches.Height;

    static readonly Benches Bench = new(Width, Depth);
    static readonly Vector3 Corner = new(1.5f, Top, -0.4f);

    internal static LookBook Looks { get; } = new(
        "PackageTable",
        [Look(Bench.Plain, static corner => corner)],
        [Look(Bench.OwnOr(Bench.Diner, isFine: false), Bell), Look(Bench.Cart, Flower), Look(Bench.Cake, static corner => corner.Cherry(default, 0.09f))],
        [Look(Bench.OwnOr(Bench.Modern, isFine: true), Lamp), Look(Bench.Brick, static corner => corner.Lantern(default)),
            Look(Bench.Royal, static corner => corner.Crown(default, 0.3f))]);

    internal static void Define()
    {
        Looks.Define();
        Models.Add("PackingMats", Mats);
    }

    // A mat for the box, and flat boxes that wait beside the packed ones, tell it from a counter.
    static Action<Shape, Theme> Look(Func<Shape, Theme, Shape> bench, Func<Shape, Shape> ornament) => (shape, theme) => bench(shape, theme)
        .Paint(Palette.Teal).Prism(new(0.05f, Top, 0), 0.012f, 0, Outline.Rounded(0.9f, 0.92f, 0.08f))
        .Paint(Palette.White).Prism(new(0.05f, Top, 0), 0.018f, 0, Outline.Star(5, 0.26f, 0.12f))
        .Paint("#E9C79B").Row(3, new(0.012f, 0.012f, 0), sheet => sheet.Box(new(1.15f, Top + 0.012f, 0), new(0.66f, 0.012f, 0.56f), 0))
        .Paint(theme.Main).Row(2, new(0.4f, 0, 0), holder => holder.Box(new(1.1f, Top, -0.41f), new(0.04f, 0.22f, 0.12f), 0.01f))
        .Paint(Palette.Yellow).Capsule(new(0.98f, Top + 0.14f, -0.41f), new(1.22f, Top + 0.14f, -0.41f), 0.08f)
        .Mirrored(side => side.At(Corner, corner => ornament(corner)));

    static Shape Bell(Shape shape) => shape
        .Paint(Palette.Iron).Cylinder(new(-0.06f, 0, 0.04f), 0.11f, 0.03f, 0)
        .Paint(Palette.Steel).Dome(new(-0.06f, 0.03f, 0.04f), 0.1f, 0.1f).Bead(new(-0.06f, 0.15f, 0.04f), new(0.05f));

    static Shape Flower(Shape shape) => shape
        .Paint(Palette.Clay).Cone(default, 0.07f, 0.1f, 0.14f, 0.01f)
        .Paint(Palette.Leaf).Ball(new(0, 0.2f, 0), 0.11f).Paint(Palette.Yellow).Bead(new(0, 0.32f, 0), new(0.11f));

    static Shape Lamp(Shape shape) => shape.Paint(Palette.Navy).Cylinder(default, 0.025f, 0.3f, 0).Paint(Flame).Ball(new(0, 0.37f, 0), 0.1f);

    /// <summary>Arrows on the floor: towards the table where food goes in, away from it where boxes come out.</summary>
    static void Mats(Shape shape)
    {
        foreach ((float x, float yaw, Color color) in new[] { (-1.15f, 180f, Palette.Orange), (1.35f, 0, Palette.Teal) })
        {
            shape.At(new(x, 0, 1.25f), yaw, mat => mat
                .Paint(color).Prism(default, 0.02f, 0, Outline.Rounded(0.8f, 0.8f, 0.16f))
                .Paint(Palette.White).Prism(default, 0.03f, 0, Outline.Arrow(0.46f, 0.54f, 0.18f)));
        }
    }
}
