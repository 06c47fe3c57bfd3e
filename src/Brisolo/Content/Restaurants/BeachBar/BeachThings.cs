/*
 * Draws the movable things of the beach: torches, totems, crates, toys and shells. Each Prop wraps
 * a routine that builds its shape around its own origin, with y = 0 as the ground, and the theme
 * or Island decides where it stands. Surfboard, Head and Crate are building blocks that several
 * props share; Bamboo and BeachStyle use the first two as well, so a change of size there reaches
 * walls and gateway.
 */
namespace Brisolo.Content;

/// <summary>What stands and lies on the sand around the beach bar.</summary>
static class BeachThings
{
    static readonly Color WetSand = "#E8C383";

    /// <summary>
    /// The bowl spans 1.4 to 1.76 and the flame starts inside it. The two numbers in the flame's
    /// paint are the heights between which its colour changes, so they must move with the flame.
    /// </summary>
    internal static readonly Prop Torch = new(shape => shape
        .Paint(Bamboo.Cane).Cylinder(default, 0.06f, 1.5f, 0)
        .Paint(Bamboo.Knot).Row(3, new(0, 0.4f, 0), knot => knot.Cylinder(new(0, 0.7f, 0), 0.075f, 0.04f, 0))
        .Paint(Palette.DarkWood).Cone(new(0, 1.4f, 0), 0.07f, 0.19f, 0.36f)
        .Paint(Palette.Orange, Trimmings.Flame, 1.8f, 2.1f).Capsule(new(0, 1.86f, 0), new(0.03f, 2.2f, 0), 0.15f, 0.02f));

    /// <summary>
    /// The second head stands at 0.85, the height of a Head, and the hair at 1.68, sunk 0.02 into
    /// the top of the upper one.
    /// </summary>
    internal static readonly Prop Totem = new(shape => shape
        .At(default, low => Head(low, Palette.DarkWood, Palette.Teal)).At(new(0, 0.85f, 0), high => Head(high, Palette.Clay, Island.Hibiscus))
        .At(new(0, 1.68f, 0), hair => hair.Around(6, frond => Jungle.Frond(frond, Palette.Leaf, rise: 70, size: 0.36f))));

    /// <summary>
    /// Glasses and mouth are placed outside the scaled part, in the sign's own measures. Whoever
    /// changes the factor 3.8 must move them too, or they float or vanish inside the fruit.
    /// </summary>
    internal static readonly Prop PineappleSign = new(shape => shape
        .Paint(Palette.DarkWood).Cylinder(default, 0.55f, 0.16f)
        .Paint(Bamboo.Cane).Around(3, cane => cane.Cylinder(new(0, 0, 0.13f), 0.12f, 1.4f, 0))
        .Paint(Island.Hibiscus).Cylinder(new(0, 1.3f, 0), 0.5f, 0.12f)
        .At(new(0, 1.4f, 0), top => top.Scale(new(3.8f), Refreshments.Pineapple))
        .Paint(Palette.Iron).Mirrored(side => side.Ball(new(0.24f, 2.2f, 0.58f), new Vector3(0.44f, 0.32f, 0.2f)))
        .Tube(0.035f, 0.2f, new(-0.2f, 1.9f, 0.6f), new(0, 1.76f, 0.62f), new(0.2f, 1.9f, 0.6f)));

    /// <summary>
    /// The fruit stands at 0.45, slightly below the crate's rim at 0.52, so its feet are hidden.
    /// </summary>
    internal static readonly Prop Pineapples = new(shape => Crate(shape)
        .Row(3, new(0.36f, 0, 0), column => column.Row(2, new(0, 0, 0.34f), place => place.At(new(0, 0.45f, 0), Refreshments.Pineapple))));

    /// <summary>
    /// Six nuts in three columns 0.35 apart, with two green ones above them, 0.37 apart, that rest
    /// over the gaps between the columns.
    /// </summary>
    internal static readonly Prop Coconuts = new(shape => Crate(shape)
        .Paint(Palette.Patty).Row(3, new(0.35f, 0, 0), column => column.Row(2, new(0, 0, 0.33f), nut => nut.Ball(new(0, 0.6f, 0), 0.19f)))
        .Paint("#8FC04E").Row(2, new(0.37f, 0, 0), nut => nut.Ball(new(0, 0.83f, 0), 0.19f)));

    /// <summary>
    /// A board reaches 0.9 down from its middle, so at 0.6 the outer two are stuck 0.3 into the
    /// sand, and the middle one at 0.7 only 0.2. The outer boards lean 7 degrees, each to its own
    /// side.
    /// </summary>
    internal static readonly Prop Surfboards = new(shape =>
    {
        foreach ((int i, Color color) in new[] { Palette.Teal, Palette.Yellow, Island.Hibiscus }.Index())
            shape.Upright(new(0.62f * (i - 1), 0.6f + (0.1f * (i % 2)), 0), stood => stood.At(default, 7 * (i - 1), board => Surfboard(board, color)));
    });

    /// <summary>
    /// One corner tower is drawn at (0.4, 0.4) and repeated by quarter turns. The flagpole starts
    /// at 0.8, inside the roof that ends at 0.86.
    /// </summary>
    internal static readonly Prop SandCastle = new(shape => shape
        .Paint(WetSand).Box(default, new(0.8f, 0.3f, 0.8f)).Cone(default, 0.26f, 0.2f, 0.62f).Cone(new(0, 0.62f, 0), 0.24f, 0.02f, 0.24f)
        .Around(4, corner => corner.Cone(new(0.4f, 0, 0.4f), 0.2f, 0.15f, 0.46f))
        .Paint(Palette.White).Cylinder(new(0, 0.8f, 0), 0.015f, 0.34f, 0).Paint(Palette.Red).Box(new(0.12f, 0.98f, 0), new(0.22f, 0.15f, 0.02f), 0)
        .Paint(Palette.Blue).Cone(new(0.95f, 0, -0.1f), 0.12f, 0.17f, 0.26f));

