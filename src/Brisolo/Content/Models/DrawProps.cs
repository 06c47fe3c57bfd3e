/*
 * Meshes and colours for the moving parts of a draw: a folder with its cover and sheets, the
 * leaves of the stage door, carpets, a mirror ball and lights. Most meshes are drawn through
 * Models.Draw on first read and then kept, while the two carpets are drawn when the class is
 * initialised. Add and AddLight hang a mesh under a parent object, and DrawSetModel builds its own
 * set with them. The door parts take their size from DrawSetModel, so leaves, doorway and curtain
 * change together.
 */
using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>What moves in the show of a draw.</summary>
static class DrawProps
{
    internal const float CarpetLength = 5;      // metres

    /// <summary>
    /// The left edge of the folder, half its width from the middle: x = -0.42. FolderCover has its
    /// own origin on its left edge, so a cover placed here opens about the spine when it is turned.
    /// </summary>
    internal static readonly Vector3 FolderSpine = new(-FolderWidth / 2, 0.06f, 0);

    const float FolderWidth = 0.84f;
    const float FolderLength = 0.92f;
    const float CarpetWidth = 1.3f;
    const float LeafWidth = DrawSetModel.DoorWidth / 2;

    static readonly Dictionary<EStaffGradeType, Mesh> Sheets = [];

    internal static Mesh FolderBack => field ??= Models.Draw(static shape => shape
        .Paint(Palette.Coral.Shade(0.8f)).Box(default, new(FolderWidth, 0.02f, FolderLength), 0.008f)
        .Box(FolderSpine with { Y = 0 }, new(0.04f, 0.07f, FolderLength), 0.015f));

    /// <summary>
    /// Cover is drawn around its middle, and the shift of 0.42 brings its left edge to x = 0.
    /// Without it the cover would turn about its centre.
    /// </summary>
    internal static Mesh FolderCover => field ??= Models.Draw(static shape => shape.At(new(FolderWidth / 2, 0, 0), Cover), detail: 2, tipsOver: true);

    internal static Mesh LeftLeaf => field ??= Models.Draw(Leaf);

    /// <summary>
    /// The left leaf mirrored in x: its hinge stays at x = 0 and its body reaches towards negative
    /// x.
    /// </summary>
    internal static Mesh RightLeaf => field ??= Models.Draw(static shape => shape.Scale(new(-1, 1, 1), Leaf));

    internal static Mesh Doorway => field ??= Models.Draw(static shape => shape
        .Paint(Color.White, "#B9A2A8", 0, DrawSetModel.DoorHeight).Box(new(0, 0, 1.1f), new(DrawSetModel.DoorWidth + 0.4f, DrawSetModel.DoorHeight, 0.1f))
        .Sheet(new(0, 0.035f, 0.6f), DrawSetModel.DoorWidth, 1.1f));

    internal static Mesh Beam => field ??= Models.Draw(static shape => shape.Paint(Color.White).Cone(default, 0.18f, 1.3f, 10, 0));

    internal static Mesh MirrorBall => field ??= Models.Draw(Mirrors, tipsOver: true);

    internal static Mesh Spots => field ??= Models.Draw(static shape =>
    {
        // Three rings of seven spots. Each ring is turned by 40 times its radius, thus 44, 68 and
        // 88 degrees, so that the spots of different rings don't line up.
        foreach ((Color color, float radius) in (ReadOnlySpan<(Color, float)>)[(Palette.Pink, 1.1f), (Palette.Sky, 1.7f), (Palette.White, 2.2f)])
            shape.Paint(color).At(default, 40 * radius, ring => ring.Around(7, spot => spot.Cylinder(new(radius, 0, 0), 0.15f, 0.004f, 0)));
    });

    /// <summary>
    /// Cloth and roll are separate meshes, so that the roll can move while the cloth is stretched.
    /// </summary>
    internal static (Mesh? Cloth, Mesh? Roll) EpicCarpet { get; } = Carpet("#C65BD9", Palette.White);

    internal static (Mesh? Cloth, Mesh? Roll) LegendCarpet { get; } = Carpet("#E03A45", Palette.Gold);

