/*
 * Supplies the bamboo look of the beach bar: its colours, the things on its walls and the routines
 * that draw floor, high wall and low rail. BeachBar puts Mats, Wall and Rail into its theme as
 * method references, so their parameters must keep the form that Theme takes. Wall and Rail draw
 * around x = 0 over the length they are given, while Mats works in the coordinates of its area.
 * The colours are shared too: a new Cane or Thatch also shows on furniture, torches and sunshades.
 */
namespace Brisolo.Content;

/// <summary>The beach bar's floor and walls, and what hangs on them.</summary>
static class Bamboo
{
    internal static readonly Color Cane = "#E4C06A";
    internal static readonly Color Knot = "#B58A3E";
    internal static readonly Color Thatch = "#E9B95A";

    /// <summary>
    /// Mask alone shifts this point, down to 1.1 and back to z = -0.12, because a Head is drawn
    /// upwards from its base and not around its middle.
    /// </summary>
    static readonly Vector3 Hook = new(0, 1.55f, 0.1f);
    static readonly Color[] Petals = [Island.Hibiscus, Palette.White, Palette.Yellow];

    internal static readonly Prop Mask = new(shape => shape
        .At(Hook with { Y = 1.1f, Z = -0.12f }, hung => BeachThings.Head(hung, Palette.DarkWood, Palette.Teal)));

    internal static readonly Prop Ukulele = new(shape => shape.Upright(Hook, hung => hung.At(default, 35, lute => lute
        .Paint(Palette.Orange).Cylinder(new(0, 0, -0.25f), 0.27f, 0.1f).Cylinder(new(0, 0, 0.04f), 0.2f, 0.1f)
        .Paint(Palette.Patty).Cylinder(new(0, 0.1f, -0.08f), 0.08f, 0.01f, 0)
        .Box(new(0, 0.04f, 0.38f), new(0.08f, 0.07f, 0.6f), 0.01f).Box(new(0, 0.04f, 0.7f), new(0.15f, 0.08f, 0.16f)))));

    /// <summary>
    /// Twelve flowers 30 degrees apart close the ring. Twelve is a multiple of the three petal
    /// colours, so the last flower and the first differ as well.
    /// </summary>
    internal static readonly Prop Garland = new(shape => shape.Upright(Hook, ring =>
    {
        for (int i = 0; i < 12; i++)
            ring.At(default, 30 * i, flower => flower.Paint(Petals[i % Petals.Length]).Ball(new(0, 0.05f, 0.33f), 0.11f));
    }));

    internal static readonly Prop Board = new(shape => shape.Upright(Hook, hung => hung.At(default, 80, board => BeachThings.Surfboard(board, Palette.Teal))));

    /// <summary>Plaited mats, each across its neighbours.</summary>
    internal static void Mats(Shape shape, WalkArea area)
    {
        // Usual is the largest size of a mat: the count is rounded up and the area shared out
        // evenly, so 5 metres give 4 mats of 1.25. An area without width or depth gives a count of
        // 0, and the loop draws no mats.
        const float Usual = 1.4f, Seam = 0.03f;
        const int Strips = 4;
        (int across, int deep) = ((int)MathF.Ceiling((area.ToX - area.FromX) / Usual), (int)MathF.Ceiling((area.ToZ - area.FromZ) / Usual));
        (float width, float depth) = ((area.ToX - area.FromX) / across, (area.ToZ - area.FromZ) / deep);
        // This darker ground lies 0.01 below the mats and shows through their seams.
        shape.Paint("#B98A52").Area(area.FromX, area.FromZ, area.ToX, area.ToZ, -0.01f);
        for (int i = 0; i < across * deep; i++)
        {
            var middle = new Vector3(area.FromX + (((i % across) + 0.5f) * width), 0, area.FromZ + (((i / across) + 0.5f) * depth));
            // Column plus row makes a chequerboard: even mats set their strips side by side along
            // x, odd ones along z.
            if (((i % across) + (i / across)) % 2 == 0)
                shape.Paint("#E2BC80").Row(Strips, new(width / Strips, 0, 0), strip => strip.Sheet(middle, (width / Strips) - Seam, depth - Seam));
            else
                shape.Paint("#D6AB6C").Row(Strips, new(0, 0, depth / Strips), strip => strip.Sheet(middle, width - Seam, (depth / Strips) - Seam));
        }
    }

    /// <summary>Canes side by side under a fringe of thatch.</summary>
    internal static void Wall(Shape shape, Theme theme, float length)
    {
        const float Middle = -Walls.Thickness / 2;
        // Dropping the fraction keeps a cane at least 0.27 wide: a length of 3 gives 11 canes of
        // about 0.273, and 7 tufts.
        int canes = (int)(length / 0.27f), tufts = (int)(length / 0.42f);
        shape.At(new(0, 0, Middle), wall => Canes(wall, canes, length, Walls.Height))
            .Paint(theme.Main).Box(new(0, 0.85f, Middle), new(length, 0.12f, Walls.Thickness + 0.06f));
        // The upper tier is higher, lighter and narrower, and has one tuft fewer at the same
        // spacing, so its tufts sit over the gaps of the lower tier.
        for (int tier = 0; tier < 2; tier++)
        {
            var top = new Vector3(0, Walls.Height + 0.2f + (0.28f * tier), Middle);
            float spread = 0.34f - (0.08f * tier);
            shape.Paint(Thatch.Shade(0.92f + (0.1f * tier)))
                .Row(tufts - tier, new(length / tufts, 0, 0), tuft => tuft.Cone(top - new Vector3(0, 0.42f, 0), spread, 0.12f, 0.5f, 0));
        }
    }

    /// <summary>Two rails between thick posts, with a blossom on each post.</summary>
    internal static void Rail(Shape shape, Theme theme, float length)
    {
        const float Radius = 0.11f;
        // At least one span, since the spacing below divides by it: a length of 0.6 rounds to 0
        // and still gets two posts, while 5 gives 4 spans and 5 posts.
        int spans = Math.Max(1, (int)MathF.Round(length / 1.4f));
        // Pulled in by a post's radius, so that the end posts finish flush with the ends of the
        // length.
        float half = (length / 2) - Radius;
        shape.Paint(Palette.DarkWood).Box(default, new(length, 0.1f, 0.32f))
            .Paint(Cane).Row(2, new(0, 0.24f, 0), rail => rail.Capsule(new(-half, 0.4f, 0), new(half, 0.4f, 0), 0.055f))
            .Row(spans + 1, new(2 * half / spans, 0, 0), post => post
                .Paint("#8FC04E").Cylinder(default, Radius, 0.68f, 0.02f).At(new(0, 0.7f, 0), top => Jungle.Blossom(top, theme.Main, 0.17f)));
    }

    /// <summary>A row of upright canes along x.</summary>
    internal static Shape Canes(Shape shape, int count, float length, float height)
    {
        float width = length / count;
        for (int i = 0; i < count; i++)
        {
            var foot = new Vector3(((i + 0.5f) * width) - (length / 2), 0, 0);
            // Shade and knot height both repeat after three canes, with knots at 0.5, 0.74 and
            // 0.62 of the height, so neighbours never match.
            shape.Paint(Cane.Shade(1 - (0.06f * (i % 3)))).Cylinder(foot, width / 2, height, 0)
                .Paint(Knot).Cylinder(foot with { Y = height * (0.5f + (0.12f * (i * 2 % 3))) }, (width / 2) + 0.012f, 0.04f, 0);
        }

        return shape;
    }
}
