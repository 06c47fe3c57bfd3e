using Raylib_cs;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>
/// Puts small images side by side on large textures, so that a whole screen is drawn without changing textures.
/// Nothing is taken off again: when the sizes on the screen change, the atlas starts anew.
/// </summary>
sealed unsafe class Atlas
{
    const int PageSize = 2048;
    const int Gap = 2;                  // empty pixels around images, so that neighbours don't shine through
    const int LargestShared = 1024;     // anything larger gets a texture of its own

    readonly List<uint> textures = [];
    Shelves? shelves;
    uint page;

    internal int TextureCount => textures.Count;

    internal AtlasImage Add(SKBitmap image)
    {
        void* pixels = (void*)image.GetPixels();
        var size = new Vector2(image.Width, image.Height);
        if (image.Width > LargestShared || image.Height > LargestShared)
            return new AtlasImage(NewTexture(image.Width, image.Height, pixels), Vector2.Zero, Vector2.One, size);

        if (shelves == null || !shelves.TryPlace(image.Width + Gap, image.Height + Gap, out int x, out int y))
        {
            page = NewPage();
            shelves = new Shelves(PageSize);
            shelves.TryPlace(image.Width + Gap, image.Height + Gap, out x, out y);
        }

        Rlgl.UpdateTexture(page, x, y, image.Width, image.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
        var min = new Vector2(x, y);
        return new AtlasImage(page, min / PageSize, (min + size) / PageSize, size);
    }

    internal void Clear()
    {
        foreach (uint texture in textures)
            Rlgl.UnloadTexture(texture);
        textures.Clear();
        shelves = null;
    }

    uint NewPage()
    {
        fixed (byte* empty = new byte[PageSize * PageSize * 4])
            return NewTexture(PageSize, PageSize, empty);
    }

    uint NewTexture(int width, int height, void* pixels)
    {
        uint texture = Textures.New(width, height, pixels);
        textures.Add(texture);
        return texture;
    }
}
