namespace Brisolo.Content;

/// <summary>The colours of the screen: papers, inks, and the one family for buttons and gauges.</summary>
public static class Inks
{
    public static readonly Color Ink = "#3D3356";
    public static readonly Color SoftInk = "#776F92";
    public static readonly Color Paper = "#FFFFFF";
    public static readonly Color Cream = "#FFF6E6";
    public static readonly Color Mist = "#EFEAF6";
    public static readonly Color Sky = "#CFE6F5";
    public static readonly Color Limelight = "#A66BFF";
    public static readonly Color Backdrop = "#4E3A8E";
    public static readonly Color Shadow = "#2A1C4459";
    public static readonly Color Dim = "#1E1433B8";

    public static readonly Color Red = "#F2604F";
    public static readonly Color Green = "#62C84A";
    public static readonly Color Yellow = "#FFC233";
    public static readonly Color Blue = "#45B4F2";
    public static readonly Color Pink = "#FF86B5";
    public static readonly Color Coral = "#FF7A59";
    public static readonly Color Purple = "#A27BEA";
    public static readonly Color Grey = "#BDB8CB";

    /// <summary>What is written on a button of that colour is rimmed with it.</summary>
    public static Color Deep(Color color) => Color.Mix(color.Shade(0.55f), Ink, 0.25f);
}
