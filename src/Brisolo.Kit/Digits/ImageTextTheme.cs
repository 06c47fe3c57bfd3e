namespace Vantrel.UI;

/// <summary>The sets of glyphs that numbers can be printed with.</summary>
public enum ImageTextTheme
{
    None,
    Theme01,
    Theme02,
    Theme03,
}
