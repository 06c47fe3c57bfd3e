using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// The picture while it is being drawn. Its edges come out smooth: a graphics card keeps several samples of each
/// pixel; where the processor draws, a filter finds the edges afterwards, which costs half as much.
/// </summary>
sealed class SmoothFrame : IDisposable
{
    const uint Source = 0x8CA8;          // of a copy, as OpenGL calls it
    const uint Destination = 0x8CA9;

    readonly ShaderProgram filter = new(["sheet.vert"], "smooth.frag");
    readonly uint sheet = Rlgl.LoadVertexArray();
    uint frame;
    uint colors;
    uint depths;
    uint smoothFrame;
    uint smoothColors;
    (int Width, int Height, int Samples) made;

    bool IsFiltered => made.Samples == 0;

    /// <summary>From now on everything is drawn here.</summary>
    internal void Begin(int samples)
    {
        (int width, int height) = Screen.Resolution;
        if (made != (width, height, samples))
            Make(width, height, samples);
        Rlgl.EnableFramebuffer(frame);
        Passes.FitViewport();
    }

    /// <summary>The solid world is complete. Texts that follow need no smoothing.</summary>
    internal void Smoothen()
    {
        if (!IsFiltered)
            return;
        Rlgl.EnableFramebuffer(smoothFrame);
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

    /// <summary>Puts the picture on the screen, stretched over all of it.</summary>
    internal void End()
    {
        // Samples can be mixed only where colours are kept in the same way, which the window may not do.
        if (!IsFiltered)
            Copy(frame, smoothFrame, (made.Width, made.Height));
        Copy(smoothFrame, 0, ((int)Screen.WindowSize.X, (int)Screen.WindowSize.Y));
        Rlgl.DisableFramebuffer();
        Passes.FitViewport();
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
        depths = Gl.LoadSamples(width, height, samples, Gl.Depth24Stencil8);
        colors = IsFiltered ? Textures.New(width, height) : Gl.LoadSamples(width, height, samples, Gl.Rgba8);
        frame = NewFrame(colors, IsFiltered ? FramebufferAttachTextureType.Texture2D : FramebufferAttachTextureType.Renderbuffer, depths);
        smoothColors = Textures.New(width, height);
        smoothFrame = NewFrame(smoothColors, FramebufferAttachTextureType.Texture2D, IsFiltered ? depths : 0);
    }

    void Unmake()
    {
        if (made == default)
            return;
        Rlgl.UnloadFramebuffer(frame);           // the depths go with it
        Rlgl.UnloadFramebuffer(smoothFrame);
        Rlgl.UnloadTexture(smoothColors);
        if (IsFiltered)
            Rlgl.UnloadTexture(colors);
        else
            Gl.UnloadSamples(colors);
    }

    void Copy(uint from, uint to, (int Width, int Height) size)
    {
        Rlgl.BindFramebuffer(Source, from);
        Rlgl.BindFramebuffer(Destination, to);
        Gl.CopyColors((made.Width, made.Height), size);
    }

    static uint NewFrame(uint picture, FramebufferAttachTextureType kind, uint depths)
    {
        uint added = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(added, picture, FramebufferAttachType.ColorChannel0, kind, 0);
        if (depths == 0)
            return added;
        Rlgl.FramebufferAttach(added, depths, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        Rlgl.FramebufferAttach(added, depths, FramebufferAttachType.Stencil, FramebufferAttachTextureType.Renderbuffer, 0);
        return added;
    }
}
