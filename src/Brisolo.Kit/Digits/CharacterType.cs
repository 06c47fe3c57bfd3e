namespace Vantrel.UI;

/// <summary>The glyphs of a number, in the order in which a theme lists them.</summary>
public enum CharacterType
{
    _0, _1, _2, _3, _4, _5, _6, _7, _8, _9,
    Comma,
    Period,
    Plus,
    Minus,
    None = 1000,
}
