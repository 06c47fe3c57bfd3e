/*
 * Draws the street's background: four houses from one method with different sizes and colours, and
 * two shops. House sets up the walls, repeats Window on four sides and lets Roof close the top,
 * while Shop has a flat roof and a striped Awning. Sizes are passed down as numbers, so the parts
 * fit whatever width, depth and floor count Define asks for. Awning can also be used by other
 * models.
 */
namespace Brisolo.Content;

/// <summary>The neighbours: houses with their doors forward, seen only from afar.</summary>
static class Houses
{
    /// <summary>
    /// Detail passed to Models.Add for these models; the gift ring, seen close, asks for 2.
    /// </summary>
    const float Coarse = 0.8f;

    static readonly Color Pane = "#9ED6F2";

    internal static void Define()
    {
        Models.Add("House1", shape => House(shape, "#FFE9C9", "#E8735C", width: 4.6f, depth: 4, floors: 1), Coarse);
        Models.Add("House2", shape => House(shape, "#D8ECF7", "#5B7FB8", width: 4, depth: 4.4f, floors: 2), Coarse);
        Models.Add("House3", shape => House(shape, "#F7D6DE", "#8C6BB5", width: 5, depth: 4, floors: 1), Coarse);
        Models.Add("House4", shape => House(shape, "#E3F0CF", "#C98A4B", width: 4.4f, depth: 4, floors: 2), Coarse);
        Models.Add("Shop1", shape => Shop(shape, "#FFF2DD", Palette.Teal), Coarse);
        Models.Add("Shop2", shape => Shop(shape, "#F3E1F0", Palette.Pink), Coarse);
    }

    static void House(Shape shape, Color wall, Color roof, float width, float depth, int floors)
    {
        // A base of 0.4 and 1.9 for each floor: 2.3 for one floor, 4.2 for two. The window sills
        // below rise by the same 1.9, so both numbers must change together.
        float height = 0.4f + (1.9f * floors);
        shape.Paint(Palette.Stone).Box(default, new(width + 0.12f, 0.24f, depth + 0.12f), 0.03f)
            .Paint(wall.Shade(0.93f), wall, 0, height).Box(default, new(width, height, depth), 0.04f)
            .Paint(Palette.White).Box(new(0, 0.2f, (depth / 2) + 0.02f), new(1.1f, 1.6f, 0.1f), 0.03f)
            .Paint(roof.Shade(0.85f)).Box(new(0, 0.2f, (depth / 2) + 0.05f), new(0.86f, 1.44f, 0.1f), 0.03f)
            .Paint(Palette.Stone).Box(new(0, 0, (depth / 2) + 0.35f), new(1.3f, 0.16f, 0.6f), 0.03f);
        for (int floor = 0; floor < floors; floor++)
        {
            float sill = 0.75f + (1.9f * floor);
            // On the ground floor the front windows stand further apart, as the door is between
            // them. With a width of 4.6 they are 2.85 apart, above only 2.3.
            float spread = floor == 0 ? width * 0.62f : width * 0.5f;
            // Each side is drawn as if it were the front and then turned into place. For the two
            // turned by 90 and 270 degrees, width and depth swap roles: the windows spread along
            // the depth and sit at half the width.
            shape.Row(2, new(spread, 0, 0), window => window.At(new(0, sill, depth / 2), Window))
                .Turn(new(0, 90, 0), side => side.Row(2, new(depth * 0.45f, 0, 0), window => window.At(new(0, sill, width / 2), Window)))
                .Turn(new(0, 180, 0), back => back.Row(2, new(width * 0.5f, 0, 0), window => window.At(new(0, sill, depth / 2), Window)))
                .Turn(new(0, 270, 0), side => side.Row(2, new(depth * 0.45f, 0, 0), window => window.At(new(0, sill, width / 2), Window)));
        }

        // The extra 0.5 makes the roof hang over by 0.25 on each side.
        Roof(shape, roof, height, width + 0.5f, depth + 0.5f);
        shape.Paint(Palette.Brick).Box(new(width * 0.28f, height + 0.3f, 0.5f), new(0.5f, 1.5f, 0.5f), 0.03f)
            .Paint(Palette.White).Box(new(width * 0.28f, height + 1.75f, 0.5f), new(0.6f, 0.12f, 0.6f), 0.03f);
    }

    static void Window(Shape shape) => shape
        .Paint(Palette.White).Box(default, new(0.86f, 0.92f, 0.12f), 0.02f)
        .Paint(Pane).Box(new(0, 0.09f, 0.02f), new(0.68f, 0.74f, 0.12f), 0)
        .Paint(Palette.White).Box(new(0, 0.05f, 0.03f), new(0.07f, 0.8f, 0.12f), 0);

