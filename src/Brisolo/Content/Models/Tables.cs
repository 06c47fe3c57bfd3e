/*
 * Draws the looks of the dining table and holds the measures of table and seats. Each look builds
 * from the floor up and ends its top close to Height, so that food set there rests on it. Layers
 * of a top sink slightly into each other and end a few millimetres apart, since faces at the same
 * height would flicker. Looks groups the drawings in three lists; some entries pair a theme's
 * drawing with one that a HouseStyle makes.
 */
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>Dining tables. The middle of each stays free for the food; <see cref="Seating"/> gives it its seats and its height.</summary>
static class Tables
{
    /// <summary>
    /// In metres above the floor. The looks subtract from this to place their tops, so a change
    /// lifts the tops, while many feet and columns have fixed sizes and need checking.
    /// </summary>
    internal const float Height = 0.75f;
    internal const float SeatHeight = 0.45f;
    internal const int Seats = 4;
    internal const float SeatDistance = 0.95f;      // from the middle of the table to the middle of a seat

    /// <summary>
    /// HouseStyle.Or takes a drawing from the theme and one from a HouseStyle. The second list uses
    /// the style's Table with isFine false, the third its FineTable.
    /// </summary>
    internal static LookBook Looks { get; } = new(
        "Table",
        [Plain],
        [HouseStyle.Or(Cloth, static (shape, style) => style.Table(shape, isFine: false)), Garden, Doughnut],
        [HouseStyle.Or(Modern, static (shape, style) => style.FineTable(shape)), Tavern, Royal]);

    /// <summary>
    /// The column ends at 0.7, inside the wooden top that starts at 0.68; the white plate on it
    /// ends exactly at Height.
    /// </summary>
    static void Plain(Shape shape, Theme theme) => shape
        .Paint(Palette.DarkSteel).Cone(default, 0.32f, 0.3f, 0.05f).Cone(new(0, 0.05f, 0), 0.07f, 0.055f, Height - 0.1f, 0)
        .Paint(Palette.Wood).Cylinder(new(0, Height - 0.07f, 0), 0.65f, 0.055f)
        .Paint(Palette.White).Cylinder(new(0, Height - 0.03f, 0), 0.62f, 0.03f, 0.015f);

    /// <summary>
    /// The profile runs from the hem at 0.44 up and inward to a flat top of radius 0.62. The
    /// checked square on it is 0.84 wide, so its corners reach 0.594 and stay on the flat part. The
    /// ring in the trim colour covers the hem.
    /// </summary>
    static void Cloth(Shape shape, Theme theme) => shape
        .Paint(Palette.DarkWood).Cone(default, 0.34f, 0.28f, 0.06f).Cylinder(new(0, 0.05f, 0), 0.09f, 0.6f, 0)
        .Paint(theme.Main.Shade(0.88f), theme.Main, 0.42f, 0.7f)
        .Lathe(default, 0.02f, (0.7f, 0.44f), (0.66f, Height - 0.05f), (0.62f, Height - 0.005f), (0, Height - 0.005f))
        .Paint(theme.Trim).Ring(new(0, 0.46f, 0), 0.695f, 0.025f)
        .At(new(0, Height - 0.012f, 0), cloth => Gingham(cloth, theme));

    /// <summary>Pale stripes both ways, and the full colour where they cross.</summary>
    static void Gingham(Shape shape, Theme theme)
    {
        const float Width = 0.84f;
        // Seven checks of 0.12 make the width. An odd number lets the pattern begin and end with
        // the trim colour on both sides.
        const float Check = Width / 7;
        // Two checks from stripe to stripe: three centred stripes lie at -0.24, 0 and 0.24, with a
        // gap of one check between.
        Vector3 alongX = new(2 * Check, 0, 0), alongZ = new(0, 0, 2 * Check);
        // The three layers are 12, 15 and 18 mm thick from the same base, so stripes show above
        // the ground and full squares above the stripes. At equal thickness they would fight for
        // the same surface.
        shape.Paint(theme.Trim).Box(default, new(Width, 0.012f, Width), 0.005f)
            .Paint(Color.Mix(theme.Trim, theme.Main, 0.45f))
            .Row(3, alongX, stripe => stripe.Box(default, new(Check, 0.015f, Width), 0))
            .Row(3, alongZ, stripe => stripe.Box(default, new(Width, 0.015f, Check), 0))
            .Paint(theme.Main).Row(3, alongX, row => row.Row(3, alongZ, check => check.Box(default, new(Check, 0.018f, Check), 0)));
    }

