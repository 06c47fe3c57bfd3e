namespace Vantrel.Util;

/// <summary>Colours of pictures and texts.</summary>
public static class ColorExtensions
{
    /// <summary>"#F75" or "#FF7755", each also with an opacity at its end, or a name such as "red"; opaque white for anything else.</summary>
    public static Color Parse(string text, float? alpha = null) =>
        Color.TryFromHex(InPairs(text), out Color color) || TryFromName(text, out color) ? color.WithAlpha(alpha ?? color.A) : Color.White;

    public static void SetAlpha(this Graphic? graphic, float alpha)
    {
        if (graphic.Exists())
            graphic.Color = graphic.Color.WithAlpha(alpha);
    }

    /// <summary>"#F75" is short for "#FF7755".</summary>
    static string InPairs(string hex) =>
        hex is ['#', _, _, _] or ['#', _, _, _, _] ? string.Concat(hex.Skip(1).Select(static digit => new string(digit, 2))) : hex;

    static bool TryFromName(string name, out Color color)
    {
        var named = System.Drawing.Color.FromName(name);
        color = new Color(named.R / 255f, named.G / 255f, named.B / 255f, named.A / 255f);
        return named is { IsKnownColor: true, IsSystemColor: false };
    }
}
