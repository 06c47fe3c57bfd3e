/*
 * Draws the body of a counter of a given width and depth in one of several styles. The style
 * methods share one signature and return the shape, so any of them can be handed to OwnOr as the
 * fallback for a theme whose own Style gives no cabinet. A style builds its body from the floor up
 * to Under, dresses both long sides through BothSides and closes with Top. Across fits the number
 * of repeated ornaments to the width, while Slab makes the rounded layers.
 */
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>
/// The body of a packing table or a window, in each style. Both long sides are dressed: the panel shows the front of a
/// station, and the restaurant often its back.
/// </summary>
sealed class Benches(float width, float depth)
{
    public const float Height = 0.91f;      // metres

    const float Board = 0.09f;
    /// <summary>
    /// Where the body ends and the worktop begins, 0.82. Bodies and tops both build on it, so the
    /// full height stays at Height.
    /// </summary>
    const float Under = Height - Board;

    /// <summary>
    /// The z of the long side that BothSides draws; the other comes from turning the drawing.
    /// </summary>
    float Side => depth / 2;

    public Shape Plain(Shape shape, Theme theme)
    {
        shape.Paint(theme.Main.Shade(0.9f), theme.Main, 0, Under).Box(default, new(width - 0.1f, Under, depth - 0.14f), 0.05f);
        // The panels stand 0.015 proud of a body that is inset by 0.07. Across asks for more room
        // than the step of 0.72, so the row stays within the width: 2 m gives two panels.
        BothSides(shape, side => side
            .Paint(theme.Trim).Row(Across(0.75f), new(0.72f, 0, 0), panel => panel.Box(new(0, 0.18f, Side - 0.08f), new(0.5f, 0.46f, 0.05f), 0.02f)));
        return Top(shape, Palette.LightWood);
    }

    /// <summary>In the restaurant's own style, if it has one.</summary>
    public Func<Shape, Theme, Shape> OwnOr(Func<Shape, Theme, Shape> usual, bool isFine) =>
        (shape, theme) => theme.Style?.Cabinet(shape, new(width, Height, depth), isFine) ?? usual(shape, theme);

    /// <summary>Round ends, bands of chrome, and a row of checks between them.</summary>
    public Shape Diner(Shape shape, Theme theme)
    {
        // The extra size is shared by two sides, so -0.08 sets the body back by 0.04 on each. The
        // chrome and white bands after it reach further out, step by step.
        Slab(shape, theme.Main, 0, Under, -0.08f, 0.3f);
        Slab(shape, Palette.Steel, 0.28f, 0.4f, -0.03f, 0.32f);
        Slab(shape, Palette.White, 0.33f, 0.3f, 0, 0.33f);
        // One copy holds two squares set corner to corner, from 0.33 to 0.48 and from 0.48 to
        // 0.63, which fills the height of the white band exactly.
        BothSides(shape, side => side.Paint(Palette.Iron).Row(Across(0.38f), new(0.3f, 0, 0), check => check
            .Box(new(-0.075f, 0.33f, Side), new(0.15f, 0.15f, 0.015f), 0).Box(new(0.075f, 0.48f, Side), new(0.15f, 0.15f, 0.015f), 0)));
        return Top(shape, Palette.White, corner: 0.33f);
    }

    public Shape Cart(Shape shape, Theme theme)
    {
        shape.Planks(new(0, 0.18f, 0), new(width - 0.1f, Under - 0.18f, depth - 0.2f), boards: 4);
        // The hub is as high as the radius, 0.38, so the wheels touch the floor. On a bench
        // narrower than 1.86 m the two wheels of a side would overlap.
        BothSides(shape, side => side.Mirrored(end => end.Wheel(new((width / 2) - 0.55f, 0.38f, Side - 0.04f), 0.38f, theme.Main)));
        return Top(shape, Palette.LightWood);
    }

    public Shape Cake(Shape shape, Theme theme)
    {
        Slab(shape, Palette.Gold, 0, 0.07f, 0.1f, 0.3f);
        Slab(shape, Sponge, 0.06f, Under - 0.06f, -0.1f, 0.25f);
        Slab(shape, Palette.White, 0.24f, 0.09f, -0.04f, 0.27f);
        Slab(shape, theme.Main, 0.44f, 0.09f, -0.04f, 0.27f);
        // The drips are centred on the face of the sponge, so half of each stands out. They start
        // at 0.8, just under the top, and the long one reaches down over the coloured band.
        BothSides(shape, side => side.Paint(Icing).Row(Across(0.6f), new(0.5f, 0, 0), drips => drips
            .Capsule(new(-0.125f, 0.8f, Side - 0.05f), new(-0.125f, 0.7f, Side - 0.05f), 0.075f)
            .Capsule(new(0.125f, 0.8f, Side - 0.05f), new(0.125f, 0.58f, Side - 0.05f), 0.075f)));
        return Top(shape, Icing, corner: 0.27f);
    }

