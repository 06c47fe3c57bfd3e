/*
 * Describes the props that stand around the first restaurant, each as a function that draws itself
 * into a Shape. Sizes are in metres, with the origin on the ground and the front towards +z. The
 * three vegetables go through Bed, which spreads one drawn plant along a strip of soil, and both
 * sauce bottles through Bottle. Parts that lie on one another differ by a few centimetres, so that
 * the upper one stays visible. WaterTower and CinemaScreen draw the model "Burger1" into
 * themselves, so it must exist by then.
 */
namespace Brisolo.Content;

/// <summary>What one knows the first town by: beds with all that goes into a burger, a farm, a filling station, an open-air cinema.</summary>
static class TownThings
{
    /// <summary>
    /// Wheat and Bed both draw to this length, and the farm and the kitchen garden space their rows
    /// by hand to fit it. A change here needs new positions there.
    /// </summary>
    const float BedLength = 4;              // metres, along x

    /// <summary>
    /// Stands above the props that use it: static fields are set from top to bottom, so a prop that
    /// drew itself during initialisation would otherwise find it unset.
    /// </summary>
    static readonly Color Straw = "#F2C65A";

    /// <summary>
    /// Seven heads in 4 metres stand 0.57 apart and are 0.54 wide, so they nearly touch and the bed
    /// looks full.
    /// </summary>
    internal static readonly Prop Lettuce = Bed(7, plant => plant
        .Paint(Palette.Leaf, "#C8EC7A", 0.1f, 0.42f).Ball(new(0, 0.2f, 0), new Vector3(0.54f, 0.4f, 0.54f)));

    /// <summary>
    /// Four fruits sit 0.25 from the stem, half the bush's width, and so stick halfway out of its
    /// side. The fifth sits on top.
    /// </summary>
    internal static readonly Prop Tomatoes = Bed(6, plant => plant
        .Paint("#2F7F4C", Palette.Leaf, 0, 0.8f).Ball(new(0, 0.42f, 0), new Vector3(0.5f, 0.8f, 0.5f))
        .Paint(Palette.Red).Around(4, fruit => fruit.Ball(new(0, 0.42f, 0.25f), 0.1f)).Ball(new(0, 0.8f, 0), 0.09f));

    /// <summary>
    /// Half a metre apart. The leaves lean out to 0.14 on both sides and so keep clear of the next
    /// onion.
    /// </summary>
    internal static readonly Prop Onions = Bed(8, plant => plant
        .Paint(Palette.White, "#D48BC0", 0, 0.3f).Ball(new(0, 0.15f, 0), 0.16f)
        .Paint(Palette.Leaf).Mirrored(leaf => leaf.Capsule(new(0.02f, 0.25f, 0), new(0.14f, 0.6f, 0), 0.04f, 0.015f)));

    /// <summary>
    /// Not a Bed: there is no soil, only four long blocks, 0.4 deep and 0.5 apart, with furrows of
    /// 0.1 between them. Together they are 1.9 deep, which has to stay below the farm's row step of
    /// 2.4.
    /// </summary>
    internal static readonly Prop Wheat = new(shape => shape
        .Paint("#C98F35", Straw, 0, 0.7f).Row(4, new(0, 0, 0.5f), row => row.Box(default, new(BedLength, 0.66f, 0.4f), 0.12f)), detail: 0.5f);

    /// <summary>
    /// Built from the ground up, each piece reaching into the one below, so that no gap opens. The
    /// head, for one, spans 1.31 to 1.73, while the coat ends at 1.32 and the brim starts at 1.62.
    /// </summary>
    internal static readonly Prop Scarecrow = new(shape => shape
        .Paint(Palette.DarkWood).Cylinder(default, 0.05f, 1.4f, 0)
        .Paint(Palette.Coral).Box(new(0, 0.72f, 0), new(0.46f, 0.6f, 0.24f), 0.08f).Capsule(new(-0.62f, 1.16f, 0), new(0.62f, 1.16f, 0), 0.09f)
        .Paint(Straw).Mirrored(hand => hand.Ball(new(0.7f, 1.16f, 0), 0.1f)).Ball(new(0, 1.52f, 0), 0.21f)
        .Paint(Palette.DarkWood).Cylinder(new(0, 1.62f, 0), 0.38f, 0.05f, 0.02f).Cone(new(0, 1.65f, 0), 0.22f, 0.14f, 0.24f));

