/*
 * Draws the diner and its garden in the toy's own coordinates, as two delegates that Toy hands to
 * Miniatures, with the strip before the door left free.
 */
namespace Brisolo.Content;

/// <summary>The burger diner, with a giant burger on its roof and a garden round it.</summary>
static class GardenDiner
{
    internal static Miniature Toy { get; } = new(Palette.Grass, Palette.Cream, Store, Garden);

    /// <summary>
    /// Heights build on one another: the white slab ends at 2.4 + 0.2 = 2.6, and there the burger
    /// stands.
    /// </summary>
    static void Store(Shape shape) => shape
        .Walls(Palette.Cream, Palette.Coral, new(5.4f, 2.2f, 3.8f))
        .Paint(Palette.Coral).Box(new(0, 2.1f, -0.9f), new(5.8f, 0.45f, 4.2f), 0.18f)
        .Paint(Palette.White).Box(new(0, 2.4f, -0.9f), new(5.1f, 0.2f, 3.5f), 0.06f)
        .Awning(new(0, 2, 1), 5.2f, 0.7f, Palette.Coral)
        .Prop("Burger1", new(0, 2.6f, -0.9f), 5.2f);

    /// <summary>
    /// The duck shares the pond's place, 0.1 higher, so the two must move together.
    /// </summary>
    static void Garden(Shape shape) => shape
        .Props("Tree1", 1.15f, (4.6f, -2.2f), (-4.5f, -2.8f), (2.2f, -4.8f), (-1.6f, -5))
        .Props("Bush2", 1.3f, (3.4f, 0.6f), (-3.5f, 0.4f), (6.2f, 0), (-5.6f, -0.6f))
        .Terrace(new(-2.9f, 0, 3), Palette.Coral).Terrace(new(-5.2f, 0, 1.8f), Palette.Yellow)
        .Prop("DuckPond", new(4.2f, 0, 2.8f), 0.9f).Prop("Duck", new(4.2f, 0.1f, 2.8f), 1.6f, 60)
        .Props("FlowerPatch", 1.1f, (2.1f, 2.2f), (2.2f, 4.4f), (-4, 4.6f))
        .At(new(3.4f, 0, 5.4f), 30, fence => fence.Row(2, new(1.5f, 0, 0), piece => piece.Prop("Fence", default, 0.75f)));
}
