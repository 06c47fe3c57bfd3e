/*
 * Goes over the glyphs that the layout of a label has placed, once or twice, and adds a quad for
 * each to the shared Quads. The pass for outlines gives PaintLetters a width and one colour for
 * all; the pass for letters gives it width 0 and no colour, so each glyph takes its own. Letters
 * come from LetterImages in the pixel size at which they are seen, inline pictures from
 * PictureImages.
 */
namespace Hearth.Desktop;

/// <summary>Draws texts letter by letter: first all outlines, so that none covers a neighbour, then the letters.</summary>
sealed class LabelPainter(Quads quads, LetterImages letters, PictureImages pictures)
{
    const float SpriteMiddle = 0.36f;    // inline pictures are centred on the figures beside them, in letter heights above the foot

    internal void Paint(Label label, in Plane plane, float alpha)
    {
        Vector2 corner = label.TextCorner;
        Color outline = Faded(label.OutlineColor, alpha * label.Color.A);
        if (label.OutlineWidth > 0 && outline.A > 0)
            PaintLetters(label, plane, corner, label.OutlineWidth * plane.Sharpness, outline, alpha);
        PaintLetters(label, plane, corner, 0, null, alpha);
    }

    void PaintLetters(Label label, in Plane plane, Vector2 corner, float outline, Color? one, float alpha)
    {
        foreach (ref readonly TextGlyph glyph in label.Layout.Glyphs)
        {
            if (glyph.Sprite != null)
            {
                // No colour means the pass for letters. Sprites have no outline and are painted in
                // that pass alone, or they would appear twice.
                if (one == null)
                    PaintSprite(label, glyph, plane, corner, alpha * label.Color.A);
                continue;
            }

            LetterImage letter = letters.Get(label.Font, glyph.Letter, glyph.IsBold, glyph.Size * plane.Sharpness, outline);
            if (letter.IsEmpty)
                continue;
            // The place of the glyph is in units of the canvas, but the offset and size of its
            // image are in pixels, hence Across.
            Vector3 at = plane.At(corner.X + glyph.X, corner.Y - glyph.Y) + plane.Across(letter.Offset.X, letter.Offset.Y);
            Vector3 right = plane.Across(letter.Image.Pixels.X, 0), down = plane.Across(0, letter.Image.Pixels.Y);
            // The label's own colour already carries its A. A glyph with another colour needs it
            // multiplied in, so that it fades along with the label.
            Color color = one ?? Faded(glyph.Color ?? label.Color, glyph.Color == null ? alpha : alpha * label.Color.A);
            quads.Add(letter.Image, color, at, at + right, at + down, at + right + down, AtlasImage.Whole);
        }
    }

    void PaintSprite(Label label, in TextGlyph glyph, in Plane plane, Vector2 corner, float alpha)
    {
        string path = glyph.Sprite!.Contains('/') ? glyph.Sprite : label.SpriteFolder + glyph.Sprite;
        if (Assets.Get<Picture>(path) is not { } picture)
            return;
        // The picture is a square as wide as the glyph's advance. With a glyph size of 50 and an
        // advance of 60, its top is 18 + 30 = 48 above the foot and its bottom 12 below.
        float size = glyph.Advance, left = corner.X + glyph.X, top = corner.Y - glyph.Y + (SpriteMiddle * glyph.Size) + (size / 2);
        AtlasImage drawn = pictures.Get(picture, plane.Sharpness * Plane.Steps(size / picture.Height, 8));
        quads.Add(
            drawn,
            Faded(Color.White, alpha),
            plane.At(left, top),
            plane.At(left + size, top),
            plane.At(left, top - size),
            plane.At(left + size, top - size),
            AtlasImage.Whole);
    }

    static Color Faded(Color color, float alpha) => color with { A = color.A * alpha };
}