    /// <summary>
    /// Upright lets walls and roof be drawn as outlines seen from the front and then pulled along
    /// z. The walls run from −3.5 to 3.5; the roof starts 0.3 earlier and is 7.6 long, so it
    /// overhangs 0.3 at both ends. The roof's outline goes along its underside and back over its
    /// top, and its underside dips 0.1 into the ridge of the wall. Frame, door leaves and braces
    /// each stand a little further out, or the wall would swallow them.
    /// </summary>
    internal static readonly Prop Barn = new(shape => shape
        .Upright(new(0, 0, -3.5f), side => side
            .Paint(Palette.Red).Prism(default, 7, 0.03f, (-3, 0), (3, 0), (3, 2.8f), (2.1f, 4.2f), (0, 5), (-2.1f, 4.2f), (-3, 2.8f))
            .Paint(Palette.Royal).Prism(new(0, -0.3f, 0), 7.6f, 0.03f,
                (-3.4f, 2.6f), (-3.1f, 2.5f), (-2, 4.1f), (0, 4.9f), (2, 4.1f), (3.1f, 2.5f), (3.4f, 2.6f), (2.3f, 4.45f), (0, 5.35f), (-2.3f, 4.45f)))
        .Paint(Palette.White).Box(new(0, 0, 3.5f), new(2.7f, 2.6f, 0.1f), 0.02f)
        .Paint(Palette.Red.Shade(0.85f)).Mirrored(leaf => leaf.Box(new(0.63f, 0.1f, 3.52f), new(1.12f, 2.36f, 0.12f), 0.02f))
        .Paint(Palette.White).Mirrored(leaf => leaf.Capsule(new(0.16f, 0.2f, 3.6f), new(1.1f, 2.4f, 3.6f), 0.06f))
        .Box(new(0, 3.1f, 3.5f), new(1, 1, 0.1f), 0.02f).Paint(Palette.DarkWood).Box(new(0, 3.2f, 3.52f), new(0.8f, 0.8f, 0.1f), 0.02f), detail: 0.7f);

    /// <summary>
    /// The hoops are centred on half the height, 2.6, and so lie at 0.8, 2, 3.2 and 4.4. Their
    /// radius is that of the wall plus 0.01, which leaves them half sunk. The dome is 0.08 wider
    /// than the wall and covers its upper edge.
    /// </summary>
    internal static readonly Prop Silo = new(shape => shape
        .Paint(Palette.Steel, Palette.White, 0, 5).Cylinder(default, 1.3f, 5.2f, 0)
        .Paint(Palette.DarkSteel).Row(4, new(0, 1.2f, 0), hoop => hoop.Ring(new(0, 2.6f, 0), 1.31f, 0.05f))
        .Paint(Palette.Red).Dome(new(0, 5.2f, 0), 1.38f, 1.1f), detail: 0.7f);

    /// <summary>The tank wears a bun: whoever sees it knows what is eaten here.</summary>
    internal static readonly Prop WaterTower = new(shape => shape
        .Paint(Palette.White).Around(4, leg => leg.Capsule(new(1.3f, 0, 1.3f), new(0.85f, 3.4f, 0.85f), 0.1f))
        .Paint(Palette.Coral).Ring(new(0, 1.7f, 0), 1.5f, 0.05f)
        .At(new(0, 3.1f, 0), top => top.Scale(new(6.2f), tank => tank.Add(Models.Get("Burger1")!))), detail: 0.8f);

