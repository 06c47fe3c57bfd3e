/*
 * Adds floors, paths and lawns to a Shape as thin sheets, stones and boxes. Each method paints a
 * colour, lays rectangles through Area and returns the shape, so calls can be chained; a colour
 * holds until the next Paint. Tiled floors first lay a darker bed slightly below 0 and then the
 * pieces on top, a little smaller than their share, so that the bed shows as joints. The negative
 * heights form a fixed order, lawn lowest, then paths, then beds, and must stay apart for one to
 * hide the other.
 */
namespace Brisolo.Content;

/// <summary>All that lies flat. Everything people walk on has its top at height 0; what lies below shows in its gaps.</summary>
static class Floors
{
    /// <summary>
    /// Taken off each side of a piece, so a joint between two is 0.05 wide.
    /// </summary>
    const float Gap = 0.025f;          // between tiles
    const float BelowTiles = -0.012f;
    const float BelowPaths = -0.02f;
    const float BelowAll = -0.04f;

    /// <summary>Square tiles of a metre in two colours.</summary>
    internal static Shape Tiles(this Shape shape, (Color Light, Color Dark) colors, float fromX, float fromZ, float toX, float toZ)
    {
        shape.Paint(colors.Dark.Shade(0.82f)).Area(fromX, fromZ, toX, toZ, BelowTiles);
        // Steps from one whole metre to the next, so only the edge tiles are cut: from 0.4 to 2.5
        // gives 0.4 to 1, 1 to 2 and 2 to 2.5. The added 0.001 keeps a value like 2.9999 from
        // counting as the metre below, and the 0.01 leaves out a last sliver.
        for (float x = fromX; x < toX - 0.01f; x = MathF.Floor(x + 1.001f))
        {
            for (float z = fromZ; z < toZ - 0.01f; z = MathF.Floor(z + 1.001f))
            {
                // The colour follows from the position in the world, not from a count, so the
                // pattern runs on across areas drawn separately. It also holds below zero, where
                // the remainder is 0 or -1.
                bool isLight = ((int)MathF.Floor(x + 0.001f) + (int)MathF.Floor(z + 0.001f)) % 2 == 0;
                float endX = Math.Min(toX, MathF.Floor(x + 1.001f));
                float endZ = Math.Min(toZ, MathF.Floor(z + 1.001f));
                shape.Paint(isLight ? colors.Light : colors.Dark).Area(x + Gap, z + Gap, endX - Gap, endZ - Gap, 0);
            }
        }

        return shape;
    }

    /// <summary>Slabs of any size in one colour, each a little different.</summary>
    internal static Shape Slabs(this Shape shape, Color color, float slab, float fromX, float fromZ, float toX, float toZ)
    {
        shape.Paint(color.Shade(0.84f)).Area(fromX, fromZ, toX, toZ, BelowTiles);
        // Rounds to whole slabs and then stretches them to fill the area: 3 m with slabs of 1.4
        // gives 2 slabs of 1.5. At least one is laid, or the division below would be by zero.
        int across = Math.Max(1, (int)MathF.Round((toX - fromX) / slab));
        int along = Math.Max(1, (int)MathF.Round((toZ - fromZ) / slab));
        (float stepX, float stepZ) = ((toX - fromX) / across, (toZ - fromZ) / along);
        for (int i = 0; i < across; i++)
        {
            for (int k = 0; k < along; k++)
            {
                (float x, float z) = (fromX + (i * stepX), fromZ + (k * stepZ));
                // Gives one of four tones, 0.985, 1, 1.015 or 1.03. A step across shifts the
                // remainder by 1 and a step along by 3, so slabs that share an edge differ.
                float tone = 0.97f + (0.015f * ((((i * 5) + (k * 3)) % 4) + 1));
                shape.Paint(color.Shade(tone)).Area(x + Gap, z + Gap, x + stepX - Gap, z + stepZ - Gap, 0);
            }
        }

        return shape;
    }

    internal static Shape Lawn(this Shape shape, Color color, float fromX, float fromZ, float toX, float toZ) =>
        shape.Paint(color).Area(fromX, fromZ, toX, toZ, BelowAll);

