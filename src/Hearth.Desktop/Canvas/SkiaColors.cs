/*
 * Converts colours between parts from 0 to 1 and Skia's bytes.
 */
using SkiaSharp;

namespace Hearth.Desktop;

static class SkiaColors
{
    internal static SKColor ToSkia(this Color color) =>
        new(Part(color.R), Part(color.G), Part(color.B), Part(color.A));

    internal static Color ToColor(this SKColor color) => new(color.Red / 255f, color.Green / 255f, color.Blue / 255f, color.Alpha / 255f);

    /// <summary>
    /// Rounds to the nearest byte: 0.5 becomes 128.
    /// </summary>
    static byte Part(float share) => (byte)Math.Clamp((share * 255) + 0.5f, 0, 255);
}
