using System.Runtime.InteropServices;
using System.Text;

namespace Hearth;

/// <summary>A text set in lines: every letter with its place. Made again only when something about it changed.</summary>
public sealed class TextLayout
{
    const float SpriteHeight = 1.15f;    // inline pictures stand a little taller than letters

    readonly List<TextGlyph> glyphs = [];

    public ReadOnlySpan<TextGlyph> Glyphs => CollectionsMarshal.AsSpan(glyphs);

    public Vector2 Size { get; private set; }

    /// <summary>Sets a text. Lines are aligned within the widest of them; nothing wraps at a width of 0.</summary>
    public void Set(ReadOnlySpan<char> text, Typeface font, float size, bool isBold, float lineSpacing, float width, float alignment)
    {
        glyphs.Clear();
        TextTags.Read(text, size, isBold, glyphs);
        Span<TextGlyph> all = CollectionsMarshal.AsSpan(glyphs);
        foreach (ref TextGlyph glyph in all)
            glyph.Advance = AdvanceOf(glyph, font);

        float widest = 0, top = 0;
        for (int from = 0; from < all.Length;)
        {
            int next = EndOfLine(all, from, width);
            widest = MathF.Max(widest, PlaceLine(all[from..next], ref top, size, lineSpacing));
            from = next;
        }

        Size = new Vector2(widest, MathF.Max(top, size * lineSpacing));
        AlignLines(all, alignment);
    }

    /// <summary>The link at a place of the text, or null.</summary>
    public string? LinkAt(Vector2 place)
    {
        foreach (TextGlyph glyph in Glyphs)
        {
            float top = glyph.Y - (glyph.Size * TextMetrics.Ascent);
            if (glyph.Link != null && new Rect(glyph.X, top, glyph.Advance, glyph.Size).Contains(place))
                return glyph.Link;
        }

        return null;
    }

    static float AdvanceOf(in TextGlyph glyph, Typeface font) => glyph switch
    {
        { Sprite: not null } => SpriteHeight * glyph.Size,
        { Letter.Value: '\n' } => 0,
        _ => TextMetrics.Current.Advance(font, glyph.Letter, glyph.IsBold) * glyph.Size,
    };

    // The index after the line's last letter. A word longer than the line is cut where the line ends.
    static int EndOfLine(ReadOnlySpan<TextGlyph> all, int from, float width)
    {
        float x = 0;
        int lastChance = from;
        for (int i = from; i < all.Length; i++)
        {
            if (all[i].Letter.Value == '\n')
                return i + 1;
            if (i > from && LineBreaks.IsAllowedBetween(all[i - 1].Letter, all[i].Letter))
                lastChance = i;
            x += all[i].Advance;
            bool isFull = width > 0 && x > width + 0.01f && all[i].Letter.Value != ' ';
            if (isFull && i > from)
                return lastChance > from ? lastChance : i;
        }

        return all.Length;
    }

    static float PlaceLine(Span<TextGlyph> line, ref float top, float size, float lineSpacing)
    {
        float tallest = line is [{ Letter.Value: '\n' }] ? size : 0;
        foreach (ref TextGlyph glyph in line)
            tallest = MathF.Max(tallest, glyph.Size);

        float foot = top + (tallest * (((lineSpacing - 1) / 2) + TextMetrics.Ascent));
        float x = 0, end = 0;
        foreach (ref TextGlyph glyph in line)
        {
            (glyph.X, glyph.Y) = (x, foot);
            x += glyph.Advance;
            if (!Rune.IsWhiteSpace(glyph.Letter))
                end = x;
        }

        top += tallest * lineSpacing;
        return end;
    }

    void AlignLines(Span<TextGlyph> all, float alignment)
    {
        for (int from = 0, next; from < all.Length; from = next)
        {
            float end = 0;
            for (next = from; next < all.Length && all[next].Y == all[from].Y; next++)
            {
                if (!Rune.IsWhiteSpace(all[next].Letter))
                    end = all[next].X + all[next].Advance;
            }

            foreach (ref TextGlyph glyph in all[from..next])
                glyph.X += (Size.X - end) * alignment;
        }
    }
}
