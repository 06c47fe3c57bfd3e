/*
 * Holds the taco stop's colours and draws its wall pieces, its floor patterns and its high and low
 * walls. The pieces on the wall are static Props, while the rug, the mosaic and the walls are
 * methods that draw into a Shape and, but for the mosaic, take their size from the caller. Rug and
 * walls divide their length into a whole number of parts and place these by the count. Flat
 * patterns are stacked a few millimetres apart, so that the later layer shows.
 */
namespace Brisolo.Content;

/// <summary>The taco stop's walls of clay, and what hangs on them.</summary>
static class Adobe
{
    internal static readonly Color Turquoise = "#1FA9A0";
    internal static readonly Color Rose = "#F0588C";
    internal static readonly Color Plaster = "#FAE2BD";
    /// <summary>
    /// Rose and Turquoise are read while this array is built, so they must stay above it. Others
    /// pick from it by index: the blanket uses the first four colours and the rug the first three,
    /// so a new order recolours both.
    /// </summary>
    internal static readonly Color[] Festive = [Rose, Palette.Yellow, Turquoise, Palette.Orange, Palette.Purple];

    static readonly Vector3 Hook = new(0, 1.5f, 0.02f);

    internal static readonly Prop Window = new(shape => shape
        .Upright(Hook with { Y = 1.05f }, window => window
            .Paint(Turquoise).Prism(default, 0.05f, 0.02f, Trimmings.Arch(0.95f, 1.05f))
            .Paint("#5B3B46").Prism(new(0, 0.04f, 0.08f), 0.02f, 0, Trimmings.Arch(0.72f, 0.86f)))
        .Paint(Palette.DarkWood).Box(new(0, 1, 0.12f), new(1.1f, 0.08f, 0.26f), 0.02f)
        .At(new(0, 1.08f, 0.15f), sill => sill.Scale(new(0.45f), Cacti.InPot)));

    /// <summary>
    /// Four pairs at steps of 0.18 hang at 0.27 and 0.09 above and below the middle. Mirrored turns
    /// one slanting pod into a pair that spreads downwards.
    /// </summary>
    internal static readonly Prop Chillies = new(shape => shape.Row(3, new(0.4f, 0, 0), bunch => bunch
        .Paint(Palette.Leaf).Bead(Hook + new Vector3(0, 0.45f, 0.08f), new(0.2f))
        .Paint(Palette.Red).Row(4, new(0, 0.18f, 0), pair => pair
            .Mirrored(pod => pod.Capsule(Hook + new Vector3(0.02f, 0.1f, 0.08f), Hook + new Vector3(0.11f, -0.1f, 0.1f), 0.06f, 0.02f)))), detail: 0.5f);

    internal static readonly Prop Sun = new(shape => shape.Upright(Hook, sun => sun
        .Paint(Palette.Orange).Prism(default, 0.04f, 0.01f, Outline.Star(12, 0.55f, 0.34f))
        .Paint(Palette.Yellow).Cylinder(default, 0.3f, 0.08f)
        .Paint(Palette.Patty).Mirrored(eye => eye.Bead(new(0.1f, 0.08f, 0.06f), new(0.07f)))
        .Tube(0.018f, 0.1f, new(-0.12f, 0.08f, -0.07f), new(0, 0.08f, -0.18f), new(0.12f, 0.08f, -0.07f))));

    internal static readonly Prop Blanket = new(shape =>
    {
        shape.Paint(Palette.DarkWood).Capsule(new(-0.7f, 2, 0.06f), new(0.7f, 2, 0.06f), 0.035f);
        // Math.Abs(i - 3) runs 3, 2, 1, 0, 1, 2, 3, so the stripes mirror about the middle one;
        // the 3 must stay half of the count less one. Seven stripes of 0.135 from 1.05 end at
        // 1.995, right at the pole.
        for (int i = 0; i < 7; i++)
            shape.Paint(Festive[Math.Abs(i - 3)]).Box(new(0, 1.05f + (0.135f * i), 0.04f), new(1.2f, 0.135f, 0.05f), 0);
    });

