/*
 * Builds the houses behind the market and the pagoda beside it. Shop makes a house from a wall
 * colour, a number of storeys and a neon colour, and the arrays hold the ready variants for
 * NightMarket to pick from by index. The pagoda stacks four calls of PagodaTier, each narrower
 * than the one below. Shops, tiers and the floor lanterns share Roof, which draws from the eaves
 * upwards around its own origin, so callers first move to the top of the wall.
 */
namespace Brisolo.Content;

/// <summary>The old town around the night market.</summary>
static class MarketHouses
{
    const float Storey = 2.3f;              // metres
    /// <summary>
    /// NightMarket sets houses 6 apart in its street rows, which is this width plus the 0.4 that
    /// the roof adds. A wider house would run into its neighbour.
    /// </summary>
    const float Width = 5.6f;
    const float Depth = 5;

    /// <summary>Their fronts lie on their origin.</summary>
    internal static readonly Prop[] Shops =
    [
        Shop("#B98A78", 2, "#FF6FA8"), Shop("#8FA6A8", 3, "#5CF2D6"),
        Shop("#C9B08A", 2, "#FFC24B"), Shop("#9C8FB0", 1, "#FF6A4D"), Shop("#A87868", 3, "#7FB8FF"),
    ];

    internal static readonly Prop[] Cottages = [Shop("#B9A088", 1, "#FFC24B"), Shop("#9C8FB0", 1, "#5CF2D6"), Shop("#A87868", 1, "#FF6FA8")];

    internal static readonly Prop Pagoda = new(shape =>
    {
        const int Tiers = 4;
        shape.Paint("#A39CA6").Box(default, new(5.6f, 0.25f, 5.6f), 0.05f).Box(default, new(4.8f, 0.5f, 4.8f), 0.05f);
        // Sides shrink from 3.5 over 2.9 and 2.3 to 1.7, on floors at 0.5, 2.5, 4.5 and 6.5. A
        // roof ends 2.5 above its floor and the next floor is only 2 above, so its tip is hidden
        // in the tier on top.
        for (int tier = 0; tier < Tiers; tier++)
        {
            float side = 3.5f - (0.6f * tier);
            shape.At(new(0, 0.5f + (2 * tier), 0), floor => PagodaTier(floor, side));
        }

        // The last roof ends at 9, so the spire starts at 8.6 inside it and leaves no gap.
        shape.Glow(Palette.Gold).Cone(new(0, 8.6f, 0), 0.14f, 0.02f, 1.4f, 0)
            .Row(3, new(0, 0.26f, 0), ring => ring.Ball(new(0, 9.2f, 0), new Vector3(0.4f, 0.16f, 0.4f)));
    }, detail: 0.6f)
    {
        Bulbs = [new(new(0, 1, 0), Bulb.Warm, Reach: 7), new(new(0, 9.4f, 0), Bulb.Warm, Reach: 0, Halo: 1.4f)],
    };

    /// <summary>A hipped roof that is steep at the ridge and flat at the eaves.</summary>
    internal static void Roof(Shape shape, float width, float depth, float height)
    {
        (float Inset, float Height)[] rings = [(0, 0), (0.4f, 0.28f), (0.98f, 1)];
        // Each pair of neighbouring rings makes one band of the roof. The lower band rises 0.28
        // over an inset of 0.4, the upper one 0.72 over 0.58, hence the bend.
        foreach (((float Inset, float Height) low, (float Inset, float Height) high) in rings.Pairs())
        {
            for (int side = 0; side < 4; side++)
                shape.Face(Corner(side, low), Corner(side + 1, low), Corner(side + 1, high), Corner(side, high));
        }

        // Corners 0 to 3 go once round the roof and number 4 wraps to 0, which closes the last
        // side. Both axes shrink by the same inset * depth, so a width above the depth leaves a
        // ridge: 6 by 5.4 ends about 0.7 long. The width must not be below 0.98 * depth, or the
        // top ring turns inside out.
        Vector3 Corner(int number, (float Inset, float Height) ring) => new(
            (width - (ring.Inset * depth)) / 2 * (number % 4 < 2 ? 1 : -1), ring.Height * height,
            depth * (1 - ring.Inset) / 2 * (number % 4 is 0 or 3 ? 1 : -1));
    }

