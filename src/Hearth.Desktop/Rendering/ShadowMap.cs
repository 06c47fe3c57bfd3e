using System.Numerics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>How far the sun's light gets: a picture of the scene from the sun that holds nothing but distances.</summary>
sealed class ShadowMap : IDisposable
{
    readonly ShaderProgram shader = new("shadow");
    readonly uint frame = Rlgl.LoadFramebuffer();

    internal ShadowMap(int width, int height)
    {
        Size = new Vector2(width, height);
        Texture = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    internal Vector2 Size { get; }

    internal uint Texture { get; }

    internal void Draw(in View sun, Action drawCasters)
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, (int)Size.X, (int)Size.Y);
        Rlgl.ClearScreenBuffers();
        shader.Use();
        shader.Set("sunView", sun.Matrix);
        drawCasters();
        Rlgl.DisableFramebuffer();
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);
        Rlgl.UnloadTexture(Texture);
        shader.Dispose();
    }
}
