using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A picture as large as the window with several samples for each pixel, so that edges come out smooth.</summary>
sealed class SmoothFrame : IDisposable
{
    const uint ReadOnly = 0x8CA8;
    const uint DrawOnly = 0x8CA9;

    uint frame;
    uint colors;
    uint depths;
    (int Width, int Height, int Samples) made;

    /// <summary>From now on everything is drawn here.</summary>
    internal void Begin(int samples)
    {
        (int width, int height) = ((int)Screen.WindowSize.X, (int)Screen.WindowSize.Y);
        if (made != (width, height, samples))
            Make(width, height, samples);
        Rlgl.EnableFramebuffer(frame);
    }

    /// <summary>Puts the picture on the screen.</summary>
    internal void End()
    {
        Rlgl.BindFramebuffer(ReadOnly, frame);
        Rlgl.BindFramebuffer(DrawOnly, 0);
        Gl.CopyColors(made.Width, made.Height);
        Rlgl.DisableFramebuffer();
    }

    public void Dispose()
    {
        if (made == default)
            return;
        Rlgl.UnloadFramebuffer(frame);
        Gl.UnloadSamples(colors);
    }

    void Make(int width, int height, int samples)
    {
        Dispose();
        made = (width, height, samples);
        frame = Rlgl.LoadFramebuffer();
        colors = Gl.LoadSamples(width, height, samples, Gl.Rgba8);
        depths = Gl.LoadSamples(width, height, samples, Gl.Depth24);
        Rlgl.FramebufferAttach(frame, colors, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Renderbuffer, 0);
        Rlgl.FramebufferAttach(frame, depths, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
    }
}
