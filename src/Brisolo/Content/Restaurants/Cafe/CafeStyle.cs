/*
 * Gives the café its furniture by overriding the members of HouseStyle: colours as properties, and
 * tables, chairs, counter panels and the gateway as methods that draw into the Shape they are
 * given. Tables and chairs are measured from shared heights, so they follow if those change. Where
 * a piece comes in a fine and a plain version, isFine swaps colours and, on the table, adds an
 * inlay.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Marble on cast iron, chairs of bent wood and cane, and panels with golden frames.</summary>
sealed class CafeStyle : HouseStyle
{
    static readonly Color Marble = "#FFF8EE";
    static readonly Color Iron = "#2F4F4B";
    static readonly Color BentWood = "#7A4A32";

    public override (Color Frame, Color Cloth) Upholstery => (BentWood, "#C4486A");

    protected override Color Worktop => Marble;

    protected override (Color Ground, Color Pattern) Rug => ("#4E8F7E", "#EBD3A0");

    public override void Table(Shape shape, bool isFine)
    {
        // The layers of the top end just above one another so that none is hidden: the rim at
        // Height - 0.015, the marble at Height - 0.008, the star at Height - 0.004 and the inner
        // disc exactly at Height.
        shape.Paint(Iron).Cylinder(new(0, 0.15f, 0), 0.05f, Height - 0.2f, 0)
            .Around(3, foot => foot.Tube(0.035f, 0.15f, new(0, 0.3f, 0), new(0, 0.2f, 0.28f), new(0, 0.03f, 0.38f)))
            .Paint(isFine ? Palette.Gold : BentWood).Cylinder(new(0, Height - 0.08f, 0), 0.65f, 0.065f, 0.02f)
            .Paint(Marble).Cylinder(new(0, Height - 0.03f, 0), 0.59f, 0.022f, 0);
        if (isFine)
            shape.Paint(Cafe.Wine).Prism(new(0, Height - 0.01f, 0), 0.006f, 0, Outline.Star(16, 0.47f, 0.41f))
                .Paint(Marble).Prism(new(0, Height - 0.01f, 0), 0.01f, 0, Outline.Circle(0.33f));
    }

    /// <summary>
    /// The cushion's paint is still in force for the oval of the back, so both change together with
    /// isFine. The cushion ends 0.02 above SeatHeight.
    /// </summary>
    public override void Chair(Shape shape, bool isFine) => shape
        .Paint(BentWood).Around(4, leg => leg.Capsule(new(0.19f, 0.02f, 0.19f), new(0.14f, SeatHeight - 0.06f, 0.14f), 0.028f))
        .Cylinder(new(0, SeatHeight - 0.09f, 0), 0.26f, 0.05f, 0)
        .Tube(0.032f, 0.2f, new(-0.18f, SeatHeight - 0.06f, -0.19f), new(-0.25f, SeatHeight + 0.5f, -0.27f),
            new(0.25f, SeatHeight + 0.5f, -0.27f), new(0.18f, SeatHeight - 0.06f, -0.19f))
        .Paint(isFine ? Cafe.Wine : Palette.LightWood).Cylinder(new(0, SeatHeight - 0.05f, 0), 0.23f, 0.07f)
        .Ball(new(0, SeatHeight + 0.29f, -0.25f), new Vector3(0.42f, 0.38f, 0.1f));

    /// <summary>
    /// Divide hands each part its own width. Gold and wine are each 0.02 deeper than the layer
    /// before, so they show on both faces, and the wine is inset by 0.04 all round. At height 1 the
    /// gold spans 0.16 to 0.88 and the wine 0.2 to 0.84.
    /// </summary>
    protected override void Panel(Shape shape, float width, float height) => Divide(
        shape.Paint(Cafe.BottleGreen).Box(default, new(width, height, 0.06f), 0),
        width,
        0.75f,
        (part, _, own) => part
            .Paint(Palette.Gold).Box(new(0, 0.16f, 0), new(own - 0.16f, height - 0.28f, 0.08f), 0)
            .Paint(Cafe.Wine).Box(new(0, 0.2f, 0), new(own - 0.24f, height - 0.36f, 0.1f), 0));

    public override void Gateway(Shape shape)
    {
        shape.Mirrored(side => side
                .Paint(Iron).Lathe(new(Post, 0, 0), 0.02f, (0.2f, 0), (0.17f, 0.8f), (0.08f, 1), (0.07f, 2.3f), (0.15f, 2.4f), (0, 2.45f))
                .Paint(Palette.Gold).Ring(new(Post, 0.85f, 0), 0.15f, 0.04f)
                .Paint(Iron).Tube(0.035f, 0.15f, new(Post, 2.1f, 0), new(Post + 0.45f, 2.1f, 0), new(Post + 0.45f, 2.4f, 0))
                .Paint("#FFF2B8").Ball(new(Post + 0.45f, 2.52f, 0), 0.19f))
            .Paint(Iron).Tube(0.06f, 0.1f, Bow(2.4f, 0.85f, 12)).Tube(0.04f, 0.1f, Bow(2.3f, 0.5f, 12));
        // Around turns about the middle of the gate, not about the leaf, so the second flower
        // lands behind the leaf at -x. This relies on the bow being the same on both sides.
        foreach ((int i, Vector3 place) in Bow(2.36f, 0.7f, 14).Index())
            shape.Paint(Palette.Leaf).Bead(place, new(0.36f))
                .Paint(i % 2 == 0 ? Palette.Red : Palette.Pink).Around(2, side => side.Bead(place + new Vector3(0, 0.08f, 0.14f), new(0.17f)));
        shape.At(new(0, 3.28f, 0), top => top.Scale(new(1.8f), Pastries.Coffee));
    }
}
