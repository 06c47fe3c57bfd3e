namespace Brisolo.Content;

/// <summary>Whole rooms that open at once, each three metres square, with its back to a wall and its front open to whoever comes.</summary>
static class Rooms
{
    const float Side = 3.2f;

    internal static void Define()
    {
        Models.Add("PlayerOfficeRoom", PlayerOffice);
        Models.Add("StaffOfficeRoom", StaffOffice);
        Models.Add("SkinRoom", SkinRoom);
    }

    /// <summary>Where the owner counts his money.</summary>
    static void PlayerOffice(Shape shape) => Room(shape, "#A4573E", Palette.Gold)
        .At(new(0, 0, -0.35f), Offices.Desk)
        .At(new(0, 0, -1.05f), Offices.Chair)
        .At(new(-1.1f, 0, -1.12f), Offices.Safe)
        .At(new(1.25f, 0, -1.2f), corner => corner.Scale(new Vector3(0.95f), Flowers.TallPot));

    /// <summary>Where workers are hired, trained, and get their coffee.</summary>
    static void StaffOffice(Shape shape) => Room(shape, "#5F8FB8", Palette.White, width: 2.7f)
        .At(new(0, 0, -0.35f), desk => desk.Scale(new(0.95f, 1, 1), Offices.Desk))
        .At(new(0, 0, -1), Offices.Chair)
        .At(new(0, 0, -1.35f), Offices.Whiteboard);

    static void SkinRoom(Shape shape) => Room(shape, "#B79AE8", Palette.Pink)
        .At(new(-0.55f, 0, -1.05f), rail => rail.Scale(new(0.95f, 1, 1), Offices.Wardrobe))
        .At(new(1.05f, 0, -1), -25, Offices.Mirror)
        .Paint(Palette.Pink).Cylinder(new(0, 0.02f, 0.45f), 0.75f, 0.05f, 0.02f)
        .Paint(Palette.White).Prism(new(0, 0.065f, 0.45f), 0.012f, 0.004f, Outline.Star(5, 0.5f, 0.24f));

    /// <summary>A rug with a border, and a low screen at each side, so that one sees in.</summary>
    static Shape Room(Shape shape, Color rug, Color border, float width = Side) => shape
        .Paint(border).Prism(default, 0.02f, 0.008f, Outline.Rounded(width - 0.1f, Side - 0.1f, 0.2f, 3))
        .Paint(rug).Prism(new(0, 0.015f, 0), 0.01f, 0.004f, Outline.Rounded(width - 0.34f, Side - 0.34f, 0.12f, 3))
        .Mirrored(side => side.At(new(width / 2, 0, -0.35f), screen => screen
            .Paint(Palette.Coral).Box(default, new(0.1f, 0.5f, Side - 0.8f), 0.02f)
            .Paint("#CDEBF7").Box(new(0, 0.5f, 0), new(0.06f, 0.28f, Side - 0.86f), 0.01f)
            .Paint(Palette.White).Box(new(0, 0.76f, 0), new(0.12f, 0.06f, Side - 0.78f), 0.02f)));
}
