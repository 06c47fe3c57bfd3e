/*
 * Builds the scenery around the restaurant from a few rectangles on the ground and lists of
 * places. Build starts it all: it draws the sea, then a block for each quay and a slab on stilts
 * for each deck, and then sets out boats, quay furniture and gulls. Ground level is y = 0 and
 * Water is the height on which boats, foam and stilts are based. Quays and Decks follow the floor
 * plan in FishShack.LayOut, and several gulls sit on furniture placed by other lines, so such
 * numbers have to change together.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The sea around the fish shack: a mole that carries the street, a basin beside the lane, a lighthouse on its rocks.</summary>
static class Harbour
{
    internal static readonly Color Blue = "#2F8FCB";

    const float Water = -0.8f;              // metres below the quay
    /// <summary>
    /// The sea and the outer quays end at this same distance from the origin, so neither runs on
    /// without the other.
    /// </summary>
    const float Far = 110;

    /// <summary>
    /// Given as FromX, FromZ, ToX, ToZ. The blocks share edges, at z = -6 and at x = -5.2 and 23,
    /// so that no water shows between them. What they leave open west of x = -5.2, between z -6 and
    /// 8.6, is the basin.
    /// </summary>
    static readonly WalkArea[] Quays =
    [
        new(-Far, -15, Far, -6),
        new(-5.2f, -6, 23, 14.4f),
        new(23, -6, 42, 1.6f),
        new(-Far, 8.6f, -5.2f, 14.4f),
    ];

    /// <summary>What is built out over the water.</summary>
    static readonly WalkArea[] Decks = [new(11, 14.4f, 22, 18), new(7, 14.4f, 11, 21), new(-2, 21, 18, 35)];

    internal static void Build(Scenery put)
    {
        put.Draw("Sea", DrawSea, isFlat: true);
        Array.ForEach(Quays, quay => put.Draw("Quay", shape => DrawQuay(shape, quay)));
        Array.ForEach(Decks, deck => put.Draw("Stilts", shape => DrawStilts(shape, deck)));
        MoorBoats(put);
        FillQuay(put);
        // The lighthouse stands outside the quays, so it is sunk to the water's height instead of
        // resting at 0. The reefs are strewn in a rectangle around it.
        put.Model(Boats.Lighthouse, 28.5f, 10.5f, 225, rise: Water);
        put.Strew([Boats.Reef], new(25, 5, 36, 16), count: 7);
        // The index varies the flight: the radii become 4, 5, 6, 4, 5 and the starts 0, 5, 10, 15,
        // 20, which keeps the gulls from circling in step.
        foreach ((int i, Vector3 middle) in new Vector3[] { new(27, 6.5f, 9), new(-9, 4.5f, 1), new(4, 4.5f, -17), new(1, 5, 19), new(22, 5, 26) }.Index())
            put.Circle(Boats.FlyingGull, middle, radius: 4 + (i % 3), speed: 2.4f, start: 5 * i);
    }

    static void MoorBoats(Scenery put)
    {
        (Prop Boat, float X, float Z, float Facing)[] moorings =
        [
            (Boats.Trawler, -8.4f, 1.6f, UpLeft), (Boats.RedSail, -13.5f, -3.8f, DownLeft), (Boats.Dinghy, -13, 6.8f, 100), (Boats.YellowSail, -20, 5, UpLeft),
            (Boats.Dinghy, 3.6f, 16, 80), (Boats.RedSail, -6, 17, DownLeft), (Boats.Trawler, 22, 27, DownRight), (Boats.YellowSail, -5.4f, 29, DownRight),
            (Boats.Dinghy, 33, 3.2f, 85), (Boats.RedSail, 7, 39, UpRight), (Boats.Dinghy, 3, -16.8f, 95), (Boats.Trawler, 9.5f, -18, DownLeft),
            (Boats.Dinghy, 15, -16.8f, 260), (Boats.YellowSail, 24, -19, UpRight), (Boats.Buoy, 14.6f, -20, 0),
            (Boats.Trawler, -13, 41, UpRight), (Boats.RedSail, -19, 31, UpLeft), (Boats.Dinghy, -8, 47, 60),
            (Boats.RedSail, 51, 4, UpLeft), (Boats.Dinghy, 46, -0.4f, 85), (Boats.Trawler, 50, -20, DownLeft),
            (Boats.Buoy, 26, 20, 0), (Boats.Buoy, -12, 24, 0), (Boats.Buoy, 16, 40, 0),
        ];
        foreach ((Prop boat, float x, float z, float facing) in moorings)
            put.Bob(boat, new Vector3(x, Water, z), facing);
        // The circle spans x 28 to 48 and z 20 to 40. The nearest mooring, the buoy at (26, 20),
        // is 15.6 from its centre, so this boat meets none of them.
        put.Circle(Boats.YellowSail, new Vector3(38, Water, 30), radius: 10, speed: 0.9f, start: 40);
    }

    static void FillQuay(Scenery put)
    {
        // The rows stand about half a metre inside the quays' edges. This one puts its five
        // bollards 3 apart, at z -4.5, -1.5, 1.5, 4.5 and 7.5.
        put.Row(QuayThings.Bollard, (-4.7f, -4.5f), (-4.7f, 7.5f), 5);
        put.Row(QuayThings.Bollard, (-25, -6.4f), (-7, -6.4f), 5);
        put.Row(QuayThings.Bollard, (-30, 13.9f), (-2, 13.9f), 8);
        put.Row(QuayThings.Bollard, (-20, -14.5f), (44, -14.5f), 17);
        put.Model(QuayThings.CrabPots, 24.4f, 0.7f, 10);
        put.Model(QuayThings.Barrels, 30, 0.7f);
        put.Model(QuayThings.CrabPots, 38, 0.7f, 170);
        put.Model(QuayThings.FishOnIce, -8, 13.5f, DownRight);
        put.Model(QuayThings.CrabPots, -12, 13.5f, 5);
        put.Model(QuayThings.Anchor, 6.4f, -5.9f, 215, blocks: 0.7f);
        put.Model(QuayThings.Barrels, 12.2f, -0.9f, blocks: 1);
        put.Model("MenuStand", 11.2f, -6.2f, 200, blocks: 0.6f);
        put.Model("Cat", 6.2f, -2.4f, 200);
        // The rise is the height of what a gull sits on. Those at z -1.5 and 4.5 are on the second
        // and fourth bollard of the first row, the one at x 11.95 on the taller barrel of the pair
        // at 12.2, and the one at z -9.6 on the ground. Z also sets the facing, so they look
        // different ways: -1.5 gives 102.5 degrees, 4.5 gives 252.5.
        foreach ((float x, float z, float rise)
            in new[] { (-4.7f, -1.5f, 0.55f), (-4.7f, 4.5f, 0.55f), (11.95f, -0.9f, 0.8f), (5.2f, -9.6f, 0), (22.15f, 15, 2.62f), (4, -14.5f, 0.55f) })
            put.Model(Boats.Gull, x, z, 140 + (25 * z), rise: rise);
    }

    /// <summary>Deep water, paler along everything that stands in it, with small waves.</summary>
    static void DrawSea(Shape shape)
    {
        const int Waves = 900;
        shape.Paint("#38A9D4").Area(-Far, -Far, Far, Far, Water);
        // From the widest border to the narrowest, each layer lies a little higher than the last.
        // Flat sheets at one height would flicker through each other, and this way the narrow foam
        // covers the broad pale water.
        foreach ((float reach, Color color, float lift)
            in new (float, Color, float)[] { (2, "#4BBBDB", 0.01f), (0.9f, "#6CCFE2", 0.02f), (0.2f, "#DDF5F8", 0.04f) })
        {
            foreach (WalkArea shore in Quays.Select(quay => quay.Grown(reach)))
                shape.Paint(color).Area(shore.FromX, shore.FromZ, shore.ToX, shore.ToZ, Water + lift);
        }

        shape.Paint("#A5E3F1");
        // Waves lie at 0.03 above the water, over the two pale borders (0.01 and 0.02) but under
        // the foam (0.04). Their lengths take turns at 0.6, 0.9 and 1.2.
        foreach ((int i, (float x, float z)) in new WalkArea(-50, -50, 70, 65).Spread(Waves).Index())
            shape.At(new(x, Water + 0.03f, z), 45, wave => wave.Sheet(default, 0.6f + (0.3f * (i % 3)), 0.09f).Sheet(new(0.35f, 0, -0.24f), 0.4f, 0.08f));
    }

    static void DrawQuay(Shape shape, WalkArea quay)
    {
        (Vector3 middle, Vector3 size) = quay.BoxTo(Water - 0.03f);
        // Both Y values are replaced: the block starts 0.03 under the water and is 0.8 high, so
        // its top ends at -0.03, just below the floors laid at 0. The paint changes between the
        // water line and -0.2, which leaves a darker foot.
        shape.Paint("#7F9496", "#BFC3C2", Water, -0.2f).Box(middle with { Y = Water - 0.03f }, size with { Y = -Water }, 0);
    }

    static void DrawStilts(Shape shape, WalkArea deck)
    {
        const float Apart = 2;
        (Vector3 middle, Vector3 size) = deck.Grown(0.3f).BoxTo(0.22f);
        // The slab reaches 0.3 past the deck and its top comes to -0.03, level with the quays.
        shape.Paint(Palette.DarkWood).Box(middle with { Y = -0.25f }, size, 0.02f);
        // Stilts line two edges only, the one at FromZ and the one at FromX. The deck from x 11 to
        // 22 gets six here, at 11 to 21, and one more from the next loop, at z 16.4.
        for (float x = deck.FromX; x <= deck.ToX; x += Apart)
            Stilt(x, deck.FromZ);
        // Starts one step on, because the loop above has already put a stilt in the shared corner.
        for (float z = deck.FromZ + Apart; z <= deck.ToZ; z += Apart)
            Stilt(deck.FromX, z);

        // Set 0.2 outside the deck's edge, a stilt 0.17 thick shows 0.07 beyond the slab. It ends
        // at -0.05, inside the slab, so no gap opens; the flat white disc is foam at its foot.
        void Stilt(float x, float z) => shape
            .Paint("#4E5B4A", Palette.DarkWood, Water, -0.3f).Cylinder(new(x - 0.2f, Water, z - 0.2f), 0.17f, -Water - 0.05f, 0)
            .Paint("#DDF5F8").Cylinder(new(x - 0.2f, Water, z - 0.2f), 0.3f, 0.05f, 0);
    }
}
