using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Draws with Skia onto an empty sheet of some pixels, and keeps such sheets as files.</summary>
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

    /// <summary>Writes a picture as a PNG file, and lets go of its pixels.</summary>
    internal static void Save(SKPixmap picture, string file)
    {
        // Nobody else holds it: without this, the garbage collector may free it while it is encoded, and the program crashes.
        using SKPixmap pixels = picture;
        using SKData png = pixels.Encode(SKEncodedImageFormat.Png, 100) ?? throw new IOException($"The picture for {file} can't be encoded.");
        using FileStream target = File.Create(file);
        png.SaveTo(target);
    }
}
