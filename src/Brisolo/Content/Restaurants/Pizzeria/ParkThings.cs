/*
 * Models the plants, buildings and vehicles that Park sets out and that the pizzeria's theme and
 * furnishing also borrow. Most are props with their drawing written in place; those needed in more
 * than one form go through a shared method, such as DrawEngine and DrawWagon, which serve both the
 * park railway and the road train. Undercarriage draws the common chassis and returns the shape,
 * so that the bodies can go on with the same chain. Colours come from Palette and from Pizzeria.
 */
namespace Brisolo.Content;

/// <summary>What grows, stands and drives in the park.</summary>
static class ParkThings
{
    /// <summary>
    /// One prop for each colour, with the colour caught by its own function. Users pick by index,
    /// so the order decides which beds appear where.
    /// </summary>
    internal static readonly Prop[] Tulips = [.. new[] { Palette.Red, Palette.Yellow, Palette.Pink, Palette.White, Palette.Purple }.Select(color =>
        new Prop(shape => TulipBed(shape, color), name: "Tulips"))];

    internal static readonly Prop Cypress = new(shape => shape
        .Paint("#28703F", "#4FA35A", 0, 3).Lathe(default, 0.1f, (0.1f, 0), (0.42f, 0.5f), (0.46f, 1.2f), (0.3f, 2.2f), (0, 3.1f)), detail: 0.7f);

    /// <summary>
    /// The crown is 1 high around 3.1, so its underside at 2.6 meets the top of the trunk. Four
    /// smaller balls, 1 out from the axis, widen it into an umbrella.
    /// </summary>
    internal static readonly Prop StonePine = new(shape => shape
        .Paint(Palette.DarkWood).Cone(default, 0.2f, 0.12f, 2.6f, 0)
        .Paint("#2F7F4C", "#6BBB5A", 2.4f, 3.5f).Ball(new(0, 3.1f, 0), new Vector3(2.2f, 1, 2.2f))
        .Around(4, bough => bough.Ball(new(0, 2.75f, 1), new Vector3(1.5f, 0.75f, 1.5f))), detail: 0.6f);

    internal static readonly Prop BoxHedge = new(shape => shape.Paint("#2F7F4C", Palette.Leaf, 0, 0.55f).Box(default, new(2.1f, 0.52f, 0.34f), 0.1f));

    /// <summary>
    /// The pads start 0.04 below the origin, which is the water's height in Park, so lilies put at
    /// height 0 lie on the lake.
    /// </summary>
    internal static readonly Prop Lilies = new(shape => shape
        .Paint(Palette.Leaf).Around(3, pad => pad.Cylinder(new(0, -0.04f, 0.3f), 0.22f, 0.02f, 0))
        .Paint(Palette.Pink).Prism(new(0, -0.02f, 0.3f), 0.08f, 0.02f, Outline.Star(6, 0.15f, 0.08f)), detail: 0.7f);

    /// <summary>
    /// The brick foot is 1.74 wide in radius at 0.7, where the plaster has narrowed to about 1.68,
    /// so it stays outside the wall. The axle ends at height 4.1 and 1.6 out; Park places the
    /// separate Sails there by numbers of its own, so change both together.
    /// </summary>
    internal static readonly Prop Windmill = new(shape => shape
        .Paint("#E9D9BB", Palette.White, 0, 3).Cone(default, 1.8f, 1.15f, 3.8f, 0.05f).Paint(Palette.Brick).Cone(default, 1.85f, 1.74f, 0.7f)
        .Paint(Pizzeria.Tomato).Dome(new(0, 3.75f, 0), 1.35f, 1.3f).Paint(Palette.Gold).Ball(new(0, 5.1f, 0), 0.14f)
        .Paint(Palette.DarkWood).Capsule(new(0, 4.1f, 1), new(0, 4.1f, 1.6f), 0.14f)
        .Paint(Pizzeria.Basil).Upright(new(0, 0, 1.5f), door => door.Prism(default, 0.38f, 0.02f, Trimmings.Arch(0.8f, 1.4f)))
        .Paint(Palette.DarkGlass).Around(5, window => window.Box(new(0, 2.2f, 1.36f), new(0.4f, 0.55f, 0.14f), 0.05f)));

