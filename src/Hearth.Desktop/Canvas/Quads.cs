using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Passes four-cornered pieces of textures to the graphics card, as many at a time as it takes. Places are window
/// pixels from the top left. Between two flushes the card is left alone, so that a photo may be taken in the middle.
/// </summary>
sealed class Quads
{
    // Flushed before Raylib's own limits (8192 pieces, 256 changes of texture): it would draw them without clipping.
    const int MostPieces = 8000;
    const int MostTextures = 200;

    uint texture;
    int pieces;
    int textures;
    Rect? clip;
    bool testsDepth;

    internal void Begin()
    {
        (clip, testsDepth) = (null, false);
        Vector2 window = Screen.WindowSize;
        Matrix4x4 toPicture = Matrix4x4.CreateScale(2 / window.X, -2 / window.Y, 1) * Matrix4x4.CreateTranslation(-1, 1, 0);
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetMatrixProjection(Matrix4x4.Transpose(toPicture));
        Rlgl.SetMatrixModelView(Matrix4x4.Identity);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        Rlgl.DisableDepthMask();
    }

    /// <summary>Says what holds for the pieces that follow.</summary>
    internal void Set(Rect? clipping, bool hasDepth)
    {
        if (clip == clipping && testsDepth == hasDepth)
            return;
        Flush();
        (clip, testsDepth) = (clipping, hasDepth);
    }

    /// <summary>Adds a piece by its corners, each with its place in the texture, in the order around it.</summary>
    internal void Add(uint from, Color color, in Corner a, in Corner b, in Corner c, in Corner d)
    {
        if (pieces >= MostPieces || textures >= MostTextures)
            Flush();
        if (texture != from)
            Take(from);
        pieces++;

        float strength = color.A * 255;
        Rlgl.Color4ub(Part(color.R * strength), Part(color.G * strength), Part(color.B * strength), Part(strength));
        Put(a);
        Put(b);
        Put(c);
        Put(d);
    }

    /// <summary>Adds an upright part of an image.</summary>
    internal void Add(in AtlasImage image, Color color, Vector3 topLeft, Vector3 topRight, Vector3 bottomLeft, Vector3 bottomRight, Rect part)
    {
        (Vector2 min, Vector2 max) = (image.At(part.X, part.Y), image.At(part.Max.X, part.Max.Y));
        Add(
            image.Texture,
            color,
            new Corner(topLeft, min),
            new Corner(bottomLeft, new Vector2(min.X, max.Y)),
            new Corner(bottomRight, max),
            new Corner(topRight, new Vector2(max.X, min.Y)));
    }

    internal void End()
    {
        Flush();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthMask();
    }

    void Take(uint other)
    {
        if (texture != 0)
            Rlgl.End();
        texture = other;
        textures++;
        DrawCalls.Count++;
        Rlgl.SetTexture(other);
        Rlgl.Begin(DrawMode.Quads);
    }

    void Flush()
    {
        if (texture == 0)
            return;
        Rlgl.End();
        if (testsDepth)
            Rlgl.EnableDepthTest();
        if (clip is { } area)
            Clip(area);
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableScissorTest();
        Rlgl.DisableDepthTest();
        Rlgl.SetTexture(0);
        (texture, textures, pieces) = (0, 0, 0);
    }

    static void Clip(Rect area)
    {
        int left = (int)MathF.Round(area.X), top = (int)MathF.Round(area.Y);
        int right = (int)MathF.Round(area.Max.X), bottom = (int)MathF.Round(area.Max.Y);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, (int)Screen.WindowSize.Y - bottom, Math.Max(0, right - left), Math.Max(0, bottom - top));
    }

    static void Put(in Corner corner)
    {
        Rlgl.TexCoord2f(corner.Texture.X, corner.Texture.Y);
        Rlgl.Vertex3f(corner.Pixel.X, corner.Pixel.Y, corner.Pixel.Z);
    }

    static byte Part(float value) => (byte)Math.Clamp(value + 0.5f, 0, 255);

    internal readonly record struct Corner(Vector3 Pixel, Vector2 Texture);
}
