/*
 * Models the man-made things of the desert, from crates and jars to the camper and the water
 * tower. The props are drawn by chained calls on a Shape, and Blade, Jar and Trestle are the
 * pieces that they repeat. DesertTacos uses them in its theme and yards, and Desert sets up the
 * towers and a camper. The wind pump is split into a tower and a wheel, which Desert puts together
 * again with PumpHeight.
 */
namespace Brisolo.Content;

/// <summary>What people have brought to the desert.</summary>
static class RanchThings
{
    internal const float PumpHeight = 5;    // metres

    /// <summary>
    /// The crate is 0.7 high and its load lies at about 0.77, so just a top layer is drawn. Pods
    /// and limes set their paint inside the row, because the colour changes twice in each.
    /// </summary>
    internal static readonly Prop ChilliCrate = new(shape => shape
        .Planks(default, new(1.3f, 0.7f, 0.9f), boards: 3)
        .Row(3, new(0, 0, 0.26f), row => row
            .Paint(Palette.Red).Row(3, new(0.2f, 0, 0), pod => pod.Capsule(new(-0.34f, 0.76f, -0.08f), new(-0.26f, 0.78f, 0.12f), 0.08f, 0.03f))
            .Paint("#9ACD4B").Row(2, new(0.24f, 0, 0), lime => lime.Ball(new(0.33f, 0.77f, 0), 0.12f))), detail: 0.6f);

    internal static readonly Prop Jars = new(shape => shape
        .At(new(-0.22f, 0, 0), jar => Jar(jar, Palette.Clay, Palette.Cream))
        .At(new(0.4f, 0, 0.16f), small => small.Scale(new(0.65f), jar => Jar(jar, Adobe.Turquoise, Palette.Yellow))));

    /// <summary>
    /// The posts end at 0.93 + 0.07 = 1, level with the ends of the rails, so a piece is 2 long and
    /// can join the next without a gap.
    /// </summary>
    internal static readonly Prop Rails = new(shape => shape
        .Paint(Palette.DarkWood).Mirrored(post => post.Box(new(0.93f, 0, 0), new(0.14f, 0.75f, 0.14f)))
        .Paint(Palette.Wood).Row(2, new(0, 0.3f, 0), rail => rail.Box(new(0, 0.38f, 0), new(2, 0.1f, 0.07f), 0.02f)));

    internal static readonly Prop LanternPost = new(shape => shape
        .Paint(Palette.DarkWood).Box(default, new(0.16f, 2.5f, 0.16f)).Box(new(0, 2.25f, 0.2f), new(0.1f, 0.1f, 0.7f), 0.02f)
        .At(new(0, 1.75f, 0.45f), hook => hook.Scale(new(1.6f), lamp => lamp.Lantern(default))));

    /// <summary>
    /// The bowl's rim is at 0.4 + 0.74 = 1.14, the height of the upper water, and the stem ends at
    /// 1.45, where the spout sits. Raising the stone means raising the water by as much.
    /// </summary>
    internal static readonly Prop Fountain = new(shape => shape
        .Paint(Adobe.Turquoise).Prism(default, 0.45f, 0.05f, Outline.Circle(1.25f, 8))
        .Paint("#8FE0EC").Prism(new(0, 0.45f, 0), 0.01f, 0, Outline.Circle(1.02f, 8))
        .Cylinder(new(0, 1.14f, 0), 0.5f, 0.03f, 0).Dome(new(0, 1.45f, 0), 0.2f, 0.25f)
        .Paint(Adobe.Plaster).Lathe(new(0, 0.4f, 0), 0.03f, (0.3f, 0), (0.14f, 0.2f), (0.14f, 0.5f), (0.6f, 0.74f), (0.12f, 0.74f), (0.1f, 1.05f))
        .Paint(Adobe.Rose).Around(3, lily => lily.Bead(new(0, 0.5f, 0.75f), new(0.24f, 0.12f, 0.24f))));

    /// <summary>
    /// The coat is painted again inside the mirrored part because that part ends in the iron of the
    /// eyes. The legs go up to 0.6, well into a belly that starts at 0.42.
    /// </summary>
    internal static readonly Prop Donkey = new(shape => shape
        .Paint("#9C9298").Capsule(new(0, 0.72f, -0.3f), new(0, 0.72f, 0.3f), 0.3f).Capsule(new(0, 0.85f, 0.35f), new(0, 1.2f, 0.55f), 0.18f)
        .Ball(new(0, 1.22f, 0.66f), new Vector3(0.4f, 0.4f, 0.52f))
        .Mirrored(side => side
            .Paint("#9C9298").Row(2, new(0, 0, 0.66f), leg => leg.Cylinder(new(0.16f, 0, 0), 0.08f, 0.6f))
            .Ball(new(0.14f, 1.55f, 0.52f), new Vector3(0.13f, 0.48f, 0.1f))
            .Paint(Palette.Iron).Bead(new(0.17f, 1.3f, 0.76f), new(0.07f)))
        .Paint(Palette.Cream).Ball(new(0, 1.13f, 0.88f), 0.16f)
        .Paint(Palette.Iron).Capsule(new(0, 0.85f, -0.58f), new(0, 0.45f, -0.7f), 0.025f, 0.06f)
        .Paint(Adobe.Rose).Box(new(0, 0.62f, 0), new(0.66f, 0.44f, 0.52f), 0.14f).Paint(Palette.Yellow).Box(new(0, 0.61f, 0), new(0.68f, 0.46f, 0.16f), 0.08f));

