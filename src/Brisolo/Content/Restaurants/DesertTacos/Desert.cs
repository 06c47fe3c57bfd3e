/*
 * Sets out the landscape round the restaurant. Build is the entry, handed to the first lot by
 * DesertTacos: it draws the ground, places the mesas, strews plants outside the cleared
 * rectangles, then adds roadside planting, buildings, the train and the moving things. Butte ties
 * three parts together, as the first mesa stands there, the train circles it and a cleared
 * rectangle surrounds it. DrawSand and Strata do the drawing, and the weeds come from the theme.
 */
namespace Brisolo.Content;

/// <summary>All around the taco stop: dunes, cactuses and red table mountains, with a train round the nearest.</summary>
static class Desert
{
    internal static readonly Color Sand = "#E5AC68";

    /// <summary>
    /// Serves both as the reach of the sand and as the ends of the cleared road strips, so the
    /// highway stays bare as far as there is ground.
    /// </summary>
    const float Far = 110;                  // metres
    /// <summary>
    /// The sleepers reach in to 6.2 - 0.65 = 5.55, and the rubble of the mesa inside goes out to
    /// about 5. A wider mesa or a smaller radius would bring them together.
    /// </summary>
    const float TrackRadius = 6.2f;

    /// <summary>
    /// Must stay above Mesas, whose initialiser reads it.
    /// </summary>
    static readonly Vector3 Butte = new(27.6f, 0, 20);
    static readonly WalkArea Seen = new(-42, -36, 62, 66);

    /// <summary>Where nothing grows: the highway, the lanes, the houses and their yards.</summary>
    static readonly WalkArea[] Cleared =
    [
        new(-16, -Far, -3, Far), new(-3, -7, 20, -3.4f), new(16.4f, -Far, 20, -3), new(0, -3, 21, 21), new(21, -8, 36, 11),
        new(-3, 16, 20, 34), new(-3, 30, 4, 41), new(21, 13, 34.5f, 27),
    ];

    /// <summary>
    /// The first entry is the mesa inside the railway, and its size of 1 keeps the rubble off the
    /// track.
    /// </summary>
    static readonly (float X, float Z, float Size)[] Mesas =
    [
        (Butte.X, Butte.Z, 1), (43, 14, 1.3f), (44, -3, 0.9f), (27, 38, 1.1f), (12, 43, 1),
        (39, 32, 1.5f), (-29, 8, 0.8f), (-27, 33, 0.6f), (5, -22, 0.7f), (34, -22, 0.7f),
    ];

    static readonly Prop Mesa = new(shape => shape
        .At(default, rock => Strata(rock, radius: 3.2f, height: 5.2f))
        .At(new(-2.4f, 0, 2), 50, rock => Strata(rock, radius: 1.3f, height: 3.2f))
        .At(new(1.9f, 0, -2.8f), 110, rock => Strata(rock, radius: 1, height: 4)));

    static readonly Prop Vulture = new(shape => shape
        .Paint("#5B4A55").Ball(default, new Vector3(0.26f, 0.22f, 0.6f))
        .Mirrored(wing => wing.Prism(default, 0.04f, 0.01f, (0.05f, 0.18f), (0.55f, 0.26f), (0.95f, 0), (0.85f, -0.16f), (0.05f, -0.16f)))
        .Paint(Palette.White).Ball(new(0, 0.04f, 0.28f), 0.11f).Paint(Palette.Pink).Capsule(new(0, 0.07f, 0.38f), new(0, 0.03f, 0.52f), 0.07f, 0.02f));

    /// <summary>
    /// The puffs lie at negative z, behind the tumbleweed as it rolls towards positive z.
    /// </summary>
    static readonly Prop Dust = new(shape => shape
        .Paint("#F6DDB0").Dome(new(0.1f, 0, -0.5f), 0.2f, 0.18f).Dome(new(-0.08f, 0, -0.85f), 0.12f, 0.1f), detail: 0.5f);

    internal static void Build(Scenery put)
    {
        put.Draw("Sand", DrawSand, isFlat: true);
        // The facing grows with the distance from Butte along x, so one prop shows different
        // sides: 0 degrees at the butte itself, 9 * 15.4 = 138.6 at x = 43.
        foreach ((float x, float z, float size) in Mesas)
            put.Model(Mesa, x, z, facing: 9 * (x - Butte.X), size);
        // The wide margin of 1.8 keeps big plants from leaning into roads and yards. The small
        // weeds below make do with 0.4.
        put.Strew([Cacti.Giant, Cacti.Agave, Cacti.Boulder, Cacti.PricklyPear, Cacti.Barrels, Cacti.Giant, Cacti.Agave],
            Seen, 480, WalkArea.Outside(Cleared, 1.8f));
        put.Strew(put.Theme.Weeds, Seen.Grown(-3), 900, WalkArea.Outside(Cleared, 0.4f));
        PlantRoadside(put);
        put.Model(RanchThings.WaterTower, 7.4f, 36.6f);
        put.Model(RanchThings.Camper, 10, -10.5f, 70);
        BuildWindPump(put.At(new Place(19.4f, 24.6f, 235)));
        MineTrain.Build(put, Butte, TrackRadius);
        // The birds share a speed on circles of 4, 5 and 6 metres, so the inner one gets round
        // sooner and they drift apart.
        for (int i = 0; i < 3; i++)
            put.Circle(Vulture, new Vector3(22, 7, 16), radius: 4 + i, speed: 2, start: 11 * i);
        // Two of the lanes run just inside the edges of the highway strip, which spans x from -16
        // to -3, and the third lies beyond the courtyard.
        foreach ((int i, float x) in new[] { -5.2f, -14.8f, 37.6f }.Index())
        {
            put.Wander(Dust, [new(x, 0, -40), new(x, 0, 70)], speed: 2 + (0.4f * i), start: 40 + (17 * i))
                .Spin(Cacti.Tumbleweed, new Vector3(0, 0.42f, 0), 0, new Vector3(300, 0, 0));
        }
    }

