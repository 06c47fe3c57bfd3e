using System.Runtime.InteropServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>The few functions of OpenGL that the window library has loaded for itself but offers no call for.</summary>
static unsafe class Gl
{
    const uint RenderBuffer = 0x8D41;
    const uint Renderer = 0x1F01;
    const uint MaxSamples = 0x8D57;
    const int ColorBits = 0x4000;
    const int Nearest = 0x2600;
    const int Linear = 0x2601;

    const uint HighestNumberAsked = 200_000;

    const uint StencilTest = 0x0B90;
    const uint NotEqual = 0x0205;
    const uint Keep = 0x1E00;
    const uint Replace = 0x1E01;
    const int StencilBits = 0x400;

    const uint NotFarther = 0x0203;
    const uint Farther = 0x0204;

    const uint Texture2D = 0x0DE1;
    const uint CompareMode = 0x884C;
    const int CompareWithTexture = 0x884E;

    internal const uint Rgba8 = 0x8058;
    internal const uint Depth24Stencil8 = 0x88F0;

    static readonly nint Library = NativeLibrary.Load(Raylib.NativeLibName, typeof(Raylib).Assembly, null);
    static readonly delegate* unmanaged<int, uint*, void> GenRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
    static readonly delegate* unmanaged<int, uint*, void> DeleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
    static readonly delegate* unmanaged<uint, uint, void> BindRenderbuffer = (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
    static readonly delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorageMultisample =
        (delegate* unmanaged<uint, int, uint, int, int, void>)Find("glRenderbufferStorageMultisample");
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> BlitFramebuffer =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)Find("glBlitFramebuffer");
    static readonly delegate* unmanaged<uint, uint, int, void> TexParameteri = (delegate* unmanaged<uint, uint, int, void>)Find("glTexParameteri");
    static readonly delegate* unmanaged<uint, void> DepthFunc = (delegate* unmanaged<uint, void>)Find("glDepthFunc");
    static readonly delegate* unmanaged<uint, void> Enable = (delegate* unmanaged<uint, void>)Find("glEnable");
    static readonly delegate* unmanaged<uint, void> Disable = (delegate* unmanaged<uint, void>)Find("glDisable");
    static readonly delegate* unmanaged<uint, void> Clear = (delegate* unmanaged<uint, void>)Find("glClear");
    static readonly delegate* unmanaged<uint, int, uint, void> StencilFunc = (delegate* unmanaged<uint, int, uint, void>)Find("glStencilFunc");
    static readonly delegate* unmanaged<uint, uint, uint, void> StencilOp = (delegate* unmanaged<uint, uint, uint, void>)Find("glStencilOp");
    static readonly delegate* unmanaged<uint, int*, void> GetIntegerv = (delegate* unmanaged<uint, int*, void>)Find("glGetIntegerv");
    static readonly delegate* unmanaged<uint, byte> IsBuffer = (delegate* unmanaged<uint, byte>)Find("glIsBuffer");
    static readonly delegate* unmanaged<uint, byte> IsTexture = (delegate* unmanaged<uint, byte>)Find("glIsTexture");
    static readonly delegate* unmanaged<uint, byte*> GetString = (delegate* unmanaged<uint, byte*>)Find("glGetString");

    /// <summary>What the graphics card calls itself.</summary>
    internal static string RendererName => Marshal.PtrToStringUTF8((nint)GetString(Renderer)) ?? "";

    /// <summary>How many samples of each pixel the graphics card can keep.</summary>
    internal static int MostSamples
    {
        get
        {
            int samples;
            GetIntegerv(MaxSamples, &samples);
            return samples;
        }
    }

    /// <summary>Asks the graphics card itself, number by number: what we forgot to free is among them.</summary>
    internal static (int Buffers, int Textures) CountObjects()
    {
        (int buffers, int textures) = (0, 0);
        for (uint number = 1; number <= HighestNumberAsked; number++)
            (buffers, textures) = (buffers + IsBuffer(number), textures + IsTexture(number));
        return (buffers, textures);
    }

    /// <summary>A place to draw to that keeps several samples of each pixel.</summary>
    internal static uint LoadSamples(int width, int height, int samples, uint format)
    {
        uint buffer;
        GenRenderbuffers(1, &buffer);
        BindRenderbuffer(RenderBuffer, buffer);
        RenderbufferStorageMultisample(RenderBuffer, samples, format, width, height);
        BindRenderbuffer(RenderBuffer, 0);
        return buffer;
    }

    internal static void UnloadSamples(uint buffer) => DeleteRenderbuffers(1, &buffer);

    /// <summary>Copies the colours of the framebuffer that is read to the one that is drawn, mixing the samples of each pixel.</summary>
    internal static void CopyColors((int Width, int Height) from, (int Width, int Height) to) =>
        BlitFramebuffer(0, 0, from.Width, from.Height, 0, 0, to.Width, to.Height, ColorBits, from == to ? Nearest : Linear);

    /// <summary>Reading the depth texture then tells how far a given depth lies before it, smoothly between its texels.</summary>
    internal static void CompareOnReading(uint depthTexture)
    {
        Rlgl.TextureParameters(depthTexture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(depthTexture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.EnableTexture(depthTexture);
        TexParameteri(Texture2D, CompareMode, CompareWithTexture);
        Rlgl.DisableTexture();
    }

    /// <summary>Turns the depth test round, or back: only what lies behind something is drawn.</summary>
    internal static void DrawOnlyHidden(bool isOn) => DepthFunc(isOn ? Farther : NotFarther);

    /// <summary>From now on each pixel is drawn once at most, so that shapes that overlap become one; or back.</summary>
    internal static void DrawOnce(bool isOn)
    {
        if (!isOn)
        {
            Disable(StencilTest);
            return;
        }

        Enable(StencilTest);
        Clear(StencilBits);
        StencilFunc(NotEqual, 1, uint.MaxValue);
        StencilOp(Keep, Keep, Replace);
    }

    // The library exports a variable for each function, which holds its address once a window is open.
    static nint Find(string name) => *(nint*)NativeLibrary.GetExport(Library, "glad_" + name);
}
