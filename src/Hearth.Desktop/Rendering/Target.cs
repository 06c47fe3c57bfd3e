using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A texture that can be drawn to.</summary>
sealed unsafe class Target : IDisposable
{
    readonly uint frame = Rlgl.LoadFramebuffer();
    readonly int side;

    internal Target(int side, bool hasDepth = false)
    {
        this.side = side;
        Texture = NewTexture(side, side);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (!hasDepth)
            return;
        uint depth = Rlgl.LoadTextureDepth(side, side, true);
        Rlgl.FramebufferAttach(frame, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
    }

    internal uint Texture { get; }

    internal void Begin()
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, side, side);
    }

    /// <summary>An empty picture on the graphics card, read smoothly between its pixels.</summary>
    internal static uint NewTexture(int width, int height)
    {
        uint texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return texture;
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);
        Rlgl.UnloadTexture(Texture);
    }
}
