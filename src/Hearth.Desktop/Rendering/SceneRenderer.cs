using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws the scene as the main camera sees it. It reads what stands there; nothing in the game calls it.</summary>
sealed class SceneRenderer : IDisposable
{
    readonly Lighting lighting = new();
    readonly SceneContents contents = new();
    readonly FloorShade floorShade = new();
    readonly LampMap lamps = new();
    readonly SmoothFrame frame = new();
    readonly Foreground foreground = new();
    Effort effort = Effort.For(Screen.Quality);
    ShadowMap shadows;
    ShaderPair dayShaders;
    ShaderPair? lampShaders;

    internal SceneRenderer() => (shadows, dayShaders) = Prepare(effort);

    internal void Draw(Camera camera, CanvasPainter canvases)
    {
        Gather(camera);
        Passes.BeginSolid();
        floorShade.Follow(lighting.Seen.Center, contents.Still);
        lighting.Floor = floorShade;
        ShaderPair shaders = Lamp.Live.Members.IsEmpty ? dayShaders : LightLamps();
        DrawShadows();
        frame.Begin(effort.Samples);
        Passes.Clear(camera.Background);
        Passes.Mirror(camera.IsMirrored);
        shaders.Draw(contents.Solid, MeshParts.Solid, lighting);
        foreground.ShineThrough(contents.InSight, lighting);
        shaders.Draw(contents.InSight, MeshParts.Solid, lighting);
        Passes.BeginClear();
        DrawClearThings(shaders);
        foreground.KeepLabelsOff(contents.InSight, lighting);
        Passes.End();
        frame.Smoothen();
        canvases.DrawWorld(lighting.Seen.Matrix);
        frame.End();
    }

    /// <summary>Merges what stands still, and waits until all that can be seen has its coarse shadow.</summary>
    internal void WarmUp(Camera camera)
    {
        Gather(camera);
        ShadowMesh.AwaitAll();
    }

    public void Dispose()
    {
        contents.Dispose();
        floorShade.Dispose();
        frame.Dispose();
        foreground.Dispose();
        shadows.Dispose();
        lamps.Dispose();
        dayShaders.Dispose();
        lampShaders?.Dispose();
    }

    void Gather(Camera camera)
    {
        KeepQuality();
        lighting.Follow(camera, shadows.Size);
        contents.Gather(lighting);
    }

    void KeepQuality()
    {
        Effort wanted = Effort.For(Screen.Quality);
        if (effort == wanted)
            return;
        effort = wanted;
        shadows.Dispose();
        dayShaders.Dispose();
        lampShaders?.Dispose();
        lampShaders = null;
        (shadows, dayShaders) = Prepare(effort);
    }

    static (ShadowMap Shadows, ShaderPair Shaders) Prepare(Effort effort) => (
        new ShadowMap((int)effort.ShadowTexels.X, (int)effort.ShadowTexels.Y),
        new ShaderPair("model", SwitchesFor(effort)));

    static string[] SwitchesFor(Effort effort) => effort.HasFineShadows ? ["FINE_SHADOWS"] : [];

    /// <summary>Lamps have shaders of their own, so that a scene without any pays nothing for them.</summary>
    ShaderPair LightLamps()
    {
        lamps.Follow();
        lighting.Lamps = lamps;
        return lampShaders ??= new ShaderPair("model", [.. SwitchesFor(effort), "LAMPS"]);
    }

    void DrawShadows()
    {
        lighting.Shadows = null;
        shadows.Draw(contents.Casters, lighting);
        lighting.Shadows = shadows;
    }

    void DrawClearThings(ShaderPair shaders)
    {
        shaders.Draw(contents.Solid, MeshParts.Clear, lighting);
        shaders.Draw(contents.InSight, MeshParts.Clear, lighting);
        if (contents.Fading.IsEmpty)
            return;

        // What fades is first drawn as a mere outline in depth, so that its own far side doesn't shine through.
        Rlgl.EnableDepthMask();
        Rlgl.ColorMask(false, false, false, false);
        shaders.Draw(contents.Fading, MeshParts.All, lighting);
        Rlgl.ColorMask(true, true, true, true);
        shaders.Draw(contents.Fading, MeshParts.All, lighting);
    }
}
