/*
 * Registers the small meshes and pictures that particle recipes name by path. Define hands Assets
 * a drawing function for each path, meshes through Add and pictures directly, and runs first in
 * Effects.Define. Paths under Models.Folder belong in a recipe's Mesh, those under Pictures.Folder
 * in its Picture.
 */
namespace Brisolo.Content;

/// <summary>What effects are made of. Each is one metre large around its own middle; the particles bring size and colour.</summary>
static class Crumbs
{
    internal const string Puff = Models.Folder + "CrumbPuff";
    internal const string Paper = Models.Folder + "CrumbPaper";
    internal const string Star = Models.Folder + "CrumbStar";
    internal const string Spark = Models.Folder + "CrumbSpark";
    internal const string Flame = Models.Folder + "CrumbFlame";
    internal const string Note = Models.Folder + "CrumbNote";
    internal const string Coin = Models.Folder + "CrumbCoin";
    internal const string Twinkle = Pictures.Folder + "CrumbTwinkle";
    internal const string Flutter = Pictures.Folder + "CrumbFlutter";
    internal const string Ring = Pictures.Folder + "CrumbRing";

    /// <summary>How many pictures, side by side, show a scrap of paper turning over.</summary>
    internal const int FlutterFrames = 6;

    internal static void Define()
    {
        Add(Puff, crumb => crumb.Ball(default, 0.5f));
        Add(Paper, crumb => crumb.Box(new(0, -0.04f, 0), new(0.7f, 0.08f, 1), 0));
        // The two half turns equal one about Z: the lower half faces down but keeps its direction
        // along Z, so the points of both halves meet.
        Add(Star, crumb => HalfStar(crumb).Turn(new(180, 180, 0), below => HalfStar(below)));
        Add(Spark, crumb => crumb.Cone(default, 0.14f, 0, 0.5f, 0).Turn(new(180, 0, 0), below => below.Cone(default, 0.14f, 0, 0.5f, 0)));
        Add(Flame, crumb => crumb.Lathe(new(0, -0.3f, 0), 0, (0, 0), (0.2f, 0.05f), (0.3f, 0.22f), (0.24f, 0.45f), (0.1f, 0.72f), (0, 0.95f)));
        // The middle square is 0.06 high against the note's 0.04, so it stands out 0.01 on both
        // faces. Note and coin bring their own paint, and the recipes that use them leave the
        // colour white.
        Add(Note, crumb => crumb
            .Paint(Palette.Money).Box(new(0, -0.02f, 0), new(0.55f, 0.04f, 1), 0)
            .Paint("#CFF2D2").Box(new(0, -0.03f, 0), new(0.28f, 0.06f, 0.28f), 0));
        Add(Coin, crumb => crumb
            .Paint(Palette.Gold).Cylinder(new(0, -0.08f, 0), 0.5f, 0.16f, 0.04f)
            .Paint("#FFE07A").Cylinder(new(0, -0.1f, 0), 0.34f, 0.2f, 0.02f));
        Assets.Define(Twinkle, () => new Picture(64, 64, pen => pen.Star(32, 32, 4, 30, 8, 3).Fill(Color.White)));
        Assets.Define(Flutter, () => new Picture(32 * FlutterFrames, 32, DrawFlutter));
        Assets.Define(Ring, () => new Picture(64, 64, pen => pen.Circle(32, 32, 27).Stroke(Color.White, 7)));
    }

    static void DrawFlutter(Pen pen)
    {
        for (int frame = 0; frame < FlutterFrames; frame++)
        {
            // Half a turn is spread over the frames: frame 0 is 26 high, frame 3 is edge-on and 6
            // high, frame 5 about 23. The next step would be frame 0 again, so the strip repeats
            // without a jump.
            float facing = MathF.Abs(MathF.Cos(frame * MathF.PI / FlutterFrames)), height = 6 + (20 * facing);
            pen.Rect((32 * frame) + 7, 16 - (height / 2), 18, height, 3).Fill(Color.White.Shade(0.8f + (0.2f * facing)));
        }
    }

    static Shape HalfStar(Shape crumb) => crumb.Prism(default, 0.14f, 0.07f, Outline.Star(5, 0.52f, 0.27f));

    static void Add(string path, Action<Shape> draw) => Assets.Define(path, () => Models.Draw(draw, detail: 0.7f, tipsOver: true));
}
