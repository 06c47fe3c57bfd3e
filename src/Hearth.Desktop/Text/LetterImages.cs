using System.Text;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Letters as drawn for the sizes at which they are read. A counter that runs uses the same ten figures again and again.</summary>
sealed class LetterImages(Atlas atlas)
{
    const float SizeSteps = 4;    // sizes and outlines are told apart to a quarter of a pixel

    readonly Dictionary<(Typeface Font, Rune Letter, bool IsBold, int Size, int Outline), LetterImage> drawn = [];

    /// <param name="pixels">The letter height.</param>
    /// <param name="outline">How far the letter is widened, in pixels, to lie behind itself as an outline.</param>
    internal LetterImage Get(Typeface font, Rune letter, bool isBold, float pixels, float outline)
    {
        var key = (font, letter, isBold, (int)MathF.Round(pixels * SizeSteps), (int)MathF.Round(outline * SizeSteps));
        if (!drawn.TryGetValue(key, out LetterImage image))
            drawn[key] = image = Draw(Fonts.Get(font, letter, isBold), key.Item4 / SizeSteps, key.Item5 / SizeSteps);
        return image;
    }

    internal void Clear() => drawn.Clear();

    LetterImage Draw(Fonts.Glyph glyph, float pixels, float outline)
    {
        if (glyph.Outline == null)
            return default;
        float rim = (glyph.Thickness * pixels / 2) + outline;
        SKRect box = SKMatrix.CreateScale(pixels, pixels).MapRect(glyph.Outline.TightBounds);
        box.Inflate(rim + 1, rim + 1);
        var corner = new Vector2(MathF.Floor(box.Left), MathF.Floor(box.Top));
        using SKBitmap sheet = Sheet.Draw((int)MathF.Ceiling(box.Right - corner.X), (int)MathF.Ceiling(box.Bottom - corner.Y), canvas =>
        {
            canvas.Translate(-corner.X, -corner.Y);
            canvas.Scale(pixels);
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
            canvas.DrawPath(glyph.Outline, paint);
            if (rim <= 0)
                return;
            paint.IsStroke = true;
            paint.StrokeWidth = 2 * rim / pixels;
            paint.StrokeJoin = SKStrokeJoin.Round;
            canvas.DrawPath(glyph.Outline, paint);
        });
        return new LetterImage(atlas.Add(sheet), corner);
    }
}
