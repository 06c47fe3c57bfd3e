/*
 * Draws bar stools and gathers their looks in a LookBook. Many looks are chained from small parts:
 * Post gives foot, column and footrest, Pad the seat, Back a bent rail behind it. Each part sets
 * its own paint and returns the shape, so the next can follow. Seats and columns are measured from
 * Height, so a change there moves them together.
 */
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>The bar stool that goes with each look of a table.</summary>
static class Stools
{
    internal const float Height = 0.72f;

    /// <summary>
    /// The entries follow the order of Tables.Looks, Cushioned beside Cloth and Keg beside Tavern;
    /// keep the two in step.
    /// </summary>
    internal static LookBook Looks { get; } = new("Stool", [Plain], [Cushioned, Toadstool, Macaron], [HouseStyle.Or(Shell, Own), Keg, Royal]);

    internal static void Define() => Models.Add("BarStool", shape => shape.Post(Palette.Iron).Pad(Palette.Coral));

    static void Plain(Shape shape, Theme theme) => shape.Post(Palette.DarkSteel).Pad(theme.Accent);

    /// <summary>
    /// Turning by 45 degrees puts the legs on the diagonals. At a height of 0.28 a leg has leaned
    /// in to about 0.213 from the middle, so the ring of radius 0.21 runs through them.
    /// </summary>
    static void Cushioned(Shape shape, Theme theme) => shape
        .Paint(Palette.LightWood).At(default, 45, legs => legs.Around(4, leg => leg.Capsule(new(0, 0.03f, 0.26f), new(0, Height - 0.1f, 0.15f), 0.035f)))
        .Ring(new(0, 0.28f, 0), 0.21f, 0.022f).Pad(theme.Main);

    static void Toadstool(Shape shape, Theme theme) => shape
        .Paint(Palette.Leaf).Around(5, tuft => tuft.Bead(new(0, 0.03f, 0.17f), new(0.16f, 0.12f, 0.14f)))
        .Paint(Palette.Cream).Cone(default, 0.16f, 0.09f, Height - 0.12f)
        .Paint(theme.Main).Dome(new(0, Height - 0.15f, 0), 0.28f, 0.17f)
        .Paint(Palette.White).Around(5, spot => spot.Bead(new(0, Height - 0.035f, 0.18f), new(0.1f, 0.05f, 0.09f)));

    static void Macaron(Shape shape, Theme theme) => shape
        .Post(Palette.Gold).Pad(Icing)
        .Paint(Palette.White).Cylinder(new(0, Height - 0.14f, 0), 0.21f, 0.07f, 0.02f)
        .Paint(Icing).Cylinder(new(0, Height - 0.22f, 0), 0.23f, 0.1f, 0.04f);

    static void Shell(Shape shape, Theme theme) => shape.Post(Palette.White).Pad(Palette.Navy).Back(theme.Main);

    static void Own(Shape shape, HouseStyle style) => shape.Post(Palette.Gold).Pad(style.Upholstery.Cloth).Back(style.Upholstery.Frame);

    static void Keg(Shape shape, Theme theme) => shape.Barrel(default, 0.24f, Height - 0.08f, Copper).Pad(Palette.Clay);

    static void Royal(Shape shape, Theme theme) => shape.Post(Palette.Gold).Pad(Velvet).Back(Palette.Gold).Crown(new(0, Height + 0.22f, -0.24f), 0.18f);

    static Shape Post(this Shape shape, Color color) => shape
        .Paint(color).Cylinder(default, 0.2f, 0.04f, 0.01f).Cylinder(default, 0.04f, Height - 0.06f, 0).Ring(new(0, 0.26f, 0), 0.13f, 0.018f);

    /// <summary>
    /// Reaches from 0.64 to 0.74 and so swallows the top of the column, which ends at 0.66; no gap
    /// shows between them.
    /// </summary>
    static Shape Pad(this Shape shape, Color color) => shape.Paint(color).Cylinder(new(0, Height - 0.08f, 0), 0.23f, 0.1f, 0.04f);

    static Shape Back(this Shape shape, Color color) => shape
        .Paint(color).Tube(0.05f, 0.16f, new(-0.22f, Height - 0.04f, 0), new(-0.22f, Height + 0.2f, -0.24f),
            new(0.22f, Height + 0.2f, -0.24f), new(0.22f, Height - 0.04f, 0));
}
