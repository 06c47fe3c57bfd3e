using System.Text;

namespace Hearth;

/// <summary>One letter of a text, or a picture that stands among the letters.</summary>
public struct TextGlyph
{
    public Rune Letter;

    /// <summary>The picture shown in place of a letter.</summary>
    public string? Sprite;

    public string? Link;

    /// <summary>The letter's own colour; null for that of the label.</summary>
    public Color? Color;

    public float Size;

    public bool IsBold;

    public float Advance;

    /// <summary>The left end of the letter's foot line, from the top left of the text.</summary>
    public float X;

    public float Y;
}
