/*
 * Shapes the noodle bar's walls and railing and the props that hang or stand by them. The props
 * hold a drawing function each, while Lattice and Railing take a length and work out from it how
 * many pillars, tiles or posts to set. A piece takes the colour of the last Paint or Glow before
 * it in the chain, so moving it can recolour it.
 */
namespace Brisolo.Content;

/// <summary>The noodle bar's walls, and what hangs on them.</summary>
static class NoodleWalls
{
    /// <summary>
    /// Lantern and bulb repeat the same point, so move both together or the light leaves the paper.
    /// </summary>
    internal static readonly Prop WallLantern = new(shape => Lanterns.Paper(shape, new(0, 2.05f, 0.5f), 0.3f, Lanterns.RedPaper))
    {
        Bulbs = [new(new(0, 2.05f, 0.5f), new Color(0.7f, 0.3f, 0.1f), Reach: 2, Halo: 0.95f)],
    };

    internal static readonly Prop MenuTags = new(shape => shape.Row(4, new(0.36f, 0, 0), tag => tag
        .Paint(Palette.Wood).Box(new(0, 1.3f, 0.04f), new(0.28f, 0.85f, 0.04f), 0.01f)
        .Paint(Lanterns.Timber).Row(3, new(0, 0.2f, 0), sign => sign.Pane(new(0, 1.8f, 0.07f), 0.14f, 0.12f))
        .Paint(Lanterns.Lacquer).Pane(new(0, 1.4f, 0.07f), 0.18f, 0.08f)));

    /// <summary>
    /// At 0.18 from the middle the disc is 0.93 across, so bars 0.95 long end under the ring.
    /// </summary>
    internal static readonly Prop MoonWindow = new(shape => shape.Upright(new(0, 1.7f, 0.04f), window => window
        .Glow(NightThings.Candle).Cylinder(default, 0.5f, 0.02f, 0)
        .Paint(Lanterns.Timber).Ring(default, 0.52f, 0.06f).Around(4, bar => bar.Box(new(0, 0.02f, 0.18f), new(0.95f, 0.03f, 0.035f), 0))));

    /// <summary>
    /// Three posts 0.95 apart and 0.1 thick span 1.9 + 0.1 = 2, just the length of the rails.
    /// </summary>
    internal static readonly Prop Fence = new(shape => shape
        .Paint(Lanterns.Lacquer).Row(3, new(0.95f, 0, 0), post => post.Box(default, new(0.1f, 0.62f, 0.1f), 0))
        .Row(2, new(0, 0.24f, 0), rail => rail.Box(new(0, 0.34f, 0), new(2, 0.06f, 0.06f), 0)));

    /// <summary>Paper between red pillars, under an eave of green tiles.</summary>
    internal static void Lattice(Shape shape, Theme theme, float length)
    {
        // Half the thickness back brings the wall's front face to z = 0, from which the timber and
        // pillars stand out.
        const float Back = -Walls.Thickness / 2;
        int bays = Math.Max(1, (int)MathF.Round(length / 2.5f));
        // Cutting off the fraction keeps the step at 0.36 or more: a length of 5 gives 13 tiles
        // about 0.385 apart.
        int tiles = (int)(length / 0.36f);
        shape.Paint(theme.Wall).Box(new(0, 0, Back), new(length, Walls.Height, Walls.Thickness), 0)
            .Paint(Lanterns.Timber).Box(new(0, 0, 0.01f), new(length, 0.9f, 0.06f), 0.02f)
            .Paint(theme.Main).Box(new(0, 0.9f, 0.02f), new(length, 0.1f, 0.1f), 0.02f)
            .Row(bays + 1, new((length - 0.7f) / bays, 0, 0), pillar => pillar.Box(new(0, 0, 0.02f), new(0.2f, Walls.Height, 0.12f)))
            .Paint(Lanterns.Jade.Shade(0.7f)).Box(new(0, Walls.Height, Back), new(length, 0.12f, 0.6f))
            .Paint(Lanterns.Jade).Row(tiles, new(length / tiles, 0, 0), tile => tile.Box(new(0, Walls.Height + 0.04f, Back), new(0.2f, 0.16f, 0.72f), 0.06f))
            .Paint(Palette.Gold).Box(new(0, Walls.Height + 0.18f, Back), new(length, 0.1f, 0.14f));
    }

    internal static void Railing(Shape shape, Theme theme, float length)
    {
        int spans = Math.Max(1, (int)MathF.Round(length / 1.3f));
        // The 0.2 taken off leaves room for the end posts, 0.16 wide. A length of 5 gives 4 spans
        // of 1.2 and 5 posts, with one gold knot for each span.
        float span = (length - 0.2f) / spans;
        shape.Paint("#8B8590").Box(default, new(length, 0.16f, 0.34f))
            .Paint(theme.Main).Row(2, new(0, 0.26f, 0), rail => rail.Box(new(0, 0.4f, 0), new(length, 0.07f, 0.08f), 0))
            .Row(spans + 1, new(span, 0, 0), post => post
                .Box(default, new(0.16f, 0.68f, 0.16f), 0.02f).Glow(Lanterns.GoldPaper).Bead(new(0, 0.75f, 0), new(0.17f)))
            .Paint(Palette.Gold).Row(spans, new(span, 0, 0), knot => knot.Box(new(0, 0.32f, 0), new(0.3f, 0.22f, 0.05f), 0));
    }
}