    /// <summary>
    /// Drawn about the origin, which is the hub, so that spinning the prop turns the sails in
    /// place. The cloths are 0.47 long at steps of 0.52, which leaves slits of 0.05, and they lie
    /// on one side of the arm.
    /// </summary>
    internal static readonly Prop Sails = new(shape => shape.Upright(default, hub => hub
        .Paint(Palette.Gold).Dome(default, 0.25f, 0.25f)
        .Around(4, sail => sail.Paint(Palette.DarkWood).Capsule(default, new(0, 0, 2.7f), 0.06f)
            .Paint(Palette.White).Row(4, new(0, 0, 0.52f), cloth => cloth.Box(new(0.4f, 0, 1.65f), new(0.7f, 0.04f, 0.47f), 0.015f)))));

    /// <summary>
    /// The floor starts at -0.08, the height of the park's ground. The roof's tiers overlap a
    /// little: the white one begins at 2.74 with radius 1.52, where the red one ends at 2.75 with
    /// 1.5, so no gap opens between them.
    /// </summary>
    internal static readonly Prop Bandstand = new(shape => shape
        .Paint(Palette.Cream).Prism(new(0, -0.08f, 0), 0.45f, 0.04f, Outline.Circle(2.3f, 8))
        .Paint(Palette.White).Around(8, post => post.Cylinder(new(0, 0.35f, 1.95f), 0.08f, 2, 0)).Ring(new(0, 0.95f, 0), 1.95f, 0.04f)
        .Paint(Pizzeria.Tomato).Lathe(new(0, 2.3f, 0), 0.03f, (2.4f, 0), (2.4f, 0.12f), (1.5f, 0.45f), (0, 0.45f))
        .Paint(Palette.White).Lathe(new(0, 2.74f, 0), 0, (1.52f, 0), (0.75f, 0.45f), (0, 0.45f))
        .Paint(Pizzeria.Basil).Cone(new(0, 3.18f, 0), 0.77f, 0.05f, 0.75f, 0).Paint(Palette.Gold).Ball(new(0, 4, 0), 0.14f));

    /// <summary>
    /// The hull is 0.8 high around 0.15 and so reaches 0.25 below the origin, under the water. The
    /// boat faces +z, where the beak is.
    /// </summary>
    internal static readonly Prop SwanBoat = new(shape => shape
        .Paint(Palette.White).Ball(new(0, 0.15f, 0), new Vector3(1.4f, 0.8f, 2.2f))
        .Tube(0.15f, 0.35f, new(0, 0.3f, 0.85f), new(0, 0.9f, 0.7f), new(0, 1.5f, 0.7f), new(0, 1.45f, 1.1f)).Ball(new(0, 1.45f, 1.08f), 0.21f)
        .Mirrored(wing => wing.Ball(new(0.55f, 0.55f, -0.25f), new Vector3(0.3f, 0.7f, 1.5f)))
        .Paint(Pizzeria.Tomato).Box(new(0, 0.42f, -0.15f), new(0.8f, 0.16f, 0.9f), 0.05f).Box(new(0, 0.5f, -0.6f), new(0.8f, 0.36f, 0.14f), 0.05f)
        .Paint(Palette.Orange).Capsule(new(0, 1.43f, 1.24f), new(0, 1.36f, 1.5f), 0.09f, 0.03f)
        .Paint(Palette.Iron).Mirrored(eye => eye.Bead(new(0.18f, 1.52f, 1.16f), new(0.07f))));

    internal static readonly Prop Engine = new(DrawEngine);

    internal static readonly Prop Wagon = new(DrawWagon);

