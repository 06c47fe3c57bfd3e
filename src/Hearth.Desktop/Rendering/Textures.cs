using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Pictures on the graphics card.</summary>
static unsafe class Textures
{
    /// <summary>A texture to draw to. What it shows until then is left to chance.</summary>
    internal static uint New(int width, int height) => New(width, height, null);

    /// <summary>A texture with these pixels, read smoothly between them.</summary>
    internal static uint New(int width, int height, void* pixels)
    {
        uint texture = Rlgl.LoadTexture(pixels, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return texture;
    }
}
