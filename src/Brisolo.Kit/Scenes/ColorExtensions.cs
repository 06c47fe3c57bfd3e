namespace Vantrel.Util;

/// <summary>Colours of pictures and texts.</summary>
public static class ColorExtensions
{
    /// <summary>"#RRGGBB" or "#RRGGBBAA"; opaque white for anything else.</summary>
    public static Color Parse(string hex, float? alpha = null) => Color.TryFromHex(hex, out Color color) ? color.WithAlpha(alpha ?? color.A) : Color.White;

    public static void SetAlpha(this Graphic? graphic, float alpha)
    {
        if (graphic.Exists())
            graphic.Color = graphic.Color.WithAlpha(alpha);
    }
}
