using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Takes small pictures of all that can be seen in a game: enough to notice when something looks wrong, and quick to take.</summary>
public sealed class Miniatures : IDisposable
{
    const int PhotoSide = 128;           // pixels

    readonly GameWindow window = new("Miniatures", (720, 1280), isHidden: true);
    readonly ModelPhotos photos = new(PhotoSide);

    public SKBitmap OfModel(string path, SKSizeI size) =>
        Draw(size, (canvas, frame) => photos.Paint(canvas, Assets.Get<Mesh>(path)!, frame, Gallery.FrontToUs));

    public SKBitmap OfPicture(string path, SKSizeI size) =>
        Draw(size, (canvas, frame) => Gallery.PaintPicture(canvas, Assets.Get<Picture>(path)!, frame, photos));

    /// <summary>A part of the screen by itself.</summary>
    public SKBitmap OfPanel(SceneObject panel, SKSizeI size) => Shrink(window.TakePanel(panel, Gallery.Card), size);

    /// <summary>All that the player sees now.</summary>
    public SKBitmap OfScreen(SKSizeI size) => Shrink(window.TakeScreen(), size);

    public void Dispose()
    {
        photos.Dispose();
        window.Dispose();
    }

    static SKBitmap Shrink(SKImage photo, SKSizeI size)
    {
        using (photo)
            return Draw(size, (canvas, frame) => canvas.DrawImage(photo, frame, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }

    static SKBitmap Draw(SKSizeI size, Action<SKCanvas, SKRect> paint) => Sheet.Draw(size.Width, size.Height, canvas =>
    {
        canvas.Clear(Gallery.Card.ToSkia());
        paint(canvas, SKRect.Create(size.Width, size.Height));
    });
}
