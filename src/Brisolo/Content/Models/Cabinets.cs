/*
 * Draws the bodies that machines stand in, as extension methods that take a Shape and return one,
 * so that a caller can go on drawing in the same chain. Each body is built from the ground up, its
 * working surface ends exactly at Top, and Board comes last to lay the output board on it. The
 * front is towards positive z. A Paint holds for the solids after it until the next Paint, so
 * moving a solid along a chain can change its colour. Cabinet is given its colours and width,
 * while the other bodies have fixed sizes and take at most a theme.
 */
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>What machines stand in, one for each style. What they have finished piles up on the board at the right.</summary>
static class Cabinets
{
    /// <summary>
    /// Height of the working surface. The bodies subtract from it to place their upper parts: a
    /// slab 0.1 thick starts at Top - 0.1 and so ends at 0.9.
    /// </summary>
    internal const float Top = 0.9f;

    /// <summary>
    /// Only the plinth, body and worktop follow the width. The front panel, its handle and the
    /// board keep their place around x = 0.62, and the board reaches to x = 0.99, so a width below
    /// about 2 would leave it hanging over the side. The parts overlap in height to hide the
    /// joints: the plinth ends at 0.12 where the body starts at 0.08, and the body ends at 0.84
    /// under a worktop that starts at 0.82.
    /// </summary>
    internal static Shape Cabinet(this Shape shape, Color body, Color trim, Color board, float width) => shape
        .Paint(Palette.Iron).Box(default, new(width - 0.1f, 0.12f, 1.1f), 0.02f)
        .Paint(body.Shade(0.93f), body, 0.1f, 0.8f).Box(new(0, 0.08f, 0), new(width, Top - 0.14f, 1.2f), 0.06f)
        .Paint(Palette.Steel).Box(new(0, Top - 0.08f, 0), new(width + 0.06f, 0.08f, 1.28f), 0.03f)
        .Paint(trim).Box(new(0.62f, 0.2f, 0.585f), new(0.62f, 0.5f, 0.05f), 0.03f)
        .Paint(Palette.White).Box(new(0.62f, 0.6f, 0.615f), new(0.3f, 0.04f, 0.05f), 0.015f)
        .Board(board);

    /// <summary>A market cart under a striped roof.</summary>
    internal static Shape Cart(this Shape shape, Theme theme) => shape
        .Planks(new(0, 0.26f, 0), new(2.1f, Top - 0.32f, 1.1f), boards: 4)
        .Paint(Palette.DarkWood).Box(new(0, Top - 0.07f, 0), new(2.2f, 0.07f, 1.24f), 0.03f)
        .Mirrored(side => side
            .Paint(Palette.DarkWood).Cylinder(new(1.03f, Top, -0.56f), 0.04f, 1.4f, 0).Box(new(0.95f, 0, -0.45f), new(0.1f, 0.3f, 0.1f), 0.02f)
            .Wheel(new(0.6f, 0.36f, 0.61f), 0.36f, theme.Main))
        .Awning(new(0, 2.32f, -0.62f), 2.24f, theme.Main)
        .Board(Palette.LightWood);

    /// <summary>Smooth and white, afloat over a strip of light.</summary>
    internal static Shape Console(this Shape shape, Theme theme) => shape
        .Paint(Palette.Iron).Prism(default, 0.2f, 0.02f, Outline.Rounded(1.9f, 0.95f, 0.3f))
        .Paint(theme.Main).Prism(new(0, 0.16f, 0), 0.1f, 0.03f, Outline.Rounded(2.22f, 1.26f, 0.3f))
        .Paint(Palette.Steel, Palette.White, 0.2f, 0.8f).Prism(new(0, 0.25f, 0), Top - 0.25f, 0.06f, Outline.Rounded(2.26f, 1.3f, 0.3f))
        .Paint(Palette.Navy).Box(new(-0.3f, 0.42f, 0.64f), new(0.95f, 0.3f, 0.04f), 0.02f)
        .Paint(Palette.Mint).Row(4, new(0.2f, 0, 0), light => light.Box(new(-0.3f, 0.49f, 0.66f), new(0.12f, 0.16f, 0.02f), 0))
        .Upright(new(0.55f, 0.57f, 0.64f), dial => dial
            .Paint(theme.Main).Cylinder(default, 0.15f, 0.05f, 0.02f).Paint(Palette.White).Cylinder(default, 0.07f, 0.08f, 0.02f))
        .Board(Palette.Navy);

    /// <summary>Brickwork under a slab, with firewood in a niche.</summary>
    internal static Shape Masonry(this Shape shape) => shape
        .Bricks(default, new(2.2f, Top - 0.08f, 1.2f))
        .Paint(Palette.Stone).Box(new(0, Top - 0.1f, 0), new(2.3f, 0.1f, 1.3f), 0.03f)
        .Upright(new(0.5f, 0.04f, 0.6f), niche => niche
            .Paint(Palette.Stone).Prism(default, 0.02f, 0, Arch(0.8f, 0.66f)).Paint(Palette.Patty).Prism(default, 0.03f, 0, Arch(0.64f, 0.57f))
            .Paint(Palette.LightWood).Row(3, new(0.19f, 0, 0), log => log.Cylinder(new(0, 0, 0.1f), 0.09f, 0.07f, 0.02f))
            .Row(2, new(0.19f, 0, 0), log => log.Cylinder(new(0, 0, 0.26f), 0.09f, 0.07f, 0.02f)))
        .Board(Palette.Wood);

    /// <summary>Velvet between columns, on golden feet.</summary>
    internal static Shape Pedestal(this Shape shape, Theme theme) => shape
        .Paint(Palette.Gold).Row(2, new(1.9f, 0, 0), side => side.Row(2, new(0, 0, 0.95f), foot => foot.Ball(new(0, 0.11f, 0), 0.14f)))
        .Prism(new(0, 0.14f, 0), 0.08f, 0.03f, Outline.Rounded(2.3f, 1.32f, 0.18f))
        .Prism(new(0, Top - 0.14f, 0), 0.08f, 0.03f, Outline.Rounded(2.34f, 1.36f, 0.18f))
        .Paint(Velvet.Shade(0.8f), Velvet, 0.2f, 0.8f).Box(new(0, 0.2f, 0), new(2.04f, 0.6f, 1.12f), 0.08f)
        .Paint(Palette.White).Prism(new(0, Top - 0.07f, 0), 0.07f, 0.03f, Outline.Rounded(2.26f, 1.28f, 0.16f))
        .Row(2, new(2, 0, 0), side => side.Row(2, new(0, 0, 1.04f), corner => corner.Column(new(0, 0.2f, 0), 0.085f, 0.58f)))
        .Gem(new(0, 0.49f, 0.56f), 0.14f, theme.Main).Mirrored(side => side.Gem(new(0.56f, 0.49f, 0.56f), 0.08f, Palette.Sky))
        .Board(Palette.Gold);

    /// <summary>
    /// Sunk 0.02 into the surface, it ends at 0.94, which is the height for anything laid on it. It
    /// covers x from 0.25 to 0.99, and leaves the left part of the surface free.
    /// </summary>
    static Shape Board(this Shape shape, Color color) => shape.Paint(color).Box(new(0.62f, Top - 0.02f, 0.05f), new(0.74f, 0.06f, 0.96f), 0.025f);
}
