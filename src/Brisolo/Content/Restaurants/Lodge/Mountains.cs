/*
 * Builds the scenery around the lodge when Lodge.LayOut passes Build to Decorate. Build lays the
 * snowfield, sets the peaks and calls one helper each for the cable car, the slopes, the village
 * and the woods, then lets snow fall. The helpers share the fixed places declared at the top and
 * the coordinates of the halls, so a wood or a row of firs that is moved can end up on the ski
 * run, under the gondolas or in a wall.
 */
using static Brisolo.Content.Looking;
using static Brisolo.Content.SnowThings;

namespace Brisolo.Content;

/// <summary>The valley around the lodge: peaks and a cable car, a slalom run, a frozen pond, woods, a village, and snow that falls on all of it.</summary>
static class Mountains
{
    const float Far = 100;                  // metres
    const float Ground = -0.06f;
    const float PisteX = -6.4f;

    /// <summary>
    /// Heights over the pond stack up from Ground: ice at 0.01 and 0.02, scratches at 0.025,
    /// skaters at 0.03.
    /// </summary>
    static readonly Vector3 Pond = new(-8.5f, Ground, 6);
    /// <summary>
    /// Both masts need the same x, because RunCableCar moves the two cables apart along x alone.
    /// </summary>
    static readonly Vector3 ValleyMast = new(26.5f, 0, 19.5f);
    static readonly Vector3 UpperMast = new(26.5f, 0, 45);

    static readonly Prop Peak = new(DrawPeak);

    static readonly Prop Flag = new(shape => shape.Paint(Palette.Navy).Cylinder(new(0, Ground, 0), 0.03f, 1.2f, 0)
        .Paint(Palette.Red).Upright(new(0, 0.95f, 0), cloth => cloth.Prism(default, 0.03f, 0, (0, -0.2f), (0.55f, 0), (0, 0.2f))));

    /// <summary>
    /// Flakes grow during the first tenth of their life and shrink during the last, so they don't
    /// pop in or out.
    /// </summary>
    static readonly ParticleRecipe Snowfall = new()
    {
        Rate = 14,
        SourceSize = new(20, 0, 20),
        Direction = new(0.15f, -1, -0.15f),
        Fan = 10,
        Speed = (1, 1.3f),
        Sway = 0.25f,
        Life = (4, 4.6f),
        Size = (0.08f, 0.14f),
        SizeOverLife = new Curve((0, 0), (0.1f, 1), (0.9f, 1), (1, 0)),
        Glow = 0.8f,
        Mesh = Crumbs.Puff,
    };

    internal static void Build(Scenery put)
    {
        put.Draw("Snowfield", DrawSnowfield, isFlat: true);
        (float X, float Z, float Size)[] peaks =
        [
            (35, 27, 1), (47, 21, 1.1f), (36, 40, 1.3f), (48, 33, 1.5f), (15, 48, 1.1f),
            (27, 55, 1.4f), (4, 54, 1.2f), (55, 8, 1.1f), (-15, 46, 1),
        ];
        // The turn comes from x, which shows one and the same prop from different sides: 35 gives
        // 315 degrees, 47 gives 423, or 63. Moving a peak along x also turns it.
        foreach ((float x, float z, float size) in peaks)
            put.Model(Peak, x, z, 9 * x, size, rise: Ground);
        RunCableCar(put);
        FillSlopes(put);
        BuildVillage(put);
        PlantWoods(put);
        // Nine sources in a 3 by 3 grid, 20 apart like their own width, cover -16 to 44 both ways
        // without a gap. For i = 5 the middle is (34, 14).
        for (int i = 0; i < 9; i++)
            put.Emit(Snowfall, new((20 * (i % 3)) - 6, 5, (20 * (i / 3)) - 6));
    }

    static void RunCableCar(Scenery put)
    {
        var aside = new Vector3(Chalets.CablesApart / 2, 0, 0);
        (Vector3 low, Vector3 high) = (ValleyMast with { Y = Chalets.MastHeight }, UpperMast with { Y = Chalets.MastHeight });
        put.Row(Chalets.Mast, (ValleyMast.X, ValleyMast.Z), (UpperMast.X, UpperMast.Z), 2);
        put.Draw("Cables", shape => shape.Paint(Palette.Iron).Capsule(low - aside, high - aside, 0.03f).Capsule(low + aside, high + aside, 0.03f));
        // Up one cable, around a point 1 m beyond the upper mast, down the other and around the
        // lower mast. The last point repeats the first to close the loop.
        Vector3[] way = [low - aside, high - aside, high + Vector3.UnitZ, high + aside, low + aside, low - Vector3.UnitZ, low - aside];
        for (int i = 0; i < 6; i++)
            put.Wander(Chalets.Gondola, way, speed: 1.3f, start: 9.4f * i);
    }

