using Raylib_cs;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Takes pictures of single models, lit as in the game: for icons and for the gallery.</summary>
/// <param name="side">In pixels. Whoever shows a photo scales it down, and its edges grow smooth.</param>
sealed unsafe class ModelPhotos(int side = 1024) : IDisposable
{
    const float Margin = 1.04f;

    static readonly Vector3 CameraAngles = new(45, 45, 0);

    readonly GpuMeshes meshes = new();
    readonly DrawList things = new();
    readonly Lighting lighting = new();
    readonly ShadowMap shadows = new(side, side);
    readonly ShaderPair shaders = new("model");
    readonly PeopleTable people = new();
    readonly Target picture = new(side, hasDepth: true);

    /// <summary>The model on a clear ground, filling a square, turned by <paramref name="yaw"/> degrees.</summary>
    internal SKImage Take(Mesh mesh, float yaw = 0)
    {
        uint interrupted = Rlgl.GetActiveFramebuffer();     // a label in the world may ask in the middle of a frame
        Matrix4x4 turned = Matrix4x4.CreateFromQuaternion(Turns.FromAngles(0, yaw, 0));
        things.Clear();
        things.Things.Add(meshes.Of(mesh), new Instance(turned, Color.White));
        things.Upload();
        people.Upload();
        lighting.People = people.Texture;
        lighting.Frame(mesh.Bounds.Transformed(turned).Scaled(Margin), CameraAngles);

        lighting.Shadows = null;
        Passes.BeginSolid();
        shadows.Draw(things, lighting);
        lighting.Shadows = shadows;
        picture.Begin();
        Passes.Clear(Color.Clear);
        shaders.Draw(things, MeshParts.Solid, lighting);
        Passes.BeginClear();
        shaders.Draw(things, MeshParts.Clear, lighting);
        Rlgl.EnableFramebuffer(interrupted);
        Passes.End();
        meshes.Dispose();       // a model may have been put together for this one photo
        return Develop();
    }

    /// <summary>Puts a model into a frame on a sheet of the canvas.</summary>
    internal void Paint(SKCanvas canvas, Mesh mesh, SKRect frame, float yaw = 0, bool isCropped = false)
    {
        using SKImage photo = Take(mesh, yaw);
        SKRect part = isCropped ? CoveredPart(photo) : SKRect.Create(side, side);
        canvas.DrawImage(photo, part, frame.AspectFit(part.Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    public void Dispose()
    {
        meshes.Dispose();
        things.Dispose();
        shadows.Dispose();
        shaders.Dispose();
        people.Dispose();
        picture.Dispose();
    }

    SKRect CoveredPart(SKImage photo)
    {
        using SKPixmap pixels = photo.PeekPixels();
        (int left, int top, int right, int bottom) = (side, side, 0, 0);
        for (int y = 0; y < side; y++)
        {
            ReadOnlySpan<uint> row = pixels.GetPixelSpan<uint>().Slice(y * side, side);
            if (row.IndexOfAnyExcept(0u) is >= 0 and var first)
                (left, top, right, bottom) = (Math.Min(left, first), Math.Min(top, y), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1), y + 1);
        }

        return left < right ? new SKRect(left, top, right, bottom) : SKRect.Create(side, side);
    }

    // Textures begin at the bottom, images at the top.
    SKImage Develop()
    {
        void* pixels = Rlgl.ReadTexturePixels(picture.Texture, side, side, PixelFormat.UncompressedR8G8B8A8);
        using var upsideDown = SKImage.FromPixelCopy(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels);
        Raylib.MemFree(pixels);
        using var surface = SKSurface.Create(upsideDown.Info);
        surface.Canvas.Scale(1, -1, 0, side / 2f);
        surface.Canvas.DrawImage(upsideDown, 0, 0);
        return surface.Snapshot();
    }
}
