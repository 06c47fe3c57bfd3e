/*
 * Builds the picture set for floating numbers, one glyph per character in each of three colour
 * themes. Define registers the setting under ImageTextSetting.Path; when it is made, DefineTheme
 * adds a picture for each letter and returns the data that points to it by name.
 */
using Vantrel.UI;

namespace Brisolo.Content;

/// <summary>The fat, shiny digits of numbers that rise over the restaurant: green, blue and golden.</summary>
static class Digits
{
    const string Letters = "0123456789,.+-";        // in the order of CharacterType
    const int Width = 50, PunctuationWidth = 30, Height = 72;
    const float LetterSize = 58;
    const float Rim = 10;
    const float Depth = 3;

    internal static void Define() => Assets.Define(ImageTextSetting.Path, static () => new ImageTextSetting(
    [
        DefineTheme(ImageTextTheme.Theme01, "#B4F573", Inks.Green),
        DefineTheme(ImageTextTheme.Theme02, "#9FE3FF", Inks.Blue),
        DefineTheme(ImageTextTheme.Theme03, "#FFDD66", Inks.Coral),
    ]));

    static ImageTextThemeData DefineTheme(ImageTextTheme theme, Color shine, Color color) => new(theme, [.. Letters.Select((letter, glyph) =>
    {
        // Only comma and full stop are narrow; plus and minus take a digit's width.
        int width = letter is ',' or '.' ? PunctuationWidth : Width;
        // Named by position, not by character: "+" in Theme01 is "Theme01Glyph12".
        string name = $"{theme}Glyph{glyph}";
        // The letter is drawn twice, first 3 lower in the deep shade, which leaves a thicker edge
        // beneath the shiny face.
        Pictures.Add(name, () => new Picture(width, Height, pen => pen
            .Text($"{letter}", width / 2f, (Height / 2) + Depth, LetterSize).Stroke(Inks.Deep(color), Rim)
            .Text($"{letter}", width / 2f, Height / 2, LetterSize).Stroke(Inks.Deep(color), Rim).Gradient(Color.White, shine)));
        return new ImageMetaData(Pictures.Folder + name) { Size = new Vector2(width, Height), Pivot = new Vector2(0.5f) };
    })]);
}
