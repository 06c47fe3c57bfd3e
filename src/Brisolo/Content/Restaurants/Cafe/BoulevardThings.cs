/*
 * Holds the props of the boulevard, from trees and lamps to the tram, for the café's theme and its
 * scenery to place. Each prop wraps a drawing around its own origin, with y 0 as the ground.
 * Symmetry does much of the work: Mirrored, Around and Row repeat a part that is drawn once, so a
 * change to that part shows in all its copies. The autumn colours and the cast iron are shared
 * between several props.
 */
namespace Brisolo.Content;

/// <summary>What stands on the boulevard, and the tram that passes.</summary>
static class BoulevardThings
{
    /// <summary>
    /// Has to stand above PlaneTrees: static fields are filled from top to bottom, and PlaneTrees
    /// goes through these colours at once. One more colour here means one more kind of tree.
    /// </summary>
    internal static readonly Color[] Autumn = ["#F5B93A", "#F08A35", "#DB5B3B"];

    static readonly Color CastIron = "#2F4F4B";

    internal static readonly Prop[] PlaneTrees = [.. Autumn.Select(leaves => new Prop(shape => PlaneTree(shape, leaves), 0.75f, "PlaneTree"))];

    /// <summary>
    /// Each leaf lies 137 degrees on from the last and 0.12 further out, from 0.2 to 0.8. That is
    /// close to the golden angle, so the leaves spread evenly and don't line up in spokes.
    /// </summary>
    internal static readonly Prop FallenLeaves = new(shape =>
    {
        for (int i = 0; i < 6; i++)
            shape.Paint(Autumn[i % Autumn.Length])
                .At(default, 137 * i, side => side.At(new(0, 0.02f, 0.2f + (0.12f * i)), 50 * i, leaf => leaf.Bead(default, new(0.17f, 0.03f, 0.27f))));
    });

    internal static readonly Prop LeafPile = new(shape => shape
        .Paint(Autumn[1], Autumn[0], 0, 0.4f).Dome(default, 0.6f, 0.38f).Dome(new(0.5f, 0, 0.2f), 0.35f, 0.22f)
        .Paint(Autumn[2]).Around(5, leaf => leaf.Bead(new(0, 0.3f, 0.36f), new(0.22f, 0.08f, 0.16f))), detail: 0.6f);

    /// <summary>
    /// The green turns lighter from 0.4, the foot of the lower ball, to 1.4, just above the upper
    /// one. The balls overlap between 0.96 and 1.04, so no stem is needed.
    /// </summary>
    internal static readonly Prop Topiary = new(shape => shape
        .Paint(Cafe.Wine).Box(default, new(0.5f, 0.45f, 0.5f), 0.03f).Paint(Palette.Gold).Around(4, corner => corner.Bead(new(0.22f, 0.49f, 0.22f), new(0.1f)))
        .Paint(Palette.DarkLeaf, Palette.Leaf, 0.4f, 1.4f).Ball(new(0, 0.72f, 0), 0.32f).Ball(new(0, 1.16f, 0), 0.2f), detail: 0.7f);

    /// <summary>
    /// Eight rods at 0.25 make up the 2 metres of the bars, so panels set end to end keep the same
    /// step across the joint.
    /// </summary>
    internal static readonly Prop Railing = new(shape => shape
        .Paint(CastIron).Row(2, new(0, 0.36f, 0), bar => bar.Box(new(0, 0.28f, 0), new(2, 0.04f, 0.04f), 0))
        .Row(8, new(0.25f, 0, 0), rod => rod
            .Paint(CastIron).Box(default, new(0.035f, 0.6f, 0.035f), 0).Paint(Palette.Gold).Bead(new(0, 0.63f, 0), new(0.08f, 0.13f, 0.08f))));

    /// <summary>
    /// The post's outline ends at radius 0, which closes its top. The lamps are sunk a little into
    /// post and arms.
    /// </summary>
    internal static readonly Prop Candelabra = new(shape => shape
        .Paint(CastIron).Lathe(default, 0.02f, (0.17f, 0), (0.13f, 0.4f), (0.055f, 0.6f), (0.045f, 2.5f), (0, 2.5f))
        .Mirrored(arm => arm
            .Paint(CastIron).Tube(0.03f, 0.15f, new(0, 1.95f, 0), new(0.4f, 1.9f, 0), new(0.4f, 2.2f, 0)).Paint("#FFF2B8").Ball(new(0.4f, 2.32f, 0), 0.15f))
        .Paint("#FFF2B8").Ball(new(0, 2.62f, 0), 0.18f), detail: 0.7f);

    /// <summary>
    /// Three sides with a second poster turned by 60 degrees give six posters that alternate. They
    /// are 0.08 deep around 0.5, and so reach 0.54, just outside the column's 0.52.
    /// </summary>
    internal static readonly Prop PosterColumn = new(shape => shape
        .Paint(Cafe.BottleGreen).Cylinder(default, 0.6f, 0.35f).Cylinder(new(0, 2.05f, 0), 0.75f, 0.14f).Dome(new(0, 2.19f, 0), 0.58f, 0.45f)
        .Paint(Palette.Cream).Cylinder(default, 0.52f, 2.1f, 0).Paint(Palette.Gold).Cone(new(0, 2.6f, 0), 0.1f, 0.01f, 0.35f)
        .Around(3, side => side.Paint(Palette.Red).Box(new(0, 1.2f, 0.5f), new(0.46f, 0.7f, 0.08f), 0)
            .Paint(Palette.Yellow).Box(new(0, 0.5f, 0.5f), new(0.46f, 0.55f, 0.08f), 0)
            .At(default, 60, next => next.Paint(Palette.Blue).Box(new(0, 0.7f, 0.5f), new(0.42f, 1.05f, 0.08f), 0))));

