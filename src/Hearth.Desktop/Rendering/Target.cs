/*
 * Pairs a framebuffer with a square colour texture: after Begin, draws land in that texture, until
 * Dispose frees both.
 */
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A texture that can be drawn to.</summary>
sealed class Target : IDisposable
{
    readonly uint frame = Rlgl.LoadFramebuffer();
    readonly int side;

    internal Target(int side, bool hasDepth = false)
    {
        this.side = side;
        Texture = Textures.New(side, side);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (!hasDepth)
            return;
        // A renderbuffer serves depth tests but cannot be sampled; the attachment type below must
        // match.
        uint depth = Rlgl.LoadTextureDepth(side, side, true);
        Rlgl.FramebufferAttach(frame, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
    }

    internal uint Texture { get; }

    /// <summary>
    /// Leaves the framebuffer bound, so the caller must bind the next target and set its viewport.
    /// </summary>
    internal void Begin()
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, side, side);
    }

    public void Dispose()
    {
        // Also deletes the attached depth buffer, whose id is not kept, but not the colour
        // texture.
        Rlgl.UnloadFramebuffer(frame);
        Rlgl.UnloadTexture(Texture);
    }
}
