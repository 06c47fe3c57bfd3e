namespace Vantrel.UI;

/// <summary>The glyphs of one theme, in the order of <see cref="CharacterType"/>.</summary>
public sealed record ImageTextThemeData(ImageTextTheme Theme, IReadOnlyList<ImageMetaData> Glyphs)
{
    static readonly ImageMetaData Missing = new();

    /// <summary>A glyph that the theme lacks has no picture and the usual size.</summary>
    public ImageMetaData this[CharacterType glyph] => Has(glyph) ? Glyphs[(int)glyph] : Missing;

    public bool Has(CharacterType glyph) => (uint)glyph < Glyphs.Count;
}
