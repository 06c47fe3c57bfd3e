using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Pictures as drawn for the sizes at which they are seen. Each is drawn once.</summary>
sealed class PictureImages(Atlas atlas, ModelPhotos photos)
{
    const float LargestSide = 2048;      // pixels: only skies and rays are shown larger, and they are soft anyway

    // Takes the colours away and brings light and dark nearer to a middle grey.
    static readonly SKPaint Grey = new()
    {
        ColorFilter = SKColorFilter.CreateColorMatrix(
        [
            0.17f, 0.42f, 0.08f, 0, 0.24f,
            0.17f, 0.42f, 0.08f, 0, 0.24f,
            0.17f, 0.42f, 0.08f, 0, 0.27f,
            0, 0, 0, 1, 0,
        ]),
    };

    // Weakly: the photo of a thing in the scene would keep that whole scene alive.
    readonly ConditionalWeakTable<Picture, Dictionary<float, AtlasImage>> drawn = [];
    AtlasImage? white;

    /// <summary>A plain white spot, for rectangles without a picture.</summary>
    internal AtlasImage White => white ??= DrawWhite();

    /// <param name="scale">Pixels for each unit of the picture.</param>
    internal AtlasImage Get(Picture picture, float scale)
    {
        scale = MathF.Min(scale, LargestSide / MathF.Max(picture.SheetSize.X, picture.SheetSize.Y));
        Dictionary<float, AtlasImage> sizes = drawn.GetValue(picture, static _ => []);
        if (!sizes.TryGetValue(scale, out AtlasImage image))
        {
            using SKBitmap sheet = Draw(picture, scale);
            sizes[scale] = image = atlas.Add(sheet);
        }

        return image;
    }

    internal void Clear()
    {
        drawn.Clear();
        white = null;
    }

    /// <summary>Draws a picture at its own size, with what reaches beyond it, from the top left corner on.</summary>
    internal static void Paint(SKCanvas canvas, Picture picture, ModelPhotos photos)
    {
        canvas.Translate(picture.Bleed.Left, picture.Bleed.Top);
        if (picture.IsGrey)
            canvas.SaveLayer(Grey);
        if (picture.Model == null)
            picture.Draw(new SkiaPen(canvas));
        else if (picture.Model() is { } mesh)
            photos.Paint(canvas, mesh, SKRect.Create(picture.Width, picture.Height), picture.ModelYaw, picture.IsCropped);
        if (picture.IsGrey)
            canvas.Restore();
    }

    AtlasImage DrawWhite()
    {
        using SKBitmap sheet = Sheet.Draw(4, 4, static canvas => canvas.Clear(SKColors.White));
        AtlasImage spot = atlas.Add(sheet);
        return spot with { Min = spot.At(0.5f, 0.5f), Max = spot.At(0.5f, 0.5f) };
    }

    SKBitmap Draw(Picture picture, float scale)
    {
        int width = (int)MathF.Ceiling(picture.SheetSize.X * scale), height = (int)MathF.Ceiling(picture.SheetSize.Y * scale);
        return Sheet.Draw(width, height, canvas =>
        {
            canvas.Scale(width / picture.SheetSize.X, height / picture.SheetSize.Y);
            Paint(canvas, picture, photos);
        });
    }
}
