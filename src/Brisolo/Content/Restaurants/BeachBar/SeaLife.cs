/*
 * Builds the lagoon's animals and boats as Props, each from a function that draws on a Shape.
 * Where a body is symmetrical, one half is written inside Mirrored with positive x, and a paint
 * set before it carries into it unless the half sets its own. The crab is modelled along z like
 * the others and then turned by 90 degrees as a whole.
 */
namespace Brisolo.Content;

/// <summary>What swims and floats in the lagoon. All look along z, with their origin on the water.</summary>
static class SeaLife
{
    static readonly Color Skin = "#6C9BD8";

    /// <summary>
    /// The mirrored side sets Skin itself, so its flukes and flippers do not depend on the Iron
    /// that the eye leaves behind. White comes last, for the snout.
    /// </summary>
    internal static readonly Prop Dolphin = new(shape => shape
        .Paint(Skin).Ball(default, new Vector3(0.55f, 0.55f, 1.5f)).Capsule(new(0, 0, -0.3f), new(0, -0.08f, -1), 0.22f, 0.07f)
        .Capsule(new(0, 0.2f, 0), new(0, 0.5f, -0.28f), 0.12f, 0.03f)
        .Mirrored(side => side
            .Paint(Skin).Capsule(new(0, -0.08f, -0.98f), new(0.32f, -0.08f, -1.2f), 0.09f, 0.04f)
            .Capsule(new(0.2f, -0.1f, 0.25f), new(0.52f, -0.2f, 0.05f), 0.1f, 0.04f)
            .Paint(Palette.Iron).Bead(new(0.19f, 0.08f, 0.52f), new(0.08f)))
        .Paint(Palette.White).Capsule(new(0, -0.06f, 0.6f), new(0, -0.08f, 0.92f), 0.12f, 0.07f));

    /// <summary>
    /// The shell rises from 0.04 to 0.34 and its crown from 0.3 to 0.36, so the crown stands out by
    /// 0.02. The flippers take the light green that was set for the head.
    /// </summary>
    internal static readonly Prop Turtle = new(shape => shape
        .Paint("#A5D66F").Ball(new(0, 0.12f, 0.58f), new Vector3(0.28f, 0.24f, 0.34f))
        .Mirrored(side => side
            .Capsule(new(0.3f, 0.05f, 0.25f), new(0.66f, 0.05f, 0.1f), 0.11f, 0.05f).Capsule(new(0.25f, 0.05f, -0.3f), new(0.4f, 0.05f, -0.52f), 0.08f))
        .Paint(Palette.DarkLeaf).Dome(new(0, 0.04f, 0), 0.47f, 0.3f)
        .Paint(Palette.Leaf).Dome(new(0, 0.3f, 0), 0.15f, 0.06f).Around(6, plate => plate.Ball(new(0, 0.22f, 0.3f), new Vector3(0.2f, 0.12f, 0.18f))));

    /// <summary>It walks sideways.</summary>
    internal static readonly Prop Crab = new(shape => shape.At(default, 90, crab => crab
        .Paint(Palette.Red).Ball(new(0, 0.12f, 0), new Vector3(0.36f, 0.2f, 0.28f))
        .Mirrored(side => side
            .Paint(Palette.Red).Ball(new(0.22f, 0.2f, 0.15f), 0.08f)
            .Row(3, new(0, 0, 0.08f), leg => leg.Capsule(new(0.14f, 0.1f, -0.03f), new(0.28f, 0.02f, -0.04f), 0.02f))
            .Paint(Palette.White).Ball(new(0.06f, 0.25f, 0.06f), 0.04f).Paint(Palette.Iron).Bead(new(0.06f, 0.27f, 0.085f), new(0.04f)))));

    /// <summary>
    /// The ring is the float, and the neck rises from its front. The two parts of the beak share
    /// the point (0, 1.03, 0.8), so move both when you move one. The eyes take the Iron of the
    /// beak's tip.
    /// </summary>
    internal static readonly Prop Flamingo = new(shape => shape
        .Paint(Palette.Pink).Ring(new(0, 0.14f, 0), 0.48f, 0.2f).Capsule(new(0, 0.2f, -0.55f), new(0, 0.5f, -0.8f), 0.15f, 0.04f)
        .Tube(0.1f, 0.22f, new(0, 0.2f, 0.5f), new(0, 0.65f, 0.42f), new(0, 1.05f, 0.5f)).Ball(new(0, 1.1f, 0.56f), 0.17f)
        .Paint(Palette.White).Capsule(new(0, 1.09f, 0.66f), new(0, 1.03f, 0.8f), 0.09f, 0.07f)
        .Paint(Palette.Iron).Capsule(new(0, 1.03f, 0.8f), new(0, 0.92f, 0.86f), 0.07f, 0.02f).Mirrored(side => side.Bead(new(0.15f, 1.15f, 0.6f), new(0.06f))));

    /// <summary>
    /// Not mirrored, because the outrigger lies on one side, at x = 1.15. The booms end at 0.1,
    /// inside the float, whose middle is at 0.08. The sail is drawn flat and then set upright; from
    /// 0.6 it reaches 2.15, just below the mast's top at 2.2. Its stripe starts 0.01 lower and is
    /// 0.05 thick against 0.03, so it shows on both faces of the cloth.
    /// </summary>
    internal static readonly Prop Canoe = new(shape => shape
        .Paint(Palette.DarkWood)
        .Prism(default, 0.36f, 0.08f, Outline.Soft(0.4f, (0, -1.9f), (0.42f, -0.8f), (0.42f, 0.8f), (0, 1.9f), (-0.42f, 0.8f), (-0.42f, -0.8f)))
        .Paint(Palette.LightWood).Prism(new(0, 0.35f, 0), 0.02f, 0, Outline.Rounded(0.56f, 2, 0.26f))
        .Paint(Bamboo.Cane).Row(2, new(0, 0, 1.2f), boom => boom.Tube(0.04f, 0.2f, new(-0.3f, 0.42f, 0), new(1.05f, 0.42f, 0), new(1.15f, 0.1f, 0)))
        .Cylinder(new(0, 0.3f, 0.5f), 0.04f, 1.9f, 0)
        .Paint(Palette.Yellow).Capsule(new(1.15f, 0.08f, -1), new(1.15f, 0.08f, 1), 0.12f)
        .At(new(0, 0.6f, 0.45f), 90, mast => mast.Upright(default, sail => sail
            .Paint(Palette.Cream).Prism(default, 0.03f, 0, (0, 0), (-1.4f, 0.15f), (0, 1.55f))
            .Paint(Island.Hibiscus).Prism(new(0, -0.01f, 0), 0.05f, 0, (0, 0.45f), (-1.05f, 0.5f), (-0.8f, 0.75f), (0, 0.72f)))));
}