    /// <summary>Two pumps under a striped roof, 7 × 4. Cars pass along x.</summary>
    internal static readonly Prop FillingStation = new(shape => shape
        .Mirrored(side => side
            .Paint(Palette.Stone).Box(new(2.3f, 0, 0), new(2.2f, 0.14f, 0.9f), 0.04f)
            .Paint(Palette.White).Cylinder(new(3.1f, 0, 0), 0.14f, 2.8f, 0)
            .Paint(Palette.Coral).Box(new(2, 0.1f, 0), new(0.7f, 1.3f, 0.5f), 0.08f)
            .Paint(Palette.Cream).Box(new(2, 0.85f, -0.03f), new(0.5f, 0.36f, 0.5f), 0.02f)
            .Paint(Palette.Iron).Tube(0.04f, 0.2f, new(2.4f, 1, 0), new(2.65f, 1.2f, 0), new(2.65f, 0.4f, 0), new(2.38f, 0.5f, 0)))
        .Paint(Palette.White).Box(new(0, 2.7f, 0), new(7.2f, 0.4f, 3.8f), 0.08f)
        .Paint(Palette.Coral.Shade(0.9f)).Row(5, new(1.44f, 0, 0), stripe => stripe.Box(new(0, 2.74f, 0), new(0.72f, 0.4f, 3.86f), 0.08f)), detail: 0.8f);

    /// <summary>It looks at the cars that stand before it.</summary>
    internal static readonly Prop CinemaScreen = new(shape => shape
        .Paint(Palette.DarkWood).Row(4, new(2.4f, 0, 0), post => post
            .Box(new(0, 0, -0.2f), new(0.3f, 1.6f, 0.3f)).Capsule(new(0, 0, -2), new(0, 4, -0.2f), 0.1f))
        .Paint(Palette.Navy).Box(new(0, 1.2f, 0), new(9, 5.2f, 0.3f), 0.08f)
        .Paint("#FFD98A", "#FF9F7A", 1.4f, 6.2f).Box(new(0, 1.45f, 0.05f), new(8.5f, 4.7f, 0.3f), 0)
        .Paint(Palette.Cream).Upright(new(0, 3.7f, 0.2f), sun => sun.Prism(default, 0.03f, 0, Outline.Star(16, 2.2f, 1.7f)))
        .At(new(0, 2.3f, 0.3f), picture => picture.Scale(new(6.4f, 6.4f, 0.8f), burger => burger.Add(Models.Get("Burger1")!)))
        .Paint(Palette.Yellow).Row(12, new(0.76f, 0, 0), bulb => bulb.Ball(new(0, 6.45f, 0.1f), 0.12f)), detail: 0.8f);

    /// <summary>
    /// A sandpit of 8 × 5 with a tower on the left and swings on the right, each drawn around its
    /// own middle. The slide starts at the top of the tower's floor, 1.1, and ends at z = −2.3,
    /// still on the sand. The ropes hang at 0.35 and 0.85, and the seat between them is 0.62 wide,
    /// so it reaches past both. Mirroring makes the second swing.
    /// </summary>
    internal static readonly Prop Playground = new(shape => shape
        .Paint("#F1DDAF").Prism(default, 0.03f, 0.01f, Outline.Rounded(8, 5, 2, 5))
        .At(new(-1.8f, 0, 0), tower => tower
            .Paint(Palette.Blue).Around(4, post => post.Cylinder(new(0.5f, 0, 0.5f), 0.07f, 2.3f, 0))
            .Paint(Palette.Wood).Box(new(0, 1, 0), new(1.2f, 0.1f, 1.2f))
            .Paint(Palette.Coral).Cone(new(0, 2.25f, 0), 1, 0.05f, 0.8f)
            .Paint(Palette.Yellow).Tube(0.2f, 0.4f, new(0, 1.1f, -0.5f), new(0, 1, -0.9f), new(0, 0.2f, -1.9f), new(0, 0.2f, -2.3f)))
        .At(new(1.7f, 0, 0), swings => swings
            .Paint(Palette.Red).Mirrored(end => end.Capsule(new(1.3f, 0, 0.7f), new(1.3f, 2, 0), 0.07f).Capsule(new(1.3f, 0, -0.7f), new(1.3f, 2, 0), 0.07f))
            .Capsule(new(-1.3f, 2, 0), new(1.3f, 2, 0), 0.07f)
            .Mirrored(seat => seat.Paint(Palette.Steel).Capsule(new(0.35f, 2, 0), new(0.35f, 0.5f, 0), 0.02f)
                .Capsule(new(0.85f, 2, 0), new(0.85f, 0.5f, 0), 0.02f).Paint(Palette.Teal).Box(new(0.6f, 0.45f, 0), new(0.62f, 0.08f, 0.3f)))), detail: 0.8f);

