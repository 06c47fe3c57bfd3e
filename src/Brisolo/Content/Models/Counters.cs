/*
 * Draws the counters, offers them as a book of looks and as a mirrored one, and registers the
 * tray. A look builds its front from the floor up, mostly with Slab for layers as large as the
 * counter, and finishes with Top, which lays the worktop and sets the register on it. Counters
 * drawn by a house style do not pass through Top, so Own adds the register to them. Width, Depth
 * and Height are shared by the looks, and the worktop ends exactly at Height, the level on which
 * candles, lanterns and the register stand. Customers are at positive z.
 */
using static Brisolo.Content.Trimmings;

namespace Brisolo.Content;

/// <summary>
/// Counters where customers order, with the register at one end. Their tops stay free for the food, and
/// nothing rises where it would hide the seller.
/// </summary>
static class Counters
{
    const float Width = 3.2f;
    const float Depth = 0.9f;
    const float Height = 0.95f;

    /// <summary>
    /// As with the chairs, one plain look is followed by two groups of three. Own wraps the first
    /// look of each later group.
    /// </summary>
    internal static LookBook Looks { get; } = new("Counter", [Striped], [Own(Diner, isFine: false), Garden, Cake], [Own(Modern, isFine: true), Tavern, Royal]);

    /// <summary>
    /// Static initialisers run in the order they are written, so this must stay below Looks, which
    /// it reads at once. Scaling x by -1 moves the register from x = 1.15 to x = -1.15; everything
    /// else comes from the same drawing, so a new look needs no mirrored twin.
    /// </summary>
    internal static LookBook MirroredLooks { get; } = Looks.Alike("MirroredCounter", static (shape, theme, grade, look) =>
        shape.Scale(new(-1, 1, 1), mirrored => Looks.Draw(mirrored, theme, grade, look)));

    /// <summary>
    /// Registers the counters themselves through their book; the tray has no looks and is added as
    /// a single model.
    /// </summary>
    internal static void Define()
    {
        Looks.Define();
        Models.Add("Tray", Tray);
    }

    /// <summary>
    /// Pairs a usual counter with one drawn by a style in the same outer size. The register is
    /// added here at the place that Top uses, so both kinds serve customers from the same end.
    /// </summary>
    static Action<Shape, Theme> Own(Action<Shape, Theme> usual, bool isFine) =>
        HouseStyle.Or(usual, (shape, style) => style.Cabinet(shape, new(Width, Height, Depth), isFine).At(new(1.15f, Height, 0), CashRegister));

    static void Striped(Shape shape, Theme theme)
    {
        const int Stripes = 12;
        // The stripes share a width of 3.08, slightly less than the worktop, which gives about
        // 0.257 for each.
        float stripe = (Width - 0.12f) / Stripes;
        shape.Paint(Palette.DarkWood).Box(new(0, 0, 0), new(Width - 0.1f, 0.14f, Depth - 0.16f), 0.02f);
        for (int i = 0; i < Stripes; i++)
        {
            // The middle of each stripe, counted from the counter's middle: the first is at (0.5 -
            // 6) * 0.257 = -1.41 and the last at 1.41. Dividing by 2f keeps the row centred for an
            // odd number of stripes too.
            float x = (i + 0.5f - (Stripes / 2f)) * stripe;
            // A stripe runs from 0.1 to 0.87, so it covers the plinth's top at 0.14 and ends
            // inside the worktop, which starts at 0.86.
            shape.Paint(i % 2 == 0 ? theme.Main : theme.Trim).Box(new(x, 0.1f, 0), new(stripe, Height - 0.18f, Depth - 0.08f), 0.015f);
        }

        shape.Top(Palette.Wood);
    }

    /// <summary>Round ends, bands of chrome, and a row of checks between them.</summary>
    static void Diner(Shape shape, Theme theme) => shape
        .Slab(Palette.Iron, 0, 0.14f, -0.14f, 0.36f).Slab(theme.Main, 0.1f, Height - 0.18f, -0.04f, 0.42f)
        .Slab(Palette.Steel, 0.24f, 0.05f, 0.02f, 0.44f).Slab(Palette.Steel, 0.59f, 0.05f, 0.02f, 0.44f).Slab(Palette.White, 0.29f, 0.3f, -0.02f, 0.43f)
        .Paint(Palette.Iron).Row(8, new(0.3f, 0, 0), check => check
            .Box(new(-0.075f, 0.29f, 0.44f), new(0.15f, 0.15f, 0.015f), 0).Box(new(0.075f, 0.44f, 0.44f), new(0.15f, 0.15f, 0.015f), 0))
        .Top(Palette.White, corner: 0.42f);

