using System.Text;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>
/// The computer's own Chinese fonts, drawn a little rounder and thicker than they are. A letter that none of them has
/// is reported once and left out: players never see a box.
/// </summary>
static class Fonts
{
    // The first that is installed; each is there by itself on some system.
    static readonly string[] Families =
    [
        "Noto Sans CJK TC", "Noto Sans TC", "Source Han Sans TC", "PingFang TC", "Microsoft JhengHei UI", "Microsoft JhengHei", "Heiti TC",
        "Noto Sans CJK SC", "PingFang SC", "Microsoft YaHei UI", "Microsoft YaHei", "WenQuanYi Zen Hei", "WenQuanYi Micro Hei",
    ];

    const float UnitSize = 256;   // outlines are taken from the font at this size
    const float Thicker = 0.03f;   // what bold Chinese letters gain, in letter heights, to go with our round figures

    static readonly Dictionary<(Rune Letter, bool IsBold), Glyph> Known = [];
    static readonly Lazy<SKTypeface?> Regular = new(() => Find(SKFontStyle.Normal));
    static readonly Lazy<SKTypeface?> Bold = new(() => Regular.Value == null ? null : Find(SKFontStyle.Bold));

    /// <summary>A letter of height 1 standing on the point (0, 0), to be drawn with a rim of some thickness.</summary>
    internal sealed record Glyph(SKPath? Outline, float Advance, float Thickness = 0);

    internal static Glyph Get(Rune letter, bool isBold)
    {
        if (!Known.TryGetValue((letter, isBold), out Glyph? glyph))
            Known[(letter, isBold)] = glyph = Make(letter, isBold);
        return glyph;
    }

    /// <summary>A bold word around a point, as one shape.</summary>
    internal static SKPath Outline(string text, float middleX, float middleY, float size)
    {
        float width = text.EnumerateRunes().Sum(letter => Get(letter, true).Advance) * size;
        float x = middleX - (width / 2), foot = middleY + (size * (TextMetrics.Ascent - 0.5f));
        var word = new SKPath();
        foreach (Rune letter in text.EnumerateRunes())
        {
            Glyph glyph = Get(letter, true);
            if (glyph.Outline != null)
                word.AddPath(glyph.Outline, SKMatrix.CreateScaleTranslation(size, size, x, foot));
            x += glyph.Advance * size;
        }

        return word;
    }

    static Glyph Make(Rune letter, bool isBold)
    {
        if (Rune.IsWhiteSpace(letter) || Rune.IsControl(letter))
            return new Glyph(null, letter.Value == 0x3000 ? 1 : 0.28f);
        if (isBold && RoundLetters.Find(letter.Value) is { } own)
            return own;
        if (FaceWith(letter, isBold) is not { } face)
        {
            if (Regular.Value != null)
                Log.Error($"No font on this computer has the letter \"{letter}\" (U+{letter.Value:X4}): texts leave it out.");
            return new Glyph(null, 0);
        }

        using var font = new SKFont(face, UnitSize) { Hinting = SKFontHinting.None, LinearMetrics = true };
        ushort index = face.GetGlyph(letter.Value);
        using SKPath outline = font.GetGlyphPath(index) ?? new SKPath();
        float advance = font.GetGlyphWidths([index])[0] / UnitSize;
        var unit = new SKPath();
        unit.AddPath(outline, SKMatrix.CreateScale(1 / UnitSize, 1 / UnitSize));
        return new Glyph(unit, advance, isBold ? Thicker : 0);
    }

    static SKTypeface? FaceWith(Rune letter, bool isBold)
    {
        SKTypeface? own = (isBold ? Bold : Regular).Value;
        if (own != null && own.ContainsGlyph(letter.Value))
            return own;
        SKFontStyle style = isBold ? SKFontStyle.Bold : SKFontStyle.Normal;
        SKTypeface? other = SKFontManager.Default.MatchCharacter(null, style, ["zh-Hant", "zh-Hans"], letter.Value);
        return other != null && other.ContainsGlyph(letter.Value) ? other : null;
    }

    static SKTypeface? Find(SKFontStyle style)
    {
        foreach (string family in Families)
        {
            if (SKFontManager.Default.MatchFamily(family, style) is { } face && face.ContainsGlyph('漢'))
                return face;
        }

        SKTypeface? any = SKFontManager.Default.MatchCharacter(null, style, ["zh-Hant"], '漢');
        if (any == null)
            Log.Error("This computer has no Chinese font: most texts of the game stay empty. On Linux, install Noto CJK.");
        return any;
    }
}