    internal static Color LightOf(EStaffGradeType grade) => Color.Mix(StaffPictures.ColorOf(grade), Color.White, grade == EStaffGradeType.Normal ? 0.7f : 0.4f);

    /// <summary>
    /// The first call for a grade draws its sheet and stores it; later calls return that same mesh,
    /// so a change to it would show wherever the grade is used.
    /// </summary>
    internal static Mesh SheetOf(EStaffGradeType grade) =>
        Sheets.GetValueOrDefault(grade) ?? (Sheets[grade] = Models.Draw(shape => Sheet(shape, grade), detail: 2));

    internal static SceneObject Add(SceneObject parent, string name, Mesh? mesh, Vector3 place) =>
        new SceneObject(name, parent) { LocalPosition = place }.Add<ModelView>(view => view.Mesh = mesh).Object;

    /// <summary>For what shines by itself, and throws no shadow.</summary>
    internal static ModelView AddLight(SceneObject parent, string name, Mesh mesh, Vector3 place) =>
        new SceneObject(name, parent) { LocalPosition = place }.Add<ModelView>(view => (view.Mesh, view.Glow, view.CastsShadow) = (mesh, 1, false));

    /// <summary>
    /// Each layer begins a little below the top of the one it lies on: the disc starts at 0.015 on
    /// a board 0.02 thick, and the star at 0.025 on a disc that ends at 0.027. This leaves no gap
    /// and no two faces in one plane.
    /// </summary>
    static void Cover(Shape shape) => shape
        .Paint(Palette.Coral).Box(default, new(FolderWidth, 0.02f, FolderLength), 0.009f)
        .Paint(Palette.Cream).Cylinder(new(0, 0.015f, 0.13f), 0.23f, 0.012f, 0.004f)
        .Prism(new(0, 0.015f, -0.27f), 0.012f, 0.004f, Outline.Rounded(0.56f, 0.17f, 0.04f))
        .Paint(Palette.Gold).Prism(new(0, 0.025f, 0.12f), 0.025f, 0.01f, Outline.Star(5, 0.19f, 0.095f))
        .Paint(Palette.Stone).Row(2, new(0, 0, 0.06f), static line => line.Box(new(0, 0.025f, -0.27f), new(0.42f, 0.005f, 0.02f), 0.002f))
        .Paint(Palette.Navy).Box(new(0.35f, 0.01f, 0), new(0.03f, 0.016f, FolderLength + 0.01f), 0.006f);

    /// <summary>
    /// Five stripes of 0.152 make 0.76, centred by the -2. The sheet above is 0.7 by 0.84, so a rim
    /// of 0.03 shows on every side. The stripes end at 0.001, below the top of the sheet.
    /// </summary>
    static void Rainbow(Shape shape)
    {
        Color[] colors = [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Sky, Palette.Purple];
        foreach ((int stripe, Color color) in colors.Index())
            shape.Paint(color).Box(new(0.152f * (stripe - 2), -0.002f, 0), new(0.152f, 0.003f, 0.9f), 0.001f);
    }

    /// <summary>
    /// The number of stars is the numeric value of the grade, so renumbering the enum changes what
    /// is printed. The portrait box has no Paint of its own and takes the grade's colour from the
    /// band before it.
    /// </summary>
    static void Sheet(Shape shape, EStaffGradeType grade) => (grade == EStaffGradeType.Legend ? shape.At(default, Rainbow) : shape)
        .Paint(Palette.White).Box(default, new(0.7f, 0.003f, 0.84f), 0.001f)
        .Paint(StaffPictures.ColorOf(grade)).Box(new(0, 0.001f, 0.31f), new(0.66f, 0.003f, 0.18f), 0.001f)
        .Box(new(-0.17f, 0.001f, 0.04f), new(0.22f, 0.003f, 0.26f), 0.001f)
        .Paint(Palette.Stone).Row(3, new(0, 0, 0.08f), static line => line
            .Sheet(new(0.14f, 0.004f, 0.04f), 0.28f, 0.025f).Sheet(new(0, 0.004f, -0.25f), 0.56f, 0.025f))
        .Paint(Palette.White).Row((int)grade, new(0.145f, 0, 0), static star => star
            .Prism(new(0, 0.003f, 0.305f), 0.003f, 0.001f, Outline.Star(5, 0.068f, 0.034f)));

