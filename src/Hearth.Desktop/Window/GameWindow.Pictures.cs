using Raylib_cs;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Pictures that leave the window: one of a frame, and the small one that stands for the game.</summary>
public sealed unsafe partial class GameWindow
{
    const int IconSide = 128;            // pixels

    /// <summary>Writes the picture of this frame as a PNG file.</summary>
    public void SavePicture(string file)
    {
        using SKImage image = TakeScreen();
        Sheet.Save(image.PeekPixels(), file);
    }

    internal SKImage TakeScreen()
    {
        WarmUp();
        DrawUnseen();
        return TakeFrame();
    }

    /// <summary>A part of the screen by itself, on a plain ground.</summary>
    internal SKImage TakePanel(SceneObject panel, Color ground)
    {
        Passes.Clear(ground);
        canvases.DrawScreen(panel);
        return TakeFrame();
    }

    /// <summary>Shows a picture for the window wherever the system lists its windows.</summary>
    public void SetIcon(Picture picture)
    {
        using SKBitmap sheet = Sheet.Draw(IconSide, IconSide, canvas =>
        {
            canvas.Scale(IconSide / picture.SheetSize.X, IconSide / picture.SheetSize.Y);
            PictureImages.Paint(canvas, picture, Photos);
        });
        using var plain = new SKBitmap(new SKImageInfo(IconSide, IconSide, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using SKPixmap drawn = sheet.PeekPixels();
        drawn.ReadPixels(plain.Info, plain.GetPixels(), plain.RowBytes);
        Raylib.SetWindowIcon(new Raylib_cs.Image
        {
            Data = (void*)plain.GetPixels(),
            Width = IconSide,
            Height = IconSide,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        });
    }

    static SKImage TakeFrame()
    {
        (int width, int height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        byte* pixels = Rlgl.ReadScreenPixels(width, height);
        var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)pixels);
        Raylib.MemFree(pixels);
        return image;
    }
}
