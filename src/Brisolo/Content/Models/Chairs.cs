/*
 * Draws the chairs and gathers them in Looks, whose three lists hold one plain chair and then two
 * groups of three. A table and its chair are matched by place in these lists, so their order
 * matters. Every drawing method takes the shape and a theme, even where it uses fixed colours
 * only. Backs are at negative z, and most heights are offsets from SeatHeight, with the seats
 * ending 0.02 to 0.05 above it; Armchair alone uses fixed heights for its parts.
 */
using static Brisolo.Content.Tables;
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>The chair that goes with each look of a table. Whoever sits on it looks forward.</summary>
static class Chairs
{
    /// <summary>
    /// The first entry of the second and third lists goes through HouseStyle.Or, which pairs the
    /// usual chair with one that a style draws itself; isFine tells the style which of the two
    /// lists is meant.
    /// </summary>
    internal static LookBook Looks { get; } = new(
        "Chair",
        [Plain],
        [HouseStyle.Or(Cushioned, static (shape, style) => style.Chair(shape, isFine: false)), Toadstool, Macaron],
        [HouseStyle.Or(Shell, static (shape, style) => style.Chair(shape, isFine: true)), Armchair, Throne]);

    /// <summary>
    /// Forward is positive z, so the back stands at z = -0.2. It gets no Paint and keeps the accent
    /// colour of the seat.
    /// </summary>
    static void Plain(Shape shape, Theme theme) => shape
        .Legs(theme.Accent.Shade(0.85f))
        .Paint(theme.Accent).Box(new(0, SeatHeight - 0.06f, 0), new(0.48f, 0.08f, 0.46f), 0.035f)
        .Box(new(0, SeatHeight, -0.2f), new(0.46f, 0.46f, 0.07f), 0.035f);

    static void Cushioned(Shape shape, Theme theme) => shape
        .Legs(Palette.LightWood.Shade(0.85f))
        .Paint(Palette.LightWood).Box(new(0, SeatHeight - 0.1f, 0), new(0.5f, 0.06f, 0.48f), 0.02f)
        .Mirrored(side => side.Box(new(0.21f, SeatHeight - 0.08f, -0.21f), new(0.06f, 0.6f, 0.06f), 0.02f))
        .Box(new(0, SeatHeight + 0.36f, -0.21f), new(0.5f, 0.16f, 0.07f), 0.03f)
        .Box(new(0, SeatHeight + 0.14f, -0.21f), new(0.42f, 0.08f, 0.05f), 0.02f)
        .Paint(theme.Main).Box(new(0, SeatHeight - 0.05f, 0.01f), new(0.46f, 0.1f, 0.42f), 0.045f);

    /// <summary>
    /// Around sets five copies at 72 degrees from each other, for the tufts at the foot as for the
    /// spots on the cap; a sixth spot sits on the crown.
    /// </summary>
    static void Toadstool(Shape shape, Theme theme) => shape
        .Paint(Palette.Leaf).Around(5, tuft => tuft.Bead(new(0, 0.03f, 0.17f), new(0.16f, 0.12f, 0.14f)))
        .Paint(Palette.Cream).Cone(default, 0.17f, 0.12f, SeatHeight - 0.12f)
        .Paint(theme.Main).Dome(new(0, SeatHeight - 0.15f, 0), 0.31f, 0.18f)
        .Paint(Palette.White).Around(5, spot => spot.Bead(new(0, SeatHeight - 0.02f, 0.2f), new(0.11f, 0.05f, 0.1f)))
        .Bead(new(0, SeatHeight + 0.025f, 0), new(0.12f, 0.03f, 0.12f));

    /// <summary>
    /// The two halves shift 0.075 down and up from the middle, which leaves a gap from SeatHeight -
    /// 0.13 to SeatHeight - 0.09. The white filling runs from -0.15 to -0.07, so it closes the gap
    /// and reaches into both halves.
    /// </summary>
    static void Macaron(Shape shape, Theme theme) => shape
        .Paint(Palette.Gold).Cone(default, 0.2f, 0.06f, 0.1f, 0.01f).Cylinder(default, 0.04f, 0.24f, 0)
        .Capsule(new(0, SeatHeight - 0.1f, -0.22f), new(0, SeatHeight + 0.15f, -0.26f), 0.03f)
        .Paint(Palette.Mint).Row(2, new(0, 0.15f, 0), half => half.Cylinder(new(0, SeatHeight - 0.165f, 0), 0.27f, 0.11f, 0.05f))
        .Paint(Palette.White).Cylinder(new(0, SeatHeight - 0.15f, 0), 0.25f, 0.08f, 0.02f)
        .Upright(new(0, SeatHeight + 0.34f, -0.3f), back => back
            .Paint(Icing).Prism(default, 0.09f, 0.03f, Outline.Heart(0.58f)).Paint(Palette.White).Prism(new(0, -0.01f, 0), 0.11f, 0.01f, Outline.Heart(0.26f)));

