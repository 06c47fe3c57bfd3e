/*
 * Draws the furniture, wall panels and gateway of the noodle house by overriding what HouseStyle
 * leaves to each style. The methods add to the shape they are given and measure from the shared
 * heights Height and SeatHeight, so tables and stools keep fitting what is set on them. isFine
 * picks the richer version, which changes colours and, for tables, adds a ring of inlays.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Round tables of lacquer, stools of porcelain, and red panels with golden coins.</summary>
sealed class NoodleStyle : HouseStyle
{
    static readonly Color Cobalt = "#3F6FC8";

    public override (Color Frame, Color Cloth) Upholstery => (Cobalt, Palette.White);

    protected override Color Worktop => "#BFE6D2";

    protected override (Color Ground, Color Pattern) Rug => ("#2F8F7E", "#F0CB78");

    public override void Table(Shape shape, bool isFine)
    {
        // The layers are nested by height: lacquer ends at Height - 0.02, the ring at Height -
        // 0.01 and the cream plate exactly at Height. The radii 0.46 and 0.41 leave 0.05 of the
        // ring in view.
        shape.Paint(Lanterns.Timber).Around(4, leg => leg.Tube(0.05f, 0.2f, new(0.28f, 0.03f, 0.28f), new(0.38f, 0.4f, 0.38f), new(0.3f, Height - 0.1f, 0.3f)))
            .Paint(Lanterns.Lacquer).Cylinder(new(0, Height - 0.13f, 0), 0.67f, 0.11f)
            .Paint(isFine ? Palette.Gold : Lanterns.Timber).Cylinder(new(0, Height - 0.03f, 0), 0.46f, 0.02f, 0)
            .Paint(Palette.Cream).Cylinder(new(0, Height - 0.03f, 0), 0.41f, 0.03f, 0);
        // The inlays lie at Height - 0.015, just above the lacquer, and at radius 0.56, between
        // the ring and the table's edge at 0.67.
        if (isFine)
            shape.Paint(Palette.Gold).Around(12, spot => spot.At(new(0, Height - 0.015f, 0.56f), 45, diamond => diamond.Sheet(default, 0.07f, 0.07f)));
    }

    /// <summary>
    /// The profile closes at the top but stays open at the foot, where the floor hides it. The
    /// cushion starts inside the body and ends 0.02 above SeatHeight.
    /// </summary>
    public override void Chair(Shape shape, bool isFine) => shape
        .Paint(isFine ? Palette.White : Lanterns.Jade)
        .Lathe(default, 0.02f, (0.18f, 0), (0.27f, 0.15f), (0.27f, 0.3f), (0.2f, SeatHeight - 0.01f), (0, SeatHeight - 0.01f))
        .Paint(isFine ? Cobalt : Palette.Gold).Around(7, spot => spot.Bead(new(0, 0.24f, 0.255f), new(0.14f, 0.16f, 0.06f)))
        .Paint(isFine ? Cobalt : Palette.Cream).Cylinder(new(0, SeatHeight - 0.03f, 0), 0.21f, 0.05f, 0.02f);

    /// <summary>
    /// The frame is drawn first, while the arguments are evaluated, and Divide then fills it part
    /// by part, with own as the width of each part.
    /// </summary>
    protected override void Panel(Shape shape, float width, float height) => Divide(
        shape.Paint(Lanterns.Timber).Box(default, new(width, height, 0.06f), 0),
        width,
        0.62f,
        (part, _, own) =>
        {
            // At 0.09 against the frame's 0.06 the red panel stands out on both faces, and 0.04 of
            // timber shows at either side.
            part.Paint(Lanterns.Lacquer).Box(new(0, 0.1f, 0), new(own - 0.08f, height - 0.16f, 0.09f), 0);
            // The inner Badge runs first and lays the golden disc. The outer one adds a four-sided
            // patch, slightly further out, as the hole of the coin.
            Badge(Badge(part, Palette.Gold, height / 2, 0.055f, Outline.Circle(0.18f, 14)), Lanterns.Lacquer, height / 2, 0.06f, Outline.Circle(0.09f, 4));
        });

    /// <summary>
    /// The post is drawn in the argument for Paper, so it comes before its lantern. That hangs at
    /// Post + 0.48, still under the beam, which reaches 0.55 past each post. The lit panes are 0.25
    /// deep and the beam 0.22, so they show on both sides.
    /// </summary>
    public override void Gateway(Shape shape) => shape
        .Mirrored(side => Lanterns.Paper(
            side.Paint(Palette.Stone).Box(new(Post, 0, 0), new(0.4f, 0.35f, 0.44f)).Paint(Lanterns.Lacquer).Cylinder(new(Post, 0, 0), 0.14f, 2.9f)
                .Paint(Palette.Gold).Ring(new(Post, 2.3f, 0), 0.14f, 0.04f).Capsule(new(2.1f, 2.98f, 0), new(2.35f, 3.25f, 0), 0.08f, 0.03f),
            new(Post + 0.48f, 2.45f, 0),
            0.26f,
            Lanterns.RedPaper))
        .Paint(Lanterns.Lacquer).Box(new(0, 2.68f, 0), new((2 * Post) + 1.1f, 0.24f, 0.22f))
        .Glow(NightThings.Candle).Row(9, new(0.34f, 0, 0), pane => pane.Box(new(0, 2.73f, 0), new(0.2f, 0.13f, 0.25f), 0))
        .Paint(Lanterns.Jade).Row(15, new(0.29f, 0, 0), rib => rib.Tube(0.13f, 0.05f, new(0, 2.98f, -0.3f), new(0, 3.2f, 0), new(0, 2.98f, 0.3f)))
        .Glow(Palette.Gold).Capsule(new(-2, 3.33f, 0), new(2, 3.33f, 0), 0.07f).Ball(new(0, 3.5f, 0), 0.16f);
}
