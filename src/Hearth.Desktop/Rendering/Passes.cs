using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Switches the graphics card between drawing solid things and things that let light through, and back to flat
/// pictures. All colours are written multiplied with their opacity.
/// </summary>
static class Passes
{
    const int OurBackFaces = 0;          // for the library these are the front ones: our triangles run clockwise

    internal static void BeginSolid()
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(OurBackFaces);
        Rlgl.DisableColorBlend();
    }

    /// <summary>In a mirrored picture all triangles run the other way round.</summary>
    internal static void Mirror(bool isMirrored) => Rlgl.SetCullFace(isMirrored ? 1 - OurBackFaces : OurBackFaces);

    internal static void BeginClear()
    {
        Rlgl.DisableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
    }

    /// <summary>Leaves everything as flat pictures need it, since a photo may be asked for while they are being drawn.</summary>
    internal static void End()
    {
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
        FitViewport();
    }

    /// <summary>To the window, or to the picture of the world while that is being drawn: it may have fewer pixels.</summary>
    internal static void FitViewport()
    {
        (int width, int height) = Rlgl.GetActiveFramebuffer() == 0 ? ((int)Screen.WindowSize.X, (int)Screen.WindowSize.Y) : Screen.Resolution;
        Rlgl.Viewport(0, 0, width, height);
    }

    internal static void Clear(Color color)
    {
        uint bytes = color.ToBytes();
        Rlgl.ClearColor((byte)bytes, (byte)(bytes >> 8), (byte)(bytes >> 16), (byte)(bytes >> 24));
        Rlgl.ClearScreenBuffers();
    }
}