    /// <summary>A white band that folds down to the floor, round a body of slats.</summary>
    public Shape Modern(Shape shape, Theme theme)
    {
        // The white ends stop 0.02 below the full height, so their tops stay hidden inside the
        // worktop.
        shape.Paint(Palette.Navy).Box(default, new(width - 0.2f, Under, depth - 0.2f), 0.02f)
            .Paint(Palette.White).Mirrored(end => end.Box(new((width / 2) - 0.08f, 0, 0), new(0.16f, Height - 0.02f, depth), 0.04f))
            .Paint(theme.Main).Box(new(0, 0.12f, 0), new(0.8f, Under - 0.14f, depth - 0.02f), 0.1f);
        BothSides(shape, side => side
            .Paint(Palette.LightWood).Row(Across(0.17f), new(0.14f, 0, 0), slat => slat.Box(new(0, 0.04f, Side - 0.1f), new(0.07f, Under - 0.04f, 0.07f), 0))
            .Paint(Palette.White).Upright(new(0, 0.46f, Side - 0.01f), sign => sign.Prism(default, 0.02f, 0, Outline.Heart(0.36f))));
        return Top(shape, Palette.White);
    }

    public Shape Brick(Shape shape, Theme theme)
    {
        shape.Bricks(default, new(width - 0.1f, Under, depth - 0.14f));
        // Both arches start on the face of the bricks; the inner one is 0.01 thicker, or the stone
        // would cover it.
        BothSides(shape, side => side.Row(Across(1.05f), new(0.95f, 0, 0), niche => niche.Upright(new(0, 0.04f, Side - 0.07f), front => front
            .Paint(Palette.Stone).Prism(default, 0.03f, 0, Arch(0.64f, 0.66f)).Paint(theme.Main.Shade(0.8f)).Prism(default, 0.04f, 0, Arch(0.48f, 0.57f)))));
        return Top(shape, Palette.DarkWood);
    }

    public Shape Royal(Shape shape, Theme theme)
    {
        Slab(shape, Palette.Gold, 0, 0.1f, 0.06f, 0.16f);
        Slab(shape, Velvet, 0.08f, Under - 0.08f, -0.22f, 0.1f);
        Slab(shape, Palette.Gold, Under - 0.05f, 0.09f, 0.08f, 0.16f);
        // Four posts and three gems use the same step, and a row is centred, so the gems fall
        // between the posts. At a width of 2.1 the posts stand at ±0.3 and ±0.9, the gems at 0 and
        // ±0.6.
        BothSides(shape, side => side
            .Row(4, new((width - 0.3f) / 3, 0, 0), post => post.Column(new(0, 0.1f, Side - 0.1f), 0.07f, 0.68f))
            .Row(3, new((width - 0.3f) / 3, 0, 0), field => field.Gem(new(0, 0.42f, Side - 0.11f), 0.12f, theme.Main)));
        return Top(shape, Palette.White, corner: 0.14f);
    }

    /// <summary>How many things fit side by side, each on <paramref name="room"/> metres.</summary>
    int Across(float room) => (int)(width / room);

    /// <summary>
    /// Repeats the drawing after half a turn, not as a mirror image, so an uneven pattern looks the
    /// same from either side.
    /// </summary>
    static void BothSides(Shape shape, Action<Shape> draw) => shape.Around(2, draw);

    /// <summary>
    /// The corner should follow that of the body below. Slab limits the bevel to a third of the
    /// height, which gives 0.03 here.
    /// </summary>
    Shape Top(Shape shape, Color color, float corner = 0.06f) => Slab(shape, color, Under, Board, 0, corner);

    /// <summary>A layer that is larger than the bench by <paramref name="more"/>.</summary>
    Shape Slab(Shape shape, Color color, float foot, float height, float more, float corner) =>
        shape.Paint(color).Prism(new(0, foot, 0), height, Math.Min(0.035f, height / 3), Outline.Rounded(width + more, depth + more, corner, 5));
}
