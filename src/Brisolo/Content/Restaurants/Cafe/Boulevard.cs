/*
 * Builds the town around the café from fixed spots, in the Scenery that Build is given. The ground
 * comes first, then the rows of houses, the trees with benches and fallen leaves between them, and
 * the square with its fountain. Models take turns by index and are turned by a fixed angle each,
 * so the town comes out varied without any dice in this class.
 */
using static Brisolo.Content.BoulevardThings;
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The town around the café: rows of houses and golden trees, a clock tower, and a square with a fountain.</summary>
static class Boulevard
{
    /// <summary>
    /// Also the backdrop colour of the café's light, so ground and background match.
    /// </summary>
    internal static readonly Color Paving = "#C4B2A6";

    const float Far = 84;                   // metres
    const float FarTrack = -15.7f;          // x

    /// <summary>
    /// Middle of the fountain, its spray and the rings in the paving, which move together with it.
    /// The carts, easel and flower beds around it have places of their own.
    /// </summary>
    static readonly Vector3 Square = new(9, 0, -25);

    static readonly ParticleRecipe Leaves = new()
    {
        Rate = 7,
        SourceSize = new(7, 0, 56),
        Direction = new(0.5f, -1, -0.3f),
        Fan = 25,
        Speed = (0.7f, 1),
        Sway = 0.4f,
        Life = (4, 4.5f),
        Size = (0.16f, 0.24f),
        Spin = (-160, 160),
        Colors = Autumn,
        Mesh = Crumbs.Paper,
    };

    internal static void Build(Scenery put)
    {
        put.Draw("Paving", DrawGround, isFlat: true);
        LineUp(put, (27.6f, -52), (0, 1), count: 19, DownLeft);
        LineUp(put, (4.6f, 29.4f), (0, 1), count: 5, DownLeft);
        LineUp(put, (4.6f, 23.4f), (1, 0), count: 3, DownRight);
        LineUp(put, (-27.5f, -34), (0, 1), count: 15, UpRight);
        LineUp(put, (-4, 45), (0, 1), count: 3, DownLeft);
        LineUp(put, (33.4f, -46.2f), (0, 1), count: 15, DownLeft);
        put.Model(TownHouses.ClockTower, 17.4f, 16.4f, DownLeft);
        PlantTrees(put);
        FillSquare(put);
        put.Emit(Leaves, new(-9, 3.4f, 8));
    }

    /// <summary>
    /// Sets houses side by side, one house width apart. The direction has to have length 1, or they
    /// overlap or leave gaps. Adding the count to the index lets rows of different length begin
    /// with different houses: with, say, four models, a row of 5 begins at 1 and a row of 3 at 3.
    /// </summary>
    static void LineUp(Scenery put, (float X, float Z) from, (float X, float Z) towards, int count, float facing)
    {
        for (int i = 0; i < count; i++)
            put.Model(TownHouses.All[(i + count) % TownHouses.All.Length],
                from.X + (i * TownHouses.Width * towards.X), from.Z + (i * TownHouses.Width * towards.Z), facing);
    }

    static void PlantTrees(Scenery put)
    {
        for (int i = 0; i < 17; i++)
            put.Model(PlaneTrees[i % PlaneTrees.Length], -19, -34 + (5.2f * i), 70 * i);
        (float X, float Z)[] places =
        [
            (-5, -5), (-5, -11), (-5, -17), (-5, -23), (-5, -29), (0.2f, -16),
            (18, -21), (18, -27), (18, -33), (0, -32), (6, -33), (12, -33),
        ];
        foreach ((int i, (float x, float z)) in places.Index())
            put.Model(PlaneTrees[i % PlaneTrees.Length], x, z, 70 * i);
        // Benches are 6 apart and stand midway between the trees at -5, -11, -17 and so on.
        put.Row("Bench", (-5.4f, -8), (-5.4f, -26), 4, DownLeft);
        // A step of 10.4 is twice that of the trees, which puts a bench in every other gap.
        put.Row("Bench", (-19, -21), (-19, 41.4f), 7, UpRight);
        put.Strew([FallenLeaves], new(-7, -34, -1, -3), count: 26);
        put.Strew([FallenLeaves], new(-23, -30, -18, 46), count: 50);
        put.Strew([FallenLeaves], new(0, -36, 20, -18), count: 22);
    }

    static void FillSquare(Scenery put)
    {
        put.Model(Fountain, Square.X, Square.Z);
        put.Emit(Airs.Spray, Square with { Y = 2.3f });
        put.Model(PosterColumn, -8.6f, -4.5f, 20);
        put.Model(FlowerCart, 1.5f, -21, 225);
        put.Model(Easel, 14.4f, -20.4f, 230);
        put.Model("Scooter", -1.6f, -7, 10);
        put.Row("FlowerBed", (5, -18.2f), (17, -18.2f), 5);
        put.Strew(["Pigeon"], new(3, -22, 7, -19.5f), count: 6);
    }

    static void DrawGround(Shape shape)
    {
        shape.At(new(0, -0.04f, 0), ground => ground.Slabs(Paving, 1.4f, -Far, -Far, Far, Far))
            .Paint(Palette.Steel).Row(2, new(1.2f, 0, 0), rail => rail.Sheet(new(FarTrack, -0.006f, 0), 0.09f, 2 * Far));
        // Four discs on one spot, each 0.7 smaller and 0.005 taller than the last, so that the
        // larger one shows as a ring around it. Even the tallest ends at -0.015, below the floor
        // at 0.
        for (int ring = 0; ring < 4; ring++)
            shape.Paint(ring % 2 == 0 ? "#E9DAC3" : "#C9958C")
                .Prism(Square with { Y = -0.035f }, 0.005f * (ring + 1), 0, Outline.Circle(5.6f - (0.7f * ring), 40));
    }
}
