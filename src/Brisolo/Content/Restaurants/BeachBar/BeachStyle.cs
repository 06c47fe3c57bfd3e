/*
 * Draws the furniture of the beach bar by overriding the parts of HouseStyle that differ here. The
 * isFine flag picks the better version of a table or chair, and heights are reckoned from the
 * shared Height and SeatHeight, so the pieces follow if those change. Colours come from Bamboo and
 * Island, and blossoms, pineapples and surfboards are borrowed from the classes that draw them.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Slices of fruit for tables, halves of coconuts to sit in, and counters of bamboo.</summary>
sealed class BeachStyle : HouseStyle
{
    public override (Color Frame, Color Cloth) Upholstery => (Bamboo.Cane, Island.Hibiscus);

    protected override Color Worktop => Palette.White;

    protected override (Color Ground, Color Pattern) Rug => ("#4FCFCB", Palette.White);

    public override void Table(Shape shape, bool isFine)
    {
        // The layers of the top end a few millimetres above one another: rind at Height - 0.02,
        // cream at - 0.014, flesh at - 0.008. Each is also narrower than the one below, which
        // leaves rings of rind and cream in view.
        shape.Paint(Bamboo.Cane).Around(3, leg => leg.Capsule(new(0, 0.04f, 0.36f), new(0, Height - 0.16f, -0.2f), 0.055f))
            .Paint(isFine ? Palette.DarkLeaf : Palette.Orange).Cylinder(new(0, Height - 0.14f, 0), 0.67f, 0.12f, 0.04f)
            .Paint(Palette.Cream).Cylinder(new(0, Height - 0.03f, 0), 0.6f, 0.016f, 0)
            .Paint(isFine ? "#FF5E6C" : "#FFBE4A").Cylinder(new(0, Height - 0.03f, 0), 0.53f, 0.022f, 0);
        // Fine tables get nine seeds, 40 degrees apart. The others get eight cuts: the long strip
        // crosses the whole slice, and the half strip, turned by 45 degrees, fills in between.
        if (isFine)
            shape.Paint(Palette.Iron).Around(9, seed => seed.Bead(new(0, Height - 0.008f, 0.36f), new(0.06f, 0.02f, 0.11f)));
        else
            shape.Paint(Palette.Cream).Around(4, skin => skin
                .Sheet(new(0, Height - 0.004f, 0), 0.03f, 1.08f).At(default, 45, next => next.Sheet(new(0, Height - 0.004f, 0.27f), 0.03f, 0.54f)));
    }

    public override void Chair(Shape shape, bool isFine)
    {
        // The pairs are radius and height, from the foot up to the rim and in to the centre. The
        // white disc ends 0.01 above the seat height and leaves a dark rim of 0.04.
        shape.Paint(Palette.DarkWood).Lathe(default, 0.02f, (0.14f, 0), (0.26f, 0.16f), (0.29f, SeatHeight - 0.02f), (0, SeatHeight - 0.02f))
            .Paint(Palette.White).Cylinder(new(0, SeatHeight - 0.03f, 0), 0.25f, 0.04f, 0.015f);
        // Without this back the seat is a plain stool. The red stripe is thicker than the yellow
        // board, 0.11 against 0.08, so it shows on both faces.
        if (isFine)
            shape.At(new(0, SeatHeight + 0.16f, -0.29f), back => back
                .Paint(Palette.Yellow).Ball(default, new Vector3(0.42f, 0.9f, 0.08f)).Paint(Island.Hibiscus).Ball(default, new Vector3(0.14f, 0.88f, 0.11f)));
    }

    protected override void Panel(Shape shape, float width, float height)
    {
        // Half of its own width as radius makes each cane touch the next, however Divide shares
        // out the panel.
        Divide(shape, width, 0.16f,
            (cane, i, own) => cane.Paint(Bamboo.Cane.Shade(1 - (0.08f * (i % 3)))).Prism(new(0, 0, -0.02f), height, 0, Outline.Circle(own / 2, 6)));
        Divide(shape.Paint(Palette.Teal).Box(new(0, 0.2f, 0), new(width, 0.1f, 0.14f), 0), width, 0.5f, (part, i, _) =>
            part.Upright(new(0, height - 0.25f, 0.06f), flower => Jungle.Blossom(flower, i % 2 == 0 ? Island.Hibiscus : Palette.White, 0.16f)));
    }

    /// <summary>
    /// Posts are drawn for one side and mirrored; the surfboard is drawn once and turned round, so
    /// that it can be seen from both directions.
    /// </summary>
    public override void Gateway(Shape shape) => shape
        .Mirrored(side => side
            .Paint(Bamboo.Cane).Cylinder(new(Post, 0, 0), 0.14f, 2.9f)
            .Paint(Bamboo.Knot).Row(4, new(0, 0.6f, 0), knot => knot.Ring(new(Post, 1.4f, 0), 0.14f, 0.025f))
            .At(new(Post, 3.05f, 0), top => top.Scale(new(1.6f), Refreshments.Pineapple)))
        .Paint(Bamboo.Thatch).Row(11, new(0.35f, 0, 0), tuft => tuft.Cone(new(0, 2.6f, 0), 0.3f, 0.12f, 0.48f, 0))
        .Around(2, side => side
            .Upright(new(0, 3.1f, 0.2f), board => board.At(default, 90, flat => flat.Scale(new(1.2f), surf => BeachThings.Surfboard(surf, Island.Hibiscus)))));
}
