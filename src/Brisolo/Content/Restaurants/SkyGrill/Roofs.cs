/*
 * Builds the world around the restaurant's floors: the towers and decks below them, the pool, the
 * rails at the drop and the lights. SkyGrill hands Build to its first lot as a decoration, and
 * Build draws the large shapes before it calls GuardTheDrop and HangLights. The numbers here are
 * in the same coordinates as SkyGrill.LayOut, so a hall, yard or road moved there needs its tower,
 * deck and rails moved here too.
 */
namespace Brisolo.Content;

/// <summary>What carries the rooftop grill: its towers, the bridge and two roads on stilts; and the lights and the pool up there.</summary>
static class Roofs
{
    /// <summary>
    /// From x, from z, to x, to z. The first area is the main hall with 0.4 to spare around it; the
    /// others carry the garden, the yards beside the street, and the lounge with the pool.
    /// </summary>
    internal static readonly WalkArea[] Towers =
    [
        new(-0.4f, -0.4f, 25.4f, 17.4f), new(3.4f, -7, 21.2f, -0.4f), new(-25.4f, -7, -2.4f, 0), new(30.6f, -4.4f, 54.5f, 13.4f),
    ];

    /// <summary>
    /// The street in front, the drive-through's road behind, and the short bridge between the main
    /// hall and the lounge.
    /// </summary>
    static readonly WalkArea[] Decks = [new(-71, -14.8f, 72, -7), new(-57, 17.4f, 72, 21.2f), new(25.4f, 0.7f, 30.6f, 5.3f)];
    static readonly WalkArea Pool = new(49.2f, -3, 53.6f, 12);

    /// <summary>
    /// A flame starts at 0.4 of its size, is full-grown at three tenths of its life and shrinks to
    /// nothing, so it doesn't vanish at a stroke.
    /// </summary>
    static readonly ParticleRecipe Flames = new()
    {
        Rate = 9,
        SourceSize = new Vector3(0.35f, 0, 0.35f),
        Speed = (0.4f, 0.8f),
        Life = (0.5f, 0.8f),
        Size = (0.3f, 0.55f),
        SizeOverLife = new Curve((0, 0.4f), (0.3f, 1), (1, 0)),
        Colors = [RoofThings.Ember, Palette.Yellow],
        Glow = 1,
        Mesh = Crumbs.Flame,
    };

    internal static void Build(Scenery put)
    {
        // The tops lie at -0.04, below the floors at 0, so the two surfaces don't flicker through
        // each other. The number differs for each tower.
        foreach ((int i, WalkArea tower) in Towers.Index())
            put.Draw("Tower", shape => Skyline.DrawTower(shape, tower, top: -0.04f, number: 5 * i), isFlat: true);
        Array.ForEach(Decks, deck => put.Draw("Deck", shape => DrawDeck(shape, deck), isFlat: true));
        put.Draw("Pool", DrawPool, isFlat: true);
        put.Bob(RoofThings.SwimRing, new Vector3(51.4f, 0.02f, 2), 200, swing: 0.03f);
        put.Bob(RoofThings.SwimRing, new Vector3(51, 0.02f, 8.4f), 290, swing: 0.03f);
        put.Model(RoofThings.Telescope, 24.1f, 12, 70, blocks: 0.5f);
        // The red lies 0.002 above the gold and is 0.1 narrower on each side, which leaves a
        // golden hem. The carpet is centred on the entrance at x = 12.
        put.Draw("RedCarpet", shape => shape
            .Paint(Palette.Gold).Area(10.7f, -7, 13.3f, 0, 0.008f).Paint("#B03450").Area(10.8f, -7, 13.2f, 0, 0.01f), isFlat: true);
        GuardTheDrop(put);
        HangLights(put);
    }

    /// <summary>Between the roofs one looks down into the city.</summary>
    static void GuardTheDrop(Scenery put)
    {
        (Place Middle, float Length)[] rails =
        [
            (new(3.5f, -3.7f, 90), 6.6f), (new(21.1f, -3.7f, 90), 6.6f), (new(-2.35f, -3.5f, 90), 7), (new(-25.35f, -3.5f, 90), 7), (new(-13.85f, 0), 23),
            (new(0.5f, -6.9f), 6), (new(46, -6.9f), 50), (new(-46, -6.9f), 41), (new(0, -14.7f), 130),
        ];
        // Each rail is given by its middle and length, and those with 90 run along z. For example,
        // the one at z = -3.7 with length 6.6 covers -7 to -0.4, a side of the garden's tower. The
        // street's edge stays open where it meets the garden and the yards.
        foreach ((Place middle, float length) in rails)
            put.At(middle).Draw("Rail", shape => RoofWalls.Glass(shape, put.Theme, length));
    }

