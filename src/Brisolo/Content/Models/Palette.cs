/*
 * Holds the shared colours as fixed fields, written as hex text that converts to Color. Models
 * name these fields and derive darker tones from them with Shade, so changing one value here
 * recolours whatever reads it, shades included. The groups run from general colours through
 * building materials and plants to single things such as food and money.
 */
namespace Brisolo.Content;

/// <summary>The colours that models share, so that a street, a kitchen and a burger belong to one world.</summary>
public static class Palette
{
    /// <summary>
    /// It also serves as the colour of signs on coloured mats, so it has to stand out from those.
    /// </summary>
    public static readonly Color White = "#FBF8F2";
    public static readonly Color Cream = "#FFF0DA";
    public static readonly Color Coral = "#FF7A59";
    public static readonly Color Red = "#EC5148";
    public static readonly Color Orange = "#FF9F45";
    public static readonly Color Yellow = "#FFC93C";
    public static readonly Color Gold = "#F5B52E";
    public static readonly Color Teal = "#35C3C1";
    public static readonly Color Sky = "#7CC7F2";
    public static readonly Color Blue = "#3F8FE0";
    public static readonly Color Navy = "#3C4A6B";
    public static readonly Color Royal = "#4B5A86";
    public static readonly Color Pink = "#FF8FB0";
    public static readonly Color Purple = "#9A7BE0";
    public static readonly Color Mint = "#9FE3C1";

    public static readonly Color Wood = "#D9A066";
    public static readonly Color LightWood = "#EBC08A";
    public static readonly Color DarkWood = "#9C6238";
    public static readonly Color Steel = "#D5DCE3";
    public static readonly Color DarkSteel = "#8A96A5";
    public static readonly Color Iron = "#4A5160";
    public static readonly Color Stone = "#D8D2C6";
    public static readonly Color Brick = "#C9705A";
    public static readonly Color Clay = "#D98257";
    public static readonly Color Soil = "#7A5138";
    public static readonly Color Asphalt = "#737A88";
    public static readonly Color Glass = "#A9DDF5";
    public static readonly Color DarkGlass = "#3D5872";

    public static readonly Color Grass = "#86C862";
    /// <summary>
    /// Hedges alternate between this and DarkLeaf, and single bushes can be told apart only while
    /// the two greens differ clearly.
    /// </summary>
    public static readonly Color Leaf = "#5DB552";
    public static readonly Color DarkLeaf = "#3E9448";

    public static readonly Color Patty = "#7A4424";
    public static readonly Color Money = "#58B76A";
}
