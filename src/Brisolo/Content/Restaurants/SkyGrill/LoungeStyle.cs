/*
 * Draws the grill's furniture, panels and gateway in dark glass, gold and neon, as the HouseStyle
 * that SkyGrill puts in its Theme. Each override draws into the Shape it is given and keeps
 * nothing between calls. The flag isFine picks brighter colours and, for chairs, a higher back,
 * while the footprint stays the same.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Dark glass with lines of neon, and tubs of velvet.</summary>
sealed class LoungeStyle : HouseStyle
{
    static readonly Color Smoke = "#3A3660";
    static readonly Color Plush = "#E0509E";

    public override (Color Frame, Color Cloth) Upholstery => (Palette.Gold, Plush);

    protected override Color Worktop => "#F1ECFA";

    protected override (Color Ground, Color Pattern) Rug => ("#53429A", Palette.Gold);

    /// <summary>
    /// The dark disc has radius 0.6 on a glowing one of 0.66, so a lit rim of 0.06 shows round it.
    /// The star ends at Height - 0.004, just above the glass; on a plain table it has the glass's
    /// own colour.
    /// </summary>
    public override void Table(Shape shape, bool isFine) => shape
        .Paint(Palette.Gold).Lathe(default, 0.02f, (0.36f, 0), (0.07f, 0.12f), (0.07f, Height - 0.1f))
        .Glow(isFine ? RoofThings.Cyan : NightThings.Candle).Cylinder(new(0, Height - 0.09f, 0), 0.66f, 0.07f, 0.02f)
        .Paint(Smoke).Cylinder(new(0, Height - 0.03f, 0), 0.6f, 0.022f, 0)
        .Glow(isFine ? "#FFE9C4" : Smoke).Prism(new(0, Height - 0.01f, 0), 0.006f, 0, Outline.Star(4, 0.4f, 0.11f));

    /// <summary>
    /// The five ribs of the back start 0.05 below SeatHeight, inside the cushion, which ends 0.02
    /// above it, so no gap opens between them.
    /// </summary>
    public override void Chair(Shape shape, bool isFine) => shape
        .Paint(Palette.Gold).Cone(default, 0.2f, 0.05f, 0.08f, 0).Cylinder(default, 0.04f, 0.3f, 0)
        .Paint(isFine ? Plush : RoofThings.Violet).Cylinder(new(0, SeatHeight - 0.18f, 0), 0.27f, 0.2f, 0.07f)
        .Row(5, new(0.11f, 0, 0), rib => rib.Capsule(new(0, SeatHeight - 0.05f, -0.24f), new(0, SeatHeight + (isFine ? 0.36f : 0.2f), -0.28f), 0.065f));

    /// <summary>
    /// The term i * 3 % 5 runs 0, 3, 1, 4, 2 and repeats, so the bars are 0.16, 0.415, 0.245, 0.5
    /// and 0.33 high, uneven without any chance. The tallest ends at 0.74, whatever height the
    /// panel has.
    /// </summary>
    protected override void Panel(Shape shape, float width, float height) => Divide(
        shape.Paint(Smoke).Box(default, new(width, height, 0.06f), 0).Glow(RoofThings.Cyan).Box(new(0, 0.12f, 0), new(width, 0.05f, 0.09f), 0),
        width,
        0.2f,
        (bar, i, _) => bar.Glow(RoofThings.Violet, RoofThings.Magenta, 0.2f, 0.7f).Box(new(0, 0.24f, 0), new(0.1f, 0.16f + (0.085f * (i * 3 % 5)), 0.09f), 0));

    public override void Gateway(Shape shape)
    {
        // The bulbs are 0.46 deep in a post of 0.34, so one row shows on both faces. Both bows are
        // given 2.25, the top of the gold caps (2.15 + 0.1).
        shape.Mirrored(side => side
                .Paint(Smoke).Box(new(Post, 0, 0), new(0.32f, 2.2f, 0.34f)).Paint(Palette.Gold).Box(new(Post, 2.15f, 0), new(0.42f, 0.1f, 0.44f))
                .Glow(NightThings.Candle).Row(6, new(0, 0.32f, 0), bulb => bulb.Bead(new(Post, 1.15f, 0), new(0.13f, 0.13f, 0.46f))))
            .Glow(RoofThings.Magenta).Tube(0.07f, 0.1f, Bow(2.25f, 1.05f, 14)).Glow(RoofThings.Cyan).Tube(0.05f, 0.1f, Bow(2.25f, 0.7f, 14))
            .At(new(0, 3.7f, 0), top => RoofThings.NeonLine(top, Palette.Yellow, Outline.Star(5, 0.46f, 0.2f)));
    }
}
