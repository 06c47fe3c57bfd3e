using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Keeps people in sight whom the player must not lose. They shine through solid things, and stand before every label
/// of the world: labels are drawn at one depth, nearer than anything solid, and their outline is written nearer still.
/// </summary>
sealed class Foreground : IDisposable
{
    /// <summary>Of the picture's depth, which runs from -1 at the eye to 1.</summary>
    internal const float LabelDepth = -0.9f;

    const float OutlineDepth = -0.95f;
    const float HalfDepth = 1000;        // metres: in so deep a view all that can be seen stays before the labels

    readonly ShaderPair ghost = new("ghost");
    readonly ShaderPair depthOnly = new("shadow");
    readonly Lighting flattened = new();

    internal void Draw(DrawList people, Lighting lighting)
    {
        ShineThrough(people, lighting);
        KeepLabelsOff(people, lighting);
    }

    public void Dispose()
    {
        ghost.Dispose();
        depthOnly.Dispose();
    }

    void ShineThrough(DrawList people, Lighting lighting)
    {
        Rlgl.DisableDepthMask();
        Gl.DrawOnlyHidden(true);
        ghost.Draw(people, MeshParts.Solid, lighting);
        Gl.DrawOnlyHidden(false);
    }

    void KeepLabelsOff(DrawList people, Lighting lighting)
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
        depthOnly.Draw(people, MeshParts.Solid, flattened);
        Rlgl.ColorMask(true, true, true, true);
    }
}
