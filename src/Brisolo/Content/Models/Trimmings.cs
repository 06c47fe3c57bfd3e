/*
 * Holds the colours and ornaments that several looks draw on. The ornaments are extension methods
 * that add to the shape they are given and return it, so they fit into a chain of drawing calls.
 * They set their own paint and leave the last one behind, so a caller has to paint again before
 * going on. Arch differs: it draws nothing and returns an outline. Patterns come from the loop
 * number, not from chance, and are the same each time.
 */
namespace Brisolo.Content;

/// <summary>What the looks of different stations share, so that a player can furnish his whole restaurant in one style.</summary>
static class Trimmings
{
    internal static readonly Color Copper = "#E08D55";
    internal static readonly Color Velvet = "#6A48B8";
    internal static readonly Color Icing = "#FF9EC0";
    internal static readonly Color Sponge = "#F4C77E";
    internal static readonly Color Flame = "#FFD85C";

    static readonly Color[] Sugar = [Palette.White, Palette.Yellow, Palette.Teal, Palette.Purple, Palette.Red];

    /// <summary>A block of boards that lie one upon the other.</summary>
    internal static Shape Planks(this Shape shape, Vector3 place, Vector3 size, int boards)
    {
        // The boards share the full height: 0.6 in three boards gives 0.2 each, at 0, 0.2 and 0.4.
        float board = size.Y / boards;
        for (int i = 0; i < boards; i++)
            shape.Paint(i % 2 == 0 ? Palette.Wood : Palette.LightWood).Box(place + new Vector3(0, i * board, 0), size with { Y = board }, 0.025f);
        return shape;
    }

    /// <summary>A block of bricks, every other course shifted by half a brick.</summary>
    internal static Shape Bricks(this Shape shape, Vector3 place, Vector3 size)
    {
        const float Joint = 0.022f;
        // The counts are rounded and the bricks then stretched to fill the block: 1.2 by 0.5 gives
        // three bricks of 0.4 across and three courses of about 0.167. Both sides must be long
        // enough to round to at least 1, since the next line divides by the counts.
        int courses = (int)MathF.Round(size.Y / 0.17f), across = (int)MathF.Round(size.X / 0.38f);
        float height = size.Y / courses, length = size.X / across;
        // The mortar is one block, 2.5 cm further back than the bricks in front and behind; it
        // shows through the joints.
        shape.Paint(Palette.Cream).Box(place, size - new Vector3(0.05f, 0, 0.05f), 0);
        for (int course = 0; course < courses; course++)
        {
            // Counted in bricks. Odd courses start at -0.5, so with three across they run -0.5,
            // 0.5, 1.5, 2.5.
            for (float start = course % 2 * -0.5f; start < across; start++)
            {
                // Cuts off what hangs over the ends: the brick that starts at -0.5 becomes a half
                // from 0 to 0.5, and the one at 2.5 a half up to 3.
                float from = Math.Max(start, 0) * length, to = Math.Min(start + 1, across) * length;
                Vector3 middle = place + new Vector3((from + to - size.X) / 2, course * height, 0);
                // Neighbours in a course differ by 2 in this sum, so they never get the same of
                // the three shades 0.9, 0.98 and 1.06.
                shape.Paint(Palette.Brick.Shade(0.9f + (0.08f * ((course + (int)(2 * start) + 1) % 3))))
                    .Box(middle, new(to - from - Joint, height - Joint, size.Z), 0);
            }
        }

        return shape;
    }

    /// <summary>The outline of a doorway that stands on its sill; see <see cref="Shape.Upright"/>.</summary>
    internal static (float X, float Z)[] Arch(float width, float height)
    {
        const int Steps = 12;
        // The arch is a half circle over the full width, so the height must be at least half the
        // width. A door 1 wide and 2 high stands straight up to 1.5 and peaks at 2.
        float radius = width / 2;
        IEnumerable<float> angles = Enumerable.Range(0, Steps + 1).Select(static step => MathF.PI * step / Steps);
        // Goes round in one direction: left foot, right foot, then from the right end of the half
        // circle over the top to the left. Another order would make the outline cross itself.
        return [(-radius, 0), (radius, 0), .. angles.Select(angle => (radius * MathF.Cos(angle), height - radius + (radius * MathF.Sin(angle))))];
    }

