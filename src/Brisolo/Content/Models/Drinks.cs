/*
 * Registers a full paper cup and a crushed one, both turned on a lathe from pairs of radius and
 * height.
 */
namespace Brisolo.Content;

/// <summary>The paper cup, full and crushed.</summary>
static class Drinks
{
    const float Fine = 1.2f;

    internal static void Define()
    {
        Models.Add("Coke1", PaperCup, Fine);
        Models.Add("EmptyCup", EmptyCup, Fine, tipsOver: true);
    }

    /// <summary>
    /// The red band follows the slant of the cup about 0.005 outside its wall, so that it isn't
    /// hidden in it.
    /// </summary>
    static void PaperCup(Shape shape) => shape
        .Paint(Palette.White).Lathe(default, 0.01f, (0, 0), (0.125f, 0), (0.165f, 0.36f))
        .Paint(Palette.Red).Lathe(default, 0, (0.136f, 0.06f), (0.162f, 0.28f))
        .Paint(Palette.White).Lathe(default, 0.015f, (0.17f, 0.35f), (0.18f, 0.35f), (0.18f, 0.385f), (0.14f, 0.41f), (0, 0.41f))
        .Paint(Palette.Red).Tube(0.018f, 0.05f, new(0.04f, 0.36f, 0), new(0.06f, 0.54f, 0), new(0.15f, 0.58f, 0));

    /// <summary>What customers leave behind: a crushed cup without its lid.</summary>
    static void EmptyCup(Shape shape) => shape
        .Paint(Palette.White)
        .Lathe(default, 0.01f, (0, 0), (0.12f, 0), (0.165f, 0.3f), (0.18f, 0.31f), (0.17f, 0.33f), (0.15f, 0.31f), (0.11f, 0.03f), (0, 0.03f))
        .Paint(Palette.Coral).Lathe(default, 0, (0.132f, 0.07f), (0.16f, 0.24f));
}
