/*
 * Sets the scene around the restaurant, which NoodleHouse hands to Build as a decoration. Build
 * lays the ground and floors, then has its helpers place houses, stalls, canal lights and the
 * dragon. They share one set of coordinates: the canal lies between NearBank and FarBank at height
 * Water, and the pagoda's place also centres the dragon's path. The coordinates are absolute and
 * fit the halls laid out in NoodleHouse.LayOut, so both have to change together.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The quarter around the noodle bar: shops along the street, rows of stalls, a pagoda with its dragon, and a canal full of lights.</summary>
static class NightMarket
{
    const float Far = 110;                  // metres
    const float Water = -0.6f;
    const float NearBank = -13;             // z
    const float FarBank = -5.4f;

    static readonly (float X, float Z) Pagoda = (27.6f, 4.6f);

    internal static void Build(Scenery put)
    {
        put.Draw("Ground", DrawGround, isFlat: true);
        // The four yards leave out the halls and the garden: the open court lies between x -22 and
        // -3 up to z 16, and the garden between -3 and 13.7.
        put.Floor(put.Theme.Yard, new(-44, -0.5f, -22.2f, 23));
        put.Floor(put.Theme.Yard, new(-22.2f, 16, -3, 23));
        put.Floor(put.Theme.Yard, new(13.7f, 19, 21, 23));
        put.Floor(put.Theme.Yard, new(21, -0.5f, 44, 10.3f));
        put.Floor(put.Theme.Pavement, new(-60, FarBank, 70, -3.9f));
        put.Floor(put.Theme.Pavement, new(-60, NearBank - 3, 70, NearBank));
        BuildHouses(put);
        SetUpStalls(put);
        FillCanal(put);
        put.Light(new(4, -3, 30, -1.5f), share: 0.5f);
        put.Model(MarketHouses.Pagoda, Pagoda.X, Pagoda.Z);
        FlyDragon(put);
        put.Strew(["Tree1", "Tree3", "Bush1"], new(35, 2, 44, 13), count: 10);
        put.Row(Lanterns.OnFloor, (34, 14.6f), (45, 14.6f), 3);
        put.Row(Lanterns.OnPost, (22.2f, 0.4f), (46, 0.4f), 4);
    }

    static void BuildHouses(Scenery put)
    {
        const float Apart = 6;
        for (int i = 0; i < 19; i++)
        {
            // The step through the shops differs per row, so the rows do not repeat one another in
            // the same order: i = 1 picks shops 1, 3 and 0. The shifts of 2 and -1 keep the gaps
            // from lining up.
            float x = -40 + (Apart * i);
            put.Model(MarketHouses.Shops[i % MarketHouses.Shops.Length], x, 36, DownRight);
            put.Model(MarketHouses.Shops[((2 * i) + 1) % MarketHouses.Shops.Length], x + 2, 44, DownRight);
            put.Model(MarketHouses.Shops[((3 * i) + 2) % MarketHouses.Shops.Length], x - 1, 52, DownRight);
            put.Model(MarketHouses.Cottages[i % MarketHouses.Cottages.Length], x - 6, NearBank - 9, DownRight);
            put.Model(MarketHouses.Cottages[(i + 1) % MarketHouses.Cottages.Length], x - 3, NearBank - 17, DownRight);
        }

        // Whole division makes two columns of four, at x 47 and 56, and the remainder sets the
        // place within a column, from z 19.8 down to 2.7.
        for (int i = 0; i < 8; i++)
            put.Model(MarketHouses.Shops[i % MarketHouses.Shops.Length], 47 + (9 * (i / 4)), 19.8f - (5.7f * (i % 4)), DownLeft);

        for (float x = -24; x < 50; x += 9)
        {
            // A mast of 3 at size 1.4 is 4.2 high, which is where the garland starts. It ends at z
            // 36, on the line of the first shop fronts.
            put.Model(Lanterns.Mast, x, 26.3f, size: 1.4f);
            put.Garland(new(x, 4.2f, 26.3f), new(x, 4.2f, 36), Lanterns.Hanging, apart: 1.2f);
        }
    }

    static void SetUpStalls(Scenery put)
    {
        (float X, float Z, float Facing)[] pitches =
        [
            (-5.6f, 21.4f, DownRight), (-9.6f, 21.4f, DownRight), (-13.6f, 21.4f, DownRight), (-17.6f, 21.4f, DownRight), (-21.6f, 21.4f, DownRight),
            (-25.6f, 21.4f, DownRight), (-29.6f, 21.4f, DownRight), (-25.6f, 14, DownLeft), (-25.6f, 9.8f, DownLeft), (-25.6f, 5.6f, DownLeft),
            (-32.6f, 14, DownLeft), (-32.6f, 9.8f, DownLeft), (-32.6f, 5.6f, DownLeft), (-39.6f, 12, DownLeft), (-39.6f, 7.8f, DownLeft),
        ];
        // Fifteen pitches and five kinds give three stalls of each kind.
        foreach ((int i, (float x, float z, float facing)) in pitches.Index())
            put.Model(MarketThings.Stalls[i % MarketThings.Stalls.Length], x, z, facing);
        put.Row(MarketThings.Crates, (-7.6f, 19.6f), (-23.6f, 19.6f), 3, facing: 15);
        put.Row(MarketThings.Jars, (-25.4f, 2.6f), (-32.4f, 2.6f), 2, DownLeft);
        put.Model("Cat", -11.4f, 18.8f, 200);
        put.Model(MarketThings.Crates, 19.6f, 21.8f, 10);
    }

    static void FillCanal(Scenery put)
    {
        const int Lights = 54;
        for (int i = 0; i < Lights; i++)
        {
            // The fraction of i * i * 0.7549 scatters the lights over the width of the canal
            // without a random source, so they lie the same each time. For i = 1 it is 0.7549,
            // which gives z -7.8; for i = 2 it is about 0.02, close to the near bank.
            float z = float.Lerp(NearBank + 1.4f, FarBank - 1.2f, i * i * 0.7549f % 1);
            // The way is 55 + 50 = 105 long, and the starts spread evenly over it, about 1.9
            // apart. Four speeds from 0.25 to 0.37 then keep them from drifting in step.
            put.Wander(i % 3 == 0 ? Lanterns.GoldLotus : Lanterns.PinkLotus,
                [new(55, Water, z), new(-50, Water, z)], speed: 0.25f + (0.04f * (i % 4)), start: 105f * i / Lights);
        }

        put.Row(Lanterns.OnFloor, (-40, FarBank + 0.4f), (50, FarBank + 0.4f), 16);
        put.Row(Lanterns.OnPost, (-40, NearBank - 0.6f), (50, NearBank - 0.6f), 11);
    }

    /// <summary>Its rings follow one another round the pagoda, up and down.</summary>
    static void FlyDragon(Scenery put)
    {
        const int Rings = 15;
        const float Apart = 0.72f;
        // 36 steps with a period of 9 make four full waves, so the height meets itself where the
        // circle closes. The path runs at 4.6 from the pagoda's middle, outside its widest eaves
        // at 2.45.
        Vector3[] round = [.. Outline.Circle(4.6f, steps: 36)
            .Select((point, i) => new Vector3(Pagoda.X + point.X, 4.6f + (0.7f * MathF.Sin(i * MathF.Tau / 9)), Pagoda.Z + point.Z))];
        // The first point is repeated to close the loop.
        Vector3[] way = [.. round, round[0]];
        // Head and rings share path and speed, so their starting distances hold the body together.
        // The head starts at 15 * 0.72 = 10.8, one gap ahead of the last ring.
        put.Wander(Lanterns.DragonHead, way, speed: 1.6f, start: Rings * Apart);
        // Ring 0 is the tail at size 0.45. The size grows by 0.1 per ring and stays at 1 from ring
        // 6 on.
        for (int i = 0; i < Rings; i++)
            put.Wander(Lanterns.DragonRing, way, speed: 1.6f, start: i * Apart, size: Math.Min(1, 0.45f + (0.1f * i)));
    }

    static void DrawGround(Shape shape)
    {
        const int Ripples = 260;
        // The two ground areas leave the canal open between them. They lie at -0.04 and the lawn
        // at -0.03, so that surfaces do not share a height. The wall rises from the water to
        // -0.03, and the water runs 1 under the near bank, where the ground hides its edge.
        shape.Paint("#6A6C80").Area(-Far, FarBank, Far, Far, -0.04f).Area(-Far, -Far, Far, NearBank, -0.04f)
            .Paint("#4F7A5C").Area(33, 0.8f, 46, 16.4f, -0.03f)
            .Paint("#7C7888").Box(new(0, Water, FarBank + 0.2f), new(2 * Far, -Water - 0.03f, 0.5f), 0)
            .Glow("#14264F").Area(-Far, NearBank - 1, Far, FarBank, Water)
            .Glow("#2B4584");
        // The glow set last above still holds for the ripples. They float 0.01 over the water in
        // lengths of 0.5, 0.8 and 1.1.
        foreach ((int i, (float x, float z)) in new WalkArea(-50, NearBank, 55, FarBank - 0.6f).Spread(Ripples).Index())
            shape.At(new(x, Water + 0.01f, z), 45, ripple => ripple.Sheet(default, 0.5f + (0.3f * (i % 3)), 0.07f));
    }
}
