using System.Text;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>
/// The computer's own fonts, drawn a little rounder and thicker than they are. A letter that none of them has
/// is reported once and left out: players never see a box.
/// </summary>
static class Fonts
{
    const float UnitSize = 256;   // outlines are taken from the font at this size
    const float Thicker = 0.03f;   // what bold letters gain, in letter heights, to go with our round figures

    static readonly Dictionary<(Typeface Font, Rune Letter, bool IsBold), Glyph> Known = [];
    static readonly Dictionary<(Typeface Font, bool IsBold), SKTypeface?> Faces = [];

    /// <summary>A letter of height 1 standing on the point (0, 0), to be drawn with a rim of some thickness.</summary>
    internal sealed record Glyph(SKPath? Outline, float Advance, float Thickness = 0);

    internal static Glyph Get(Typeface font, Rune letter, bool isBold)
    {
        if (!Known.TryGetValue((font, letter, isBold), out Glyph? glyph))
            Known[(font, letter, isBold)] = glyph = Make(font, letter, isBold);
        return glyph;
    }

    /// <summary>A bold word around a point, as one shape.</summary>
    internal static SKPath Outline(string text, float middleX, float middleY, float size)
    {
        float width = text.EnumerateRunes().Sum(letter => Get(Typeface.Default, letter, true).Advance) * size;
        float x = middleX - (width / 2), foot = middleY + (size * (TextMetrics.Ascent - 0.5f));
        var word = new SKPath();
        foreach (Rune letter in text.EnumerateRunes())
        {
            Glyph glyph = Get(Typeface.Default, letter, true);
            if (glyph.Outline != null)
                word.AddPath(glyph.Outline, SKMatrix.CreateScaleTranslation(size, size, x, foot));
            x += glyph.Advance * size;
        }

        return word;
    }

    static Glyph Make(Typeface font, Rune letter, bool isBold)
    {
        if (Rune.IsWhiteSpace(letter) || Rune.IsControl(letter))
            return new Glyph(null, letter.Value == 0x3000 ? 1 : 0.28f);
        if (isBold && RoundLetters.Find(letter.Value) is { } own)
            return own;
        if (FaceWith(font, letter, isBold) is not { } face)
        {
            if (FaceOf(font, isBold: false) != null)
                Log.Error($"No font on this computer has the letter \"{letter}\" (U+{letter.Value:X4}): texts leave it out.");
            return new Glyph(null, 0);
        }

        using var sized = new SKFont(face, UnitSize) { Hinting = SKFontHinting.None, LinearMetrics = true };
        ushort index = sized.GetGlyph(letter.Value);
        using SKPath outline = sized.GetGlyphPath(index) ?? new SKPath();
        float advance = sized.GetGlyphWidths([index])[0] / UnitSize;
        var unit = new SKPath();
        unit.AddPath(outline, SKMatrix.CreateScale(1 / UnitSize, 1 / UnitSize));
        return new Glyph(unit, advance, isBold ? Thicker : 0);
    }

    static SKTypeface? FaceWith(Typeface font, Rune letter, bool isBold)
    {
        if (FaceOf(font, isBold) is { } own && own.ContainsGlyph(letter.Value))
            return own;
        SKTypeface? other = SKFontManager.Default.MatchCharacter(null, StyleOf(isBold), font.Languages, letter.Value);
        return other != null && other.ContainsGlyph(letter.Value) ? other : null;
    }

    static SKTypeface? FaceOf(Typeface font, bool isBold)
    {
        if (!Faces.TryGetValue((font, isBold), out SKTypeface? face))
            Faces[(font, isBold)] = face = isBold && FaceOf(font, isBold: false) == null ? null : Find(font, StyleOf(isBold));
        return face;
    }

    static SKTypeface? Find(Typeface font, SKFontStyle style)
    {
        foreach (string family in font.Families)
        {
            if (SKFontManager.Default.MatchFamily(family, style) is { } face && face.ContainsGlyph(font.Sample.Value))
                return face;
        }

        SKTypeface? any = SKFontManager.Default.MatchCharacter(null, style, font.Languages, font.Sample.Value);
        if (any == null)
            Log.Error($"This computer has no {font.Name} font: most texts of the game stay empty. {font.Advice}");
        return any;
    }

    static SKFontStyle StyleOf(bool isBold) => isBold ? SKFontStyle.Bold : SKFontStyle.Normal;
}
