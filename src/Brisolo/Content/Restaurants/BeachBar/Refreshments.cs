/*
 * Models the bar's foods and machines as chains of drawing calls on a Shape, in which a paint
 * holds until the next Paint call. Dishes pairs the drawing of a food with the cooker that makes
 * it. Fruit is the common body of the whole pineapple and the cup, and Coconut serves both as a
 * ware and as the base of the coffee and the cracker. In the machines, moving parts are drawn
 * between a call to Bone with a Cookers constant and Bone(0), so the order within a chain decides
 * what turns or hops.
 */
namespace Brisolo.Content;

/// <summary>What the beach bar sells, and the machines that make it.</summary>
static class Refreshments
{
    static readonly Color Flesh = "#FFD83D";
    static readonly Color Rind = "#F0A52A";
    static readonly Color Husk = "#8A5632";
    static readonly Color Ice = "#CFF3FF";

    /// <summary>
    /// The foods stand in the same order as in StallWings.Wares, which shows them on the signs of
    /// the wings, so change both together. The array is built anew at each read.
    /// </summary>
    internal static MenuItem[] Dishes =>
    [
        new(PineappleCup, Cookers.Of(Juicer)),
        new(ShavedIce, Cookers.Of(IceShaver)),
        new(CoconutCoffee, Cookers.Of(CoconutCracker, "Steam")),
    ];

    /// <summary>
    /// Here y grows downwards: the leaves span 4 to 42 and the body 32 to 92, so the body has to
    /// come second to cover the foot of the leaves.
    /// </summary>
    internal static void Emblem(Pen pen) => pen
        .Path("M48 42L22 20 38 22 34 4 48 16 62 4 58 22 74 20Z").Solid(Palette.Leaf)
        .Path("M48 32C70 32 76 50 76 63 76 82 64 92 48 92S20 82 20 63C20 50 26 32 48 32Z").Solid(Flesh)
        .Path("M30 46L68 80M24 62L52 88M44 37L73 63M66 46L28 80M72 62L44 88M52 37L23 63").Stroke(Rind, 3.5f);

    /// <summary>A whole one, 0.55 high with its leaves.</summary>
    internal static void Pineapple(Shape shape) => Fruit(shape).At(new(0, 0.34f, 0), top => top
        .Paint(Palette.Leaf).Capsule(default, new(0, 0.24f, 0), 0.045f, 0.008f)
        .Paint(Palette.DarkLeaf).Around(6, leaf => leaf.Capsule(default, new(0, 0.15f, 0.12f), 0.04f, 0.008f)));

    /// <summary>
    /// The top is flat at 0.3, and others build on that number: CoconutCoffee lays its drink there,
    /// and CoconutCracker leaves room for a mallet above it.
    /// </summary>
    internal static void Coconut(Shape shape) => shape
        .Paint(Husk).Lathe(default, 0.03f, (0, 0), (0.11f, 0), (0.2f, 0.09f), (0.22f, 0.2f), (0.19f, 0.3f), (0, 0.3f))
        .Paint(Palette.White).Ring(new(0, 0.3f, 0), 0.165f, 0.03f);

    /// <summary>
    /// The three coloured scoops lie 0.12 to 0.14 apart around the axis, so they merge into one
    /// heap, and the white one sits 0.1 higher in the middle.
    /// </summary>
    internal static void ShavedIce(Shape shape) => shape
        .Paint(Palette.Teal).Cone(default, 0.12f, 0.22f, 0.17f, 0.02f).Paint(Palette.White).Ring(new(0, 0.17f, 0), 0.21f, 0.025f)
        .Paint(Island.Hibiscus).Ball(new(-0.07f, 0.24f, 0.03f), 0.14f)
        .Paint(Palette.Sky).Ball(new(0.07f, 0.24f, 0.03f), 0.14f).Paint(Flesh).Ball(new(0, 0.24f, -0.07f), 0.14f)
        .Paint(Palette.White).Ball(new(0, 0.34f, 0), 0.075f);

    /// <summary>
    /// Gives the shape back so that a caller can go on drawing on top of the fruit, whose upper end
    /// is at 0.35. The paint is then still Rind.
    /// </summary>
    static Shape Fruit(Shape shape)
    {
        // The last Paint is for the eyes below, which set no colour of their own.
        shape.Paint(Flesh).Lathe(default, 0.04f, (0, 0), (0.11f, 0), (0.165f, 0.1f), (0.165f, 0.24f), (0.12f, 0.35f), (0, 0.35f)).Paint(Rind);
        // The rows lie at 0.09, 0.175 and 0.26. Eight eyes are 45 degrees apart, so a turn of 22.5
        // degrees per row puts an eye over the gap in the row below. At 0.155 from the axis they
        // are half sunk in the skin.
        for (int row = 0; row < 3; row++)
            shape.At(new(0, 0.09f + (0.085f * row), 0), 22.5f * row, ring => ring.Around(8, eye => eye.Bead(new(0, 0, 0.155f), new(0.075f, 0.075f, 0.05f))));
        return shape;
    }