    static void FillSlopes(Scenery put)
    {
        // A full swing takes 8 steps of 1 m, reaching 2.2 to either side of PisteX: x is -4.2 at z
        // = 60 and -8.6 at z = 56. Step 48 ends at z = 14, from where run turns off along z = 13.
        Vector3[] slalom = [.. Enumerable.Range(0, 49).Select(step => new Vector3(PisteX + (2.2f * MathF.Sin(step * MathF.PI / 4)), Ground, 62 - step))];
        Vector3[] run = [.. slalom, new(-12, Ground, 13), new(-60, Ground, 13)];
        // Two grooves 0.26 apart, as the skis of a Skier are (0.13 to either side).
        put.Draw("SkiTracks", shape => shape
            .Paint("#C2D1EA").Row(2, new(0.26f, 0, 0), track => track.At(new(0, 0.02f, 0), laid => laid.Tube(0.035f, 0.4f, run))), isFlat: true);
        // Flags 4 m apart match half a swing, so the track passes them on alternate sides: x is
        // -4.2 at z = 44 and -8.6 at z = 40.
        put.Row(Flag, (PisteX, 44), (PisteX, 16), 8, 225);
        // Eight starts 16 apart make 128, about the length of run, and so spread the skiers over
        // all of it.
        for (int i = 0; i < 8; i++)
            put.Wander(Skiers[i % Skiers.Length], run, speed: 4, start: 16 * i);
        // Radii go from 1 to 3.25, so the skaters never meet and stay within the ice, which
        // reaches 4.3 from its middle along z.
        foreach ((int i, Prop skater) in Skaters.Index())
            put.Circle(skater, Pond + new Vector3(0, 0.03f, 0), radius: 1 + (0.75f * i), speed: 1.5f + (0.2f * i), start: 3 * i);
        put.Row("Bench", (-2.2f, 4), (-2.2f, 8), 2, DownLeft);
    }

    static void BuildVillage(Scenery put)
    {
        (float X, float Z, float Facing)[] houses =
        [
            (40, 4.4f, DownLeft), (40, 10.6f, DownLeft), (44.6f, -2.6f, DownRight), (-9, -3.6f, DownRight), (-16, -3.6f, DownRight),
            (7, -25, DownLeft), (16, -25, DownRight), (26, -25, DownLeft), (35, -25, DownRight),
        ];
        // Colours alternate by place in the list, so a house inserted in the middle swaps those
        // after it.
        foreach ((int i, (float x, float z, float facing)) in houses.Index())
            put.Model(i % 2 == 0 ? Chalets.RedChalet : Chalets.GreenChalet, x, z, facing);
        put.Row(Snowman, (2.6f, -5.4f), (5.4f, -5.4f), 2, 225, size: 0.85f);
        put.Row(YoungFir, (0.6f, -5.4f), (7.4f, -5.4f), 2);
        put.Row(Fir, (31.5f, 1.4f), (36.5f, 1.4f), 3, size: 0.8f);
        put.Row(Drift, (-20, -17.9f), (56, -17.9f), 44, size: 1.3f);
    }

    static void PlantWoods(Scenery put)
    {
        // The gaps are needed: z 11 to 16 on the left lets the ski run out along z = 13, and x 24
        // to 29 lets the gondolas pass at 26.5.
        WalkArea[] woods =
        [
            new(-36, -4, -20, 11), new(-34, 16, -11, 40), new(-1.6f, 23, 0.4f, 42), new(2, 39, 24, 43), new(29, 17, 39, 21),
            new(-24, -32, 2, -21), new(0, -38, 50, -29), new(44, 2, 50, 12), new(49, -5, 62, 1), new(40, -28, 60, -21),
        ];
        // One plant for 8 square metres and 3 more, so that narrow strips don't look bare: 16 by
        // 15 gives 33, 2 by 19 gives 7.
        foreach (WalkArea wood in woods)
            put.Strew([Fir, TallFir, Drift, Fir, YoungFir], wood, count: 3 + (int)((wood.ToX - wood.FromX) * (wood.ToZ - wood.FromZ) / 8));
        // Fills the gap between the first hall's wall at z = 20 and the deck at z = 23, beside the
        // neck.
        put.Row(YoungFir, (10, 21.6f), (22, 21.6f), 6);
        put.Row(YoungFir, (23.8f, 24), (23.8f, 37), 5);
        // At x 11.5, 21 and 30.5, midway between the houses that stand at z = -25.
        put.Row(Fir, (11.5f, -22), (30.5f, -22), 3);
    }

    static void DrawSnowfield(Shape shape)
    {
        shape.Paint(Snow.Shade(0.97f)).Area(-Far, -Far, Far, Far, Ground)
            .Paint("#CFE3F7").Prism(Pond, 0.01f, 0, Outline.Rounded(11, 9.4f, 4, 8))
            .Paint("#9FD3F0").Prism(Pond, 0.02f, 0, Outline.Rounded(10.2f, 8.6f, 3.7f, 8))
            .Paint("#D9F0FC");
        for (int i = 0; i < 12; i++)
            shape.At(Pond, 137 * i, side => side.Sheet(new(0, 0.025f, 0.8f + (0.25f * i)), 1.4f, 0.05f));
    }

    /// <summary>Facets of rock, under a cap of snow with a ragged edge.</summary>
    static void DrawPeak(Shape shape)
    {
        // Has to be even: Foot and SnowLine alternate between even and odd i, and Foot(14) must
        // meet Foot(0) to close the ring.
        const int Sides = 14;
        var summit = new Vector3(0.3f, 8.5f, 0);
        for (int i = 0; i < Sides; i++)
        {
            (Vector3 foot, Vector3 nextFoot, Vector3 edge, Vector3 nextEdge) = (Foot(i), Foot(i + 1), SnowLine(i), SnowLine(i + 1));
            // Rock and snow use the same edge points, so no slit opens between them. The edge
            // jumps between 0.56 and 0.36 of the way up, or heights 4.76 and 3.06.
            shape.Paint("#C5D3EC", "#7F90B8", 0, 2.5f).Face(foot, edge, nextEdge, nextFoot).Paint(Snow).Face(edge, summit, nextEdge);
        }

        static Vector3 Foot(int i) => new Vector3(MathF.Cos(MathF.Tau * i / Sides), 0, MathF.Sin(MathF.Tau * i / Sides)) * (i % 2 == 0 ? 7 : 5.8f);

        Vector3 SnowLine(int i) => Vector3.Lerp(Foot(i), summit, i % 2 == 0 ? 0.56f : 0.36f);
    }
}