    /// <summary>
    /// The pieces are 1.8 apart and their chassis 1.7 long, which leaves a gap of 0.1 before the
    /// whole is enlarged by 1.4.
    /// </summary>
    internal static readonly Prop RoadTrain = new(shape => shape.Scale(new(1.4f), train => train
        .At(new(0, 0, 1.8f), DrawEngine).At(default, DrawWagon).At(new(0, 0, -1.8f), DrawWagon)));

    internal static readonly Prop Balloons = new(shape =>
    {
        foreach ((int i, Color color) in new[] { Palette.Red, Palette.Yellow, Palette.Sky, Palette.Pink, Palette.Purple }.Index())
        {
            // The remainder gives heights of 1.8, 2.1, 2.4, 1.8 and 2.1, so neighbours differ, and
            // turns of 72 degrees share out the circle among five. The strings meet at the origin.
            var knot = new Vector3(0, 1.8f + (0.3f * (i % 3)), 0.36f);
            shape.At(default, 72 * i, side => side.Paint(Palette.White).Capsule(default, knot, 0.012f).Paint(color).Ball(knot, new Vector3(0.5f, 0.6f, 0.5f)));
        }
    });

    static void DrawEngine(Shape shape) => Undercarriage(shape)
        .Paint(Pizzeria.Basil).Capsule(new(0, 0.66f, -0.1f), new(0, 0.66f, 0.5f), 0.33f).Box(new(0, 0.35f, -0.5f), new(0.85f, 0.9f, 0.62f), 0.05f)
        .Paint(Palette.DarkGlass).Box(new(0, 0.85f, -0.5f), new(0.88f, 0.28f, 0.36f), 0.02f)
        .Paint(Pizzeria.Tomato).Box(new(0, 1.24f, -0.5f), new(1, 0.1f, 0.82f), 0.04f)
        .Paint(Palette.Iron).Cone(new(0, 0.9f, 0.5f), 0.09f, 0.18f, 0.42f)
        .Paint(Palette.Gold).Dome(new(0, 0.95f, 0.1f), 0.13f, 0.18f).Ball(new(0, 0.7f, 0.84f), 0.09f);

    static void DrawWagon(Shape shape) => Undercarriage(shape)
        .Paint(Palette.Yellow).Box(new(0, 0.35f, 0), new(0.85f, 0.36f, 1.45f), 0.06f)
        .Paint(Pizzeria.Tomato).Row(2, new(0, 0, 0.68f), seat => seat
            .Box(new(0, 0.68f, 0), new(0.68f, 0.07f, 0.5f)).Box(new(0, 0.7f, -0.24f), new(0.68f, 0.3f, 0.09f)));

    /// <summary>
    /// The chassis ends at 0.36, and the bodies of engine and wagon start at 0.35 to sink into it.
    /// A quarter turn lays the row of two wheels along the vehicle, and Mirrored repeats them on
    /// the other side.
    /// </summary>
    static Shape Undercarriage(Shape shape) => shape
        .Paint(Palette.Iron).Box(new(0, 0.22f, 0), new(0.7f, 0.14f, 1.7f), 0.02f)
        .Mirrored(side => side.At(default, 90, turned => turned.Row(2, new(0.85f, 0, 0), axle => axle.Wheel(new(0, 0.22f, 0.4f), 0.23f, Pizzeria.Tomato))));

    /// <summary>Four metres along x.</summary>
    static void TulipBed(Shape shape, Color color) => shape
        .Paint(Palette.DarkLeaf).Box(new(0, -0.1f, 0), new(4, 0.32f, 0.95f), 0.1f)
        .Paint(color.Shade(0.85f)).Box(new(0, 0.2f, 0), new(3.85f, 0.12f, 0.8f), 0.05f)
        .Paint(color).Row(10, new(0.39f, 0, 0), row => row.Row(3, new(0.06f, 0, 0.28f), tulip => tulip.Bead(new(0, 0.36f, 0), new(0.34f, 0.34f, 0.34f))));
}