    /// <summary>A market stall on two barrels, hung with flags.</summary>
    static void Garden(Shape shape, Theme theme) => shape
        .Planks(new(0, 0, -0.04f), new(2, Height - 0.09f, Depth - 0.2f), boards: 5)
        .Mirrored(side => side.Barrel(new(1.2f, 0, 0.04f), 0.46f, Height - 0.09f, Palette.Iron))
        .Paint(Palette.DarkWood).Box(new(0, 0, 0.42f), new(1.3f, 0.22f, 0.24f), 0.03f)
        .Row(5, new(0.25f, 0, 0), flower => flower
            .Paint(Palette.Leaf).Ball(new(0, 0.26f, 0.44f), 0.13f).Paint(Palette.Yellow).Bead(new(0.02f, 0.37f, 0.5f), new(0.11f)))
        .Row(5, new(0.6f, 0, 0), pair => pair.Flag(-0.15f, theme.Main).Flag(0.15f, theme.Trim))
        .Top(Palette.LightWood);

    /// <summary>
    /// The three points form a triangle with its tip down; it hangs from 0.88 to 0.61. Garden draws
    /// two per step, 0.3 apart, and steps by 0.6, so the ten flags are evenly spaced while their
    /// colours alternate.
    /// </summary>
    static Shape Flag(this Shape shape, float x, Color color) =>
        shape.Paint(color).Upright(new(x, Height - 0.07f, 0.48f), flag => flag.Prism(default, 0.015f, 0, (-0.14f, 0), (0, -0.27f), (0.14f, 0)));

    /// <summary>A layer cake on a plate: the icing runs down its front, and a candle burns at each end.</summary>
    static void Cake(Shape shape, Theme theme)
    {
        // Plate, sponge and icing overlap in height. The two filling bands are 0.06 larger than
        // the sponge in width and depth, so they stand out by 0.03 all round.
        shape.Slab(Palette.Gold, 0, 0.07f, 0.24f, 0.4f).Slab(Sponge, 0.06f, 0.76f, -0.04f, 0.3f)
            .Slab(Palette.White, 0.26f, 0.09f, 0.02f, 0.32f).Slab(theme.Main, 0.46f, 0.09f, 0.02f, 0.32f).Slab(Icing, 0.74f, 0.16f, 0.06f, 0.32f)
            .Row(8, new(0.37f, 0, 0), cream => cream.Cherry(new(0, 0.06f, 0.48f), 0.06f));
        // Eleven drips from x = -1.3 to x = 1.3. The remainder goes 0, 2, 1 and repeats, so the
        // lower ends lie at 0.72, 0.58 and 0.65 in turn and look uneven without random numbers.
        // The upper ends at 0.82 are hidden in the icing.
        for (int drip = 0; drip < 11; drip++)
        {
            float x = (drip - 5) * 0.26f;
            shape.Paint(Icing).Capsule(new(x, 0.82f, 0.42f), new(x, 0.72f - (0.07f * (drip * 2 % 3)), 0.42f), 0.075f);
        }

        // Only the candles are inside Mirrored. Sprinkles and Top follow outside it, so they are
        // drawn once and the register stays at one end. The sprinkles are stretched along x to
        // suit the long worktop.
        shape.Mirrored(side => side
                .Paint(Palette.Teal).Cylinder(new(1.5f, Height, 0.3f), 0.05f, 0.42f, 0.01f)
                .Paint(Palette.White).Row(3, new(0, 0.13f, 0), stripe => stripe.Ring(new(1.5f, Height + 0.2f, 0.3f), 0.045f, 0.016f))
                .Paint(Flame).Capsule(new(1.5f, Height + 0.51f, 0.3f), new(1.5f, Height + 0.64f, 0.3f), 0.06f, 0.01f))
            .At(new(0, Height, 0), top => top.Scale(new(2.6f, 1, 0.75f), wide => wide.Sprinkles(default, 0.3f, 0.55f, 22)))
            .Top(Icing, corner: 0.32f);
    }

    /// <summary>A white band that folds down to the floor, round a front of slats.</summary>
    static void Modern(Shape shape, Theme theme) => shape
        .Paint(Palette.Navy).Box(default, new(Width - 0.3f, Height - 0.1f, Depth - 0.2f), 0.02f)
        .Paint(Palette.LightWood).Row(13, new(0.13f, 0, 0), slat => slat.Box(new(-0.6f, 0.04f, 0.36f), new(0.07f, Height - 0.14f, 0.08f), 0))
        .Paint(theme.Main).Box(new(0.95f, 0.08f, 0.06f), new(1.2f, Height - 0.2f, Depth), 0.14f)
        .Paint(Palette.White).Upright(new(0.95f, 0.46f, 0.51f), sign => sign.Ring(default, 0.21f, 0.03f).Prism(default, 0.02f, 0, Outline.Heart(0.24f)))
        .Box(new(-1.54f, 0, 0), new(0.18f, Height - 0.02f, Depth + 0.04f), 0.05f)
        .Top(Palette.White);

