using System.Globalization;

namespace Hearth;

/// <summary>A colour as it appears on screen, each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>Reads "#FF7A59", or "#FF7A5980" with its opacity.</summary>
    public static Color FromHex(string hex) =>
        TryFromHex(hex, out Color color) ? color : throw new FormatException($"\"{hex}\" is no colour: write it as #RRGGBB or #RRGGBBAA.");

    public static bool TryFromHex(ReadOnlySpan<char> hex, out Color color)
    {
        ReadOnlySpan<char> digits = hex.TrimStart('#');
        bool isColor = uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint bits) && digits.Length is 6 or 8;
        if (digits.Length == 6)
            bits = (bits << 8) | 0xFF;
        color = new Color((bits >> 24) / 255f, ((bits >> 16) & 0xFF) / 255f, ((bits >> 8) & 0xFF) / 255f, (bits & 0xFF) / 255f);
        return isColor;
    }

    /// <summary>The other way round from <see cref="ToBytes"/>.</summary>
    public static Color FromBytes(uint bytes) => new((byte)bytes / 255f, (byte)(bytes >> 8) / 255f, (byte)(bytes >> 16) / 255f, (bytes >> 24) / 255f);

    public static implicit operator Color(string hex) => FromHex(hex);

    public static Color Mix(Color from, Color to, float share) => new(
        from.R + ((to.R - from.R) * share),
        from.G + ((to.G - from.G) * share),
        from.B + ((to.B - from.B) * share),
        from.A + ((to.A - from.A) * share));

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>The colour in four bytes as graphics cards read it: red lowest, opacity highest.</summary>
    public uint ToBytes() => ToByte(R) | (ToByte(G) << 8) | (ToByte(B) << 16) | (ToByte(A) << 24);

    /// <summary>Lighter above 1, darker below.</summary>
    public Color Shade(float factor) =>
        new(Math.Clamp(R * factor, 0, 1), Math.Clamp(G * factor, 0, 1), Math.Clamp(B * factor, 0, 1), A);

    static uint ToByte(float part) => (uint)((Math.Clamp(part, 0, 1) * 255) + 0.5f);
}
