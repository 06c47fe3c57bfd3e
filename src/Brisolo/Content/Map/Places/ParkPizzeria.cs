/*
 * Draws the pizzeria, its park and the sails of the windmill. Park draws the mill's tower, but the
 * sails are a separate model because they turn: Miniatures places them by the first value of
 * Turning and spins them by the second. Mill keeps tower and sails together.
 */
namespace Brisolo.Content;

/// <summary>The pizzeria with its domed oven, in a park with a fountain and a windmill.</summary>
static class ParkPizzeria
{
    /// <summary>
    /// Must stay above Toy: static fields are set in the order of the text, and Toy reads this one
    /// at once.
    /// </summary>
    static readonly Vector3 Mill = new(-4.4f, 0, -2.6f);

    /// <summary>
    /// The hub is 3 up, at the tower's top, and 1 forward, just clear of the dome's 0.95. One turn
    /// takes 360 / 30 = 12 seconds.
    /// </summary>
    internal static Miniature Toy { get; } = new("#6FBE5A", "#F1DDB0", Store, Park) { Turning = (Mill + new Vector3(0, 3, 1), new(0, 0, 30), Sails) };

    static void Store(Shape shape) => shape
        .Walls("#FFE2A8", Palette.DarkLeaf, new(4.6f, 2.1f, 3.4f))
        .Paint(Palette.Clay).Pagoda(new(0, 2.1f, -0.7f), new(5.4f, 1, 4.2f))
        .Awning(new(0, 1.95f, 1), 4.4f, 0.7f, Palette.Red)
        .Paint(Palette.Brick).Dome(new(3.1f, 0, -0.2f), 1.1f, 1.5f).Cylinder(new(3.1f, 1.2f, -0.5f), 0.24f, 1.3f)
        .Paint(Palette.Orange).Ball(new(3.1f, 0.35f, 0.72f), new Vector3(0.8f, 0.8f, 0.4f))
        .At(new(0, 4, -0.6f), sign => sign.Turn(new(55, 0, 0), Pizza));

    static void Pizza(Shape shape) => shape
        .Paint("#E3A558").Cylinder(default, 1.4f, 0.14f).Ring(new(0, 0.14f, 0), 1.35f, 0.16f)
        .Paint("#FFD964").Cylinder(default, 1.25f, 0.19f, 0)
        .Paint(Palette.Red).Around(6, slice => slice.Cylinder(new(0, 0.19f, 0.8f), 0.24f, 0.04f, 0)).Cylinder(new(0, 0.19f, 0), 0.24f, 0.04f, 0)
        .Paint(Palette.Leaf).Around(3, leaf => leaf.Bead(new(0.25f, 0.21f, 0.4f), new(0.2f, 0.06f, 0.32f)));

    static void Park(Shape shape) => shape
        .Props("Tree1", 1.3f, (4.6f, -2.6f), (1.6f, -4.8f), (-1.4f, -5), (6.2f, 0.2f))
        .Props("Tree4", 1, (3.4f, -4.6f), (-6.2f, 0.4f))
        .Paint(Palette.Cream).Cone(Mill, 1.15f, 0.75f, 3).Paint(Palette.Red).Dome(Mill with { Y = 3 }, 0.95f, 0.9f)
        .Pond(new(3.8f, 0, 3.2f), 3, 3, Palette.Stone, Palette.Sky)
        .Paint(Palette.White).Lathe(new(3.8f, 0, 3.2f), 0.03f, (0.25f, 0), (0.16f, 0.7f), (0.7f, 0.95f), (0, 0.95f))
        .Paint(Palette.Glass).Dome(new(3.8f, 0.95f, 3.2f), 0.55f, 0.3f).Ball(new(3.8f, 1.45f, 3.2f), new Vector3(0.3f, 0.7f, 0.3f))
        .Prop("Picnic", new(-3.4f, 0, 3.2f), 1.1f, 20).Prop("Bench", new(-4, 0, 0.8f), 0.8f)
        .Props("FlowerPatch", 1.1f, (-5.6f, 2.8f), (-2.6f, 5.2f));

    /// <summary>
    /// Drawn about the origin, because the spin goes round the model's own middle; off-centre sails
    /// would swing round the hub.
    /// </summary>
    static void Sails(Shape shape) => shape.Upright(default, hub => hub
        .Paint(Palette.DarkWood).Ball(default, 0.22f)
        .Around(4, sail => sail.Paint(Palette.DarkWood).Box(new(0, 0, 0.9f), new(0.1f, 0.1f, 1.8f), 0)
            .Paint(Palette.White).Box(new(0.28f, 0, 1.1f), new(0.5f, 0.06f, 1.3f), 0)));
}
