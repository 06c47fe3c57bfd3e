/*
 * Places the village in the Scenery it is given, at fixed spots on the ground. Build is the way
 * in: it lays the tea fields and the shrine, then adds the street, two more houses, the banners
 * and the bamboo. The props are static, and one prop serves many spots. The spots are tied to the
 * rectangles in Cleared, one for each group of things, so that no wood grows through them: whoever
 * moves a group has to move its rectangle too.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>The village behind the blossom: tea fields, a street of tea houses, and red gates that lead up to a shrine.</summary>
static class BlossomVillage
{
    const float RowLength = 4;              // metres, along x
    const float ShrinePath = 4.2f;          // z: it goes on where guests cross the street

    static readonly Color Cedar = "#7C5238";

    /// <summary>Land on which no wood grows.</summary>
    internal static readonly WalkArea[] Cleared =
    [
        new(-36, 7, -6, 42), new(40, -30, 48, 50), new(40, 0, 66, 8.4f), new(-40, -34, -15, 0), new(6, 43, 24, 52),
    ];

    /// <summary>
    /// The hedge is 0.1 shorter than RowLength, so that a slit stays between neighbours that are
    /// set a full RowLength apart.
    /// </summary>
    static readonly Prop TeaRow = new(shape => shape
        .Paint("#3C8748", "#B4DE6E", 0, 0.62f).Box(default, new(RowLength - 0.1f, 0.6f, 0.9f), 0.2f), detail: 0.6f);

    /// <summary>
    /// One house for each roof colour. Build and PlantTea also pick houses by a fixed index, so a
    /// new order of colours repaints those houses.
    /// </summary>
    static readonly Prop[] TeaHouses = [.. new[] { BlossomThings.Indigo, "#5E7F78", "#8C5B6E" }.Select(static roof =>
        new Prop(shape => TeaHouse(shape, roof), detail: 0.6f, name: "TeaHouse"))];

    /// <summary>
    /// The heights build on each other. The lower roof spans 3.1 to 5, and the upper storey starts
    /// at 4.4, inside it, so no gap shows. The upper roof rises 1.5 from 5.4 and ends at 6.9, which
    /// is where the golden ridge lies.
    /// </summary>
    static readonly Prop Shrine = new(static shape => shape
        .Paint("#B9BAB8").Box(default, new(9, 0.3f, 7.4f), 0.05f).Box(default, new(8, 0.6f, 6.4f), 0.05f).Box(new(0, 0, 3.6f), new(2.6f, 0.45f, 1.2f), 0.05f)
        .Paint(Palette.White).Box(new(0, 0.6f, 0), new(6, 2.6f, 4.4f), 0)
        .Paint(BlossomThings.Vermilion).Row(5, new(1.6f, 0, 0), post => post.Cylinder(new(0, 0.6f, 2.7f), 0.16f, 2.7f, 0))
        .Box(new(0, 2.9f, 2.7f), new(7, 0.25f, 0.25f)).Box(new(0, 0.6f, 2.22f), new(1.7f, 2.1f, 0.1f), 0.02f)
        .Paint(BlossomThings.Indigo).At(new(0, 3.1f, 0), roof => MarketHouses.Roof(roof, 9.6f, 7.6f, 1.9f))
        .Paint(BlossomThings.Vermilion).Box(new(0, 4.4f, 0), new(3.4f, 1.2f, 2.4f), 0)
        .Paint(BlossomThings.Indigo).At(new(0, 5.4f, 0), roof => MarketHouses.Roof(roof, 5.6f, 4.6f, 1.5f))
        .Paint(Palette.Gold).Capsule(new(-0.6f, 6.9f, 0), new(0.6f, 6.9f, 0), 0.14f), detail: 0.6f);

    /// <summary>Carp of cloth, one above the other, that stream along x.</summary>
    static readonly Prop CarpBanner = new(static shape =>
    {
        shape.Paint(Palette.White).Cylinder(default, 0.07f, 5, 0).Paint(Palette.Gold).Ball(new(0, 5.1f, 0), 0.17f);
        foreach ((int i, Color color) in new[] { Palette.Navy, BlossomThings.Vermilion, Palette.Pink }.Index())
        {
            // Each carp hangs 0.85 lower than the last and is 0.15 smaller: heights 4.5, 3.65 and
            // 2.8 at scales 1.15, 1 and 0.85. A fourth would hang at 1.95 with a scale of 0.7.
            shape.At(new(0.1f, 4.5f - (0.85f * i), 0), carp => carp.Scale(new(1.15f - (0.15f * i)), cloth => cloth
                .Paint(Palette.White).Ball(new(0.16f, 0, 0), new Vector3(0.3f, 0.62f, 0.62f))
                .Paint(color).Capsule(new(0.36f, 0, 0), new(1.5f, -0.1f, 0), 0.31f, 0.16f)
                .Ball(new(1.78f, -0.12f, 0), new Vector3(0.42f, 0.7f, 0.12f))
                .Paint(Palette.White).Ball(new(0.5f, 0.1f, -0.27f), 0.1f).Ball(new(0.5f, 0.1f, 0.27f), 0.1f)
                .Paint(Palette.Iron).Ball(new(0.5f, 0.1f, -0.34f), 0.055f).Ball(new(0.5f, 0.1f, 0.34f), 0.055f)));
        }
    }, detail: 0.7f);

    internal static void Build(Scenery put)
    {
        PlantTea(put);
        BuildShrine(put);
        // The houses stand 8 apart, with a lamp 4 further on, halfway to the next. The wide step
        // from -9 to 14 keeps the street open where the path to the shrine leaves it at z 4.2.
        foreach ((int i, float z) in new[] { -25f, -17, -9, 14, 22, 30, 38, 46 }.Index())
        {
            put.Model(TeaHouses[i % TeaHouses.Length], 44.4f, z, DownLeft);
            put.Model(BlossomThings.PaperLamp, 40.6f, z + 4);
        }

        put.Model(TeaHouses[0], 20, 49, DownRight);
        put.Model(TeaHouses[2], 10.4f, 47, DownRight);
        put.Row(CarpBanner, (24.9f, -8.4f), (24.9f, -15), 2, facing: 45);
        put.Row(CarpBanner, (-6.6f, 9), (-6.6f, 21), 3, facing: 45);
        // Bamboo is named three times to outweigh the lantern. The area stays within the last but
        // one rectangle of Cleared.
        put.Strew([BlossomThings.Bamboo, BlossomThings.Bamboo, BlossomThings.Bamboo, BlossomThings.StoneLantern], new(-40, -34, -16, -1), count: 170);
    }

    /// <summary>Beside the lane, in two fields with a farmhouse between them.</summary>
    static void PlantTea(Scenery put)
    {
        for (int row = 0; row < 18; row++)
        {
            // Rows lie 1.35 apart, and from the tenth on they are pushed 6 further. Row 8 is at
            // 19.8 and row 9 at 27.15, and the path, from 22.4 to 23.8, runs through the gap.
            float z = 9 + (1.35f * row) + (row < 9 ? 0 : 6);
            // Shifts a whole row sideways by up to 1.2, so that the ends of the field form a wave.
            float bend = 1.2f * MathF.Sin(row * 0.5f);
            // Six hedges over 20 metres have five steps of 4, which is RowLength. Change the ends,
            // the count or the length alone and the hedges overlap or drift apart.
            put.Row(TeaRow, (-31 + bend, z), (-11 + bend, z), 6);
        }

        put.Draw("FieldPath", static shape => shape.Slabs("#D9C3A0", 1, -36, 22.4f, -4, 23.8f), isFlat: true);
        put.Model(TeaHouses[1], -13, 26.6f, DownRight);
        put.Model(BlossomThings.RiceTubs, -17.2f, 24.8f, 200);
        put.Model(BlossomThings.OldTree, -22, 25.6f, 60, size: 1.3f);
    }

    static void BuildShrine(Scenery put)
    {
        const int Gates = 6;
        put.Draw("ShrinePath", static shape => shape.Slabs("#C9C2C4", 1, 39, ShrinePath - 1.2f, 60, ShrinePath + 1.2f), isFlat: true);
        // Gates and lanterns take their z from ShrinePath, so the whole approach moves with it.
        // The lanterns stand 2.6 to each side, clear of slabs that reach only 1.2.
        put.Row(BlossomThings.Gate, (42, ShrinePath), (54.5f, ShrinePath), Gates, UpRight, size: 0.85f);
        put.Row(BlossomThings.StoneLantern, (41, ShrinePath + 2.6f), (56, ShrinePath + 2.6f), Gates);
        put.Row(BlossomThings.StoneLantern, (41, ShrinePath - 2.6f), (56, ShrinePath - 2.6f), Gates);
        put.Model(Shrine, 62, ShrinePath, DownLeft);
    }

    /// <summary>
    /// Origin is the middle of the floor, with the front towards positive z. The wall's front face
    /// is at -0.3 + 1.8 = 1.5, and the posts at 1.52 stand out from it. The roof rises 1.7 from
    /// 2.3, so the ridge and the upper ends of the ribs have to be at 4. A half turn of a mirrored
    /// rib gives all four.
    /// </summary>
    static void TeaHouse(Shape shape, Color roof) => shape
        .Paint(Cedar).Box(default, new(6, 0.3f, 5.2f), 0.03f)
        .Paint("#EFE3CB", "#FBF3E2", 0, 2).Box(new(0, 0.3f, -0.3f), new(5, 2.1f, 3.6f), 0)
        .Paint(Cedar).Row(5, new(1.25f, 0, 0), post => post.Box(new(0, 0.3f, 1.52f), new(0.12f, 2.1f, 0.1f), 0)).Box(new(0, 1.3f, 1.52f), new(5, 0.1f, 0.1f), 0)
        .Mirrored(side => side.Row(3, new(0, 0, 1.75f), post => post.Box(new(2.5f, 0.3f, -0.3f), new(0.1f, 2.1f, 0.12f), 0))
            .Box(new(2.5f, 1.3f, -0.3f), new(0.1f, 0.1f, 3.6f), 0))
        .Paint(BlossomThings.Vermilion).Mirrored(lantern => lantern.Ball(new(2.2f, 1.9f, 2.3f), new Vector3(0.4f, 0.5f, 0.4f)))
        .Paint(roof).At(new(0, 2.3f, 0), top => MarketHouses.Roof(top, 6, 4.7f, 1.7f))
        .Paint(roof.Shade(0.75f)).Capsule(new(-0.75f, 4, 0), new(0.75f, 4, 0), 0.15f)
        .Around(2, half => half.Mirrored(rib => rib.Tube(0.08f, 0, new(2.95f, 2.32f, 2.3f), new(2.1f, 2.8f, 1.4f), new(0.7f, 4, 0.05f))));
}
