namespace Hearth.Desktop;

/// <summary>All that the shaders must know about a frame: who looks, where the light comes from, what colour it has.</summary>
sealed class Lighting
{
    const float AmbientStrength = 0.62f;
    const int ShadowSlot = 0;
    const int PeopleSlot = 1;
    const int FloorSlot = 2;
    const int LampSlot = 3;

    static readonly Vector3 UsualSunAngles = new(50, -30, 0);
    static readonly Sun UsualSun = new();

    Sun light = UsualSun;

    internal View Seen { get; private set; }

    internal View FromSun { get; private set; }

    internal uint People { get; set; }

    /// <summary>Without one, as for a thing by itself, no floor is shaded.</summary>
    internal FloorShade? Floor { get; set; }

    internal LampMap? Lamps { get; set; }

    /// <summary>The map that is read for shadows; none while it is being drawn.</summary>
    internal ShadowMap? Shadows { get; set; }

    /// <summary>Looks at the scene as the camera does.</summary>
    internal void Follow(Camera camera, Vector2 shadowTexels)
    {
        light = Sun.Live.Members is [var first, ..] ? first : UsualSun;
        Quaternion turn = light == UsualSun ? Turns.FromAngles(UsualSunAngles) : light.Object.Rotation;
        Seen = Views.Of(camera);
        FromSun = Views.Of(Vector3.Transform(Vector3.UnitZ, turn), Seen, shadowTexels);
    }

    /// <summary>Looks from one side only, for a picture of distances.</summary>
    internal void Look(View view) => FromSun = view;

    /// <summary>Looks at one thing from above, as the camera usually does.</summary>
    internal void Frame(Bounds thing, Vector3 cameraAngles)
    {
        light = UsualSun;
        Seen = Views.Around(thing, Turns.FromAngles(cameraAngles));
        FromSun = Views.Around(thing, Turns.FromAngles(UsualSunAngles));
    }

    internal void Tell(ShaderProgram shader)
    {
        shader.Set("view", Seen.Matrix);
        shader.Set("sunView", FromSun.Matrix);
        shader.Set("toSun", -FromSun.Forward);
        shader.Set("toEye", -Seen.Forward);
        shader.Set("sunLight", Light(light.Color) * light.Strength);
        shader.Set("skyLight", Light(light.Sky) * AmbientStrength);
        shader.Set("groundLight", Light(light.Ground) * AmbientStrength);
        shader.SetTexture("people", PeopleSlot, People);
        shader.SetTexture("floorShade", FloorSlot, Floor?.Texture ?? 0);
        shader.Set("toFloorMap", Floor?.ToMap ?? default);
        shader.SetTexture("lamps", LampSlot, Lamps?.Texture ?? 0);
        shader.Set("toLampMap", LampMap.Scale);
        if (Shadows == null)
            return;
        shader.SetTexture("shadows", ShadowSlot, Shadows.Texture);
        shader.Set("shadowTexel", Vector2.One / Shadows.Size);
    }

    static Vector3 Light(Color color) => new(color.R, color.G, color.B);
}
