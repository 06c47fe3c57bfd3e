using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Where the sky can't look in: a soft shade on the floor around everything that stands still. It is a map of the
/// neighbourhood from above, drawn anew only when something changes or the camera comes near its edge.
/// </summary>
sealed class FloorShade : IDisposable
{
    const int Side = 640;                // texels
    const float Reach = 40;              // metres from the middle of the map to its edge
    const float Roaming = 16;            // metres that the camera may move before the map follows
    const float HalfHeight = 4;          // metres: the map sees things that are up to twice as high

    readonly ShaderProgram spreadAcross = new(["sheet.vert"], "soften.frag", "FROM_HEIGHTS");
    readonly ShaderProgram spreadAlong = new(["sheet.vert"], "soften.frag");
    readonly Lighting above = new();
    readonly DrawList things = new();
    readonly ShadowMap heights = new(Side, Side, isCompared: false);
    readonly Target across = new(Side);
    readonly Target whole = new(Side);
    readonly uint sheet = Rlgl.LoadVertexArray();
    Vector3 middle = new(float.MaxValue);
    int version = -1;

    internal uint Texture => whole.Texture;

    /// <summary>What turns a place on the floor, x and z, into one on the map: a scale, then a shift.</summary>
    internal Vector3 ToMap => new(0.5f / Reach, 0.5f - (0.5f * middle.X / Reach), 0.5f - (0.5f * middle.Z / Reach));

    internal void Follow(Vector3 seen, StillModels models)
    {
        if (version == models.Version && Vector3.Distance(seen, middle) < Roaming)
            return;
        version = models.Version;
        middle = new Vector3(MathF.Round(seen.X), 0, MathF.Round(seen.Z));
        above.Look(new View(
            middle + new Vector3(0, HalfHeight, 0), Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitY, new Vector3(Reach, Reach, HalfHeight)));
        things.Clear();
        foreach (StillGroup group in models.Groups)
        {
            if (group.Shadow is { } shadow)
                things.Things.Add(shadow, Instance.InPlace);
        }

        things.Upload();
        heights.Draw(things, above);
        Rlgl.DisableDepthTest();
        Spread(spreadAcross, heights.Texture, across, new Vector2(1f / Side, 0));
        Spread(spreadAlong, across.Texture, whole, new Vector2(0, 1f / Side));
        Rlgl.EnableDepthTest();
    }

    public void Dispose()
    {
        spreadAcross.Dispose();
        spreadAlong.Dispose();
        things.Dispose();
        heights.Dispose();
        across.Dispose();
        whole.Dispose();
        Rlgl.UnloadVertexArray(sheet);
    }

    void Spread(ShaderProgram shader, uint from, Target to, Vector2 step)
    {
        to.Begin();
        shader.Use();
        shader.SetTexture("map", 0, from);
        shader.Set("texel", step);
        shader.Set("height", 2 * HalfHeight);
        Rlgl.EnableVertexArray(sheet);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
        Rlgl.DisableFramebuffer();
    }
}
