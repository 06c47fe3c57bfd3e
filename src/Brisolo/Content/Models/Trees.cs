/*
 * Registers trees, bushes and a hedge, each made of a few overlapping masses. The tree drawings
 * first call Trunk, then set the leaf colours and add the crown. That order matters, as Trunk
 * leaves its brown paint behind. Leaf paint is a pair of colours with two heights, between which
 * the first passes into the second.
 */
namespace Brisolo.Content;

/// <summary>Trees, bushes and hedges: few large masses of leaves, darker below.</summary>
static class Trees
{
    const float Coarse = 0.75f;

    internal static void Define()
    {
        Models.Add("Tree1", RoundTree, Coarse);
        Models.Add("Tree2", FirTree, Coarse);
        Models.Add("Tree3", BlossomTree, Coarse);
        Models.Add("Tree4", Poplar, Coarse);
        // Both balls reach below the ground, the larger to 0.22 - 0.3 = -0.08, so the bush doesn't
        // seem to hover.
        Models.Add("Bush1", shape => shape.Paint(Palette.DarkLeaf, Palette.Leaf, 0, 0.55f)
            .Ball(new(0, 0.22f, 0), new Vector3(0.75f, 0.6f, 0.7f))
            .Ball(new(0.3f, 0.16f, 0.12f), new Vector3(0.5f, 0.42f, 0.5f)), Coarse);
        Models.Add("Bush2", BerryBush, Coarse);
        // Two metres long like the fence. The bumps on top stop 10 cm short of either end, which
        // leaves straight ends to set side by side.
        Models.Add("Hedge", shape => shape.Paint(Palette.DarkLeaf, Palette.Leaf, 0, 0.7f)
            .Box(default, new(2, 0.7f, 0.6f), 0.14f)
            .Ball(new(-0.5f, 0.66f, 0), new Vector3(0.8f, 0.24f, 0.5f))
            .Ball(new(0.45f, 0.66f, 0.02f), new Vector3(0.9f, 0.2f, 0.52f)), Coarse);
    }

    static void RoundTree(Shape shape)
    {
        // The trunk must end inside the leaves: here it reaches 1.2 and the large ball begins at
        // 1.05. Check this again when moving either.
        Trunk(shape, 0.14f, 1.2f);
        shape.Paint(Palette.DarkLeaf, "#7CCB5C", 1, 2.9f)
            .Ball(new(0, 1.9f, 0), new Vector3(1.9f, 1.7f, 1.9f))
            .Ball(new(0.62f, 1.5f, -0.35f), new Vector3(1.1f, 1, 1.1f))
            .Ball(new(-0.55f, 1.45f, -0.5f), new Vector3(1, 0.9f, 1))
            .Ball(new(0.1f, 2.6f, 0.15f), new Vector3(1.1f, 0.9f, 1.1f));
    }

    static void FirTree(Shape shape)
    {
        Trunk(shape, 0.13f, 0.6f);
        shape.Paint("#2F7F4C", "#5BB56B", 0.4f, 2.8f);
        // Three skirts start at 0.45, 1.15 and 1.85, with radii 0.95, 0.73 and 0.51. Each is 1.1
        // high but the step is 0.7, so it covers the tip of the one below by 0.4. Painting once
        // before the loop lets a single shading run over the whole tree.
        for (int layer = 0; layer < 3; layer++)
            shape.Lathe(new(0, 0.45f + (0.7f * layer), 0), 0.05f, (0.3f, 0.08f), (0.95f - (0.22f * layer), 0), (0.1f, 1.05f), (0, 1.1f));
    }

    static void BlossomTree(Shape shape)
    {
        Trunk(shape, 0.12f, 1.1f);
        shape.Paint("#F08CAF", "#FFC7DA", 1, 2.6f)
            .Ball(new(0, 1.75f, 0), new Vector3(1.7f, 1.4f, 1.7f))
            .Ball(new(0.55f, 1.4f, -0.4f), new Vector3(1, 0.8f, 1))
            .Ball(new(-0.6f, 1.5f, -0.25f), new Vector3(0.95f, 0.85f, 0.95f))
            .Ball(new(0.05f, 2.3f, 0.2f), new Vector3(1, 0.75f, 1));
    }

    static void Poplar(Shape shape)
    {
        Trunk(shape, 0.11f, 0.7f);
        shape.Paint(Palette.DarkLeaf, "#8ED468", 0.5f, 3.2f)
            .Ball(new(0, 1.85f, 0), new Vector3(1.05f, 2.7f, 1.05f))
            .Ball(new(0.2f, 1.2f, -0.15f), new Vector3(0.9f, 1.3f, 0.9f));
    }

    static void BerryBush(Shape shape)
    {
        shape.Paint("#2F7F4C", "#62B95A", 0, 0.6f)
            .Ball(new(0, 0.26f, 0), new Vector3(0.8f, 0.66f, 0.8f));
        shape.Paint(Palette.Red);
        // The berries lie near the surface of the ball above, partly sunk in. Resize the ball and
        // they vanish or float.
        foreach ((float x, float y, float z)
            in new[] { (-0.3f, 0.36f, -0.14f), (-0.1f, 0.5f, -0.2f), (0.16f, 0.4f, -0.3f), (-0.18f, 0.24f, -0.32f), (0.05f, 0.56f, 0.04f) })
            shape.Box(new(x, y, z), new(0.08f, 0.08f, 0.08f), 0.03f);
    }

    /// <summary>
    /// The foot is half as wide again as the top: a radius of 0.14 gives 0.21 at the ground.
    /// </summary>
    static void Trunk(Shape shape, float radius, float height) =>
        shape.Paint("#7E5233", "#9A6840", 0, height).Cone(default, radius * 1.5f, radius, height, 0);
}
