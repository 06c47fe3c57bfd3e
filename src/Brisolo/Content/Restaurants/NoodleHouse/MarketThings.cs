/*
 * Models the stalls and the smaller goods of the market. Stall builds the counter, posts, canopy
 * and lanterns once and takes the goods as a drawing function, so Skewers, Fruit and Buns each
 * draw from an origin on the counter top. Colours set by Paint or Glow hold for the shapes that
 * follow in the chain, which makes the order of calls matter. At and Scale confine their move to
 * the function they are given, and the chain then goes on in the old coordinates.
 */
namespace Brisolo.Content;

/// <summary>The stalls of the night market, and what stands between them.</summary>
static class MarketThings
{
    /// <summary>
    /// NightMarket deals these out by index modulo the length, so the order decides which kinds
    /// stand side by side.
    /// </summary>
    internal static readonly Prop[] Stalls =
    [
        Stall(Lanterns.Lacquer, Skewers), Stall(Palette.Gold, Fruit), Stall(Lanterns.Jade, Buns),
        Stall(Palette.Purple, Fruit), Stall(Palette.Blue, Skewers),
    ];

    /// <summary>
    /// Only the bowl is drawn inside the move to 2.9. The bulbs round its rim and the steam are
    /// given in heights from the ground, so raising the bowl means raising them too.
    /// </summary>
    internal static readonly Prop BowlSign = new(shape => shape
        .Paint(Lanterns.Lacquer).Cylinder(default, 0.13f, 3).Paint(Palette.Gold).Cylinder(default, 0.3f, 0.2f)
        .At(new(0, 2.9f, 0), top => top.Scale(new(4), Noodles.Bowl))
        .Glow(NightThings.Candle).Around(14, bulb => bulb.Ball(new(0, 3.62f, 1.04f), 0.07f))
        .Glow("#FFE9C4").Row(3, new(0.45f, 0, 0), steam => steam
            .Tube(0.045f, 0.25f, new(0, 4.2f, 0), new(0.16f, 4.5f, 0), new(-0.14f, 4.8f, 0), new(0.05f, 5.1f, 0))), detail: 1.3f)
    {
        Bulbs = [new(new(0, 3.9f, 0), Bulb.Warm, Reach: 4.5f, Halo: 2.2f)],
    };

    /// <summary>
    /// Row centres its copies. Three tiers 0.28 apart around 0.28 stand at 0, 0.28 and 0.56, so the
    /// lowest rests on the ground. The smaller pile works the same way, with 0.18 around 0.09.
    /// </summary>
    internal static readonly Prop Steamers = new(shape => shape
        .Row(3, new(0, 0.28f, 0), tier => tier.At(new(-0.22f, 0.28f, 0), basket => basket.Scale(new(1.6f), Noodles.Basket)))
        .Paint(Palette.LightWood).Dome(new(-0.22f, 0.82f, 0), 0.4f, 0.14f)
        .Row(2, new(0, 0.18f, 0), tier => tier.At(new(0.42f, 0.09f, 0.15f), Noodles.Basket)), detail: 0.8f);

    internal static readonly Prop Jars = new(shape => shape
        .At(new(-0.25f, 0, 0), Jar).At(new(0.38f, 0, 0.12f), small => small.Scale(new(0.68f), Jar)), detail: 0.8f);

    internal static readonly Prop Crates = new(shape => shape.Planks(default, new(1, 0.5f, 0.7f), boards: 2)
        .Paint(Palette.Leaf).Row(3, new(0.3f, 0, 0), row => row.Row(2, new(0, 0, 0.3f), cabbage => cabbage.Ball(new(0, 0.54f, 0), 0.16f))), detail: 0.6f);

    /// <summary>
    /// The arm is drawn outside Mirrored, so only one paw is raised, while ears and eyes come in
    /// pairs.
    /// </summary>
    internal static readonly Prop LuckyCat = new(shape => shape
        .Paint(Lanterns.Lacquer).Box(default, new(0.8f, 0.2f, 0.7f), 0.08f).Ring(new(0, 0.8f, 0), 0.22f, 0.05f)
        .Paint(Palette.White).Ball(new(0, 0.5f, 0), new Vector3(0.62f, 0.72f, 0.56f)).Ball(new(0, 1.02f, 0), new Vector3(0.62f, 0.52f, 0.54f))
        .Capsule(new(0.26f, 0.66f, 0.1f), new(0.4f, 1.05f, 0.16f), 0.09f)
        .Mirrored(side => side
            .Paint(Palette.Coral).Cone(new(0.18f, 1.18f, 0), 0.11f, 0.01f, 0.2f, 0).Paint(Palette.Iron).Bead(new(0.11f, 1.08f, 0.245f), new(0.07f)))
        .Paint(Palette.Gold).Ball(new(-0.04f, 0.52f, 0.26f), new Vector3(0.26f, 0.36f, 0.1f)));

    /// <summary>A golden flower in a red ring, let into the floor.</summary>
    internal static void Medallion(Shape shape) => shape
        .Paint("#D9B36A").Prism(default, 0.003f, 0, Outline.Circle(1.9f, steps: 36))
        .Paint("#B5483C").Prism(default, 0.005f, 0, Outline.Circle(1.78f, steps: 36))
        .Paint("#D9B36A").Prism(default, 0.007f, 0, Outline.Soft(0.5f, Outline.Star(8, 1.85f, 0.75f)))
        .Paint("#B5483C").Prism(default, 0.009f, 0, Outline.Circle(0.4f));

