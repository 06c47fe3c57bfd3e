/*
 * Lays out the park around the pizzeria in the same coordinates as the restaurant's floor plan.
 * Build is the way in: it draws the flat ground, water and track, sets up the mill, fountain and
 * train, then hands over to FillLake, PlantBeds and PlantTrees. The Draw methods make the flat
 * surfaces, while the props come from ParkThings or are named by a string. The positions and
 * heights at the top are shared by the surfaces and by what stands on them, so change them there.
 */
using static Brisolo.Content.Looking;
using static Brisolo.Content.ParkThings;

namespace Brisolo.Content;

/// <summary>The park around the pizzeria: a boating lake and its brook, a windmill among tulips, and a little railway.</summary>
static class Park
{
    internal static readonly Color Lawn = "#69B552";
    internal static readonly Color Gravel = "#E5D2A8";

    const float Far = 90;                   // metres
    const float Ground = -0.08f;
    const float Water = -0.04f;
    const float TrackRadius = 6;
    const float Carriage = 1.9f;

    /// <summary>
    /// Holds the water's height as Y, so the boats placed from it float without further correction.
    /// </summary>
    static readonly Vector3 Lake = new(-9, Water, 28);
    static readonly Vector3 Mill = new(11, 0, 23.6f);
    static readonly Vector3 Railway = new(-11.5f, 0, -8);
    static readonly Vector3 Roundel = new(11, 0, -10.5f);

    internal static void Build(Scenery put)
    {
        put.Draw("Lawn", DrawGround, isFlat: true);
        put.Draw("Lake", DrawWater, isFlat: true);
        put.Draw("Track", shape => shape.At(Railway, DrawTrack), isFlat: true);
        put.Model(Windmill, Mill.X, Mill.Z, 225);
        // The offset lies 1.7 from the mill's axis in the direction of its 225 degree turn, just
        // past the axle's end at 1.6 and at the same height of 4.1. Turn or move the mill and this
        // must follow.
        put.Spin(Sails, Mill + new Vector3(-1.2f, 4.1f, -1.2f), 225, new(0, 0, 24));
        put.Model(BoulevardThings.Fountain, Roundel.X, Roundel.Z, size: 0.7f);
        put.Emit(Airs.Spray, Roundel with { Y = 1.6f });
        // The engine starts at 12 and the wagons at 10.1, 8.2 and 6.3. The shared radius and speed
        // keep these gaps, so the train stays together.
        for (int i = 0; i < 4; i++)
            put.Circle(i == 0 ? Engine : Wagon, Railway, TrackRadius, speed: 2, start: 12 - (Carriage * i));
        FillLake(put);
        PlantBeds(put);
        PlantTrees(put);
    }

    static void FillLake(Scenery put)
    {
        put.Circle(SwanBoat, Lake + new Vector3(3, 0, -2), radius: 3.6f, speed: 0.7f);
        put.Circle(SwanBoat, Lake + new Vector3(-5, 0, -1), radius: 2.7f, speed: 0.6f, start: 14);
        put.Strew([Lilies], new(-19, 22, 0, 34), count: 12);
        put.Row(Lilies, (-2.2f, -12), (-1.8f, 18), 6);
        // The path ends on its first point to close the loop, and both its sides lie within the
        // brook's deepest layer, x from -3 to -1. Integer division makes i / 2 come to 0, 0 and 1,
        // so the third duck alone is 1.3 in size.
        for (int i = 0; i < 3; i++)
            put.Wander("Duck", [new(-1.6f, Water, 9), new(-1.6f, Water, 20), new(-2.5f, Water, 20), new(-2.5f, Water, 9), new(-1.6f, Water, 9)],
                speed: 0.5f, start: 0.8f * i, size: 1 + (0.3f * (i / 2)));
    }

    static void PlantBeds(Scenery put)
    {
        // One pass serves both the fields and the roundel: i picks the colour and moves the rows
        // on by 1.3, while x and z place a bed on the circle. With five colours, the sixth bed
        // takes the first again.
        foreach ((int i, (float x, float z)) in Outline.Circle(4.6f, steps: 6).Index())
        {
            Prop bed = Tulips[i % Tulips.Length];
            put.Row(bed, (7, 26.6f + (1.3f * i)), (14.8f, 26.6f + (1.3f * i)), 3);
            // Ten beds from -8 to 28 stand 36 / 9 = 4 apart, which is the length of a bed.
            put.Row(bed, (39.4f + (1.3f * i), -8), (39.4f + (1.3f * i), 28), 10, UpRight);
            put.Row(bed, (-24 - (1.3f * i), 0), (-24 - (1.3f * i), 16), 5, UpRight);
            put.Model(bed, Roundel.X + x, Roundel.Z + z, 60 * i, 0.85f);
        }

        put.Model(Bandstand, Railway.X, Railway.Z);
        put.Model("Picnic", 5.6f, 21.6f, 20);
        put.Model("Picnic", 6, -17, 70);
        put.Row("Bench", (36.8f, -12), (36.8f, 30), 7, DownLeft);
    }

