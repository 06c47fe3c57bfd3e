/*
 * Registers the plate models, the price tag and the icons for pads under the names by which other
 * code fetches them. Define hands over drawing functions, and each one paints from back to front,
 * so the order of its calls decides what covers what. The two plates share one shape and differ
 * only in face and edge colour.
 */
namespace Brisolo.Content;

/// <summary>
/// The plates and signs of pads: blue builds, violet makes better. A white rim inside a dark one stands out on light
/// tiles and on dark ground alike.
/// </summary>
static class PadLooks
{
    internal const string Build = "Pad";
    internal const string Upgrade = "UpgradePad";

    static readonly Color BuildBlue = "#5CC2F5";
    static readonly Color UpgradeViolet = "#B48CFA";

    internal static void Define()
    {
        Models.Add(Build, shape => Plate(shape, BuildBlue, "#1F6FB8"));
        Models.Add(Upgrade, shape => Plate(shape, UpgradeViolet, "#6236B8"));
        // The border of 20 matches the corner radius, which leaves 44 - 2 * 20 = 4 pixels between
        // the corners.
        Pictures.Add("PriceTag", () => new Picture(44, 44, pen => pen.Rect(0, 0, 44, 44, 20).Fill(Inks.Ink.WithAlpha(0.9f))) { Border = new Padding(20) });
        Pictures.AddIcon("IconUpgrade", pen => pen
            .Circle(48, 48, 42).Shadow(3, 5, Inks.Shadow).Solid(Inks.Green, 0).Stroke(Color.White, 7)
            .Path("M30 47L48 29 66 47M30 67L48 49 66 67").Stroke(Color.White, 10));
        Pictures.AddIcon("IconDoor", Door);
        Pictures.AddIcon("IconLand", Land);
        Pictures.AddIcon("IconHall", Hall);
    }

    /// <summary>
    /// Three stacked slabs, each smaller and higher than the last, so the lower ones show as rims:
    /// (2.24 - 2.08) / 2 = 0.08 of edge colour, then (2.08 - 1.86) / 2 = 0.11 of white. The face
    /// starts at 0.024, inside the white slab, and tops out at 0.036 above its 0.03.
    /// </summary>
    static void Plate(Shape shape, Color face, Color edge) => shape
        .Paint(edge).Prism(default, 0.022f, 0.008f, Outline.Rounded(2.24f, 2.24f, 0.29f))
        .Paint(Palette.White).Prism(default, 0.03f, 0.006f, Outline.Rounded(2.08f, 2.08f, 0.22f))
        .Paint(face).Prism(new(0, 0.024f, 0), 0.012f, 0.005f, Outline.Rounded(1.86f, 1.86f, 0.14f));

    static void Door(Pen pen) => pen
        .Path("M16 90V22Q16 6 32 6H64Q80 6 80 22V90Z").Solid(Color.White)
        .Rect(26, 17, 44, 73, 4).Fill("#FFE48A")
        .Path("M26 17L58 26V95L26 89Z").Solid(Inks.Coral)
        .Path("M34 30L50 34V52L34 49Z").Fill("#CDEEFF")
        .Circle(50, 65, 4).Fill(Color.White);

    static void Hall(Pen pen) => pen
        .Rect(12, 36, 66, 50, 4).Solid(Inks.Cream)
        .Path("M16 14H74L86 42H4Z").Solid(Inks.Coral)
        .Rect(22, 54, 20, 32, 4).Fill(Inks.Blue)
        .Circle(72, 72, 20).Solid(Inks.Green, 0).Stroke(Color.White, 5)
        .Path("M72 62V82M62 72H82").Stroke(Color.White, 7);

    /// <summary>
    /// The brown sides come first, because the green top shares their edge and must lie over it.
    /// </summary>
    static void Land(Pen pen) => pen
        .Path("M4 60L48 82 92 60V70L48 92 4 70Z").Solid("#B9814F")
        .Path("M48 38L92 60 48 82 4 60Z").Solid(Inks.Green)
        .Path("M44 62V8").Stroke(Inks.Ink, 6)
        .Path("M47 8L80 20 47 34Z").Solid(Inks.Coral);
}
