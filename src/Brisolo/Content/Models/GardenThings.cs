/*
 * Registers the garden's decorations under the names by which they are looked up. Define hands
 * each drawing method to Models, and the rug to ThemedModels because its rim takes the theme's
 * accent colour. The methods share only the Flags colours and otherwise work alone, each adding
 * solids to the shape it is given.
 */
namespace Brisolo.Content;

/// <summary>What makes a plot of land a place where one likes to stay.</summary>
static class GardenThings
{
    static readonly Color[] Flags = [Palette.Coral, Palette.Yellow, Palette.Teal, Palette.Pink, Palette.White];

    internal static void Define()
    {
        Models.Add("Bunting", Bunting);
        Models.Add("Balloons", Balloons);
        Models.Add("DeckChair", DeckChair);
        Models.Add("LemonTree", LemonTree);
        Models.Add("DuckPond", DuckPond);
        // The three layers start at the floor and differ only slightly in height, 0.006, 0.01 and
        // 0.014. Equal heights would put their upper faces in one plane and make them flicker.
        ThemedModels.Add("RoundRug", (shape, theme) => shape
            .Paint(theme.Accent).Prism(default, 0.006f, 0, Outline.Circle(1.2f, 32))
            .Paint(Palette.Cream).Prism(default, 0.01f, 0, Outline.Circle(1.05f, 32))
            .Paint(Palette.Yellow).Around(8, slice => slice.Prism(default, 0.014f, 0, Outline.Soft(0.08f, (0, 0.12f), (0.32f, 0.9f), (-0.32f, 0.9f)))));
    }

    /// <summary>They float over everybody's heads, with their strings hanging loose.</summary>
    static void Balloons(Shape shape)
    {
        for (int i = 0; i < 4; i++)
        {
            // The first balloon floats in the middle at 2.95. The other three circle it in steps
            // of 2.1 radians, close to a third of a turn, each 0.06 higher than the last: 2.46,
            // 2.52, 2.58.
            Vector3 middle = i == 0 ? new(0, 2.95f, 0) : new(0.3f * MathF.Sin(2.1f * i), 2.4f + (0.06f * i), 0.3f * MathF.Cos(2.1f * i));
            shape.Paint(Palette.White).Capsule(new(0, 1.5f, 0), middle, 0.012f).Paint(Flags[i % Flags.Length]).Ball(middle, new Vector3(0.5f, 0.6f, 0.5f));
        }
    }

    /// <summary>Flags on a line that sags between two poles, along x.</summary>
    static void Bunting(Shape shape)
    {
        const float Reach = 2.8f;
        const int Count = 14;
        shape.Paint(Palette.White).Mirrored(side => side.Cylinder(new(Reach, 0, 0), 0.05f, 2.5f, 0).Paint(Palette.Coral).Ball(new(Reach, 2.55f, 0), 0.1f));
        // Fourteen flags need fifteen knots, so the last pass asks for knot 14, which lies at the
        // second pole. Each flag hangs from the middle of its piece of line, and the colours
        // repeat after five.
        for (int i = 0; i < Count; i++)
        {
            (Vector3 from, Vector3 to) = (OnLine(i), OnLine(i + 1));
            shape.Paint(Palette.White).Capsule(from, to, 0.014f)
                .Paint(Flags[i % Flags.Length]).Upright((from + to) / 2, flag => flag.Prism(default, 0.02f, 0.005f, (-0.16f, 0), (0.16f, 0), (0, -0.34f)));
        }

        static Vector3 OnLine(int knot)
        {
            // Runs from -1 at the first knot to 1 at the last; 2f keeps the division from being
            // cut to whole numbers. Squaring it gives the sag: height 2.45 at the poles and 2.1 at
            // knot 7.
            float across = (2f * knot / Count) - 1;
            return new Vector3(across * Reach, 2.1f + (0.35f * across * across), 0);
        }
    }

    static void DeckChair(Shape shape)
    {
        shape.Paint(Palette.Wood).Mirrored(side => side
            .Capsule(new(0.33f, 0.03f, 0.45f), new(0.33f, 0.85f, -0.5f), 0.03f)
            .Capsule(new(0.33f, 0.03f, -0.45f), new(0.33f, 0.36f, 0.48f), 0.03f));
        for (int stripe = -2; stripe <= 2; stripe++)
        {
            // Five strips of 0.12 fill the 0.6 between the frame's bars. Odd negative stripes
            // leave -1 as remainder, so they are white like the positive ones. Back and seat are
            // turned separately from one common hinge line.
            shape.Paint(stripe % 2 == 0 ? Palette.Teal : Palette.White).At(new(0.12f * stripe, 0.24f, -0.02f), cloth => cloth
                .Turn(new(-38, 0, 0), back => back.Box(default, new(0.12f, 0.76f, 0.03f), 0.01f))
                .Turn(new(76, 0, 0), seat => seat.Box(default, new(0.12f, 0.52f, 0.03f), 0.01f)));
        }
    }

    /// <summary>
    /// The upper lemons are turned by 36 degrees, half of the 72 between neighbours, so they hang
    /// in the gaps of the lower ring.
    /// </summary>
    static void LemonTree(Shape shape) => shape
        .Paint(Palette.Clay).Cone(default, 0.2f, 0.28f, 0.42f)
        .Paint(Palette.DarkWood).Cylinder(new(0, 0.4f, 0), 0.045f, 0.5f, 0)
        .Paint(Palette.DarkLeaf, Palette.Leaf, 0.8f, 1.5f).Ball(new(0, 1.15f, 0), 0.38f)
        .Paint(Palette.Yellow).Around(5, lemon => lemon.Ball(new(0, 1.12f, 0.36f), 0.07f).At(default, 36, upper => upper.Ball(new(0, 1.4f, 0.26f), 0.07f)));

    /// <summary>
    /// The jets start at 0.83, the surface of the upper water, and end at 0.22, that of the lower.
    /// The lower water's radius of 0.82 reaches into the wall, which begins at 0.8, so no gap
    /// shows.
    /// </summary>
    static void DuckPond(Shape shape) => shape
        .Paint(Palette.Stone).Lathe(default, 0.04f, (0.95f, 0), (0.95f, 0.3f), (0.8f, 0.3f), (0.8f, 0.1f))
        .Lathe(default, 0.02f, (0.16f, 0.2f), (0.09f, 0.6f), (0.36f, 0.76f), (0.36f, 0.82f), (0, 0.8f))
        .Paint("#6FCBEA").Cylinder(default, 0.82f, 0.22f, 0).Cylinder(new(0, 0.8f, 0), 0.3f, 0.03f, 0)
        .Paint("#CDEFFA").Capsule(new(0, 0.8f, 0), new(0, 1.08f, 0), 0.035f, 0.07f)
        .Around(6, jet => jet.Tube(0.018f, 0.12f, new(0, 0.83f, 0.3f), new(0, 0.8f, 0.46f), new(0, 0.22f, 0.5f)));
}