    /// <summary>
    /// The profile lists radius and height from the bottom up and starts and ends at radius 0,
    /// which closes the jar at both ends. The label reaches out to 0.365, a little beyond the
    /// widest radius of 0.36.
    /// </summary>
    static void Jar(Shape shape) => shape
        .Paint("#7B4630").Lathe(default, 0.02f, (0, 0), (0.22f, 0), (0.36f, 0.3f), (0.35f, 0.55f), (0.2f, 0.72f), (0, 0.72f))
        .Paint(Lanterns.Lacquer).Dome(new(0, 0.7f, 0), 0.25f, 0.12f).Box(new(0, 0.3f, 0.33f), new(0.2f, 0.22f, 0.07f), 0.01f);

    /// <summary>
    /// The goods start at 0.86, just above the counter's 0.85. The canopy is hinged at the back at
    /// 2.55 and falls 16 degrees towards the front, which is why the front posts are 2.2 high and
    /// the back ones 2.5. A steeper slope needs other posts.
    /// </summary>
    static Prop Stall(Color cloth, Action<Shape> wares) => new(shape => shape
        .Planks(default, new(2.6f, 0.85f, 1.3f), boards: 3)
        .Paint(cloth).Box(new(0, 0.3f, 0.66f), new(2.2f, 0.5f, 0.03f), 0)
        .Glow(Palette.Cream).Row(4, new(0.45f, 0, 0), letter => letter.Pane(new(0, 0.56f, 0.68f), 0.24f, 0.24f))
        .At(new(0, 0.86f, 0.25f), wares)
        .Paint(Lanterns.Timber).Mirrored(side => side.Cylinder(new(1.25f, 0, -0.6f), 0.05f, 2.5f, 0).Cylinder(new(1.25f, 0, 0.1f), 0.05f, 2.2f, 0))
        .At(new(0, 2.55f, -1), roof => roof.Turn(new(16, 0, 0), slope => Canopy(slope, cloth)))
        .Mirrored(side => Lanterns.Paper(side, new(1.35f, 1.85f, 0.45f), 0.2f, Lanterns.GoldPaper)), detail: 0.6f)
    {
        // The two halos repeat the places of the paper lanterns, and only the bulb in front of the
        // counter has a reach.
        Bulbs =
        [
            new(new(0, 1.8f, 1), Bulb.Warm, Reach: 3.8f), new(new(-1.35f, 1.85f, 0.45f), Bulb.Warm, 0, Halo: 0.8f),
            new(new(1.35f, 1.85f, 0.45f), Bulb.Warm, 0, Halo: 0.8f),
        ],
    };

    /// <summary>The lamps below shine through the cloth.</summary>
    static void Canopy(Shape shape, Color cloth)
    {
        const int Stripes = 7;
        // The 3 in the offset is the middle index of seven stripes, so it has to change with their
        // number. Even stripes take the cloth colour, which puts it on both outer edges. Each box
        // starts at the hinge and runs forward, so the slope turns about its back edge.
        for (int i = 0; i < Stripes; i++)
            shape.Glow((i % 2 == 0 ? cloth : Color.Mix(cloth, NightThings.Candle, 0.75f)).Shade(0.78f))
                .Box(new((i - 3) * 0.42f, 0, 0.68f), new(0.42f, 0.1f, 1.36f), 0.04f);
    }

    /// <summary>
    /// The embers lie at 0.105, just over the iron top at 0.1, or the two faces would coincide.
    /// </summary>
    static void Skewers(Shape shape) => shape
        .Paint(Palette.Iron).Box(default, new(2.1f, 0.1f, 0.6f)).Glow("#FF6A2B").Sheet(new(0, 0.105f, 0), 1.95f, 0.45f)
        .Paint(Palette.Patty).Row(7, new(0.27f, 0, 0), skewer => skewer.Row(3, new(0, 0, 0.16f), bite => bite.Bead(new(0, 0.17f, 0), new(0.17f))));

    static void Fruit(Shape shape)
    {
        // Indices 0, 1 and 2 become heaps at -0.78, 0 and 0.78. Five fruits form a ring and a
        // sixth lies on top.
        foreach ((int i, Color color) in new[] { Palette.Orange, Palette.Leaf, Palette.Red }.Index())
            shape.At(new((i - 1) * 0.78f, 0.1f, 0), heap => heap
                .Paint(color).Around(5, fruit => fruit.Ball(new(0, 0, 0.19f), 0.12f)).Ball(new(0, 0.16f, 0), 0.12f));
    }

    /// <summary>
    /// Only the basket is scaled by 1.3; the buns keep their own measures.
    /// </summary>
    static void Buns(Shape shape) => shape.Row(3, new(0.78f, 0, 0), basket => basket
        .Scale(new(1.3f), Noodles.Basket).Paint(Palette.White).Around(3, bun => bun.Dome(new(0, 0.2f, 0.15f), 0.13f, 0.15f)));
}