    /// <summary>
    /// The scale applies to the fruit alone, and what follows is in plain units. The top comes to
    /// 0.35 × 0.9 = 0.315, so the juice, from 0.31 to 0.325, just shows above it. Its radius of
    /// 0.12 leaves a rim of flesh, which is 0.12 × 1.15 = 0.138 wide.
    /// </summary>
    static void PineappleCup(Shape shape) => shape.Scale(new(1.15f, 0.9f, 1.15f), plump => Fruit(plump))
        .Paint("#FFF2A8").Cylinder(new(0, 0.31f, 0), 0.12f, 0.015f, 0)
        .Paint(Island.Hibiscus).Capsule(new(0.03f, 0.3f, 0), new(0.11f, 0.44f, 0), 0.02f)
        .Paint(Palette.Leaf).Row(3, new(0, 0, 0.06f), leaf => leaf.Capsule(new(-0.08f, 0.3f, 0), new(-0.15f, 0.43f, 0), 0.04f, 0.01f));

    /// <summary>
    /// The coffee has a radius of 0.15 to stay inside the white ring of the coconut, at 0.165.
    /// </summary>
    static void CoconutCoffee(Shape shape) => shape.At(default, Coconut)
        .Paint("#D9A873").Cylinder(new(0, 0.3f, 0), 0.15f, 0.01f, 0).Paint(Palette.Cream).Dome(new(0, 0.3f, 0), 0.07f, 0.05f)
        .Paint(Palette.Teal).Capsule(new(0.06f, 0.3f, 0), new(0.13f, 0.43f, 0), 0.02f)
        .Along(new(-0.15f, 0.33f, 0.08f), new(-0.5f, 1, 0.4f), flower => Jungle.Blossom(flower, Island.Hibiscus, 0.09f));

    /// <summary>A whole pineapple turns on a jug of its juice.</summary>
    static void Juicer(Shape shape, Color metal) => shape
        .Paint(metal).Cylinder(default, 0.45f, 0.12f).Cylinder(new(0, 0.46f, 0), 0.43f, 0.07f).Capsule(new(0, 0.26f, 0.36f), new(0, 0.22f, 0.56f), 0.045f)
        .Paint(Palette.Orange, Flesh, 1.05f, 1.4f).Cylinder(new(0, 0.1f, 0), 0.39f, 0.38f)
        .Bone(Cookers.Spinner).At(new(0, 0.5f, 0), top => top.Scale(new(1.6f), Pineapple)).Bone(0);

    /// <summary>A block of ice turns over three bottles of syrup.</summary>
    static void IceShaver(Shape shape, Color metal)
    {
        // The ice rests on the plate, at 0.42 + 0.07 = 0.49, and the wheel's shaft starts at 0.9,
        // just inside the block's top at 0.91. Both belong to the spinner and turn together.
        shape.Paint(metal).Box(new(0, 0, -0.05f), new(0.8f, 0.42f, 0.66f), 0.08f).Paint(Palette.Teal).Cylinder(new(0, 0.42f, 0), 0.42f, 0.07f)
            .Bone(Cookers.Spinner).Paint(Palette.Sky, Ice, 1.4f, 1.9f).Box(new(0, 0.49f, 0), new(0.5f, 0.42f, 0.5f), 0.07f)
            .Paint(Island.Hibiscus).Cylinder(new(0, 0.9f, 0), 0.04f, 0.12f).Ring(new(0, 1.02f, 0), 0.22f, 0.035f)
            .Around(2, spoke => spoke.Capsule(new(0, 1.02f, 0), new(0, 1.02f, 0.22f), 0.025f)).Bone(0);
        // The index gives x = −0.26, 0 and 0.26. The bottles come after Bone(0), so they stand
        // still.
        foreach ((int i, Color syrup) in new[] { Island.Hibiscus, Flesh, Palette.Blue }.Index())
            shape.Paint(syrup).Cylinder(new(0.26f * (i - 1), 0, 0.42f), 0.1f, 0.26f)
                .Paint(Palette.White).Cone(new(0.26f * (i - 1), 0.26f, 0.42f), 0.06f, 0.02f, 0.12f, 0);
    }

    /// <summary>Two mallets take turns on two coconuts.</summary>
    static void CoconutCracker(Shape shape, Color metal)
    {
        shape.Paint(metal).Box(default, new(1.1f, 0.14f, 0.85f), 0.04f).Paint(Bamboo.Cane).Box(new(0, 0.1f, -0.34f), new(1, 0.8f, 0.14f), 0.05f);
        // The mallets hang on two different bones, which lets them move apart from each other.
        foreach ((int bone, float x) in new[] { (Cookers.FirstHopper, -0.27f), (Cookers.SecondHopper, 0.27f) })
        {
            // The coconut must be drawn before the bone is set, and Bone(0) must end the round, or
            // the second coconut would hop with the first mallet. Its top is at 0.14 + 0.3 = 0.44,
            // which leaves 0.03 below the mallet's head at 0.47.
            shape.At(new(x, 0.14f, 0.12f), Coconut)
                .Bone(bone).Paint(Island.Hibiscus).Cylinder(new(x, 0.47f, 0.12f), 0.15f, 0.26f, 0.05f)
                .Paint(Palette.DarkWood).Capsule(new(x, 0.6f, 0.1f), new(x, 0.6f, -0.3f), 0.04f).Bone(0);
        }
    }
}