    /// <summary>A woven runner along z, in faded colours so that pads and money stand out on it.</summary>
    internal static Shape Rug(Shape shape, WalkArea area)
    {
        const float Band = 1.2f;
        shape.Paint("#E2A183").Area(area.FromX, area.FromZ, area.ToX, area.ToZ, 0.003f);
        // Only whole bands are drawn: a depth of 5 gives 4, with middles at 0.72, 1.92, 3.12 and
        // 4.32 from the start. The last cream edge stays at least 0.24 short of the end, and a
        // depth under 1.2 leaves the plain ground.
        for (int i = 0; i < (int)((area.ToZ - area.FromZ) / Band); i++)
        {
            float z = area.FromZ + ((i + 0.6f) * Band);
            shape.Paint(Palette.Cream).Area(area.FromX, z - 0.24f, area.ToX, z + 0.24f, 0.005f)
                .Paint(Color.Mix(Festive[i % 3], Palette.Cream, 0.35f)).Area(area.FromX, z - 0.14f, area.ToX, z + 0.14f, 0.007f);
        }

        return shape;
    }

    /// <summary>A sun of tiles, where the path to the door begins.</summary>
    internal static void Mosaic(Shape shape) => shape
        .Paint("#D58E6A").Prism(default, 0.001f, 0, Outline.Circle(2.3f, 28))
        .Paint(Turquoise).Prism(default, 0.003f, 0, Outline.Circle(1.95f, 28))
        .Paint(Plaster).Prism(default, 0.005f, 0, Outline.Star(12, 1.8f, 1.15f))
        .Paint(Palette.Yellow).Prism(default, 0.007f, 0, Outline.Circle(0.9f));

    /// <summary>The roof's beams stick out of it, and it rises in a round gable over its middle.</summary>
    internal static void High(Shape shape, Theme theme, float length)
    {
        // Centres the wall on half its thickness behind the origin, so its inner face lies at z =
        // 0 and the decorations can be placed from there.
        const float Middle = -Walls.Thickness / 2;
        // A length of 5 gives 4 beams, 1.25 apart, and twice as many tiles, 0.625 apart. The
        // length must be at least 1.1, as both spacings are divided by this count.
        int beams = (int)(length / 1.1f);
        shape.Paint(theme.Wall.Shade(0.93f), theme.Wall, 0, Walls.Height)
            .Box(new(0, 0, Middle), new(length, Walls.Height + 0.35f, Walls.Thickness), 0.12f)
            .Box(new(0, Walls.Height, Middle), new(3.4f, 0.7f, Walls.Thickness), 0.12f)
            .Upright(new(0, Walls.Height + 0.3f, -Walls.Thickness), gable => gable.Prism(default, Walls.Thickness, 0.06f, Trimmings.Arch(1.7f, 1.1f)))
            .Paint(Rose).Upright(new(0, Walls.Height + 0.8f, 0), rosette => rosette.Prism(default, 0.04f, 0.01f, Outline.Star(8, 0.34f, 0.22f)))
            .Paint(theme.Main).Box(new(0, 0, 0.01f), new(length, 0.8f, 0.06f), 0.02f)
            .Paint(Palette.Yellow).Row(2 * beams, new(length / beams / 2, 0, 0), tile => tile.Bead(new(0, 0.6f, 0.04f), new(0.24f, 0.24f, 0.05f)))
            .Paint(Palette.DarkWood).Row(beams, new(length / beams, 0, 0), beam => beam.Box(new(0, Walls.Height, -0.27f), new(0.18f, 0.18f, 0.7f), 0.05f));
    }

    /// <summary>Plaster under a row of roof tiles, between painted posts.</summary>
    internal static void Low(Shape shape, Theme theme, float length)
    {
        const float Post = 0.4f;
        // There is one post more than there are spans, and the outer posts end flush with the
        // wall: a length of 5 gives 2 spans and posts at -2.3, 0 and 2.3, each 0.4 wide. Round
        // takes a half to the even number, so 7.5 / 3 = 2.5 gives 2 spans.
        int spans = Math.Max(1, (int)MathF.Round(length / 3));
        // Tiles are widened to close the row: a length of 5 gives 16 of 0.3125 each.
        int tiles = Math.Max(1, (int)(length / 0.3f));
        shape.Paint(theme.Wall).Box(default, new(length, 0.48f, 0.3f), 0.04f)
            .Paint("#CF6E45").Row(tiles, new(length / tiles, 0, 0), tile => tile.Box(new(0, 0.45f, 0), new(length / tiles, 0.11f, 0.38f), 0.045f))
            .Row(spans + 1, new((length - Post) / spans, 0, 0), post => post
                .Paint(theme.Main).Box(default, new(Post, 0.7f, Post), 0.06f).Paint(Palette.Yellow).Dome(new(0, 0.7f, 0), 0.12f, 0.12f));
    }
}
