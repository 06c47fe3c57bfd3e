using System.Numerics;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Pictures as drawn for the sizes at which they are seen. Each is drawn once.</summary>
sealed class PictureImages(Atlas atlas)
{
    readonly Dictionary<(Picture? Picture, float Scale), AtlasImage> drawn = [];

    /// <summary>A plain white spot, for rectangles without a picture.</summary>
    internal AtlasImage White
    {
        get
        {
            if (!drawn.TryGetValue((null, 0), out AtlasImage white))
            {
                using SKBitmap sheet = Sheet.Draw(4, 4, static canvas => canvas.Clear(SKColors.White));
                white = atlas.Add(sheet);
                white = white with { Min = white.At(0.5f, 0.5f), Max = white.At(0.5f, 0.5f) };
                drawn[(null, 0)] = white;
            }

            return white;
        }
    }

    /// <param name="scale">Pixels for each unit of the picture.</param>
    internal AtlasImage Get(Picture picture, float scale)
    {
        if (!drawn.TryGetValue((picture, scale), out AtlasImage image))
        {
            using SKBitmap sheet = Draw(picture, scale);
            drawn[(picture, scale)] = image = atlas.Add(sheet);
        }

        return image;
    }

    internal void Clear() => drawn.Clear();

    static SKBitmap Draw(Picture picture, float scale)
    {
        (Padding bleed, Vector2 sheet) = (picture.Bleed, picture.SheetSize);
        int width = (int)MathF.Ceiling(sheet.X * scale), height = (int)MathF.Ceiling(sheet.Y * scale);
        return Sheet.Draw(width, height, canvas =>
        {
            canvas.Scale(width / sheet.X, height / sheet.Y);
            canvas.Translate(bleed.Left, bleed.Top);
            picture.Draw(new SkiaPen(canvas));
        });
    }
}