    /// <summary>
    /// The niches stand at x = -0.95, 0 and 0.95. In each, the coloured arch is smaller but 0.01
    /// thicker than the stone one, so it shows in front and leaves a stone edge. The copper rail
    /// starts and ends at z = 0.4 in the wall and runs at 0.56 between.
    /// </summary>
    static void Tavern(Shape shape, Theme theme) => shape
        .Bricks(default, new(Width - 0.1f, Height - 0.09f, Depth - 0.1f))
        .Row(3, new(0.95f, 0, 0), niche => niche.Upright(new(0, 0.04f, 0.4f), front => front
            .Paint(Palette.Stone).Prism(default, 0.03f, 0, Arch(0.68f, 0.68f)).Paint(theme.Main.Shade(0.8f)).Prism(default, 0.04f, 0, Arch(0.52f, 0.59f))))
        .Paint(Copper).Tube(0.03f, 0.06f, new(-1.45f, 0.16f, 0.4f), new(-1.45f, 0.16f, 0.56f), new(1.45f, 0.16f, 0.56f), new(1.45f, 0.16f, 0.4f))
        .Mirrored(side => side.Paint(Palette.Iron).Cylinder(new(1.53f, Height, 0.36f), 0.025f, 0.4f, 0).Lantern(new(1.53f, Height + 0.4f, 0.36f)))
        .Top(Palette.DarkWood);

    /// <summary>
    /// Columns stand at x = -1.47, -0.49, 0.49 and 1.47, so the gems at -0.98, 0 and 0.98 sit
    /// midway between them; changing the spacing means moving the gems. Each column ends at 0.82,
    /// inside the upper gold band that starts at 0.8.
    /// </summary>
    static void Royal(Shape shape, Theme theme) => shape
        .Slab(Palette.Gold, 0, 0.1f, 0.16f, 0.2f).Slab(Velvet, 0.08f, Height - 0.2f, -0.16f, 0.14f).Slab(Palette.Gold, Height - 0.15f, 0.09f, 0.16f, 0.2f)
        .Row(4, new(0.98f, 0, 0), post => post.Column(new(0, 0.1f, 0.39f), 0.08f, 0.72f))
        .Gem(new(0, 0.42f, 0.37f), 0.17f, theme.Main)
        .Mirrored(side => side.Gem(new(0.98f, 0.42f, 0.37f), 0.11f, Palette.Sky)
            .Column(new(1.52f, Height, 0.36f), 0.05f, 0.36f).Crown(new(1.52f, Height + 0.36f, 0.36f), 0.34f))
        .Paint(Palette.Red).Prism(new(0, 0, 0.72f), 0.02f, 0, Outline.Rounded(1.2f, 0.5f, 0.1f))
        .Top(Palette.White, corner: 0.18f);

    /// <summary>A layer that is larger than the counter by <paramref name="more"/>.</summary>
    static Shape Slab(this Shape shape, Color color, float foot, float height, float more, float corner) =>
        shape.Paint(color).Prism(new(0, foot, 0), height, Math.Min(0.035f, height / 3), Outline.Rounded(Width + more, Depth + more, corner, 5));

    /// <summary>
    /// Returns nothing, so it has to end a chain. The slab ends exactly at Height, where the
    /// register stands, and corner should suit the rounding of the layers below.
    /// </summary>
    static void Top(this Shape shape, Color color, float corner = 0.06f) =>
        shape.Slab(color, Height - 0.09f, 0.09f, 0.06f, corner).At(new(1.15f, Height, 0), CashRegister);

    /// <summary>Customers look at its front: there the price shows. Keys and drawer are at the back, with whoever sells.</summary>
    static void CashRegister(Shape shape) => shape
        .Paint(Palette.Iron).Box(default, new(0.48f, 0.12f, 0.42f), 0.03f)
        .Paint(Palette.Red).Box(new(0, 0.11f, 0.03f), new(0.44f, 0.14f, 0.34f), 0.05f)
        .At(new(0, 0.25f, -0.02f), keys => keys.Turn(new(-20, 0, 0), tilted => tilted.Paint(Palette.White)
            .Row(3, new(0.11f, 0, 0), column => column.Row(2, new(0, 0, 0.1f), key => key.Box(default, new(0.08f, 0.03f, 0.07f), 0.01f)))))
        .Paint(Palette.Red).Box(new(0, 0.22f, 0.14f), new(0.42f, 0.2f, 0.08f), 0.03f)
        .Paint("#9FF0C0").Row(2, new(0, 0, 0.05f), screen => screen.Box(new(0, 0.27f, 0.14f), new(0.32f, 0.11f, 0.05f), 0.01f));

    /// <summary>
    /// The white sheet starts inside the tray at 0.045 and ends at 0.053, so only 0.003 shows above
    /// the tray's 0.05.
    /// </summary>
    static void Tray(Shape shape) => shape
        .Paint(Palette.Coral).Prism(default, 0.05f, 0.02f, Outline.Rounded(0.72f, 0.5f, 0.08f, 3))
        .Paint(Palette.White).Prism(new(0, 0.045f, 0), 0.008f, 0.003f, Outline.Rounded(0.6f, 0.38f, 0.05f, 2));
}
