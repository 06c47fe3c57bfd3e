/*
 * Draws a sushi house as a Miniature, with Store for the building and Garden for the ground round
 * it. Both build one long chain in which a paint holds until the next one, so the order of the
 * calls decides the colours. Pieces that meet overlap a little or differ slightly in size.
 */
namespace Brisolo.Content;

/// <summary>The sushi house under two roofs, in a garden of blossom with a red gate and a carp pond.</summary>
static class SushiHouse
{
    static readonly Color Vermilion = "#E8553F";

    internal static Miniature Toy { get; } = new("#A9D88A", Palette.Stone, Store, Garden);

    /// <summary>
    /// The posts stand on the wall corners: a row of two, 3.6 apart round z = -0.8, gives -2.6 and
    /// 1. The cream storey starts at 2.3, inside the lower roof. On the sushi the tops climb from
    /// fish at 1.07 to stripes at 1.09 and the dark band at 1.11, so that no two share a surface.
    /// </summary>
    static void Store(Shape shape) => shape
        .Walls(Palette.Cream, Palette.DarkWood, new(4.8f, 1.9f, 3.6f), panes: "#FFF3D0")
        .Paint(Vermilion).Mirrored(side => side.Row(2, new(0, 0, 3.6f), post => post.Cylinder(new(2.4f, 0, -0.8f), 0.14f, 1.95f)))
        .Paint(Palette.Royal).Pagoda(new(0, 1.9f, -0.8f), new(6, 0.9f, 4.6f))
        .Paint(Palette.Cream).Box(new(0, 2.3f, -0.8f), new(2.8f, 0.9f, 2.1f))
        .Paint(Palette.Royal).Pagoda(new(0, 3.15f, -0.8f), new(4.2f, 0.6f, 3.2f))
        .At(new(0, 3.7f, -0.8f), sushi => sushi
            .Paint(Palette.White).Box(default, new(2.2f, 0.8f, 1.2f), 0.35f)
            .Paint("#FF8A5C").Box(new(0, 0.62f, 0), new(2.7f, 0.45f, 1.35f), 0.22f)
            .Paint("#FFD3BC").Row(4, new(0.6f, 0, 0), stripe => stripe.Box(new(0, 0.66f, 0), new(0.09f, 0.43f, 1.3f)))
            .Paint("#2F4A3E").Box(default, new(0.45f, 1.11f, 1.41f), 0.15f));

    /// <summary>
    /// Garland lets its line sag, so the bridge adds a sine arch that outweighs it: plank 0 ends up
    /// near 0.2 and plank 3 near 0.69. The 8 in the sine must match the count given to Garland. The
    /// gate posts name no paint and take the bridge's vermilion.
    /// </summary>
    static void Garden(Shape shape) => shape
        .Paint("#FBD3E0").Each(static petals => petals.Cylinder(default, 1.7f, 0.015f, 0), (4.6f, -1.6f), (-4.6f, -1.6f), (-5.2f, 2))
        .Props("Tree3", 1.5f, (4.6f, -1.8f), (-4.6f, -1.8f), (2.2f, -4.6f), (-1.6f, -4.8f), (-5.4f, 1.8f))
        .Pond(new(3.9f, 0, 2.8f), 4, 2.8f, Palette.Stone, Palette.Sky)
        .Paint(Palette.Orange).Bead(new(5, 0.14f, 2.6f), new(0.6f, 0.1f, 0.25f)).Bead(new(2.8f, 0.14f, 3.1f), new(0.3f, 0.1f, 0.55f))
        .Paint(Vermilion).Garland(new(3.9f, 0.1f, 1.2f), new(3.9f, 0.1f, 4.4f), 8, static (plank, i) => plank
            .Box(new(0, 1.25f * MathF.Sin(MathF.PI * (i + 0.5f) / 8) * 0.8f, 0), new(1, 0.14f, 0.42f)))
        .At(new(-0.3f, 0, 4.4f), gate => gate
            .Mirrored(side => side.Cylinder(new(1.15f, 0, 0), 0.12f, 2))
            .Box(new(0, 1.55f, 0), new(2.7f, 0.14f, 0.14f))
            .Paint(Palette.Navy).Box(new(0, 1.95f, 0), new(3.2f, 0.18f, 0.32f), 0.07f))
        .At(new(-3, 0, 3.6f), lantern => lantern.Paint(Palette.Stone).Cylinder(default, 0.2f, 0.7f)
            .Paint(ToyParts.Lamplight).Box(new(0, 0.7f, 0), new(0.45f, 0.35f, 0.45f))
            .Paint(Palette.DarkSteel).Pagoda(new(0, 1.05f, 0), new(0.95f, 0.35f, 0.95f)));
}
