/*
 * Builds the plants, stones and rolling weed of the desert as static props, with a lambda or
 * method that draws on a Shape behind each. Paint sets the colour for the parts chained after it,
 * so the order within a chain matters. Blossom and Ribbed are shared pieces, drawn round their own
 * origin and put in place by the caller. Desert and DesertTacos set the props out, while Tacos
 * draws InPot directly.
 */
namespace Brisolo.Content;

/// <summary>What grows and lies in the desert.</summary>
static class Cacti
{
    const float Coarse = 0.5f;

    /// <summary>
    /// The colours stand above the props because static fields are initialised in textual order.
    /// </summary>
    static readonly Color Green = "#4FA866";
    static readonly Color Sage = "#79BBA0";
    static readonly Color Straw = "#B98B4E";

    /// <summary>
    /// The trunk's round end reaches 2.3 + 0.3 = 2.6, so a blossom at 2.58 sits slightly sunk in
    /// it. The balls have the radius of the arms, 0.19, and round off their open ends.
    /// </summary>
    internal static readonly Prop Giant = new(shape => shape
        .Paint(Green.Shade(0.8f), Green, 0, 1.6f).Capsule(default, new(0, 2.3f, 0), 0.3f)
        .Tube(0.19f, 0.25f, new(0, 0.9f, 0), new(0.68f, 0.9f, 0), new(0.68f, 1.6f, 0)).Ball(new(0.68f, 1.6f, 0), 0.19f)
        .Tube(0.19f, 0.25f, new(0, 1.3f, 0), new(-0.68f, 1.3f, 0), new(-0.68f, 2, 0)).Ball(new(-0.68f, 2, 0), 0.19f)
        .Paint(Palette.Cream).Around(5, rib => rib.Row(4, new(0, 0.5f, 0), spine => spine.Bead(new(0, 1.4f, 0.3f), new(0.06f))))
        .At(new(0, 2.58f, 0), Blossom), detail: 0.6f);

    internal static readonly Prop PricklyPear = new(shape =>
    {
        // The lowest pad is 0.66 high with its middle at 0.3, so it dips 0.03 into the ground and
        // shows no gap.
        foreach ((float x, float y, float lean) in new[] { (0f, 0.3f, 0f), (0.32f, 0.75f, -30f), (-0.3f, 0.72f, 35f), (-0.3f, 1.2f, -10f) })
        {
            shape.At(new(x, y, 0), joint => joint.Turn(new(0, lean, lean), leaf => leaf
                .Paint("#74B85A").Ball(default, new Vector3(0.52f, 0.66f, 0.18f))
                .Paint(Adobe.Rose).Mirrored(fruit => fruit.Bead(new(0.12f, 0.32f, 0), new(0.13f, 0.17f, 0.13f)))));
        }
    }, Coarse);

    internal static readonly Prop Barrels = new(shape => shape
        .At(default, Ribbed).At(new(0.55f, 0, 0.2f), young => young.Scale(new(0.6f), Ribbed)), Coarse);

    internal static readonly Prop Agave = new(shape => shape
        .Paint(Sage.Shade(0.8f), Sage, 0, 0.5f).Around(8, leaf => leaf.Capsule(default, new(0, 0.4f, 0.66f), 0.13f, 0.015f))
        .Around(5, leaf => leaf.Capsule(default, new(0.1f, 0.85f, 0.28f), 0.12f, 0.015f)), 0.35f);

    internal static readonly Prop Potted = new(InPot, detail: 0.7f);

    /// <summary>
    /// Both blocks start 0.2 below ground, so the boulder looks half buried.
    /// </summary>
    internal static readonly Prop Boulder = new(shape => shape.Paint("#B85C3E", "#DE8E5E", 0, 0.8f)
        .Box(new(0, -0.2f, 0), new(1.2f, 0.9f, 1), 0.25f).At(new(0.7f, -0.2f, 0.4f), 30, chip => chip.Box(default, new(0.6f), 0.16f)), Coarse);

    internal static readonly Prop Pebbles = new(shape => shape.Paint("#CC7E56")
        .Bead(default, new(0.36f, 0.26f, 0.3f)).Bead(new(0.3f, 0, 0.14f), new(0.2f, 0.16f, 0.2f)).Bead(new(0.04f, 0, 0.32f), new(0.14f)));

    internal static readonly Prop DryGrass = new(shape => shape.Paint("#B3A04F")
        .Around(6, blade => blade.Capsule(new(0, 0, 0.03f), new(0, 0.24f, 0.18f), 0.03f, 0.008f)), 0.3f);

    internal static readonly Prop Marigolds = new(shape => shape
        .Paint(Sage).Dome(default, 0.24f, 0.14f).Paint(Palette.Orange).Around(5, flower => flower.Bead(new(0, 0.14f, 0.14f), new(0.14f, 0.1f, 0.14f))), Coarse);

    /// <summary>Its origin is its middle, so that it can roll.</summary>
    internal static readonly Prop Tumbleweed = new(shape =>
    {
        // Ring i is tilted by its own multiple of three unlike angles and shrinks from 0.42 to
        // 0.3, so the nine form a tangle. The largest radius is the height at which Desert spins
        // it.
        for (int i = 0; i < 9; i++)
            shape.Paint(Straw.Shade(0.8f + (0.1f * (i % 3)))).Turn(new(67 * i, 41 * i, 23 * i), twig => twig.Ring(default, 0.42f - (0.015f * i), 0.022f));
    }, Coarse);

    /// <summary>
    /// A method as well as a prop, so that the cactus press can draw the same plant on a moving
    /// part.
    /// </summary>
    internal static void InPot(Shape shape) => shape
        .Paint(Palette.Clay).Cone(default, 0.22f, 0.3f, 0.42f).Paint(Adobe.Turquoise).Ring(new(0, 0.4f, 0), 0.29f, 0.045f)
        .Paint(Green).Capsule(new(0, 0.4f, 0), new(0, 0.95f, 0), 0.16f).Mirrored(arm => arm.Capsule(new(0.1f, 0.62f, 0), new(0.26f, 0.82f, 0), 0.08f))
        .At(new(0, 1.1f, 0), Blossom);

    static void Ribbed(Shape shape) => shape
        .Paint(Green).Around(7, rib => rib.Ball(new(0, 0.24f, 0.14f), new Vector3(0.26f, 0.62f, 0.42f))).At(new(0, 0.54f, 0), Blossom);

    static void Blossom(Shape shape) => shape
        .Paint(Adobe.Rose).Around(5, petal => petal.Bead(new(0, 0.02f, 0.08f), new(0.12f, 0.09f, 0.15f)))
        .Paint(Palette.Yellow).Bead(new(0, 0.06f, 0), new(0.09f));
}
