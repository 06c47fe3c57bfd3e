/*
 * Builds the seven grills offered through Looks. A look starts with a stand, or in GiantBurger
 * with the layers of the burger itself, adds the hot plate and then its own decoration. All of
 * them call Plate, which brings the moving patties and turner, while oven, sauces and fan are used
 * only by some. Colours carry over from one solid to the next, so a solid moved within a chain may
 * change its colour.
 */
using static Brisolo.Content.Cabinets;
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>The machines that make burgers. What all of them have is in Grills.Parts.cs.</summary>
static partial class Grills
{
    /// <summary>
    /// Middle of the hot plate, and of the hoods and chimney above it. The patty rows in Plate use
    /// fixed numbers around this value, so they must be changed with it.
    /// </summary>
    const float PlateX = -0.4f;

    /// <summary>
    /// The looks stand in the same order as their counterparts in Fountains, giant by giant and
    /// royal by royal.
    /// </summary>
    internal static LookBook Looks { get; } = new("Grill", [Plain], [Diner, Garden, GiantBurger], [Modern, BrickOven, Royal]);

    static void Plain(Shape shape, Theme theme) => shape
        .Cabinet(Palette.White, trim: theme.Main, board: Palette.Wood, width: 2.1f)
        .Oven(theme.Main).Plate(Palette.DarkWood).Sauces();

    /// <summary>
    /// The coloured band is a second lathe around the hood's rim: radius 0.515 against 0.5, and
    /// from 0.015 to 0.065 within a rim 0.08 high.
    /// </summary>
    static void Diner(Shape shape, Theme theme) => shape
        .Cabinet(theme.Wall, trim: theme.Main, board: Palette.Steel, width: 2.2f)
        .Oven(theme.Main).Plate(theme.Main).Fan(Palette.DarkSteel)
        .Paint(Palette.Steel).Box(new(PlateX, Top, -0.58f), new(0.5f, 0.95f, 0.08f), 0.02f)
        .Lathe(new(PlateX, 1.75f, -0.42f), 0.02f, (0.5f, 0), (0.5f, 0.08f), (0.2f, 0.26f), (0.17f, 0.4f), (0, 0.4f))
        .Paint(theme.Main).Lathe(new(PlateX, 1.75f, -0.42f), 0, (0.515f, 0.015f), (0.515f, 0.065f));

    static void Garden(Shape shape, Theme theme) => shape.Cart(theme).Plate(Palette.DarkWood).Sauces();

    /// <summary>The grill is the filling, and the top of the bun stands open like a lid.</summary>
    static void GiantBurger(Shape shape, Theme theme) => shape
        .Paint(Sponge.Shade(0.9f), Sponge, 0, 0.3f).Prism(default, 0.34f, 0.13f, Outline.Rounded(2.26f, 1.3f, 0.5f, 6))
        .Paint(Palette.Leaf).Scale(new(1, 1, 0.6f), flat => flat.Prism(new(0, 0.32f, 0), 0.08f, 0.03f, Outline.Soft(0.1f, Outline.Star(13, 1.36f, 1.14f))))
        .Paint(Palette.Red).Prism(new(0, 0.39f, 0), 0.14f, 0.05f, Outline.Rounded(2.2f, 1.26f, 0.5f, 6))
        .Paint(Palette.Patty).Prism(new(0, 0.52f, 0), 0.32f, 0.11f, Outline.Rounded(2.3f, 1.32f, 0.45f, 6))
        .Paint(Palette.Yellow).Prism(new(0, Top - 0.08f, 0), 0.08f, 0.03f, Outline.Rounded(2.26f, 1.34f, 0.3f))
        .Row(3, new(0.62f, 0, 0), drip => drip.Upright(new(0, Top - 0.03f, 0.64f), corner => corner
            .Prism(default, 0.05f, 0.015f, Outline.Soft(0.06f, (-0.28f, 0), (0, -0.27f), (0.28f, 0)))))
        .Paint(Palette.White).Cylinder(new(0.62f, Top, 0.05f), 0.44f, 0.04f, 0.015f)
        .Plate(theme.Main)
        .At(new(0, 1.52f, -0.6f), lid => lid.Turn(new(68, 0, 0), open => open.Scale(new(1, 1, 0.62f), Bun)))
        .Paint(Palette.LightWood).Cylinder(new(0, 2, -0.72f), 0.03f, 0.75f, 0)
        .Paint(theme.Main).Upright(new(0, 2.6f, -0.72f), flag => flag.Prism(default, 0.025f, 0, (0, 0.14f), (0, -0.14f), (0.42f, 0)));

