using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Pictures that the game itself asks for. They are drawn unseen, and the next frame draws over them.</summary>
public sealed partial class GameWindow : IPhotographer
{
    Bitmap IPhotographer.Take(Camera camera)
    {
        renderer.WarmUp(camera);
        renderer.Draw(camera, canvases);
        using SKImage frame = TakeFrame();
        using var pixels = SKBitmap.FromImage(frame);
        return new Bitmap(frame.Width, frame.Height, Array.ConvertAll(pixels.Pixels, static dot => dot.ToColor()));
    }

    void IPhotographer.SavePng(Bitmap picture, string file)
    {
        using var sheet = new SKBitmap(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        sheet.Pixels = Array.ConvertAll(picture.Pixels, static dot => dot.ToSkia());
        Sheet.Save(sheet.PeekPixels(), file);
    }
}