    // The ridge runs along x; each slope is made of broad overlapping boards.
    static void Roof(Shape shape, Color color, float from, float width, float depth)
    {
        const int Boards = 5;
        const float Steepness = 38;
        // Height of the ridge over the walls, from half the depth and the angle. A roof 4.5 deep
        // rises by about 1.76.
        float rise = depth / 2 * MathF.Tan(float.DegreesToRadians(Steepness));
        // Length of one slope from ridge to eaves, about 2.86 for the same roof; the boards divide
        // it among themselves.
        float slope = depth / 2 / MathF.Cos(float.DegreesToRadians(Steepness));
        // The gables are turned by 90 degrees to close the two ends along x. The slopes start at
        // the ridge and tilt down, the second being the first turned by half a circle. The capsule
        // covers the seam where they meet.
        shape.Paint(Palette.White)
            .Turn(new(0, 90, 0), house => house.Around(2, side => side.Upright(new(0, from, (width / 2) - 0.5f), gable => gable
                .Prism(default, 0.2f, 0, ((-depth / 2) + 0.2f, 0), ((depth / 2) - 0.2f, 0), (0, rise - 0.15f)))))
            .Around(2, side => side.At(new(0, from + rise, 0), ridge => ridge.Turn(new(Steepness, 0, 0), Slope)))
            .Paint(color.Shade(0.85f)).Capsule(new((-width / 2) + 0.05f, from + rise + 0.04f, 0), new((width / 2) - 0.05f, from + rise + 0.04f, 0), 0.12f);

        void Slope(Shape boards)
        {
            for (int i = 0; i < Boards; i++)
            {
                // Each board is 0.06 longer than its share, so neighbours overlap. The rise of
                // 0.012 from one to the next keeps their faces out of one plane, and the two
                // shades let the boards be told apart.
                boards.Paint(color.Shade(0.96f + (0.04f * (i % 2))))
                    .Box(new(0, -0.08f + (0.012f * i), (i + 0.5f) * slope / Boards), new(width, 0.14f, (slope / Boards) + 0.06f), 0.03f);
            }
        }
    }

    static void Shop(Shape shape, Color wall, Color awning)
    {
        const float Width = 5;
        const float Depth = 4;
        const float High = 2.6f;
        shape.Paint(wall.Shade(0.93f), wall, 0, High).Box(default, new(Width, High, Depth), 0.04f)
            .Paint(Palette.White).Box(new(0, High - 0.05f, 0), new(Width + 0.2f, 0.25f, Depth + 0.2f), 0.05f)
            .Paint(Palette.Stone).Sheet(new(0, High + 0.21f, 0), Width - 0.2f, Depth - 0.2f)
            .Paint(Palette.Steel).Box(new(-1.2f, High + 0.2f, -0.6f), new(1, 0.5f, 0.8f), 0.05f)
            .Paint(Palette.DarkSteel).Cylinder(new(-1.2f, High + 0.7f, -0.6f), 0.3f, 0.05f, 0.01f)
            .Paint(Palette.White).Box(new(-0.8f, 0.35f, Depth / 2), new(2.8f, 1.4f, 0.1f), 0.03f)
            .Paint(Pane).Box(new(-0.8f, 0.43f, (Depth / 2) + 0.02f), new(2.62f, 1.24f, 0.1f), 0)
            .Paint(awning.Shade(0.8f)).Box(new(1.5f, 0.1f, Depth / 2), new(1, 1.7f, 0.12f), 0.03f)
            .Awning(new(0, 2.3f, Depth / 2), Width - 0.3f, 0.9f, awning);
    }

    /// <summary>A striped roof of cloth that slopes forward, hanging at its back edge.</summary>
    internal static Shape Awning(this Shape shape, Vector3 place, float width, float depth, Color color)
    {
        // Setting the lowest bit makes the count odd, so that both outer stripes have the awning's
        // colour. A width of 4.7 gives 9 stripes, and a width of 4 gives 8, which becomes 9.
        // Narrow awnings still get 3.
        int stripes = Math.Max(3, (int)(width / 0.5f) | 1);
        // The width is divided again by the final count, so the stripes fill it exactly, at about
        // 0.52 each for 4.7.
        float stripe = width / stripes;
        return shape.At(place, cloth => cloth.Turn(new(24, 0, 0), slope =>
        {
            for (int i = 0; i < stripes; i++)
            {
                // Middle of the stripe, counted from the awning's centre: with 9 stripes the first
                // lies 4 stripe widths to the left and the fifth at 0.
                float x = (i + 0.5f - (stripes / 2f)) * stripe;
                slope.Paint(i % 2 == 0 ? color : Palette.White).Box(new(x, 0, depth / 2), new(stripe, 0.05f, depth), 0.015f);
            }
        }));
    }
}
