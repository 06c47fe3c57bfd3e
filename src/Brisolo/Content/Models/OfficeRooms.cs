/*
 * Draws the carpets, mats, low walls and photo board that mark off a part of the hall as a room.
 * Define registers each model with a drawing method that runs when its mesh is built. The signs on
 * the mats take two steps: Mat lays the discs and leaves white paint on the shape, then Arrow,
 * Person or Shirt draws on top. A sign therefore relies on that paint and on MatTop, the height
 * where the mat ends.
 */
namespace Brisolo.Content;

/// <summary>What makes a corner of the hall an office: a carpet, a low wall, a mat that says what is to be had, pictures.</summary>
static class OfficeRooms
{
    const float CarpetDepth = 3.3f;
    const float MatTop = 0.05f;

    internal static void Define()
    {
        Models.Add("PlayerOfficeFloor", shape => Carpet(shape, 3.2f, "#6FBFAE"));
        Models.Add("StaffOfficeFloor", shape => Carpet(shape, 2.6f, "#B7A4E8"));
        Models.Add("PlayerOfficeMat", shape => Arrow(Mat(shape, Palette.Coral)));
        Models.Add("StaffOfficeMat", shape => Person(Mat(shape, Palette.Blue)));
        Models.Add("DressingRoomFloor", shape => Carpet(shape, 3.2f, "#F7B8CE"));
        Models.Add("DressingRoomMat", shape => Shirt(Mat(shape, Palette.Purple)));
        Models.Add("Partition", Partition);
        Models.Add("OfficePlanter", Planter);
        Models.Add("PortraitBoard", PortraitBoard);
    }

    /// <summary>
    /// The upper layer is 0.24 smaller both ways, which leaves a darker border of 0.12 all round.
    /// It starts at 0.012, a little below the top of the lower one at 0.014, so that no gap shows
    /// between them.
    /// </summary>
    static void Carpet(Shape shape, float width, Color color) => shape
        .Paint(color.Shade(0.8f)).Prism(default, 0.014f, 0.004f, Outline.Rounded(width, CarpetDepth, 0.18f, 3))
        .Paint(color).Prism(new(0, 0.012f, 0), 0.01f, 0.003f, Outline.Rounded(width - 0.24f, CarpetDepth - 0.24f, 0.1f, 3));

    /// <summary>
    /// The white disc is wider but 0.01 lower than the coloured one, so it shows only as a rim 0.08
    /// wide. The last Paint draws nothing here: it sets the colour for the sign that the caller
    /// adds.
    /// </summary>
    static Shape Mat(Shape shape, Color color) => shape
        .Paint(Palette.White).Cylinder(default, 0.6f, MatTop - 0.01f, 0.01f)
        .Paint(color).Cylinder(default, 0.52f, MatTop, 0.005f)
        .Paint(Palette.White);

    /// <summary>
    /// Each slanted stroke reaches a little past x = 0, so that it overlaps its mirror image and
    /// the tip has no notch.
    /// </summary>
    static void Arrow(Shape shape) => shape
        .Box(new(0, MatTop, -0.06f), new(0.14f, 0.01f, 0.56f), 0)
        .Mirrored(side => side.At(new(0.11f, MatTop, 0.17f), -45, stroke => stroke.Box(default, new(0.13f, 0.01f, 0.44f), 0)));

    /// <summary>
    /// The head ends at z = 0.03 and the shoulders begin at -0.02, and the gap between them lets
    /// the mat show as a neck.
    /// </summary>
    static void Person(Shape shape) => shape
        .Cylinder(new(0, MatTop, 0.19f), 0.16f, 0.01f, 0)
        .Prism(new(0, MatTop, -0.17f), 0.01f, 0.003f, Outline.Rounded(0.52f, 0.3f, 0.14f, 4));

    static void Shirt(Shape shape) => shape.Prism(new(0, MatTop, 0), 0.01f, 0.003f, Outline.Soft(
        0.02f, (-0.19f, -0.3f), (0.19f, -0.3f), (0.19f, 0.06f), (0.3f, 0), (0.39f, 0.16f),
        (0.13f, 0.3f), (0, 0.21f), (-0.13f, 0.3f), (-0.39f, 0.16f), (-0.3f, 0), (-0.19f, 0.06f)));

    static void Partition(Shape shape)
    {
        shape.Paint(Palette.LightWood).Box(default, new(1.9f, 0.62f, 0.18f), 0.03f)
            .Paint(Palette.White).Box(new(0, 0.6f, 0), new(1.96f, 0.07f, 0.24f), 0.025f);
        // The bushes stand 0.26 apart but are 0.3 wide, so they close into one hedge. Their
        // heights go 0.26, 0.32, 0.38 and start again, while the two greens alternate, so the
        // pattern repeats only after six.
        for (int i = 0; i < 7; i++)
            shape.Paint(i % 2 == 0 ? Palette.Leaf : Palette.DarkLeaf).Bead(new(-0.78f + (0.26f * i), 0.74f, 0), new(0.3f, 0.26f + (0.06f * (i % 3)), 0.22f));
    }

    /// <summary>It keeps whoever merely passes by off the mat.</summary>
    static void Planter(Shape shape)
    {
        shape.Paint(Palette.LightWood).Box(default, new(1.4f, 0.26f, 0.2f), 0.03f)
            .Paint(Palette.White).Box(new(0, 0.24f, 0), new(1.44f, 0.05f, 0.24f), 0.02f);
        for (int i = 0; i < 5; i++)
            shape.Paint(i % 2 == 0 ? Palette.Leaf : Palette.DarkLeaf).Bead(new(-0.54f + (0.27f * i), 0.34f, 0), new(0.3f, 0.2f + (0.05f * (i % 3)), 0.2f));
    }

    /// <summary>Photos of the staff, pinned on cork. It stands on the floor, for not every office has a high wall.</summary>
    static void PortraitBoard(Shape shape)
    {
        shape.Paint(Palette.DarkWood).Box(new(0, 1.05f, -0.16f), new(1.6f, 1.05f, 0.06f), 0.02f)
            .Mirrored(leg => leg.Box(new(0.68f, 0, -0.16f), new(0.08f, 1.06f, 0.06f), 0.02f))
            .Paint(Palette.LightWood).Box(new(0, 1.11f, -0.145f), new(1.48f, 0.93f, 0.05f), 0);
        Color[] shirts = [Palette.Coral, Palette.Teal, Palette.Yellow, Palette.Purple, Palette.Blue, Palette.Pink];
        for (int i = 0; i < shirts.Length; i++)
        {
            // Three columns and two rows: i % 3 picks the column and i / 3, a whole number, the
            // row. Photo 4 thus hangs at x = 0 and y = 1.6. The cork ends at y = 2.04, so a third
            // row would not fit. Each layer lies slightly further forward than the one behind it,
            // which keeps their faces from coinciding.
            shape.At(new(-0.46f + (0.46f * (i % 3)), 1.17f + (0.43f * (i / 3)), -0.115f), photo => photo
                .Paint(Palette.White).Box(default, new(0.34f, 0.37f, 0.02f), 0)
                .Paint(shirts[i]).Box(new(0, 0.04f, 0.01f), new(0.22f, 0.11f, 0.02f), 0)
                .Paint("#FFD3AC").Bead(new(0, 0.23f, 0.015f), new(0.16f, 0.16f, 0.03f)));
        }
    }
}