    /// <summary>
    /// Draws the bun upright around the origin; GiantBurger then flattens, tips and places it.
    /// </summary>
    static void Bun(Shape shape)
    {
        const float Radius = 1.1f, Height = 0.34f;
        shape.Paint("#F0A94F").Dome(default, Radius, Height).Cylinder(new(0, -0.1f, 0), Radius, 0.12f, 0.04f).Paint(Palette.Cream);
        // Starting at 1 keeps the very crown free of a seed.
        for (int seed = 1; seed < 20; seed++)
        {
            // Distance from the middle as a share of the radius. The square root gives each seed
            // about the same area, so they do not crowd in the middle: seed 5 gets 0.43, seed 19
            // about 0.84.
            float share = 0.86f * MathF.Sqrt(seed / 20f);
            // Turning by the golden angle, 137.5 degrees, keeps seeds from lining up in spokes.
            // The second root follows the curve of the dome: at share 0.43 a seed sits at 0.307 of
            // the full 0.34. As the share stays below 0.86, the root is never taken of a negative
            // number.
            shape.At(default, 137.5f * seed, turned => turned.Bead(new(0, Height * MathF.Sqrt(1 - (share * share)), Radius * share), new(0.09f, 0.06f, 0.16f)));
        }
    }

    static void Modern(Shape shape, Theme theme) => shape
        .Console(theme).Plate(theme.Main).Fan(theme.Main)
        .Paint(Palette.Glass).Box(new(0, Top, -0.6f), new(1.7f, 1, 0.05f), 0.02f)
        .Paint(Palette.White).Prism(new(0, 1.9f, -0.4f), 0.2f, 0.06f, Outline.Rounded(2.1f, 0.56f, 0.2f))
        .Paint(theme.Main).Prism(new(0, 1.85f, -0.4f), 0.07f, 0.02f, Outline.Rounded(2.14f, 0.6f, 0.22f))
        .Paint(Palette.Steel).Row(2, new(1, 0, 0), pipe => pipe.Cylinder(new(0, 2.08f, -0.44f), 0.17f, 0.34f).Ring(new(0, 2.3f, -0.44f), 0.17f, 0.025f))
        .Paint(Palette.Navy).Row(4, new(0.3f, 0, 0), ladle => ladle
            .Capsule(new(0, 1.66f, -0.55f), new(0, 1.36f, -0.55f), 0.018f).Ball(new(0, 1.3f, -0.55f), new Vector3(0.16f, 0.18f, 0.06f)));

    /// <summary>
    /// The mouth starts at z -0.39, the front face of the lower bricks (-0.52 plus half of 0.26).
    /// Its dark arch is 0.01 thicker than the stone one, so it lies in front and leaves the stone
    /// as a frame.
    /// </summary>
    static void BrickOven(Shape shape, Theme theme) => shape
        .Masonry().Plate(Palette.DarkWood)
        .Bricks(new(PlateX, Top, -0.52f), new(1.4f, 0.85f, 0.26f)).Bricks(new(PlateX, 1.83f, -0.52f), new(0.7f, 0.55f, 0.26f))
        .Paint(theme.Main).Box(new(PlateX, 1.74f, -0.48f), new(1.56f, 0.1f, 0.38f), 0.03f).Box(new(PlateX, 2.36f, -0.52f), new(0.82f, 0.09f, 0.36f), 0.03f)
        .Upright(new(PlateX, Top + 0.04f, -0.39f), mouth => mouth
            .Paint(Palette.Stone).Prism(default, 0.02f, 0, Arch(1.04f, 0.74f)).Paint(Hot).Prism(default, 0.03f, 0, Arch(0.86f, 0.64f)))
        .Paint(Palette.Red, Flame, Top, Top + 0.45f).Row(3, new(0.24f, 0, 0), fire => fire
            .Capsule(new(PlateX, Top + 0.2f, -0.4f), new(PlateX + 0.03f, Top + 0.5f, -0.38f), 0.11f, 0.015f))
        .Lantern(new(0.9f, Top, -0.52f));

    /// <summary>
    /// The velvet arch is smaller and 0.02 thicker than the gold one, which leaves a golden border
    /// around it.
    /// </summary>
    static void Royal(Shape shape, Theme theme) => shape
        .Pedestal(theme).Plate(Palette.Gold)
        .Upright(new(0, Top, -0.62f), back => back
            .Paint(Palette.Gold).Prism(default, 0.08f, 0.02f, Arch(1.7f, 1.25f)).Paint(Velvet).Prism(default, 0.1f, 0.02f, Arch(1.48f, 1.13f)))
        .Gem(new(0, 1.62f, -0.52f), 0.17f, theme.Main)
        .Mirrored(side => side.Column(new(1, Top, -0.52f), 0.075f, 0.85f).Paint(Flame).Ball(new(1, 1.88f, -0.52f), 0.15f))
        .Crown(new(0, 2.1f, -0.52f), 0.66f);
}