    /// <summary>A pale carpet with a coloured seam. Overlapping pieces share one seam.</summary>
    internal static Shape Carpet(this Shape shape, Color color, params ReadOnlySpan<(float FromX, float FromZ, float ToX, float ToZ)> pieces)
    {
        // Three layers, each further in and higher than the last: pale edge, strong colour, pale
        // middle. The strong one stays visible between 0.07 and 0.15 from the edge, a seam 0.08
        // wide. Each layer is laid for all pieces at one height, so where pieces overlap the
        // middle of one covers the seam of the other.
        foreach ((float inset, float height, float paleness) in new[] { (0f, 0.004f, 0.85f), (0.07f, 0.007f, 0.15f), (0.15f, 0.01f, 0.85f) })
        {
            shape.Paint(Color.Mix(color, "#FFF0DC", paleness));
            foreach ((float fromX, float fromZ, float toX, float toZ) in pieces)
                shape.Area(fromX + inset, fromZ + inset, toX - inset, toZ - inset, height);
        }

        return shape;
    }

    /// <summary>Boards that run along z.</summary>
    internal static Shape Planks(this Shape shape, Color color, float fromX, float fromZ, float toX, float toZ)
    {
        const float Board = 0.42f;
        shape.Paint(color.Shade(0.7f)).Area(fromX, fromZ, toX, toZ, BelowTiles);
        int boards = Math.Max(1, (int)MathF.Round((toX - fromX) / Board));
        float width = (toX - fromX) / boards;
        for (int i = 0; i < boards; i++)
        {
            // Each board is cut somewhere else.
            float cut = fromZ + ((toZ - fromZ) * (0.25f + (i * 0.37f % 0.5f)));
            // The cut lies between 25 and 75 percent of the length: board 0 at 25, board 1 at 62,
            // board 2 at 49. The second part takes the next of three tones, so that the cut can be
            // seen.
            shape.Paint(color.Shade(0.94f + (0.03f * (i % 3)))).Area(fromX + (i * width) + Gap, fromZ, fromX + ((i + 1) * width) - Gap, cut - Gap, 0)
                .Paint(color.Shade(0.94f + (0.03f * ((i + 1) % 3)))).Area(fromX + (i * width) + Gap, cut + Gap, fromX + ((i + 1) * width) - Gap, toZ, 0);
        }

        return shape;
    }

    /// <summary>Grass with the stripes that a mower leaves.</summary>
    internal static Shape Mown(this Shape shape, Color color, float fromX, float fromZ, float toX, float toZ)
    {
        const float Stripe = 1.3f;
        int stripes = Math.Max(1, (int)MathF.Round((toZ - fromZ) / Stripe));
        float width = (toZ - fromZ) / stripes;
        // The stripes touch, so unlike tiles they need no bed below.
        for (int i = 0; i < stripes; i++)
            shape.Paint(color.Shade(i % 2 == 0 ? 1.02f : 0.95f)).Area(fromX, fromZ + (i * width), toX, fromZ + ((i + 1) * width), BelowPaths);
        return shape;
    }

    /// <summary>Round stones along x, a step apart.</summary>
    internal static Shape SteppingStones(this Shape shape, Color color, float fromX, float toX, float z)
    {
        const float Step = 0.88f;
        // The step is fixed and not stretched: 3 m gives 3 stones over 2.64 m and the rest stays
        // bare, while less than half a step gives none.
        for (int i = 0; i < (int)MathF.Round((toX - fromX) / Step); i++)
        {
            var middle = new Vector3(fromX + ((i + 0.5f) * Step), BelowPaths, z + (i % 2 == 0 ? 0.06f : -0.06f));
            // Rises from BelowPaths by the same amount, which brings the top to 0.
            shape.Paint(color.Shade(0.96f + (0.03f * (i % 3)))).Prism(middle, -BelowPaths, 0.005f, Outline.Rounded(0.68f, 0.86f, 0.26f, 3));
        }

        return shape;
    }

    /// <summary>A kerb stone, a hand wide and barely a step high.</summary>
    internal static Shape Kerb(this Shape shape, (float X, float Z) from, (float X, float Z) to)
    {
        const float Width = 0.18f;
        // Width is added on both axes, which gives the stone its thickness and lets it reach 0.09
        // past each end, so that kerbs meeting at a corner close it. It only suits runs along x or
        // z; a slanting one would become a broad block.
        return shape.Box(
            new((from.X + to.X) / 2, -0.02f, (from.Z + to.Z) / 2),
            new(MathF.Abs(to.X - from.X) + Width, 0.07f, MathF.Abs(to.Z - from.Z) + Width), 0.02f);
    }

    /// <summary>
    /// Turns two corners into the middle and size that Sheet takes. The first corner must be the
    /// lower one on both axes, or the sizes come out negative.
    /// </summary>
    internal static Shape Area(this Shape shape, float fromX, float fromZ, float toX, float toZ, float height) =>
        shape.Sheet(new((fromX + toX) / 2, height, (fromZ + toZ) / 2), toX - fromX, toZ - fromZ);
}