    static void HangLights(Scenery put)
    {
        // Equal to the height of RoofThings.Pole, so the garlands meet the poles' tips.
        const float Top = 2.9f;
        (float X, float Z)[][] strings =
        [
            [(17.2f, 21), (25.2f, 21), (33, 21)], [(25.2f, 17.2f), (25.2f, 11.2f), (25.2f, 5.4f)],
            [(31, 13.2f), (39.6f, 13.2f), (48.3f, 13.2f), (48.3f, 4.5f), (48.3f, -4)],
        ];
        foreach ((float X, float Z)[] poles in strings)
        {
            Array.ForEach(poles, pole => put.Model(RoofThings.Pole, pole.X, pole.Z));
            // Each pole is joined to the next in its string, so three poles carry two garlands.
            // The strings aren't joined to each other.
            foreach (((float X, float Z) from, (float X, float Z) to) in poles.Pairs())
                put.Garland(new(from.X, Top, from.Z), new(to.X, Top, to.Z), [RoofThings.HangingBulb], apart: 0.75f);
        }

        foreach ((float x, float z) in new[] { (10f, -6.3f), (14, -6.3f), (0.8f, 5.4f), (24.1f, 6.6f), (31.6f, -3.6f), (47.2f, -3.2f) })
        {
            put.Model(RoofThings.FireBowl, x, z, blocks: 0.7f);
            put.Emit(Flames, new Vector3(x, 0.75f, z));
        }

        put.Row(RoofThings.LitTree, (0.8f, 0.8f), (24.2f, 0.8f), 2, blocks: 0.6f);
        put.Row(RoofThings.Globe, (10.1f, -3.4f), (13.9f, -3.4f), 2, blocks: 0.3f);
        put.Row(RoofThings.ArcLamp, (-44, -14.55f), (61, -14.55f), 11);
        // These stand on the far side of the back road, so they are turned round to hold their
        // arms over it.
        put.Row(RoofThings.ArcLamp, (-36, 21), (10, 21), 5, facing: 180);
        put.Light(new(5, -9, 20, -1), share: 0.85f);
        put.Light(new(-24, -10, -14, -6), share: 0.5f);
        put.Light(new(15, 18.5f, 36, 20), share: 0.55f);
    }

    /// <summary>Its edges shine, so that nobody takes the drop for more floor.</summary>
    static void DrawDeck(Shape shape, WalkArea deck)
    {
        const float Thickness = 0.7f;
        const float BetweenPiers = 13;
        (Vector3 middle, Vector3 size) = deck.BoxTo(Thickness);
        // Boxes grow up from their base, so this puts the deck's top at -0.04, level with the
        // towers.
        Vector3 foot = middle with { Y = -Thickness - 0.04f };
        // The two glowing edges lie half the deck's depth either side of its middle. Piers stand
        // 13 apart and rise from the ground to the deck's underside. The street is 143 long and
        // gets 11; the bridge, 5.2 long, gets none and rests between its towers.
        shape.Paint("#8688A8").Box(foot, size, 0)
            .Glow(RoofThings.Cyan.Shade(0.85f)).Row(2, new(0, 0, size.Z), edge => edge.Box(foot with { Y = -0.2f }, new(size.X, 0.15f, 0.16f), 0))
            .Glow(Skyline.Haze, "#2E3058", Skyline.Ground, 0)
            .Row((int)(size.X / BetweenPiers), new(BetweenPiers, 0, 0), pier => pier
                .Box(foot with { Y = Skyline.Ground }, new(1.2f, foot.Y - Skyline.Ground, size.Z * 0.6f), 0));
    }

    static void DrawPool(Shape shape)
    {
        const int Ripples = 36;
        WalkArea rim = Pool.Grown(0.45f);
        // Rim, pale edge and deeper water lie at -0.01, 0 and 0.01, each smaller than the one
        // below. The last Glow sets the colour for the ripples drawn in the loop.
        shape.Paint(Palette.White).Area(rim.FromX, rim.FromZ, rim.ToX, rim.ToZ, -0.01f)
            .Glow("#5FDCE6").Area(Pool.FromX, Pool.FromZ, Pool.ToX, Pool.ToZ, 0)
            .Glow("#27A9D0").Area(Pool.FromX + 0.25f, Pool.FromZ + 0.25f, Pool.ToX - 0.25f, Pool.ToZ - 0.25f, 0.01f).Glow("#8DEBF0");
        // The points keep 0.6 from the pool's edge, so a ripple 0.6 long, turned by 45, stays
        // within the water.
        foreach ((float x, float z) in Pool.Grown(-0.6f).Spread(Ripples))
            shape.At(new(x, 0.02f, z), 45, ripple => ripple.Sheet(default, 0.6f, 0.07f));
    }
}