    /// <summary>
    /// Upright lays the extruded arch along the wagon, from z = -0.95 to 0.95. The hoops are
    /// slightly larger than the cloth, 1.26 against 1.2, so they stand out from it.
    /// </summary>
    internal static readonly Prop CoveredWagon = new(shape => shape
        .Planks(new(0, 0.45f, 0), new(1.15f, 0.45f, 2.2f), boards: 3)
        .Upright(new(0, 0.88f, -0.95f), hood => hood
            .Paint(Palette.Cream).Prism(default, 1.9f, 0.05f, Trimmings.Arch(1.2f, 0.95f))
            .Paint(Adobe.Rose).Row(3, new(0, 0.8f, 0), hoop => hoop.Prism(new(0, 0.9f, 0), 0.1f, 0, Trimmings.Arch(1.26f, 0.98f))))
        .Mirrored(side => side.At(new(0.64f, 0, 0), 90, axles => axles.Row(2, new(1.4f, 0, 0), axle => axle.Wheel(new(0, 0.45f, 0), 0.45f, Adobe.Turquoise)))));

    /// <summary>
    /// Windows are boxes that go right through the body and come out 0.02 on either side, 1.6
    /// against 1.56 in width, which gives both panes at once.
    /// </summary>
    internal static readonly Prop Camper = new(shape => shape
        .Paint(Palette.Orange).Box(new(0, 0.25f, 0), new(1.6f, 0.75f, 3.4f), 0.2f)
        .Paint(Palette.Cream).Box(new(0, 0.85f, 0), new(1.56f, 0.85f, 3.3f), 0.26f)
        .Paint(Palette.DarkGlass).Row(3, new(0, 0, 0.9f), pane => pane.Box(new(0, 1.08f, 0), new(1.6f, 0.36f, 0.7f)))
        .Box(new(0, 1.08f, 0), new(1.1f, 0.36f, 3.34f))
        .Paint(Adobe.Turquoise).Box(new(0, 1.7f, -0.3f), new(1, 0.3f, 1.3f), 0.08f)
        .Paint(Palette.Iron).Mirrored(side => side.Row(2, new(0, 0, 2), wheel => wheel.Ball(new(0.72f, 0.32f, 0), new Vector3(0.3f, 0.64f, 0.64f)))));

    /// <summary>
    /// The shaft runs from z = 0.4 back to the tail vane, and the wheel turns just in front of it
    /// at 0.5.
    /// </summary>
    internal static readonly Prop PumpTower = new(shape => shape
        .At(default, tower => Trestle(tower, foot: 0.9f, top: 0.12f, PumpHeight))
        .Paint(Palette.Iron).Capsule(new(0, PumpHeight, 0.4f), new(0, PumpHeight, -1.2f), 0.08f)
        .Paint(Palette.Red).Box(new(0, PumpHeight - 0.35f, -1.4f), new(0.06f, 0.7f, 0.9f), 0.02f));

    /// <summary>
    /// Drawn round its hub, so that it spins in place. Six pairs, with the red blade 30 degrees
    /// after the white, make twelve evenly spaced blades.
    /// </summary>
    internal static readonly Prop PumpWheel = new(shape => shape.Upright(default, wheel => wheel
        .Paint(Palette.Iron).Ring(default, 0.9f, 0.03f).Ball(default, 0.18f)
        .Around(6, pair => pair.Paint(Palette.White).At(default, Blade).Paint(Palette.Red).At(default, 30, Blade))));

    /// <summary>
    /// The legs stop at 2.2, where the tank begins. The roof is a little wider than the tank and
    /// starts slightly below its top, which hides the joint.
    /// </summary>
    internal static readonly Prop WaterTower = new(shape => shape
        .At(default, tower => Trestle(tower, foot: 1, top: 0.8f, 2.2f))
        .Barrel(new(0, 2.2f, 0), 1.3f, 1.7f, Palette.Iron).Paint(Adobe.Turquoise).Cone(new(0, 3.85f, 0), 1.35f, 0.05f, 0.7f));

    static void Blade(Shape shape) => shape.Prism(default, 0.03f, 0, (-0.03f, 0.2f), (0.03f, 0.2f), (0.24f, 1.35f), (-0.24f, 1.35f));

    /// <summary>
    /// The outline is given as radius and height. Its last points turn inwards and down to 0.8, so
    /// the mouth looks hollow.
    /// </summary>
    static void Jar(Shape shape, Color clay, Color band) => shape
        .Paint(clay).Lathe(default, 0.02f, (0.2f, 0), (0.36f, 0.25f), (0.39f, 0.5f), (0.32f, 0.72f), (0.17f, 0.85f), (0.24f, 1), (0.16f, 1), (0, 0.8f))
        .Paint(band).Ring(new(0, 0.55f, 0), 0.365f, 0.035f);

    /// <summary>
    /// Draws one side four times round. A side has a single leg, at its right corner, since the
    /// left corner is the leg of the next side.
    /// </summary>
    static void Trestle(Shape shape, float foot, float top, float height) => shape.Paint(Palette.DarkWood).Around(4, side =>
    {
        const int Braces = 3;
        side.Capsule(Leg(0, 1), Leg(1, 1), 0.07f);
        // The counter is a float so that i / Braces gives 0, 1/3 and 2/3; whole numbers would give
        // 0 each time.
        for (float i = 0; i < Braces; i++)
            side.Capsule(Leg(i / Braces, 1), Leg((i + 1) / Braces, -1), 0.04f);

        // With foot 0.9, top 0.12 and height 5, a third of the way up gives 0.64 for x and z and
        // 1.67 for y. Hand picks the corner, 1 or -1.
        Vector3 Leg(float share, int hand) => new(hand * float.Lerp(foot, top, share), share * height, float.Lerp(foot, top, share));
    });
}
