using System.Numerics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// The picture while it is being drawn. Its edges come out smooth: a graphics card keeps several samples of each
/// pixel; where the processor draws, a filter finds the edges afterwards, which costs half as much.
/// </summary>
sealed unsafe class SmoothFrame : IDisposable
{
    const uint Source = 0x8CA8;          // of a copy, as OpenGL calls it
    const uint Destination = 0x8CA9;

    readonly ShaderProgram filter = new(["sheet.vert"], "smooth.frag");
    readonly uint sheet = Rlgl.LoadVertexArray();
    uint frame;
    uint filteredFrame;
    uint colors;
    uint filteredColors;
    uint depths;
    (int Width, int Height, int Samples) made;

    bool IsFiltered => made.Samples == 0;

    /// <summary>From now on everything is drawn here.</summary>
    internal void Begin(int samples)
    {
        (int width, int height) = ((int)Screen.WindowSize.X, (int)Screen.WindowSize.Y);
        if (made != (width, height, samples))
            Make(width, height, samples);
        Rlgl.EnableFramebuffer(frame);
    }

    /// <summary>The solid world is complete. Texts that follow need no smoothing.</summary>
    internal void Smoothen()
    {
        if (!IsFiltered)
            return;
        Rlgl.EnableFramebuffer(filteredFrame);
        Rlgl.DisableColorBlend();
        filter.Use();
        filter.SetTexture("picture", 0, colors);
        filter.Set("texel", new Vector2(1f / made.Width, 1f / made.Height));
        Rlgl.EnableVertexArray(sheet);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
        Rlgl.EnableColorBlend();
        Rlgl.DisableShader();
    }

    /// <summary>Puts the picture on the screen.</summary>
    internal void End()
    {
        Rlgl.BindFramebuffer(Source, IsFiltered ? filteredFrame : frame);
        Rlgl.BindFramebuffer(Destination, 0);
        Gl.CopyColors(made.Width, made.Height);
        Rlgl.DisableFramebuffer();
    }

    public void Dispose()
    {
        filter.Dispose();
        Rlgl.UnloadVertexArray(sheet);
        Unmake();
    }

    void Make(int width, int height, int samples)
    {
        Unmake();
        made = (width, height, samples);
        depths = Gl.LoadSamples(width, height, samples, Gl.Depth24);
        if (IsFiltered)
        {
            frame = NewFrame(colors = NewTexture(width, height), FramebufferAttachTextureType.Texture2D);
            filteredFrame = NewFrame(filteredColors = NewTexture(width, height), FramebufferAttachTextureType.Texture2D);
        }
        else
        {
            frame = NewFrame(colors = Gl.LoadSamples(width, height, samples, Gl.Rgba8), FramebufferAttachTextureType.Renderbuffer);
        }
    }

    void Unmake()
    {
        if (made == default)
            return;
        Rlgl.UnloadFramebuffer(frame);           // the depths go with it
        if (IsFiltered)
        {
            Rlgl.UnloadFramebuffer(filteredFrame);
            Rlgl.UnloadTexture(colors);
            Rlgl.UnloadTexture(filteredColors);
        }
        else
        {
            Gl.UnloadSamples(colors);
        }
    }

    uint NewFrame(uint picture, FramebufferAttachTextureType kind)
    {
        uint added = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(added, picture, FramebufferAttachType.ColorChannel0, kind, 0);
        Rlgl.FramebufferAttach(added, depths, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        return added;
    }

    static uint NewTexture(int width, int height)
    {
        uint texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return texture;
    }
}