    /// <summary>Low plants only: the tables are right behind them.</summary>
    static void PlantRoadside(Scenery put)
    {
        Prop[] kinds = [Cacti.Agave, Cacti.Barrels, Cacti.PricklyPear, Cacti.Boulder, Cacti.Barrels];
        // Ten plants step from z = 14.9 down to -0.85, in a zigzag between x = -1.4 and -1.7,
        // which lies between the highway and the house wall at x = 0.
        for (int i = 0; i < 10; i++)
            put.Model(kinds[i % kinds.Length], -1.4f - (0.3f * (i % 2)), 14.9f - (1.75f * i), 225 + (17 * (i % 3)), size: 0.9f);
        put.Row(Cacti.Agave, (1.5f, -1.7f), (6.5f, -1.7f), 3);
        put.Row(Cacti.Giant, (19.2f, 28.5f), (19.2f, 32.5f), 2, facing: 225);
        put.Model(Cacti.Giant, 20.2f, 13, 225, size: 1.5f);
    }

    /// <summary>
    /// Expects a scenery already moved to the pump's place. The wheel is a prop of its own so that
    /// it can spin while the tower stands, and PumpHeight keeps it on the shaft.
    /// </summary>
    static void BuildWindPump(Scenery put)
    {
        put.Model(RanchThings.PumpTower, 0, 0);
        put.Spin(RanchThings.PumpWheel, new Vector3(0, RanchThings.PumpHeight, 0.5f), 0, new Vector3(0, 0, 70));
    }

    /// <summary>Paler and darker drifts, with the ripples that the wind leaves.</summary>
    static void DrawSand(Shape shape)
    {
        // The flat layers keep separate heights, -0.09 for the ground, -0.08 and -0.07 for drifts
        // and -0.05 for ripples. At equal heights they would flicker through one another.
        shape.Paint(Sand).Area(-Far, -Far, Far, Far, -0.09f);
        foreach ((int i, (float x, float z)) in Seen.Spread(170).Index())
        {
            // Drift 5, for example, is a pale one at -0.07, turned 42 degrees and stretched 1.5
            // times in length.
            shape.Paint(Sand.Shade(i % 3 == 0 ? 0.95f : 1.04f)).At(new(x, i % 3 == 0 ? -0.08f : -0.07f, z), 35 + (7 * (i % 4)), drift => drift
                .Scale(new(1.2f + (0.3f * (i % 4)), 1, 0.7f), oval => oval.Prism(default, 0.004f, 0, Outline.Circle(2.4f))));
        }

        shape.Paint(Sand.Shade(0.9f));
        foreach ((float x, float z) in Seen.Grown(2).Spread(600))
            shape.At(new(x, -0.05f, z), 45, ripples => ripples.Row(3, new(0.25f, 0, 0.26f), ripple => ripple.Sheet(default, 0.9f, 0.06f)));
    }

    /// <summary>A tower of rock in layers, on a slope of its own rubble.</summary>
    static void Strata(Shape shape, float radius, float height)
    {
        Color[] layers = ["#C4603F", "#D9804F", "#B9573C", "#F0B47C", "#CF6E45", "#DE8B58"];
        // The height is shared out equally, so a tower of 5.2 has six layers of about 0.87, and
        // another colour in the list makes them thinner.
        float layer = height / layers.Length;
        shape.Paint(Sand, "#D9804F", 0, layer).Cone(new(0, -0.1f, 0), 1.45f * radius, 0.9f * radius, 1.2f * layer, 0);
        for (int i = 0; i < layers.Length; i++)
        {
            // Layers narrow upwards, but odd ones bulge: the factors run 1, 1.01, 0.94, 0.95,
            // 0.88, 0.89. That leaves ledges and overhangs.
            float girth = radius * (1 - (0.03f * i) + (0.04f * (i % 2)));
            (float X, float Z)[] rim = [.. Outline.Circle(girth, 9)
                .Select(static (corner, k) => (corner.X * (1 - (0.07f * (k % 3))), corner.Z * (1 - (0.1f * (k % 2)))))];
            // The extra 4 degrees a layer keeps the uneven corners from lining up into straight
            // edges.
            shape.Paint(layers[i]).At(new(0, i * layer, 0), 4 * i, slab => slab.Prism(default, layer, 0.1f, Outline.Soft(0.12f * radius, rim)));
        }
    }
}