    /// <summary>Boards on trestles, with a runner across them.</summary>
    static void Garden(Shape shape, Theme theme) => shape
        .Paint(Palette.DarkWood).Row(2, new(0, 0, 0.9f), trestle => trestle
            .Mirrored(leg => leg.Capsule(new(0.48f, 0.04f, 0), new(-0.4f, Height - 0.12f, 0), 0.05f)))
        .Paint(Palette.Wood).Row(5, new(0, 0, 0.245f), board => board.Box(new(0, Height - 0.09f, 0), new(1.22f, 0.08f, 0.23f), 0.02f))
        .Paint(theme.Trim).Box(new(0, Height - 0.2f, 0), new(0.56f, 0.195f, 1.24f), 0.01f)
        .Paint(theme.Main).Row(2, new(0.38f, 0, 0), stripe => stripe.Box(new(0, Height - 0.2f, 0), new(0.08f, 0.2f, 1.25f), 0));

    /// <summary>
    /// The icing's ring tops out at 0.59 + 0.18 = 0.77, 2 cm above Height, and the sprinkles lie
    /// near that crest. The white plate, of radius 0.43, closes the hole of radius 0.33 and gives a
    /// flat place that ends at Height.
    /// </summary>
    static void Doughnut(Shape shape, Theme theme) => shape
        .Paint(Palette.Gold).Cone(default, 0.36f, 0.26f, 0.07f)
        .Paint(Palette.White).Cylinder(default, 0.1f, 0.5f, 0)
        .Paint(theme.Main).Row(3, new(0, 0.13f, 0), stripe => stripe.Ring(new(0, 0.26f, 0), 0.09f, 0.03f))
        .Paint(Sponge).Ring(new(0, Height - 0.2f, 0), 0.52f, 0.19f)
        .Paint(Icing).Ring(new(0, Height - 0.16f, 0), 0.51f, 0.18f)
        .Sprinkles(new(0, Height + 0.015f, 0), 0.47f, 0.57f, 20)
        .Paint(Palette.White).Cylinder(new(0, Height - 0.06f, 0), 0.43f, 0.06f, 0.02f);

    /// <summary>
    /// Each slab is smaller than the one below and starts inside it: navy ends at 0.72, white runs
    /// from 0.7 to 0.745, glass from 0.74 to Height. The navy shows as an edge of 3 cm.
    /// </summary>
    static void Modern(Shape shape, Theme theme) => shape
        .Paint(Palette.White).Lathe(default, 0.03f, (0.42f, 0), (0.38f, 0.04f), (0.09f, 0.16f), (0.07f, 0.48f), (0.3f, Height - 0.1f))
        .Paint(Palette.Navy).Prism(new(0, Height - 0.11f, 0), 0.08f, 0.03f, Outline.Rounded(1.26f, 1.26f, 0.34f))
        .Paint(Palette.White).Prism(new(0, Height - 0.05f, 0), 0.045f, 0.02f, Outline.Rounded(1.2f, 1.2f, 0.32f))
        .Paint(Palette.Glass).Prism(new(0, Height - 0.01f, 0), 0.01f, 0, Outline.Rounded(0.9f, 0.9f, 0.22f));

    /// <summary>Eight-sided, on a barrel.</summary>
    static void Tavern(Shape shape, Theme theme) => shape
        .Barrel(default, 0.42f, Height - 0.1f, Palette.Iron)
        .At(default, 22.5f, top => top
            .Paint(Palette.DarkWood).Prism(new(0, Height - 0.12f, 0), 0.11f, 0.03f, Outline.Circle(0.7f, 8))
            .Paint(Palette.Wood).Prism(new(0, Height - 0.02f, 0), 0.015f, 0, Outline.Circle(0.56f, 8))
            .Paint(theme.Main.Shade(0.8f)).Prism(new(0, Height - 0.01f, 0), 0.01f, 0, Outline.Star(8, 0.46f, 0.26f))
            .Paint(Copper).Around(8, nail => nail.Bead(new(0, Height - 0.01f, 0.62f), new(0.07f, 0.04f, 0.07f))));

    /// <summary>A flower of marble with a golden edge, on a carpet of its own.</summary>
    static void Royal(Shape shape, Theme theme) => shape
        .Paint(Palette.Gold).Cylinder(default, 1.32f, 0.015f, 0).Paint(theme.Main.Shade(0.8f)).Cylinder(default, 1.24f, 0.022f, 0)
        .Paint(Palette.Gold).Lathe(default, 0.02f, (0.36f, 0), (0.34f, 0.06f), (0.1f, 0.14f), (0.08f, 0.4f), (0.26f, Height - 0.08f))
        .Prism(new(0, Height - 0.11f, 0), 0.08f, 0.02f, Outline.Soft(0.14f, Outline.Star(8, 0.8f, 0.62f)))
        .Paint(Palette.White).Prism(new(0, Height - 0.045f, 0), 0.04f, 0.015f, Outline.Soft(0.13f, Outline.Star(8, 0.73f, 0.56f)))
        .Paint(Palette.Gold).Ring(new(0, Height - 0.01f, 0), 0.42f, 0.014f)
        .Paint(Palette.Sky).Around(8, gem => gem.Bead(new(0, Height, 0.56f), new(0.08f, 0.04f, 0.08f)));
}