    /// <summary>
    /// Three balls in one place, each a little longer along z than along x and turned 60 degrees
    /// from the last. Each sticks out at its two long ends, which gives six slices in three
    /// colours. The middle at 0.27 is half the height, so it rests on the ground.
    /// </summary>
    internal static readonly Prop Ball = new(shape =>
    {
        foreach ((int i, Color color) in new[] { Palette.Red, Palette.Yellow, Palette.Blue }.Index())
            shape.At(default, 60 * i, slice => slice.Paint(color).Ball(new(0, 0.27f, 0), new Vector3(0.5f, 0.54f, 0.56f)));
    });

    internal static readonly Prop Sunshade = new(shape => shape
        .Paint(Bamboo.Cane).Cylinder(default, 0.07f, 2.2f, 0)
        .Paint(Bamboo.Thatch.Shade(0.9f)).Prism(new(0, 1.85f, 0), 0.06f, 0, Outline.Star(16, 1.3f, 1.1f))
        .Paint(Bamboo.Thatch).Cone(new(0, 1.9f, 0), 1.15f, 0.5f, 0.35f, 0).Paint(Bamboo.Cane).Cone(new(0, 2.22f, 0), 0.62f, 0.05f, 0.4f, 0));

    /// <summary>
    /// The back turns about a hinge at the end of the seat: it is drawn flat, reaching towards -z
    /// from there, and the 42 degrees lift its far end.
    /// </summary>
    internal static readonly Prop Lounger = new(shape => shape
        .Paint(Palette.White).Box(new(0, 0.16f, 0.25f), new(0.7f, 0.08f, 1.1f))
        .Row(2, new(0, 0, 0.9f), legs => legs.Box(new(0, 0, 0.2f), new(0.66f, 0.18f, 0.07f)))
        .Paint(Palette.Teal).Box(new(0, 0.23f, 0.25f), new(0.58f, 0.06f, 1))
        .At(new(0, 0.2f, -0.28f), hinge => hinge.Turn(new(42, 0, 0), back => back
            .Paint(Palette.White).Box(new(0, 0, -0.33f), new(0.7f, 0.07f, 0.7f)).Paint(Palette.Teal).Box(new(0, 0.06f, -0.33f), new(0.58f, 0.06f, 0.6f)))));

    /// <summary>
    /// The second box stands behind the chest as its open lid. The gold bands are 0.01 higher and
    /// 0.03 deeper than the chest, so they stay visible on its faces.
    /// </summary>
    internal static readonly Prop Chest = new(shape => shape
        .Paint(Palette.DarkWood).Box(default, new(0.9f, 0.45f, 0.6f)).Box(new(0, 0.4f, -0.36f), new(0.9f, 0.55f, 0.16f), 0.06f)
        .Paint(Palette.Gold).Row(2, new(0.55f, 0, 0), band => band.Box(default, new(0.1f, 0.46f, 0.63f), 0))
        .Ball(new(0, 0.45f, 0), new Vector3(0.78f, 0.3f, 0.5f)));

    internal static readonly Prop SeaStar = new(shape => shape.Paint(Palette.Coral).Prism(default, 0.06f, 0.025f, Outline.Star(5, 0.22f, 0.09f)));

    internal static readonly Prop Conch = new(shape => shape
        .Paint(Palette.White).Capsule(new(0, 0.09f, 0), new(0, 0.04f, 0.24f), 0.1f, 0.02f)
        .Paint(Palette.Pink).Ball(new(0.06f, 0.08f, -0.02f), new Vector3(0.14f, 0.14f, 0.22f)));

    /// <summary>It lies along z.</summary>
    internal static void Surfboard(Shape shape, Color color) => shape
        .Paint(color).Ball(default, new Vector3(0.52f, 0.12f, 1.8f)).Paint(Palette.White).Ball(default, new Vector3(0.16f, 0.15f, 1.72f));

    /// <summary>A carved head that grins, 0.85 high.</summary>
    internal static void Head(Shape shape, Color wood, Color paint) => shape
        .Paint(wood).Box(default, new(0.66f, 0.85f, 0.56f), 0.12f).Paint(wood.Shade(0.8f)).Box(new(0, 0.36f, 0.29f), new(0.14f, 0.24f, 0.12f), 0.04f)
        .Paint(paint).Box(new(0, 0.69f, 0), new(0.7f, 0.1f, 0.62f)).Box(new(0, 0.09f, 0.27f), new(0.5f, 0.23f, 0.08f), 0.04f)
        .Paint(Palette.White).Row(4, new(0.1f, 0, 0), tooth => tooth.Box(new(0, 0.14f, 0.31f), new(0.085f, 0.13f, 0.03f), 0))
        .Mirrored(side => side
            .Paint(Palette.White).Ball(new(0.18f, 0.55f, 0.27f), new Vector3(0.2f, 0.2f, 0.08f)).Paint(Palette.Iron).Bead(new(0.17f, 0.55f, 0.31f), new(0.1f)));

    /// <summary>
    /// Returns the shape so that the contents can be chained on. They count on the height of 0.52
    /// used here.
    /// </summary>
    static Shape Crate(Shape shape) => shape.Planks(default, new(1.2f, 0.52f, 0.8f), boards: 3);
}
