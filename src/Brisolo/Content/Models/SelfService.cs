/*
 * Draws the ordering kiosk and the take-out table, both coloured by a theme. HouseStyle.Or pairs a
 * standard drawing with one made by a HouseStyle: for the table as a whole, but in the kiosk just
 * for the shelf. Kiosk places that shelf behind two mirrored stands and puts Screen on both faces
 * of each.
 */
namespace Brisolo.Content;

/// <summary>The stations that sell without a seller. Nothing on them is so high that it would hide their food.</summary>
static class SelfService
{
    static readonly Color Display = "#2E3A55";

    internal static void Define()
    {
        ThemedModels.Add("Kiosk", Kiosk);
        // Both drawings end at the same height, 0.9: the standard top is 0.82 + 0.08. Keep them
        // equal, or what stands on the table will float or sink in one of them.
        ThemedModels.Add("TakeOutTable", HouseStyle.Or(TakeOutTable, static (shape, style) => style.Cabinet(shape, new(2.2f, 0.9f, 1.06f), isFine: false)));
    }

    /// <summary>Two ordering screens before a shelf that keeps the food. They have two faces, since some kiosks turn their back on the camera.</summary>
    static void Kiosk(Shape shape, Theme theme) => shape
        .Paint(theme.Accent).Box(new(0, 0, -0.2f), new(2.4f, 0.1f, 1.6f), 0.04f)
        .At(new(0, 0.08f, -0.55f),
            place => HouseStyle.Or(Shelf, static (own, style) => style.Cabinet(own, new(2.26f, 0.87f, 0.8f), isFine: true))(place, theme))
        .Paint(Palette.Iron).Box(new(0, 0.4f, -0.18f), new(0.5f, 0.3f, 0.06f), 0.03f)
        .Paint(Palette.Steel).Box(new(0, 0.34f, -0.04f), new(0.56f, 0.05f, 0.34f), 0.02f)
        .Mirrored(side => side.At(new(0.85f, 0.1f, 0.3f), stand => stand
            .Paint(Palette.White).Box(default, new(0.36f, 0.75f, 0.22f), 0.07f)
            .At(new(0, 0.72f, 0), top => top.Around(2, face => face.At(new(0, 0, 0.2f), foot => foot.Turn(new(-13, 0, 0), Screen))))
            .Paint(theme.Accent).Box(new(0, 1.46f, 0), new(0.76f, 0.12f, 0.3f), 0.05f)));

    /// <summary>
    /// The white top ends at 0.79 + 0.08 = 0.87, the height Kiosk also gives the styled cabinet.
    /// Change the two together.
    /// </summary>
    static void Shelf(Shape shape, Theme theme) => shape
        .Paint(theme.Main.Shade(0.92f), theme.Main, 0, 0.8f).Box(default, new(2.2f, 0.8f, 0.76f), 0.05f)
        .Paint(Palette.White).Box(new(0, 0.79f, 0), new(2.32f, 0.08f, 0.86f), 0.035f);

    /// <summary>
    /// Faces +z, and each layer ends 0.01 before the one behind it: 0.065 for the case, 0.075 for
    /// the display, 0.085 for the tiles. With equal fronts they would flicker through each other.
    /// Kiosk leans the screens 13 degrees, so two back to back nearly meet at the top, under the
    /// accent cap.
    /// </summary>
    static void Screen(Shape shape) => shape
        .Paint(Palette.White).Box(default, new(0.68f, 0.8f, 0.13f), 0.06f)
        .Paint(Display).Box(new(0, 0.07f, 0.05f), new(0.56f, 0.66f, 0.05f), 0.02f)
        .Paint(Palette.Yellow).Row(2, new(0.25f, 0, 0), tile => tile.Box(new(0, 0.5f, 0.06f), new(0.2f, 0.17f, 0.05f), 0.015f))
        .Paint(Palette.Coral).Row(2, new(0.25f, 0, 0), tile => tile.Box(new(0, 0.29f, 0.06f), new(0.2f, 0.17f, 0.05f), 0.015f))
        .Paint(Palette.Mint).Box(new(0, 0.13f, 0.06f), new(0.45f, 0.11f, 0.05f), 0.015f);

    /// <summary>
    /// Planks are 0.36 wide at steps of 0.42, which leaves gaps of 0.06. The pennants hang at z
    /// 0.55, clear of the plank fronts at 0.505 and still under the table top's edge at 0.57.
    /// </summary>
    static void TakeOutTable(Shape shape, Theme theme) => shape
        .Paint(Palette.DarkWood).Box(default, new(2.1f, 0.1f, 0.9f), 0.02f)
        .Paint(Palette.Wood.Shade(0.9f), Palette.Wood, 0, 0.8f).Box(new(0, 0.08f, 0), new(2.16f, 0.76f, 1), 0.04f)
        .Paint(Palette.LightWood).Row(5, new(0.42f, 0, 0), plank => plank.Box(new(0, 0.14f, 0.48f), new(0.36f, 0.62f, 0.05f), 0.02f))
        .Paint(Palette.Cream).Box(new(0, 0.82f, 0), new(2.3f, 0.08f, 1.14f), 0.035f)
        .Paint(theme.Accent)
        .Row(7, new(0.3f, 0, 0), flag => flag
            .Upright(new(0, 0.74f, 0.55f), cloth => cloth.Prism(default, 0.03f, 0.01f, (-0.14f, 0.05f), (0.14f, 0.05f), (0, -0.18f))));
}
