/*
 * Registers a kitchen backdrop and the parts of a burger as separate pictures, so that the parts
 * can be stacked and moved one by one. The layers share one width and differ in height, which lets
 * them line up without sideways shifts. The sleeping and the waking face are layers as well, as
 * large as the upper bun they belong on. The burger's colours and the fries and shake in the
 * kitchen come from Foods, so a change there shows here too.
 */
namespace Brisolo.Content;

/// <summary>The kitchen and the actors of the film that stands in for videos.</summary>
static class FilmPictures
{
    const int Width = 544;
    const int Height = 380;
    const int LayerWidth = 230;
    const int StripeWidth = 68;
    const int TileSize = 68;

    static readonly Color Eyes = "#5A3524";

    internal static void Define()
    {
        Pictures.Add("FilmKitchen", () => new Picture(Width, Height, pen => pen.Rect(0, 0, Width, Height, 26).Gradient("#BFE8F7", "#E6F7FB").Inside(Kitchen)));
        AddLayer("FilmLowerBun", 44, pen => pen.Path("M18 4H212Q218 4 217 12C215 32 204 41 186 41H44C26 41 15 32 13 12Q12 4 18 4Z").Solid(Foods.Bun));
        // In the last curve 30-2 is two numbers, 30 and -2, as path data allows; each curve takes
        // six numbers.
        AddLayer("FilmSalad", 36, pen => pen
            .Path("M16 4H214C232 10 228 30 210 26 200 38 184 32 177 24 166 38 148 34 141 24 130 38 106 38 96 24 "
                + "86 36 66 36 58 24 48 36 30 36 22 26 2 30-2 10 16 4Z")
            .Solid(Foods.Salad));
        AddLayer("FilmPatty", 42, pen => pen
            .Rect(10, 3, 210, 36, 18).Solid(Foods.Patty)
            .Path("M44 24H58M92 28H104M168 26H184").Stroke("#6B3620", 4));
        AddLayer("FilmCheese", 36, pen => pen
            .Path("M14 3H216Q222 8 214 14L184 16 160 32Q155 35 150 31L126 16H84L66 28Q62 30 58 27L44 16 16 14Q8 8 14 3Z").Solid(Foods.Cheese, 3));
        AddLayer("FilmTomato", 26, pen => pen.Rect(20, 3, 98, 20, 10).Solid("#EE5340", 3).Rect(112, 3, 98, 20, 10).Solid("#EE5340", 3));
        AddLayer("FilmUpperBun", 112, pen => pen
            .Path("M10 96C10 38 56 4 115 4S220 38 220 96Q220 108 206 108H24Q10 108 10 96Z").Solid(Foods.Bun)
            .Path("M36 56C44 38 60 26 78 20").Stroke(Color.White.WithAlpha(0.55f), 8)
            .Path("M104 22L109 21M138 22L143 25M168 38L171 42M122 40L127 40M88 40L92 37M190 60L192 65").Stroke("#FFF0CC", 7)
            .Oval(56, 86, 14, 8).Fill(Inks.Coral.WithAlpha(0.6f))
            .Oval(174, 86, 14, 8).Fill(Inks.Coral.WithAlpha(0.6f)));
        // The closed eyes are centred on x 82 and 148, like the open ones below, so changing faces
        // does not shift them.
        AddLayer("FilmAsleep", 112, pen => pen.Path("M72 70Q82 79 92 70M138 70Q148 79 158 70M109 88Q115 92 121 88").Stroke(Eyes, 5));
        AddLayer("FilmAwake", 112, pen => pen
            .Oval(82, 70, 9, 11).Fill(Eyes).Circle(85, 66, 3.5f).Shine(1)
            .Oval(148, 70, 9, 11).Fill(Eyes).Circle(151, 66, 3.5f).Shine(1)
            .Path("M100 80H130C130 102 100 102 100 80Z").Fill(Eyes).Inside(mouth => mouth.Oval(115, 97, 10, 7).Fill(Inks.Pink)));
    }

    /// <summary>
    /// The height has to leave room for the rim as well: the lower bun ends at y 41, its rim
    /// reaches 43, and the picture is 44 high.
    /// </summary>
    static void AddLayer(string name, int height, Action<Pen> draw) => Pictures.Add(name, () => new Picture(LayerWidth, height, draw));

    static void Kitchen(Pen pen)
    {
        // One loop serves both directions. The level lines lie 24 further on, at 92, 160 and so
        // forth, and those past 380 fall outside the picture.
        for (int line = TileSize; line < Width; line += TileSize)
            pen.Rect(line - 1, 0, 3, Height).Shine(0.6f).Rect(0, line + 24, Width, 3).Shine(0.6f);
        pen.Circle(Width / 2, 220, 190).Glow(Color.White.WithAlpha(0.9f), Color.White.WithAlpha(0))
            .Rect(0, 300, Width, 80).Gradient("#FFF3DF", "#F6C9A0")
            .Rect(0, 362, Width, 18).Fill(Inks.Coral)
            .Oval(Width / 2, 328, 158, 24).Fill(Inks.Shadow.WithAlpha(0.16f))
            .Oval(Width / 2, 320, 152, 25).Solid("#F4F1FA", 3)
            .At(22, 232, 0, 1, Foods.Fries)
            .At(428, 230, 0, 1, Foods.Shake);
        // The stripes start 40 above the picture, so their upper round corners are cut off and 44
        // stays in view. Width holds eight whole stripes, coral first.
        for (int left = 0; left < Width; left += StripeWidth)
            pen.Rect(left, -40, StripeWidth, 84, 30).Shadow(4, 6, Inks.Shadow.WithAlpha(0.15f)).Fill(left / StripeWidth % 2 == 0 ? Inks.Coral : Color.White);
    }
}