    /// <summary>A cart's wheel, seen from the front.</summary>
    internal static Shape Wheel(this Shape shape, Vector3 hub, float radius, Color color) => shape.Upright(hub, wheel => wheel
        .Paint(color).Ring(default, radius - 0.04f, 0.045f).Cylinder(new(0, -0.03f, 0), 0.07f, 0.1f, 0.02f)
        .Paint(Palette.White).Around(4, spoke => spoke.Box(new(0, -0.015f, 0), new(0.035f, 0.03f, 1.8f * radius), 0)));

    /// <summary>
    /// The staves are widest between 0.35 and 0.65 of the height. The hoops sit at 0.22 and 0.78,
    /// where the radius is about 0.93 of the full one, hence their size. The profile closes the top
    /// and leaves the bottom open.
    /// </summary>
    internal static Shape Barrel(this Shape shape, Vector3 place, float radius, float height, Color hoops) => shape
        .Paint(Palette.Wood).Lathe(place, 0.02f, (0.82f * radius, 0), (radius, 0.35f * height), (radius, 0.65f * height), (0.82f * radius, height), (0, height))
        .Paint(hoops).Row(2, new(0, 0.56f * height, 0), hoop => hoop.Ring(place + new Vector3(0, height / 2, 0), 0.93f * radius, 0.025f));

    /// <summary>A striped roof with a scalloped edge. It is short, or it would hide what happens under it.</summary>
    internal static Shape Awning(this Shape shape, Vector3 back, float width, Color color) => shape.At(back, roof => roof.Turn(new(24, 0, 0), slope =>
    {
        // Odd, so that both outer stripes have the given colour.
        const int Stripes = 7;
        const float Depth = 0.5f;
        float stripe = width / Stripes;
        for (int i = 0; i < Stripes; i++)
        {
            // The middle of the stripe, counted from the middle of the roof: at a width of 1.4 the
            // first lies at -0.6 and the last at 0.6.
            float x = ((i + 0.5f) * stripe) - (width / 2);
            slope.Paint(i % 2 == 0 ? color : Palette.White).Box(new(x, 0, Depth / 2), new(stripe, 0.05f, Depth), 0.01f)
                .Cylinder(new(x, 0, Depth), stripe / 2, 0.05f, 0.01f);
        }
    }));

    /// <summary>Pennants on a line that is fastened so often between two points, and sags in between.</summary>
    internal static Shape Bunting(this Shape shape, Vector3 from, Vector3 to, Color[] colors, int sags)
    {
        const int InSag = 8;
        const float Sag = 0.35f;
        // Turns the pennants along the line as seen from above. Z is subtracted the other way
        // round because a positive turn about y carries the x axis towards negative z.
        float yaw = float.RadiansToDegrees(MathF.Atan2(from.Z - to.Z, to.X - from.X));
        // Eight pieces of line for each sag, each with a pennant at its middle. No sags draw
        // nothing; otherwise colors must not be empty, as its length is the divisor below.
        for (int i = 0; i < sags * InSag; i++)
        {
            // The pennant is drawn twice, half a turn apart, since a face shows on one side. It
            // gets the yaw but no slope, so it hangs straight down.
            shape.Paint(Palette.White).Capsule(Knot(i), Knot(i + 1), 0.012f).Paint(colors[i % colors.Length]).At((Knot(i) + Knot(i + 1)) / 2, yaw, line => line
                .Around(2, side => side.Face(new(0.16f, 0, 0.002f), new(-0.16f, 0, 0.002f), new(0, -0.34f, 0.002f))));
        }

        return shape;

        // The sine's absolute value is 0 at knots 0, 8 and 16, where the line is fastened, and 1
        // at knot 4, which hangs 0.35 below the straight line.
        Vector3 Knot(int knot) => Vector3.Lerp(from, to, (float)knot / (sags * InSag)) - new Vector3(0, Sag * MathF.Abs(MathF.Sin(MathF.PI * knot / InSag)), 0);
    }