    static void PlantTrees(Scenery put)
    {
        put.Row(Cypress, (-21, 19), (-5, 19), 7);
        put.Row(Cypress, (17.5f, 20.4f), (17.5f, 34), 6);
        put.Row("Bush2", (17.6f, -5.5f), (17.6f, -14), 7);
        put.Row(Cypress, (38.2f, -15.5f), (38.2f, 33.5f), 15);
        WalkArea[] woods =
        [
            new(-48, -32, -22, -4), new(-21, -34, -5, -17), new(6, -38, 23, -22), new(-50, -2, -33, 40), new(-32, 20, -24, 40),
            new(-24, 39, 23, 50), new(48, -20, 58, 44), new(39, -34, 47, -12), new(39, 32, 47, 48),
        ];
        // The count follows the area, about one plant to 11 square metres: the first wood is 26 by
        // 28, so it gets 66. A resized wood keeps its density.
        foreach (WalkArea wood in woods)
            put.Strew([StonePine, "Tree1", "FlowerPatch", "Tree4", "Bush2", "Tree1", Cypress],
                wood, count: (int)((wood.ToX - wood.FromX) * (wood.ToZ - wood.FromZ) / 11));
        // Tufts are let in just where they are nearer than 4.6 or farther than 7.4 from the
        // railway's middle, which keeps the track clear.
        put.Strew(["Tuft", "FlowerPatch", "Tuft"], new(-22, -16, -5, -1), count: 22,
            (x, z) => MathF.Abs(Vector3.Distance(new(x, 0, z), Railway) - TrackRadius) > 1.4f);
    }

    static void DrawGround(Shape shape) => shape
        .At(new(0, Ground, 0), ground => ground.Mown(Lawn, -Far, -Far, Far, Far))
        .Paint(Gravel).Prism(Roundel with { Y = Ground }, 0.04f, 0, Outline.Circle(3.7f, 32))
        .Prism(Mill with { Y = Ground }, 0.04f, 0, Outline.Circle(2.7f, 32));

    /// <summary>A sandy shore, shallows and deep water, one upon the other.</summary>
    static void DrawWater(Shape shape)
    {
        // Layers rise by 0.012, to -0.068, -0.056 and -0.044, so that none shares a plane with the
        // next. The inset narrows them, from a lake of 26 by 17 to one of 24.2 by 15.2, and leaves
        // a rim of the layer below. The brook runs on to the lake's middle, so the two join
        // without a seam.
        foreach ((int layer, (float inset, Color color)) in new (float, Color)[] { (0, Gravel), (0.45f, "#86D5E3"), (0.9f, "#56B9DA") }.Index())
        {
            float height = Ground + (0.012f * (layer + 1));
            shape.Paint(color).Area(-3.9f + inset, -Far, -0.1f - inset, Lake.Z, height)
                .Prism(Lake with { Y = height - 0.01f }, 0.01f, 0, Outline.Rounded(26 - (2 * inset), 17 - (2 * inset), 6 - inset, 10));
        }
    }

    /// <summary>
    /// The outer rail needs about 0.62 for each of its 64 pieces, so straight pieces 0.64 long
    /// overlap slightly and close the circle.
    /// </summary>
    static void DrawTrack(Shape shape) => shape
        .Paint(Gravel).Lathe(new(0, -0.06f, 0), 0, (TrackRadius + 0.75f, 0), (TrackRadius - 0.75f, 0.001f))
        .Paint(Palette.DarkWood).Around(64, sleeper => sleeper.Sheet(new(0, -0.03f, TrackRadius), 0.2f, 1.1f))
        .Paint(Palette.DarkSteel).Around(64, rails => rails.Row(2, new(0, 0, 0.7f), rail => rail.Sheet(new(0, -0.01f, TrackRadius), 0.64f, 0.08f)));
}
