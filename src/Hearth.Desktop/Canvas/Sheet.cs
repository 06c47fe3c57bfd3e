using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Draws with Skia onto an empty sheet of some pixels.</summary>
static class Sheet
{
    internal static SKBitmap Draw(int width, int height, Action<SKCanvas> draw)
    {
        var sheet = new SKBitmap(Math.Max(1, width), Math.Max(1, height), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Transparent);
        draw(canvas);
        return sheet;
    }
}
