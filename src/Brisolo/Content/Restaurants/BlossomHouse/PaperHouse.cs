/*
 * Draws the sushi house's wall hangings, floors and walls. The hangings are finished props, while
 * the floor methods draw into a Shape for a given area, and the wall methods for a given length.
 * Floors lay a darker ground at -0.01 and the pattern at 0 on top of it, so the gaps in the
 * pattern show as seams. Patterns are cut off at the edge of the area, and walls fit their posts,
 * laths and canes to the length.
 */
namespace Brisolo.Content;

/// <summary>The floors and walls of the sushi house, and what hangs on them.</summary>
static class PaperHouse
{
    static readonly Color Cane = "#D8C277";
    static readonly Color Cedar = "#7C5238";

    internal static readonly Prop Fan = new(shape => shape.Upright(new(0, 1.35f, 0.06f), fan =>
    {
        // Seven leaves from -60 to 60 degrees. A leaf is 0.28 wide at 0.8 from its point, which is
        // just under 20 degrees, so neighbours meet without a gap. The outermost are gold, as 3
        // and -3 are odd.
        for (int fold = -3; fold <= 3; fold++)
            fan.Paint(fold % 2 == 0 ? BlossomThings.Vermilion : Palette.Gold)
                .Turn(new(0, 20 * fold, 0), leaf => leaf.Prism(default, 0.03f, 0, (0, 0), (0.14f, 0.8f), (-0.14f, 0.8f)));
    }));

    internal static readonly Prop Scroll = new(shape => shape
        .Paint(BlossomThings.Indigo).Box(new(0, 1, 0.05f), new(0.8f, 1.3f, 0.03f), 0)
        .Paint(Palette.White).Pane(new(0, 1.65f, 0.07f), 0.64f, 1)
        .Upright(new(0, 1.5f, 0.07f), picture => picture
            .Paint(Palette.Red).Cylinder(new(0.1f, 0, 0.38f), 0.13f, 0.005f, 0)
            .Paint(Palette.Sky).Prism(default, 0.01f, 0, (-0.3f, -0.25f), (0.3f, -0.25f), (0.06f, 0.2f), (-0.06f, 0.2f))));

    internal static readonly Prop Curtain = new(shape => shape
        .Paint(Cedar).Capsule(new(-0.85f, 2.25f, 0.1f), new(0.85f, 2.25f, 0.1f), 0.03f)
        .Row(3, new(0.52f, 0, 0), cloth => cloth.Paint(BlossomThings.Indigo).Box(new(0, 1.5f, 0.1f), new(0.48f, 0.76f, 0.03f), 0)
            .Upright(new(0, 1.82f, 0.12f), crest => crest.Paint(Palette.White).Prism(default, 0.01f, 0, Outline.Soft(0.05f, Outline.Star(5, 0.19f, 0.07f))))));

    /// <summary>In pairs that are turned against each other.</summary>
    internal static void StrawMats(Shape shape, WalkArea area)
    {
        // Two mats fill one square cell, each half as wide as it is long.
        const float Pair = 2.6f;            // metres
        shape.Paint("#7F9468").Area(area.FromX, area.FromZ, area.ToX, area.ToZ, -0.01f);
        // Cells are counted from the world's origin and not from the area's corner, so the pattern
        // runs on between areas that touch. Floor is needed for negative places: from -1 the first
        // cell is -1 and starts at -2.6, while a bare cast would give 0 and leave a strip without
        // mats.
        for (int i = (int)MathF.Floor(area.FromX / Pair); i * Pair < area.ToX; i++)
        {
            for (int k = (int)MathF.Floor(area.FromZ / Pair); k * Pair < area.ToZ; k++)
            {
                // Compared with 0 and not with 1, since the remainder of a negative odd sum is -1.
                bool isTurned = (i + k) % 2 != 0;
                (float width, float depth) = isTurned ? (Pair / 2, Pair) : (Pair, Pair / 2);
                shape.Paint(isTurned ? "#D5CD92" : "#C8C586");
                Mat(i * Pair, k * Pair, width, depth);
                // Measured back from the far corner, so that one formula serves both ways: a
                // turned mat moves 1.3 along x, the other 1.3 along z.
                Mat(((i + 1) * Pair) - width, ((k + 1) * Pair) - depth, width, depth);
            }
        }

        void Mat(float x, float z, float width, float depth)
        {
            // Made smaller for the seams, then cut to the area. The test has to come first: in a
            // cell at the edge the second mat can lie wholly outside, and cutting it would turn
            // its sides around.
            WalkArea mat = new WalkArea(x, z, x + width, z + depth).Grown(-0.04f);
            if (mat.Overlaps(area))
                shape.Area(Math.Max(mat.FromX, area.FromX), Math.Max(mat.FromZ, area.FromZ), Math.Min(mat.ToX, area.ToX), Math.Min(mat.ToZ, area.ToZ), 0);
        }
    }

