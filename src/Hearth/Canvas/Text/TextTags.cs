/*
 * Walks the text once from front to back and gives each glyph the style in force at that point.
 * Read tries a tag at a '<' and otherwise decodes one letter; Apply changes the style or adds a
 * glyph, and Close goes back to a style saved in Open. Open is static and emptied at the start of
 * a read, so two reads must not overlap.
 */
using System.Globalization;
using System.Text;

namespace Hearth;

/// <summary>Reads a text with its tags into letters that know how they look. What is no known tag stands as it is written.</summary>
static class TextTags
{
    static readonly List<(string Tag, Style Before)> Open = [];

    internal static void Read(ReadOnlySpan<char> text, float size, bool isBold, List<TextGlyph> glyphs)
    {
        Open.Clear();
        var style = new Style(size, isBold, null, null);
        while (!text.IsEmpty)
        {
            // An end above 1 means at least one character between the brackets, so Apply may look
            // at tag[0]. When Apply refuses, only the '<' becomes a letter and reading goes on
            // right behind it.
            if (text[0] == '<' && text.IndexOf('>') is > 1 and var end && Apply(text[1..end], size, ref style, glyphs))
            {
                text = text[(end + 1)..];
                continue;
            }

            Rune.DecodeFromUtf16(text, out Rune letter, out int length);
            text = text[length..];
            if (letter.Value != '\r')
                glyphs.Add(style.Write(letter, null));
        }
    }

    static bool Apply(ReadOnlySpan<char> tag, float baseSize, ref Style style, List<TextGlyph> glyphs)
    {
        if (tag[0] == '/')
            return Close(tag[1..], ref style);

        int equals = tag.IndexOf('=');
        ReadOnlySpan<char> name = equals < 0 ? tag : tag[..equals];
        ReadOnlySpan<char> value = equals < 0 ? "" : tag[(equals + 1)..].Trim('"');
        Style before = style;
        switch (name)
        {
            case "br":
                glyphs.Add(style.Write(new Rune('\n'), null));
                return true;
            case "sprite" when !value.IsEmpty:
                glyphs.Add(style.Write(new Rune(0xFFFC), value.ToString()));
                return true;
            case "b":
                style = style with { IsBold = true };
                break;
            case "link" when !value.IsEmpty:
                style = style with { Link = value.ToString() };
                break;
            case "color" when Color.TryFromHex(value, out Color color):
                style = style with { Color = color };
                break;
            case "size" when TryReadSize(value, baseSize, out float size):
                style = style with { Size = size };
                break;
            default:
                return false;
        }

        // Saves the style from before the tag; br and sprite have returned by now, as they leave
        // nothing to close.
        Open.Add((name.ToString(), before));
        return true;
    }

    static bool Close(ReadOnlySpan<char> name, ref Style style)
    {
        for (int i = Open.Count - 1; i >= 0; i--)
        {
            if (!name.SequenceEqual(Open[i].Tag))
                continue;
            style = Open[i].Before;
            // Tags opened inside go too: in "<b>x<size=50%>y</b>z" the z has the style from before
            // the b, size included.
            Open.RemoveRange(i, Open.Count - i);
            return true;
        }

        // With nothing open to match, a known name is swallowed without effect, and another stays
        // in the text.
        return name is "b" or "link" or "color" or "size";
    }

    static bool TryReadSize(ReadOnlySpan<char> value, float baseSize, out float size)
    {
        bool isShare = value.EndsWith("%");
        bool isNumber = float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out size);
        // A share counts from the base size, not the surrounding one: "50%" with a base of 30
        // gives 15.
        if (isShare)
            size *= baseSize / 100;
        return isNumber && size > 0;
    }

    readonly record struct Style(float Size, bool IsBold, Color? Color, string? Link)
    {
        internal TextGlyph Write(Rune letter, string? sprite) =>
            new() { Letter = letter, Sprite = sprite, Size = Size, IsBold = IsBold, Color = Color, Link = Link };
    }
}