    /// <summary>
    /// The bottles stand on the plinth, 0.3 up. With their labels they are 0.48 in radius, so at
    /// −0.5 and 0.52 they leave a gap of 0.06 and do not run into each other.
    /// </summary>
    internal static readonly Prop SauceBottles = new(shape => shape
        .Paint(Palette.Stone).Cylinder(default, 1.3f, 0.3f, 0.06f).Paint(Palette.Leaf).Cylinder(new(0, 0.2f, 0), 1.16f, 0.16f, 0.05f)
        .Around(14, bed => bed.Paint(Palette.White).Bead(new(0, 0.42f, 1), new(0.2f, 0.18f, 0.2f)))
        .At(new(-0.5f, 0.3f, 0), ketchup => Bottle(ketchup, Palette.Red)).At(new(0.52f, 0.3f, 0), mustard => Bottle(mustard, Palette.Yellow)));

    /// <summary>It is open towards its front.</summary>
    internal static readonly Prop Goal = new(shape => shape.Paint(Palette.White)
        .Tube(0.07f, 0, new(-1.6f, 0, 0), new(-1.6f, 1.5f, 0), new(1.6f, 1.5f, 0), new(1.6f, 0, 0))
        .Mirrored(side => side.Capsule(new(1.6f, 1.5f, 0), new(1.6f, 0, -1), 0.04f))
        .Row(7, new(0.5f, 0, 0), cord => cord.Capsule(new(0, 1.5f, 0), new(0, 0, -1), 0.015f)), detail: 0.5f);

    /// <summary>
    /// The profile lists radius and height from the bottom outwards and up; its last point, at
    /// radius 0, closes the top. The nozzle starts 0.02 below that top, and the label stands 0.02
    /// outside the body, so that neither shows a gap or disappears.
    /// </summary>
    static void Bottle(Shape shape, Color color) => shape
        .Paint(color).Lathe(default, 0.06f, (0.46f, 0), (0.46f, 1.3f), (0.3f, 1.62f), (0.3f, 1.72f), (0, 1.72f))
        .Cone(new(0, 1.7f, 0), 0.2f, 0.05f, 0.5f).Paint(Palette.Cream).Cylinder(new(0, 0.4f, 0), 0.48f, 0.6f, 0.02f);

    /// <summary>
    /// Spreads the plants evenly and centred: 8 of them stand 0.5 apart, from −1.75 to 1.75. The
    /// count must be above zero, as it divides the length. The soil reaches 0.1 past BedLength at
    /// either end, and its top is at 0.08, so plants drawn from height 0 look rooted in it.
    /// </summary>
    static Prop Bed(int plants, Action<Shape> plant) => new(
        shape => shape
            .Paint(Palette.Soil).Box(new(0, -0.02f, 0), new(BedLength + 0.2f, 0.1f, 0.7f), 0.04f)
            .Row(plants, new(BedLength / plants, 0, 0), plant),
        detail: 0.5f,
        name: "Bed");
}
