using System.Numerics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws the scene as the main camera sees it. It reads what stands there; nothing in the game calls it.</summary>
sealed class SceneRenderer : IDisposable
{
    const int OurFrontFaces = 0;         // the library's number for culling: our triangles run clockwise
    const int UsualFrontFaces = 1;

    static readonly Vector3 SunAngles = new(50, -30, 0);

    readonly ShaderProgram shader = new("model");
    readonly ShadowMap shadows = new(1024, 2048);
    readonly GpuMeshes meshes = new();
    readonly ModelBatches seen = new();
    readonly ModelBatches casting = new();

    internal void Draw(Camera camera)
    {
        View view = Views.Of(camera);
        Vector3 sunForward = Vector3.Transform(Vector3.UnitZ, Turns.FromAngles(SunAngles));
        View sun = Views.Of(sunForward, view, shadows.Size);

        Gather(view, sun);
        Rlgl.EnableDepthTest();
        Rlgl.SetCullFace(OurFrontFaces);
        Rlgl.DisableColorBlend();
        shadows.Draw(sun, () => casting.Draw(MeshParts.Solid));
        DrawModels(view, sun);
        Rlgl.EnableColorBlend();
        Rlgl.SetCullFace(UsualFrontFaces);
        Rlgl.DisableDepthTest();
        Rlgl.DisableShader();
    }

    void Gather(in View view, in View sun)
    {
        seen.Clear();
        casting.Clear();
        foreach (ModelView model in ModelView.Live.Members)
        {
            if (model.Mesh is not { } mesh || model.Tint.A <= 0)
                continue;
            Matrix4x4 place = model.Object.WorldMatrix;
            Bounds bounds = mesh.Bounds.Transformed(place);
            var instance = new Instance(place, model.Tint, model.Glow);
            if (view.Sees(bounds))
                seen.Add(meshes.Of(mesh), instance);
            if (model.CastsShadow && sun.Sees(bounds))
                casting.Add(meshes.Of(mesh), instance);
        }

        seen.Upload();
        casting.Upload();
    }

    void DrawModels(in View view, in View sun)
    {
        Rlgl.Viewport(0, 0, (int)Screen.WindowSize.X, (int)Screen.WindowSize.Y);
        shader.Use();
        shader.Set("view", view.Matrix);
        shader.Set("sunView", sun.Matrix);
        shader.Set("toSun", -sun.Forward);
        shader.Set("toEye", -view.Forward);
        shader.Set("sunLight", new Vector3(1, 0.93f, 0.80f) * 1.15f);
        shader.Set("skyLight", new Vector3(0.62f, 0.74f, 0.95f) * 0.62f);
        shader.Set("groundLight", new Vector3(0.72f, 0.55f, 0.45f) * 0.62f);
        shader.Set("shadowTexel", Vector2.One / shadows.Size);
        shader.SetTexture("shadows", 0, shadows.Texture);
        seen.Draw(MeshParts.Solid);
    }

    public void Dispose()
    {
        seen.Dispose();
        casting.Dispose();
        meshes.Dispose();
        shadows.Dispose();
        shader.Dispose();
    }
}
