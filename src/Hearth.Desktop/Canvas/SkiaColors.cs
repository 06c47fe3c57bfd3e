using SkiaSharp;

namespace Hearth.Desktop;

static class SkiaColors
{
    internal static SKColor ToSkia(this Color color) =>
        new(Part(color.R), Part(color.G), Part(color.B), Part(color.A));

    static byte Part(float share) => (byte)Math.Clamp((share * 255) + 0.5f, 0, 255);
}
