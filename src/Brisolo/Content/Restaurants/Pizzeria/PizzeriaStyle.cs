/*
 * Gives the pizzeria's furniture, panels and gateway their look by overriding HouseStyle. Table
 * and Chair draw a single piece, with isFine choosing the colour, while Panel and Gateway hand a
 * width to Divide and draw one repeated part in a callback. Sizes hang on inherited or imported
 * measures such as Height, SeatHeight and Post, so the pieces follow when those change.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Chequered cloths, chairs with seats of straw, and plaster with arches of brick.</summary>
sealed class PizzeriaStyle : HouseStyle
{
    static readonly Color Straw = "#EFCF82";

    public override (Color Frame, Color Cloth) Upholstery => (Pizzeria.Basil, Straw);

    protected override Color Worktop => "#F6EEDD";

    protected override (Color Ground, Color Pattern) Rug => ("#EBD9AE", Pizzeria.Basil);

    public override void Table(Shape shape, bool isFine)
    {
        // Must be odd, and the rows of four below are (7 + 1) / 2: four checks with gaps between
        // them span all seven, 1.155 in total.
        const int Checks = 7;
        const float Check = 0.165f;
        Color dye = isFine ? Pizzeria.Tomato : Pizzeria.Basil;
        // The chequers come from three layers. White cloth ends at Height - 0.01, paler bands in
        // both directions at Height - 0.005, and full dye lies at Height where bands cross. Of 49
        // checks 16 are dark, 24 pale and 9 white.
        shape.Paint(Palette.DarkWood).Around(4, leg => leg.Box(new(0.45f, 0, 0.45f), new(0.09f, Height - 0.1f, 0.09f), 0))
            .Paint(Palette.White).Box(new(0, Height - 0.2f, 0), new(Checks * Check, 0.19f, Checks * Check), 0)
            .Paint(Color.Mix(dye, Palette.White, 0.45f)).At(default, Bands).At(default, 90, Bands)
            .Paint(dye).Row(4, new(2 * Check, 0, 0), row => row.Row(4, new(0, 0, 2 * Check), check => check.Sheet(new(0, Height, 0), Check, Check)));

        // Slightly wider and longer than the checks, so the bands also show on the cloth's hanging
        // sides.
        static void Bands(Shape cloth) =>
            cloth.Row(4, new(2 * Check, 0, 0), band => band.Box(new(0, Height - 0.2f, 0), new(Check + 0.004f, 0.195f, (Checks * Check) + 0.01f), 0));
    }

    /// <summary>
    /// The rear legs run 0.54 above the seat and so carry the two slats of the back.
    /// </summary>
    public override void Chair(Shape shape, bool isFine) => shape
        .Paint(isFine ? Pizzeria.Basil : Palette.DarkWood)
        .Mirrored(side => side
            .Box(new(0.2f, 0, 0.19f), new(0.06f, SeatHeight, 0.06f), 0).Box(new(0.2f, 0, -0.21f), new(0.07f, SeatHeight + 0.54f, 0.07f), 0.02f))
        .Row(2, new(0, 0.19f, 0), slat => slat.Box(new(0, SeatHeight + 0.26f, -0.21f), new(0.4f, 0.11f, 0.04f), 0))
        .Paint(Straw).Box(new(0, SeatHeight - 0.07f, 0), new(0.46f, 0.09f, 0.44f), 0.04f);

    /// <summary>
    /// The green arch is 0.4 wide within a brick one of 0.58, which leaves 0.09 of brick on either
    /// side and 0.1 above.
    /// </summary>
    protected override void Panel(Shape shape, float width, float height) => Divide(
        shape.Paint("#FFD98F").Box(default, new(width, height, 0.06f), 0),
        width,
        0.75f,
        (part, _, _) =>
            Badge(Badge(part, Palette.Brick, 0, 0.05f, Trimmings.Arch(0.58f, height - 0.12f)), Pizzeria.Basil, 0, 0.06f, Trimmings.Arch(0.4f, height - 0.22f)));

    /// <summary>A pergola full of grapes.</summary>
    public override void Gateway(Shape shape) => Divide(
        shape.Mirrored(side => side.Bricks(new(Post, 0, 0), new(0.4f, 1.2f, 0.44f)).Paint(Palette.Cream).Cylinder(new(Post, 1.2f, 0), 0.12f, 1.5f))
            .Paint(Palette.DarkWood).Box(new(0, 2.68f, 0), new((2 * Post) + 0.8f, 0.14f, 0.16f)),
        (2 * Post) + 0.6f,
        0.46f,
        (part, i, _) =>
        {
            // Even and odd parts differ in leaf colour and lean to opposite sides, which breaks up
            // the row.
            part.Paint(Palette.Wood).Box(new(0, 2.8f, 0), new(0.09f, 0.09f, 0.9f), 0)
                .Paint(i % 2 == 0 ? Palette.Leaf : Palette.DarkLeaf).Ball(new(0.1f, 2.95f, i % 2 == 0 ? 0.1f : -0.1f), new Vector3(0.58f, 0.34f, 0.5f));
            // Every second part bears grapes, in layers of four, three and one that narrow
            // downwards.
            if (i % 2 == 1)
                part.Paint("#8A55C0").Around(4, grape => grape.Bead(new(0, 2.58f, 0.08f), new(0.16f)))
                    .Around(3, grape => grape.Bead(new(0, 2.46f, 0.05f), new(0.15f))).Bead(new(0, 2.35f, 0), new(0.14f));
        });
}