    internal static void RakedGravel(Shape shape, WalkArea area)
    {
        shape.Paint("#CFC8BE").Area(area.FromX, area.FromZ, area.ToX, area.ToZ, -0.01f).Paint("#E0DAD0");
        // Ridges of 0.24 with grooves of 0.12 between them. They start at the area's own edge, and
        // the last one is cut to fit.
        for (float x = area.FromX; x < area.ToX; x += 0.36f)
            shape.Area(x, area.FromZ, Math.Min(x + 0.24f, area.ToX), area.ToZ, 0);
    }

    /// <summary>Paper in a grid of laths, under an eave of slate.</summary>
    internal static void Screens(Shape shape, Theme theme, float length)
    {
        const float Back = -Walls.Thickness / 2;
        // Bays come out near 2.5 wide, and there is at least one. The 0.7 keeps the outer posts
        // 0.35 from the ends: a length of 5 gives two bays of 2.15 and three posts.
        int bays = Math.Max(1, (int)MathF.Round(length / 2.5f));
        float bay = (length - 0.7f) / bays;
        // The wall is set back by half its thickness, which puts its face at z 0 and the laths
        // just before it. The cross laths are 0.002 further out, so the two sets don't share a
        // plane and flicker.
        shape.Paint(theme.Wall).Box(new(0, 0, Back), new(length, Walls.Height, Walls.Thickness), 0)
            .Paint(Palette.Wood).Row(5 * bays, new(bay / 5, 0, 0), lath => lath.Pane(new(0, 1.5f, 0.01f), 0.04f, 2))
            .Row(3, new(0, 0.5f, 0), lath => lath.Pane(new(0, 1.55f, 0.012f), length, 0.04f))
            .Box(new(0, 0, 0.01f), new(length, 0.55f, 0.05f), 0.01f)
            .Paint(Cedar).Row(bays + 1, new(bay, 0, 0), post => post.Box(new(0, 0, 0.01f), new(0.14f, Walls.Height, 0.1f), 0.02f))
            .Paint(Palette.Royal).Row(2 * (int)length, new(length / (2 * (int)length), 0, 0), slate => slate
                .Box(new(0, Walls.Height, Back), new(0.5f, 0.16f, 0.74f), 0.05f))
            .Paint(Palette.Navy).Box(new(0, Walls.Height + 0.14f, Back), new(length, 0.12f, 0.18f));
    }

    internal static void BambooFence(Shape shape, Theme theme, float length)
    {
        // The count is rounded down and the step then stretched to fill the length: 2 metres take
        // six canes, a third of a metre apart.
        int canes = Math.Max(2, (int)(length / 0.3f));
        shape.Paint(Cedar).Box(default, new(length, 0.14f, 0.32f))
            .Paint(Cane).Row(canes, new(length / canes, 0, 0), cane => cane.Box(default, new(0.11f, 0.62f, 0.11f), 0.03f))
            .Paint("#7FA85A").Box(new(0, 0.38f, 0), new(length, 0.08f, 0.17f), 0.03f);
    }
}
