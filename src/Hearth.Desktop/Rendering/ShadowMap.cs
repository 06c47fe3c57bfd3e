using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>How far the sun's light gets: a picture of the scene from the sun that holds nothing but distances.</summary>
sealed class ShadowMap : IDisposable
{
    const float FlattestCaster = 0.08f;  // metres: a mat would only shade itself

    const float ClearestCaster = 0.5f;   // opacity at which something that fades loses its shadow

    readonly ShaderPair shaders = new("shadow");
    readonly uint frame = Rlgl.LoadFramebuffer();

    internal ShadowMap(int width, int height, bool isCompared = true)
    {
        Size = new Vector2(width, height);
        Texture = Rlgl.LoadTextureDepth(width, height, false);
        if (isCompared)
            Gl.CompareOnReading(Texture);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    internal Vector2 Size { get; }

    internal uint Texture { get; }

    internal static bool Takes(ModelView model, in Bounds bounds) =>
        model.CastsShadow && model.Tint.A > ClearestCaster && bounds.Size.Y > FlattestCaster;

    internal void Draw(DrawList casters, Lighting lighting)
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, (int)Size.X, (int)Size.Y);
        Rlgl.ClearScreenBuffers();
        shaders.Draw(casters, MeshParts.Solid, lighting);
        Rlgl.DisableFramebuffer();
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);           // the texture goes with it
        shaders.Dispose();
    }
}