    /// <summary>
    /// The hinge is at x = 0: the panel runs from 0.005 to 0.845, and the handle sits near the free
    /// edge. The decorations are thicker than the panel and so show on both faces; the glass is
    /// thicker but smaller than the gold, which leaves a gold rim.
    /// </summary>
    static void Leaf(Shape shape) => shape
        .Paint(Palette.Coral).Box(new(LeafWidth / 2, 0.04f, 0), new(LeafWidth - 0.01f, DrawSetModel.DoorHeight - 0.04f, 0.1f), 0.03f)
        .Paint(Palette.Cream).Box(new(LeafWidth / 2, 0.25f, 0), new(0.55f, 0.6f, 0.14f), 0.03f)
        .Paint(Palette.Gold).Ball(new(LeafWidth / 2, 1.55f, 0), new Vector3(0.56f, 0.56f, 0.16f))
        .Box(new(LeafWidth - 0.1f, 0.92f, 0), new(0.06f, 0.34f, 0.24f), 0.03f)
        .Paint(Palette.Glass).Ball(new(LeafWidth / 2, 1.55f, 0), new Vector3(0.42f, 0.42f, 0.2f));

    static void Mirrors(Shape shape)
    {
        const float Radius = 0.36f, Tile = 0.125f;
        Color[] glints = [Palette.White, Palette.Glass, Palette.Steel, Palette.Pink, Palette.White];
        shape.Paint(Palette.DarkSteel).Ball(default, Radius).Cylinder(default, 0.015f, 9, 0);
        // Rows lie 20 degrees apart from pole to pole. Rows 0 and 9 would be the poles themselves,
        // where the circle has no length, and are left out.
        for (int row = 1, count = 0; row < 9; row++)
        {
            // As many whole tiles as fit on the circle at this height: row 1 gets 6 (0.77 /
            // 0.125), row 4 gets 17 (2.23 / 0.125). The remainder is spread as gaps by the
            // division of 360 degrees below.
            int tiles = (int)(MathF.Tau * Radius * MathF.Sin(row * MathF.PI / 9) / Tile);
            for (int tile = 0; tile < tiles; tile++)
            {
                // Steps of three through five glints give 0, 3, 1, 4, 2, so neighbours differ in
                // place and all five are used. The count runs on from row to row, which keeps the
                // rows from starting alike.
                shape.Paint(glints[count++ * 3 % glints.Length])
                    .Turn(new(20 * row, 360f * tile / tiles, 0), static mirror => mirror.Sheet(new(0, Radius + 0.005f, 0), Tile - 0.01f, Tile - 0.01f));
            }
        }
    }

    /// <summary>
    /// The cloth starts at z = 0 and runs to -CarpetLength, so scaling it along z unrolls it from a
    /// fixed end. The roll is drawn upright, turned 90 degrees to lie along x, then shifted by half
    /// its width to centre it and raised by the hem's radius of 0.2.
    /// </summary>
    static (Mesh?, Mesh?) Carpet(Color cloth, Color hem) => (
        Models.Draw(shape => shape
            .Paint(hem).Box(new(0, 0, -CarpetLength / 2), new(CarpetWidth, 0.012f, CarpetLength), 0.004f)
            .Paint(cloth).Box(new(0, 0.004f, -CarpetLength / 2), new(CarpetWidth - 0.18f, 0.014f, CarpetLength), 0.004f)),
        Models.Draw(shape => shape.At(new(CarpetWidth / 2, 0.2f, 0), lying => lying.Turn(new(0, 0, 90), roll => roll
            .Paint(hem).Cylinder(default, 0.2f, CarpetWidth).Paint(cloth).Cylinder(new(0, 0.09f, 0), 0.21f, CarpetWidth - 0.18f))), tipsOver: true));
}