    /// <summary>
    /// The profile lists radius and height from the ground up: a foot of 0.22, a stem of 0.05, then
    /// a bowl of 0.27 that closes at radius 0 under the cushion. The tube bends round the back and
    /// stays open in front.
    /// </summary>
    static void Shell(Shape shape, Theme theme) => shape
        .Paint(Palette.White)
        .Lathe(default, 0.02f, (0.22f, 0), (0.05f, 0.08f), (0.05f, 0.24f), (0.27f, SeatHeight - 0.07f), (0.27f, SeatHeight - 0.03f), (0, SeatHeight - 0.03f))
        .Paint(theme.Main).Cylinder(new(0, SeatHeight - 0.05f, 0), 0.24f, 0.07f, 0.03f)
        .Tube(0.085f, 0.2f, new(-0.27f, SeatHeight + 0.16f, 0.08f), new(-0.27f, SeatHeight + 0.27f, -0.26f),
            new(0.27f, SeatHeight + 0.27f, -0.26f), new(0.27f, SeatHeight + 0.16f, 0.08f))
        .Paint(Palette.White).Box(new(0, SeatHeight - 0.08f, -0.25f), new(0.18f, 0.32f, 0.05f), 0.02f);

    /// <summary>
    /// The cushion ends at 0.32 + 0.13 = 0.45 whatever SeatHeight is, so a change of that constant
    /// has to be carried over here by hand.
    /// </summary>
    static void Armchair(Shape shape, Theme theme) => shape
        .Legs(Palette.Patty, height: 0.16f)
        .Paint(Palette.DarkWood, Palette.Clay, 0.1f, 1).Box(new(0, 0.14f, 0), new(0.56f, 0.2f, 0.52f), 0.05f)
        .Box(new(0, 0.2f, -0.22f), new(0.56f, 0.66f, 0.14f), 0.07f)
        .Mirrored(side => side
            .Box(new(0.27f, 0.2f, -0.02f), new(0.1f, 0.36f, 0.46f), 0.045f).Capsule(new(0.28f, 0.56f, -0.16f), new(0.28f, 0.56f, 0.16f), 0.075f))
        .Paint(theme.Wall).Box(new(0, 0.32f, 0.03f), new(0.44f, 0.13f, 0.42f), 0.055f);

    /// <summary>
    /// Legs leaves its gold set, so the seat frame and the armrests need no Paint. In the back, the
    /// velvet is thicker than the gold arch and starts 0.02 behind it, so it shows on both sides,
    /// with a golden rim left around it.
    /// </summary>
    static void Throne(Shape shape, Theme theme) => shape
        .Legs(Palette.Gold).Box(new(0, SeatHeight - 0.14f, 0), new(0.54f, 0.08f, 0.5f), 0.03f)
        .Mirrored(side => side
            .Tube(0.03f, 0.08f, new(0.26f, SeatHeight + 0.2f, -0.22f), new(0.26f, SeatHeight + 0.2f, 0.16f), new(0.26f, SeatHeight - 0.08f, 0.18f)))
        .Paint(Velvet).Box(new(0, SeatHeight - 0.08f, 0.01f), new(0.46f, 0.11f, 0.44f), 0.05f)
        .Upright(new(0, SeatHeight - 0.08f, -0.27f), back => back
            .Paint(Palette.Gold).Prism(default, 0.06f, 0.02f, Arch(0.54f, 0.72f))
            .Paint(Velvet).Prism(new(0, -0.02f, 0.08f), 0.11f, 0.02f, Arch(0.41f, 0.57f)))
        .Crown(new(0, SeatHeight + 0.62f, -0.24f), 0.2f);

    /// <summary>
    /// Four legs at x = -0.18 and 0.18, z = -0.17 and 0.17. The default height ends inside or just
    /// above the underside of the seats that use it, and being a default it needs SeatHeight to be
    /// a constant. The colour stays set for whatever the caller draws next.
    /// </summary>
    static Shape Legs(this Shape shape, Color color, float height = SeatHeight - 0.05f) => shape
        .Paint(color).Row(2, new(0.36f, 0, 0), side => side.Row(2, new(0, 0, 0.34f), leg => leg.Box(default, new(0.06f, height, 0.06f), 0.015f)));
}
