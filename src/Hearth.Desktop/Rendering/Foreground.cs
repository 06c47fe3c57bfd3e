using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Keeps people in sight whom the player must not lose. Their silhouette shows on solid things that hide them, and they
/// stand before every label of the world: labels are drawn at one depth, nearer than anything solid, and their outline
/// is written nearer still.
/// </summary>
sealed class Foreground : IDisposable
{
    /// <summary>Of the picture's depth, which runs from -1 at the eye to 1.</summary>
    internal const float LabelDepth = -0.9f;

    const float OutlineDepth = -0.95f;
    const float HalfDepth = 1000;        // metres: in so deep a view all that can be seen stays before the labels

    readonly ShaderPair silhouette = new("silhouette");
    readonly ShaderPair depthOnly = new("shadow");
    readonly Lighting flattened = new();

    /// <summary>Comes before they are drawn themselves: then nothing that they wear or carry can hide them.</summary>
    internal void ShineThrough(DrawList people, Lighting lighting)
    {
        if (people.People.IsEmpty)
            return;
        Passes.BeginClear();
        Gl.DrawOnlyHidden(true);
        Gl.DrawOnce(true);
        silhouette.DrawPeople(people, MeshParts.Solid, lighting);
        Gl.DrawOnce(false);
        Gl.DrawOnlyHidden(false);
        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthMask();
    }

    internal void KeepLabelsOff(DrawList people, Lighting lighting)
    {
        View seen = lighting.Seen;
        flattened.People = lighting.People;
        flattened.Look(seen with
        {
            Center = seen.Center - (seen.Forward * OutlineDepth * HalfDepth),
            HalfSize = seen.HalfSize with { Z = HalfDepth },
        });
        Rlgl.EnableDepthMask();
        Rlgl.ColorMask(false, false, false, false);
        depthOnly.DrawPeople(people, MeshParts.Solid, flattened);
        Rlgl.ColorMask(true, true, true, true);
    }

    public void Dispose()
    {
        silhouette.Dispose();
        depthOnly.Dispose();
    }
}
