/*
 * Registers plants and stones for outdoors and in pots. Scatter sets the blossoms for the bed, the
 * patch and the third pot, and Pot draws the vessel for all three pots. Pot returns the shape, so
 * that a plant can be chained to it.
 */
namespace Brisolo.Content;

/// <summary>Flowers in beds, boxes and pots.</summary>
static class Flowers
{
    static readonly Color[] Blossoms = [Palette.Pink, Palette.White, Palette.Yellow, Palette.Coral, Palette.Purple];

    internal static void Define()
    {
        Models.Add("FlowerBed", shape => Bed(shape, width: 2, depth: 0.8f));
        Models.Add("Tuft", shape => shape.Paint("#6FBE58", "#A6E27C", 0, 0.2f)
            .Bead(new(0, 0.06f, 0), new(0.08f, 0.3f, 0.08f)).Bead(new(0.09f, 0.04f, -0.03f), new(0.08f, 0.22f, 0.08f))
            .Bead(new(-0.08f, 0.04f, 0.03f), new(0.08f, 0.2f, 0.08f)));
        Models.Add("Rock", shape => shape.Paint("#B9B4AC", "#D8D3CA", 0, 0.4f).Ball(new(0, 0.12f, 0), new Vector3(0.7f, 0.5f, 0.55f))
            .Ball(new(0.35f, 0.06f, -0.1f), new Vector3(0.4f, 0.3f, 0.36f)), 0.7f);
        Models.Add("FlowerPatch", shape => Scatter(shape, count: 9, width: 1.4f, depth: 1.4f, rise: 0));
        Models.Add("Pot1", shape => Pot(shape, Palette.Clay)
            .Paint(Palette.DarkLeaf, "#7CCB5C", 0.4f, 1.1f).Ball(new(0, 0.75f, 0), new Vector3(0.6f, 0.6f, 0.6f))
            .Ball(new(0.12f, 1, -0.08f), new Vector3(0.42f, 0.4f, 0.42f)), 0.8f);
        Models.Add("Pot2", TallPot);
        Models.Add("Pot3", shape => Scatter(Pot(shape, Palette.White), count: 7, width: 0.4f, depth: 0.4f, rise: 0.4f));
    }

    /// <summary>Blossoms on short stems, spread evenly but without a pattern, and always alike.</summary>
    internal static void Scatter(Shape shape, int count, float width, float depth, float rise)
    {
        // Steps of this share, with whole numbers dropped, spread depth evenly for any count and
        // without a visible row.
        const float GoldenShare = 0.618f;
        for (int i = 0; i < count; i++)
        {
            // x goes in equal steps from one side to the other, each blossom in the middle of its
            // share: with 9 on a width of 1.4 the first is at -0.62. With a count of 0 the loop
            // doesn't run, so nothing is divided by zero.
            float x = (((i + 0.5f) / count) - 0.5f) * width;
            // The first three blossoms get -0.5, 0.118 and -0.264 of the depth, so neighbours in x
            // lie far apart in z.
            float z = ((i * GoldenShare % 1) - 0.5f) * depth;
            float height = rise + 0.14f + (0.05f * (i % 3));
            shape.Paint(Palette.Leaf).Bead(new(x, rise + 0.05f, z), new(0.3f, 0.2f, 0.3f))
                .Paint(Blossoms[i % Blossoms.Length]).Bead(new(x, height, z), new(0.2f, 0.14f, 0.2f));
        }
    }

    /// <summary>
    /// The soil is 0.07 smaller on each side and ends 0.02 above the stone, which leaves a border.
    /// The blossoms keep a wider distance, so that their leaves stay inside.
    /// </summary>
    static void Bed(Shape shape, float width, float depth)
    {
        shape.Paint(Palette.Stone).Box(default, new(width, 0.14f, depth))
            .Paint(Palette.Soil).Box(new(0, 0.02f, 0), new(width - 0.14f, 0.14f, depth - 0.14f));
        Scatter(shape, 12, width - 0.4f, depth - 0.3f, 0.14f);
    }

    /// <summary>
    /// The profile turns inward over the rim and stops at 0.42, just below the soil. The soil is a
    /// square whose corners, 0.24 from the middle, end within the thickness of the rim (0.23 to
    /// 0.29) and so don't show.
    /// </summary>
    static Shape Pot(Shape shape, Color color) => shape
        .Paint(color).Lathe(default, 0.02f, (0, 0), (0.18f, 0), (0.26f, 0.38f), (0.29f, 0.38f), (0.29f, 0.46f), (0.23f, 0.46f), (0.23f, 0.42f))
        .Paint(Palette.Soil).Sheet(new(0, 0.43f, 0), 0.34f, 0.34f);

    static void TallPot(Shape shape)
    {
        // Each leaf is 1 long and centred at 0.5, so its foot is on the pivot. It is tilted there
        // by 24 degrees and then lifted to 0.42; tilted after the lift, it would swing away from
        // the pot's middle.
        Pot(shape, Palette.Teal).Paint(Palette.DarkLeaf, "#8ED468", 0.4f, 1.4f).Around(5, leaf => leaf
            .At(new(0, 0.42f, 0), tilted => tilted.Turn(new(24, 0, 0), blade => blade.Ball(new(0, 0.5f, 0), new Vector3(0.2f, 1, 0.06f)))));
    }
}