    static void PagodaTier(Shape shape, float side)
    {
        // The roof stands out 0.7 beyond the wall on every side. The gold edge and the corner
        // lanterns use the same value, so they stay on the rim at any tier size.
        float eave = (side / 2) + 0.7f;
        shape.Glow(Lanterns.Lacquer.Shade(0.62f)).Box(default, new(side, 1.6f, side), 0)
            .Paint("#3FC7B0").At(new(0, 1.5f, 0), top => Roof(top, 2 * eave, 2 * eave, 1))
            .Around(4, front => front
                .Glow(NightThings.Candle).Row(3, new(side / 3.6f, 0, 0), window => window.Pane(new(0, 0.6f, (side / 2) + 0.01f), side / 5.5f, 0.8f))
                .Glow(Lanterns.GoldPaper)
                .Tube(0.05f, 0.4f, new(-eave, 1.75f, eave), new(0.6f - eave, 1.5f, eave), new(eave - 0.6f, 1.5f, eave), new(eave, 1.75f, eave))
                .Glow(Lanterns.RedPaper).Ball(new(eave, 1.35f, eave), 0.2f));
    }

    static Prop Shop(Color wall, int storeys, Color neon) => new(shape =>
    {
        float height = (storeys * Storey) + 0.4f;
        shape.Paint(wall).Box(new(0, 0, -Depth / 2), new(Width, height, Depth), 0)
            .Paint("#6C7C9C").At(new(0, height, -Depth / 2), top => Roof(top, Width + 0.4f, Depth + 0.4f, 1.5f))
            .Paint("#A5B0C8").Box(new(0, height + 1.4f, -Depth / 2), new(1.4f, 0.2f, 0.24f))
            .Glow("#FF9D4A", NightThings.Candle, 0.3f, 1.6f).Row(3, new(1.5f, 0, 0), window => window.Pane(new(0, 1, 0.02f), 1.25f, 1.3f))
            .Paint(Lanterns.Timber).Row(9, new(0.5f, 0, 0), bar => bar.Pane(new(0, 1, 0.03f), 0.05f, 1.3f))
            .Glow(neon).Box(new(0, 1.85f, 0.06f), new(3.2f, 0.55f, 0.12f))
            .Glow(Palette.White).Row(4, new(0.7f, 0, 0), letter => Letter(letter, new(0, 2.12f, 0.13f)));
        // The ground floor has the shop window, so a house of one storey gets none of these. The
        // remainder gives the column and the whole division the row. Two storeys leave window 2
        // dark, three storeys leave windows 1 and 5 dark.
        for (int window = 0; window < 3 * (storeys - 1); window++)
        {
            bool isLit = (window + storeys) % 4 != 0;
            (isLit ? shape.Glow(NightThings.Candle.Shade(0.9f)) : shape.Paint(Palette.DarkGlass))
                .Pane(new(((window % 3) - 1) * 1.6f, 3.6f + (Storey * (window / 3)), 0.02f), 0.9f, 1.1f);
        }

        // Moves to the middle of the house's depth first, so that turning by 90 degrees centres
        // the windows on each side wall. They sit 1.4 below the top of the wall, whatever the
        // number of storeys.
        shape.At(new(0, 0, -Depth / 2), middle => middle.Mirrored(side => side.At(new(Width / 2, 0, 0), 90, gable => gable
            .Glow(NightThings.Candle.Shade(0.85f)).Row(2, new(2, 0, 0), window => window.Pane(new(0, height - 1.4f, 0.02f), 0.8f, 1)))));
    })
    {
        Bulbs = [new(new(0, 1, 0.8f), Color.Mix(neon, Bulb.Warm, 0.4f).Shade(0.7f), Reach: 4.2f), new(new(0, 2.2f, 0.9f), neon, Reach: 0, Halo: 1.7f)],
    };

    static void Letter(Shape shape, Vector3 middle) => shape.Pane(middle, 0.06f, 0.38f).Row(2, new(0, 0.17f, 0), stroke => stroke.Pane(middle, 0.36f, 0.05f));
}
