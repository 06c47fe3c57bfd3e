/*
 * Builds the fair's scenery in code: each static Prop holds a lambda that draws on a Shape through
 * chained calls, where Paint sets the colour of the solids after it. FlossTree and Balloon draw
 * what differs only in colour, so a change there alters the pink variant and its sibling together.
 */
namespace Brisolo.Content;

/// <summary>At the fair even the trees and the lamps are made of sugar.</summary>
static class SugarThings
{
    internal static readonly Prop PinkFloss = new(shape => FlossTree(shape, Candies.Pink, "#FFC4DC"), detail: 0.45f);

    internal static readonly Prop BlueFloss = new(shape => FlossTree(shape, Palette.Sky, "#D3EDFB"), detail: 0.45f);

    internal static readonly Prop Lollipop = new(shape => shape
        .Paint(Palette.White).Cylinder(default, 0.06f, 1.3f, 0)
        .Upright(new(0, 1.65f, 0), disc =>
        {
            // The radius shrinks by 0.15 a ring: 0.52, 0.37, 0.22, 0.07. A fifth colour would make
            // it negative.
            foreach ((int i, Color color) in new[] { Candies.Pink, Palette.White, Palette.Yellow, Palette.Teal }.Index())
                disc.Paint(color).Ring(default, 0.52f - (0.15f * i), 0.095f);
        }), detail: 0.7f);

    internal static readonly Prop Gumdrops = new(shape => shape
        .Paint(Candies.Violet).Dome(default, 0.2f, 0.26f).Paint(Palette.Yellow).Dome(new(0.34f, 0, 0.1f), 0.15f, 0.2f)
        .Paint(Candies.Pink).Dome(new(0.06f, 0, 0.34f), 0.13f, 0.17f), detail: 0.5f);

    internal static readonly Prop Confetti = new(shape => shape.Sprinkles(new(0, 0.01f, 0), 0.15f, 0.7f, 10));

    internal static readonly Prop Cupcake = new(shape => shape
        .Paint(Palette.Teal).Prism(default, 0.36f, 0.02f, Outline.Star(12, 0.34f, 0.29f))
        .Paint(Candies.Floss).Ring(new(0, 0.42f, 0), 0.24f, 0.14f).Ring(new(0, 0.58f, 0), 0.12f, 0.12f).Cherry(new(0, 0.62f, 0), 0.09f), detail: 0.7f);

    /// <summary>
    /// The tiers overlap slightly so that no gap shows: the lower one ends at 0.92, the upper one
    /// starts at 0.9.
    /// </summary>
    internal static readonly Prop Cake = new(shape => shape
        .Paint(Palette.White).Lathe(default, 0.03f, (0.4f, 0), (0.12f, 0.15f), (0.12f, 0.5f), (0.62f, 0.6f), (0, 0.62f))
        .Paint("#8A5638").Cylinder(new(0, 0.6f, 0), 0.52f, 0.32f).Paint(Candies.Floss).Cylinder(new(0, 0.9f, 0), 0.34f, 0.3f)
        .Around(8, rim => rim.Cherry(new(0, 0.91f, 0.43f), 0.05f)).Cherry(new(0, 1.19f, 0), 0.1f), detail: 0.7f);

    internal static readonly Prop GumballMachine = new(shape =>
    {
        const int Balls = 26;
        shape.Paint(Palette.Red).Cone(default, 0.42f, 0.26f, 0.8f).Dome(new(0, 1.5f, 0), 0.22f, 0.14f)
            .Paint(Palette.Steel).Box(new(0, 0.35f, 0.32f), new(0.24f, 0.28f, 0.1f)).Paint("#DDF2FB").Ball(new(0, 1.14f, 0), 0.42f);
        for (int i = 0; i < Balls; i++)
        {
            // Each ball is pushed out 0.36 from the globe's centre, then turned. The first angle
            // falls from 35 to -30 over the 26 balls, while steps of 137.5 degrees, the golden
            // angle, keep neighbours from lining up. More balls need a smaller step than 2.6.
            shape.Paint(Candies.Colors[i % Candies.Colors.Length]).At(new(0, 1.14f, 0), globe => globe
                .Turn(new(35 - (2.6f * i), 137.5f * i, 0), turned => turned.Ball(new(0, 0, 0.36f), 0.1f)));
        }
    }, detail: 0.6f);

    /// <summary>
    /// The red bands are 0.1 in radius against the tube's 0.09, or the white would hide them.
    /// </summary>
    internal static readonly Prop CaneLamp = new(shape => shape
        .Paint(Palette.White).Tube(0.09f, 0.3f, default, new(0, 2.8f, 0), new(0, 2.8f, 0.65f), new(0, 2.4f, 0.65f))
        .Paint(Palette.Red).Row(6, new(0, 0.42f, 0), band => band.Cylinder(new(0, 1.1f, 0), 0.1f, 0.2f, 0))
        .Paint(Trimmings.Flame).Ball(new(0, 2.22f, 0.65f), 0.21f), detail: 0.7f);

    internal static readonly Prop PinkBalloon = new(shape => Balloon(shape, Candies.Pink));

    internal static readonly Prop YellowBalloon = new(shape => Balloon(shape, Palette.Yellow));

    /// <summary>Its origin is the lower end of its string.</summary>
    internal static void Balloon(Shape shape, Color color) => shape
        .Paint(Palette.White).Cylinder(default, 0.012f, 1.1f, 0).Paint(color).Ball(new(0, 1.35f, 0), new Vector3(0.48f, 0.58f, 0.48f));

    /// <summary>
    /// Scale sits inside At, so the crown grows around its own centre. The other way round, its
    /// height of 1.7 would be stretched by 4.4 too.
    /// </summary>
    static void FlossTree(Shape shape, Color below, Color above) => shape
        .Paint(Palette.White).Cone(default, 0.07f, 0.2f, 1.3f, 0)
        .At(new(0, 1.7f, 0), crown => crown.Scale(new(3.8f, 4.4f, 3.8f), cloud => Candies.Cloud(cloud, below, above)));
}
