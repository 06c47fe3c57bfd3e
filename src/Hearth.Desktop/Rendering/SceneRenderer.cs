using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws the scene as the main camera sees it. It reads what stands there; nothing in the game calls it.</summary>
sealed class SceneRenderer : IDisposable
{
    readonly Lighting lighting = new();
    readonly SceneContents contents = new();
    readonly ShaderPair shaders = new("model");
    ShadowMap shadows = NewShadows(Screen.Quality);
    PictureQuality quality = Screen.Quality;

    internal void Draw(Camera camera)
    {
        KeepQuality();
        lighting.Follow(camera, shadows.Size);
        contents.Gather(lighting);

        Passes.BeginSolid();
        DrawShadows();
        Passes.Clear(camera.Background);
        DrawSolidThings();
        Passes.BeginClear();
        DrawClearThings();
        Passes.End();
    }

    public void Dispose()
    {
        contents.Dispose();
        shadows.Dispose();
        shaders.Dispose();
    }

    void KeepQuality()
    {
        if (quality == Screen.Quality)
            return;
        quality = Screen.Quality;
        shadows.Dispose();
        shadows = NewShadows(quality);
    }

    static ShadowMap NewShadows(PictureQuality quality) => quality switch
    {
        PictureQuality.Plain => new ShadowMap(512, 1024),
        PictureQuality.Good => new ShadowMap(768, 1536),
        _ => new ShadowMap(1024, 2048),
    };

    void DrawShadows()
    {
        lighting.Shadows = null;
        shadows.Draw(contents.Casters, lighting);
        lighting.Shadows = shadows;
        Rlgl.Viewport(0, 0, (int)Screen.WindowSize.X, (int)Screen.WindowSize.Y);
    }

    void DrawSolidThings() => shaders.Draw(contents.Solid, MeshParts.Solid, lighting);

    void DrawClearThings()
    {
        shaders.Draw(contents.Solid, MeshParts.Clear, lighting);
        if (contents.Fading.IsEmpty)
            return;

        // What fades is first drawn as a mere outline in depth, so that its own far side doesn't shine through.
        Rlgl.ColorMask(false, false, false, false);
        shaders.Draw(contents.Fading, MeshParts.All, lighting);
        Rlgl.ColorMask(true, true, true, true);
        shaders.Draw(contents.Fading, MeshParts.All, lighting);
    }
}
