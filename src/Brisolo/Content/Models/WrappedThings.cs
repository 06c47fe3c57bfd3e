/*
 * Draws a table and a station under sheets for ThemedModels, each in the same order: first the
 * pale sheet, then ribbons in the theme's main colour, and last Bow, which sets no paint and so
 * keeps that of the ribbons.
 */
namespace Brisolo.Content;

/// <summary>Furniture that waits in a locked hall, under a sheet and tied up like a present.</summary>
static class WrappedThings
{
    static readonly Color Folds = "#CFCBDD";

    internal static void Define()
    {
        ThemedModels.Add("WrappedTable", (shape, theme) => Bow(
            shape.Paint(Folds, Palette.White, 0, 0.7f).Cone(default, 0.78f, 0.68f, 0.78f, 0.08f)
                .Around(9, fold => fold.Capsule(new(0, 0.08f, 0.76f), new(0, 0.62f, 0.62f), 0.11f, 0.06f))
                .Paint(theme.Main).Box(new(0, 0.76f, 0), new(1.36f, 0.03f, 0.16f), 0).Box(new(0, 0.76f, 0), new(0.16f, 0.03f, 1.36f), 0),
            height: 0.79f));
        ThemedModels.Add("WrappedStation", (shape, theme) => Bow(
            shape.Paint(Folds, Palette.White, 0, 0.9f).Box(default, new(2.1f, 1.1f, 1.1f), 0.14f)
                .Paint(theme.Main).Box(default, new(0.2f, 1.12f, 1.14f), 0.08f).Box(default, new(2.14f, 1.12f, 0.2f), 0.08f),
            height: 1.12f));
    }

    /// <summary>
    /// The height is the top of the ribbons and has to follow them: on the table they start at 0.76
    /// and are 0.03 thick, which gives 0.79.
    /// </summary>
    static void Bow(Shape shape, float height) => shape.Ball(new(0, height + 0.07f, 0), 0.1f).At(new(0, height + 0.14f, 0), 45, bow => bow
        .Mirrored(side => side.Upright(new(0.2f, 0, 0), loop => loop.Scale(new(1.3f, 1.8f, 0.8f), flat => flat.Ring(default, 0.12f, 0.045f)))));
}