    /// <summary>
    /// The cart is drawn first, as the argument of Scatter, which then adds the flowers. They start
    /// at 0.75, the top of the tray (0.35 + 0.4), on an area a little smaller than it.
    /// </summary>
    internal static readonly Prop FlowerCart = new(shape => Flowers.Scatter(
        shape.Paint(Cafe.BottleGreen).Box(new(0, 0.35f, 0), new(1.7f, 0.4f, 0.9f), 0.04f)
            .Mirrored(side => side.Wheel(new(0.5f, 0.33f, 0.48f), 0.33f, Cafe.Wine).Paint(Palette.White).Cylinder(new(0.8f, 0, -0.4f), 0.03f, 1.8f, 0))
            .Awning(new(0, 1.82f, -0.45f), 1.9f, Cafe.Wine),
        count: 26, width: 1.5f, depth: 0.75f, rise: 0.75f));

    /// <summary>
    /// Canvas, sky and the round spot each lie slightly further forward, or the one behind would
    /// hide them.
    /// </summary>
    internal static readonly Prop Easel = new(shape => shape
        .Paint(Palette.Wood).Around(3, leg => leg.Capsule(new(0, 0, -0.4f), new(0, 1.6f, 0), 0.03f))
        .Paint(Palette.White).Box(new(0, 0.75f, 0.2f), new(0.85f, 0.7f, 0.05f), 0.01f).Paint(Palette.Sky).Box(new(0, 0.82f, 0.21f), new(0.72f, 0.56f, 0.05f), 0)
        .Paint(Autumn[1]).Ball(new(0.1f, 1.14f, 0.24f), new Vector3(0.36f, 0.32f, 0.03f)));

    /// <summary>
    /// Two outlines are turned round the axis: the basin, then the stem with its two bowls. The
    /// jets leave the wide bowl, pass over its rim at 1.3 and come down at 0.36, the height of the
    /// water in the basin.
    /// </summary>
    internal static readonly Prop Fountain = new(shape => shape
        .Paint("#EADFCB").Lathe(default, 0.05f, (2.7f, 0), (2.7f, 0.5f), (2.35f, 0.5f), (2.35f, 0.2f))
        .Lathe(default, 0.04f, (0.55f, 0.2f), (0.28f, 0.9f), (1.3f, 1.25f), (1.3f, 1.38f),
            (0.2f, 1.3f), (0.16f, 1.9f), (0.65f, 2.15f), (0.65f, 2.25f), (0, 2.2f))
        .Paint("#6FCBEA").Cylinder(default, 2.4f, 0.36f, 0).Cylinder(new(0, 1.35f, 0), 1.18f, 0.05f, 0).Cylinder(new(0, 2.22f, 0), 0.55f, 0.05f, 0)
        .Paint("#CDEFFA").Around(10, jet => jet.Tube(0.035f, 0.25f, new(0, 1.4f, 1.2f), new(0, 1.35f, 1.65f), new(0, 0.36f, 1.8f))));

    /// <summary>
    /// Runs along z and is 6 long. Each window is one box right through the car, 0.03 wider than
    /// the body, so it shows on both sides. The long glass box does the same for front and back.
    /// </summary>
    internal static readonly Prop Tram = new(shape => shape
        .Paint(Palette.Iron).Box(new(0, 0.05f, 0), new(1.5f, 0.3f, 4.6f), 0.05f)
        .Paint(Cafe.BottleGreen).Box(new(0, 0.25f, 0), new(1.9f, 0.85f, 6), 0.25f)
        .Paint(Palette.Cream).Box(new(0, 0.9f, 0), new(1.82f, 1.2f, 5.8f), 0.2f)
        .Paint(Palette.DarkGlass).Row(5, new(0, 0, 1), window => window.Box(new(0, 1.2f, 0), new(1.85f, 0.62f, 0.76f), 0.03f))
        .Box(new(0, 1.2f, 0), new(1.3f, 0.62f, 5.84f), 0.03f)
        .Paint(Cafe.Wine).Box(new(0, 2, 0), new(1.95f, 0.2f, 6), 0.09f).Paint(Palette.Cream).Box(new(0, 2.2f, 0), new(1, 0.16f, 4), 0.06f)
        .Paint(Palette.Iron).Mirrored(bow => bow.Tube(0.03f, 0.1f, new(0.15f, 2.3f, 0.6f), new(0.5f, 3.1f, -0.6f), new(0, 3.1f, -0.6f)))
        .Paint(Palette.Yellow).Around(2, end => end.Ball(new(0, 0.72f, 2.98f), 0.15f)));

    /// <summary>
    /// The trunk ends at 1.9, inside the crown, which begins at 1.8. Leaves are darker below and
    /// reach their own colour at 3.2.
    /// </summary>
    internal static void PlaneTree(Shape shape, Color leaves) => shape
        .Paint(CastIron).Cylinder(new(0, -0.03f, 0), 0.6f, 0.06f, 0)
        .Paint("#8E7358", "#B79E7E", 0, 1.6f).Cone(default, 0.2f, 0.13f, 1.9f, 0)
        .Paint(Color.Mix(leaves, "#B5482E", 0.4f), leaves, 1.5f, 3.2f).Ball(new(0, 2.7f, 0), new Vector3(2.1f, 1.8f, 2.1f))
        .Around(4, bough => bough.Ball(new(0, 2.2f, 0.8f), new Vector3(1.25f, 1.05f, 1.25f)));
}
