/*
 * Gives the restaurant's furniture its shapes by overriding the drawing methods of HouseStyle, and
 * the theme holds the one instance. The methods keep no state: size and quality come in as
 * arguments, and Height, SeatHeight and Post come from outside, so the models follow if those
 * change. Where isFine is set, a table or chair keeps its form and gains better colours or extra
 * parts.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Furniture from old boats: a helm on a barrel, stools with lifebuoys, and counters planked like a hull.</summary>
sealed class ShackStyle : HouseStyle
{
    public override (Color Frame, Color Cloth) Upholstery => (Palette.White, Harbour.Blue);

    protected override Color Worktop => Palette.White;

    protected override (Color Ground, Color Pattern) Rug => ("#3F6FA3", Palette.White);

    public override void Table(Shape shape, bool isFine)
    {
        // The barrel ends 0.03 inside the table top, which hides the joint. The eight grips are 45
        // degrees apart, and the turn of 22.5 keeps them off the table's four axes.
        shape.Barrel(default, 0.38f, Height - 0.08f, Harbour.Blue)
            .Paint(Palette.DarkWood).Cylinder(new(0, Height - 0.11f, 0), 0.63f, 0.1f)
            .Paint(isFine ? Palette.White : Palette.LightWood).Cylinder(new(0, Height - 0.02f, 0), 0.53f, 0.015f, 0)
            .Paint(isFine ? Palette.Gold : Palette.DarkWood)
            .At(default, 22.5f, helm => helm.Around(8, grip => grip.Capsule(new(0, Height - 0.06f, 0.6f), new(0, Height - 0.06f, 0.78f), 0.035f, 0.05f)));
        // Both stars start on the disc's surface, at Height - 0.005. The red one is 0.006 thick
        // and the blue one 0.003, so red wins where they cross.
        if (isFine)
            shape.Paint(Harbour.Blue).Prism(new(0, Height - 0.005f, 0), 0.003f, 0, Outline.Star(8, 0.34f, 0.14f))
                .Paint(Palette.Red).Prism(new(0, Height - 0.005f, 0), 0.006f, 0, Outline.Star(4, 0.48f, 0.11f));
    }

    public override void Chair(Shape shape, bool isFine)
    {
        // The foot runs 0.02 into the seat, and the seat's top ends 0.02 above SeatHeight.
        shape.Paint(Palette.White).Cone(default, 0.2f, 0.23f, SeatHeight - 0.05f, 0)
            .Paint(Harbour.Blue).Cylinder(new(0, 0.14f, 0), 0.225f, 0.1f, 0).Cylinder(new(0, SeatHeight - 0.07f, 0), 0.26f, 0.09f, 0.04f);
        if (isFine)
        {
            // The ring reaches 0.26 below its middle and so dips 0.04 under SeatHeight: the back
            // rests on the seat's rear edge without a post.
            shape.Upright(new(0, SeatHeight + 0.22f, -0.26f), buoy => buoy
                .Paint(Palette.Red).Ring(default, 0.19f, 0.07f).Paint(Palette.White).Around(4, band => band.Bead(new(0, 0, 0.19f), new(0.13f, 0.18f, 0.18f))));
        }
    }

    protected override void Panel(Shape shape, float width, float height)
    {
        Color[] strakes = [Palette.Red, Palette.White, Harbour.Blue, Harbour.Blue.Shade(1.12f)];
        // From the bottom up, each strake is 0.01 deeper than the one below, 0.07 to 0.1, like a
        // hull that widens. The 0.012 taken off its height leaves a dark seam: a panel 0.8 high
        // has strakes of 0.188, one every 0.2.
        foreach ((int i, Color strake) in strakes.Index())
            shape.Paint(strake).Box(new(0, i * height / strakes.Length, 0), new(width, (height / strakes.Length) - 0.012f, 0.07f + (0.01f * i)), 0);
        // The inner Badge runs first and returns the shape, so the gold disc is drawn before the
        // smaller glass one, which lies 0.01 further out and leaves a gold rim. At 0.68 of the
        // height they sit on the third strake.
        Divide(shape, width, 0.8f, (part, _, _) => Badge(Badge(part, Palette.Gold, 0.68f * height, 0.06f, Outline.Circle(0.14f, 12)),
            Palette.Glass, 0.68f * height, 0.07f, Outline.Circle(0.095f, 12)));
    }

    /// <summary>
    /// The origin is the middle of the passage and Post the distance to each side. The beam extends
    /// 0.35 past the posts' middles. The lifebuoy's lowest point, at 2.71, is within the beam,
    /// which spans 2.7 to 2.9 and seems to carry it.
    /// </summary>
    public override void Gateway(Shape shape) => shape
        .Mirrored(side => side
            .Paint(Palette.DarkWood).Cylinder(new(Post, 0, 0), 0.16f, 3.1f)
            .Paint(QuayThings.Hemp).Row(3, new(0, 0.1f, 0), turn => turn.Ring(new(Post, 1.1f, 0), 0.17f, 0.05f))
            .Paint(Palette.White).Dome(new(Post, 3.08f, 0), 0.18f, 0.12f))
        .Paint(Harbour.Blue).Box(new(0, 2.7f, 0), new((2 * Post) + 0.7f, 0.2f, 0.16f))
        .Bunting(new(-Post, 2.7f, 0), new(Post, 2.7f, 0), [Palette.Red, Palette.White, Palette.Yellow, Harbour.Blue], sags: 1)
        .Upright(new(0, 3.15f, 0), buoy => buoy
            .Paint(Palette.Red).Ring(default, 0.32f, 0.12f)
            .Paint(Palette.White).Around(4, band => band.Box(new(0, -0.13f, 0.32f), new(0.17f, 0.26f, 0.27f), 0.08f)));
}
