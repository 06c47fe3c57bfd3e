/*
 * Draws a taco stop as a Miniature, with Store for the building and Desert for the land round it.
 * Store sets Taco on the roof, while Desert scatters Mesa and Cactus through Each, which varies
 * turn and size by index. The third mesa, for example, is turned by 94 degrees and drawn at 0.76
 * of its size.
 */
namespace Brisolo.Content;

/// <summary>The clay taco stop among cactuses and red table mountains.</summary>
static class TacoStop
{
    static readonly Color Adobe = "#FFEBD0";

    internal static Miniature Toy { get; } = new("#F2BE72", "#DE9355", Store, Desert);

    /// <summary>
    /// The awnings are placed by hand to cover windows that Walls works out: a width of 5 gives
    /// panes 1.4 wide centred at 1.5. Another width moves the windows but not the awnings.
    /// </summary>
    static void Store(Shape shape) => shape
        .Walls(Adobe, Palette.Teal, new(5, 2.2f, 3.4f))
        .Paint(Adobe).Box(new(0, 2, 0.8f), new(2.6f, 0.65f, 0.4f), 0.18f)
        .Paint(Palette.Clay).Box(new(0, 2.15f, -0.8f), new(4.5f, 0.1f, 2.7f))
        .Paint(Palette.DarkWood).Row(6, new(0.85f, 0, 0), beam => beam.Capsule(new(0, 1.95f, 0.8f), new(0, 1.95f, 1.35f), 0.1f))
        .Mirrored(side => side.Awning(new(1.55f, 1.7f, 1), 1.7f, 0.6f, Palette.Pink))
        .At(new(0, 2.3f, -0.8f), Taco);

    /// <summary>
    /// A shell is the upper half of a circle. The limit of -0.01 instead of 0 keeps points on the
    /// flat edge that rounding puts just below zero.
    /// </summary>
    static void Taco(Shape shape) => shape
        .Paint("#FFC94D").Row(2, new(0, 0, 0.6f), shell => shell.Upright(new(0, 0, -0.08f), half => half
            .Prism(default, 0.16f, 0.05f, [.. Outline.Circle(1.6f, 28).Where(static point => point.Z > -0.01f)])))
        .At(new(0, 0.1f, 0), filling =>
        {
            Color[] colors = [Palette.Leaf, Palette.Red, Palette.Leaf, Palette.Patty];
            // Eleven balls run from 0.15 to 2.99 radians, which leaves the same gap at both ends
            // of the half circle. They lie 0.43 apart with a radius of 0.34, so they overlap into
            // one filling.
            for (int i = 0; i < 11; i++)
                filling.Paint(colors[i % colors.Length]).Ball(1.5f * new Vector3(MathF.Cos(0.15f + (0.284f * i)), MathF.Sin(0.15f + (0.284f * i)), 0), 0.34f);
        });

    static void Desert(Shape shape) => shape
        .Each(Mesa, (3.8f, -3.4f), (-3.9f, -3.2f), (0, -5))
        .Each(Cactus, (4.4f, 1.6f), (-5.4f, 1), (6.2f, 0), (2.6f, 4.4f), (-4.6f, 4))
        .Props("Rock", 1.8f, (5, 3.6f), (-3.6f, 0.4f), (-6, 2.6f))
        .Terrace(new(-2.9f, 0, 2.9f), Palette.Teal);

    /// <summary>
    /// Each layer starts slightly below the top of the one beneath, at 1 on a base 1.1 high for
    /// example, so no gap opens between them.
    /// </summary>
    static void Mesa(Shape shape) => shape
        .Paint("#D9804F").Cone(default, 2.2f, 1.5f, 1.1f, 0.1f)
        .Paint("#C4603F").Cone(new(0, 1, 0), 1.4f, 1.3f, 1.1f, 0.08f)
        .Paint("#EBA36A").Cone(new(0, 2, 0), 1.34f, 1.28f, 0.4f, 0.08f)
        .Paint("#CF6E45").Cone(new(0, 2.35f, 0), 1.26f, 1.15f, 1.1f, 0.16f);

    /// <summary>
    /// The balls have the radius of the arms, 0.19, and round off the ends of the tubes.
    /// </summary>
    static void Cactus(Shape shape) => shape
        .Paint("#4FA866").Capsule(default, new(0, 1.9f, 0), 0.3f)
        .Tube(0.19f, 0.25f, new(0, 0.8f, 0), new(0.68f, 0.8f, 0), new(0.68f, 1.5f, 0)).Ball(new(0.68f, 1.5f, 0), 0.19f)
        .Tube(0.19f, 0.25f, new(0, 1.1f, 0), new(-0.68f, 1.1f, 0), new(-0.68f, 1.75f, 0)).Ball(new(-0.68f, 1.75f, 0), 0.19f)
        .Paint(Palette.Pink).Ball(new(0, 2.22f, 0), 0.13f);
}