    internal static Shape Lantern(this Shape shape, Vector3 place) => shape
        .Paint(Palette.Iron).Cylinder(place, 0.09f, 0.04f, 0).Cone(place + new Vector3(0, 0.22f, 0), 0.14f, 0.02f, 0.1f, 0)
        .Paint(Flame).Cone(place + new Vector3(0, 0.04f, 0), 0.07f, 0.1f, 0.18f, 0);

    /// <summary>A crown that is one metre wide at a size of 1.</summary>
    internal static Shape Crown(this Shape shape, Vector3 place, float size) => shape.At(place, there => there.Scale(new(size), crown => crown
        .Paint(Palette.Red).Dome(new(0, 0.2f, 0), 0.4f, 0.36f)
        .Paint(Palette.Gold).Lathe(default, 0.02f, (0.44f, 0), (0.5f, 0.26f), (0.4f, 0.26f))
        .Around(6, point => point
            .Paint(Palette.Gold).Cone(new(0, 0.2f, 0.42f), 0.15f, 0.02f, 0.42f, 0).Paint(Palette.White).Bead(new(0, 0.66f, 0.42f), new(0.17f)))));

    /// <summary>A jewel in a golden setting, on something that looks forward.</summary>
    internal static Shape Gem(this Shape shape, Vector3 place, float radius, Color color) => shape.Upright(place, front => front
        .Paint(Palette.Gold).Prism(default, 0.03f, 0.01f, Outline.Star(8, 1.7f * radius, 1.25f * radius))
        .Paint(color).Dome(new(0, 0.03f, 0), radius, 0.7f * radius));

    internal static Shape Column(this Shape shape, Vector3 place, float radius, float height) => shape
        .Paint(Palette.White).Cylinder(place, radius, height, 0)
        .Paint(Palette.Gold).Cone(place, 1.5f * radius, 1.1f * radius, 0.1f, 0.01f)
        .Cone(place + new Vector3(0, height - 0.1f, 0), 1.1f * radius, 1.5f * radius, 0.1f, 0.01f);

    /// <summary>Sugar strewn over a flat ring.</summary>
    internal static Shape Sprinkles(this Shape shape, Vector3 middle, float inner, float outer, int count)
    {
        for (int i = 0; i < count; i++)
        {
            // Whole numbers up to the division: i from 0 to 4 gives 0, 2, 4, 1, 3 quarters of the
            // way from inner to outer, then repeats.
            float distance = float.Lerp(inner, outer, i * 7 % 5 / 4f);
            // The outer turn picks the direction from the middle; the inner one moves the grain
            // out and spins it by itself.
            shape.Paint(Sugar[i % Sugar.Length]).At(middle, 137.5f * i, turned => turned
                .At(new(0, 0, distance), 53 * i, grain => grain.Bead(default, new(0.11f, 0.035f, 0.04f))));
        }

        return shape;
    }

    /// <summary>
    /// The cherry's underside is at 0.8 of the radius and the cream reaches 1.3, so it sits in the
    /// cream.
    /// </summary>
    internal static Shape Cherry(this Shape shape, Vector3 place, float radius) => shape
        .Paint(Palette.White).Lathe(place, 0.03f, (1.5f * radius, 0), (1.5f * radius, 0.6f * radius), (0.6f * radius, 1.3f * radius))
        .Paint(Palette.Red).Ball(place + new Vector3(0, 1.8f * radius, 0), radius);
}
