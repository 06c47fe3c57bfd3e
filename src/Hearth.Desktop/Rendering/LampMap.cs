using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// The light of all lamps, seen from above: hundreds of them cost a pixel one reading. It is worked out anew only when
/// a lamp goes on or off.
/// </summary>
sealed unsafe class LampMap : IDisposable
{
    const int Side = 384;                // texels
    const float Reach = 80;              // metres from the origin to the edge of the map
    const float Texel = 2 * Reach / Side;

    readonly Vector3[] light = new Vector3[Side * Side];
    readonly uint[] pixels = new uint[Side * Side];
    int version = -1;

    internal uint Texture { get; } = Textures.New(Side, Side);

    /// <summary>What turns metres from the origin into a step from the middle of the map.</summary>
    internal static float Scale => 0.5f / Reach;

    internal void Follow()
    {
        if (version == Lamp.Version)
            return;
        version = Lamp.Version;
        Array.Clear(light);
        Shine(ofRooms: true);
        Shine(ofRooms: false);

        // Kept as roots, so that the faint rim of a pool of light shows no steps.
        for (int i = 0; i < pixels.Length; i++)
            pixels[i] = new Color(MathF.Sqrt(light[i].X), MathF.Sqrt(light[i].Y), MathF.Sqrt(light[i].Z)).ToBytes();
        fixed (uint* first = pixels)
            Rlgl.UpdateTexture(Texture, 0, 0, Side, Side, PixelFormat.UncompressedR8G8B8A8, first);
    }

    public void Dispose() => Rlgl.UnloadTexture(Texture);

    void Shine(bool ofRooms)
    {
        foreach (Lamp lamp in Lamp.Live.Members)
        {
            if (lamp.Reach > 0 && (lamp.Room != default) == ofRooms)
                Shine(lamp, ofRooms);
        }
    }

    /// <summary>Rooms that touch must show no seam. Other lamps add up, but never beyond white.</summary>
    void Shine(Lamp lamp, bool isRoom)
    {
        Vector3 middle = lamp.Object.Position;
        Vector3 half = Vector3.Abs(Vector3.Transform(new Vector3(lamp.Room.X, 0, lamp.Room.Y) / 2, lamp.Object.Rotation));
        var color = new Vector3(lamp.Color.R, lamp.Color.G, lamp.Color.B);
        for (int row = TexelAt(middle.Z - half.Z - lamp.Reach); row <= TexelAt(middle.Z + half.Z + lamp.Reach); row++)
        {
            for (int column = TexelAt(middle.X - half.X - lamp.Reach); column <= TexelAt(middle.X + half.X + lamp.Reach); column++)
            {
                var place = new Vector3(MetresAt(column), middle.Y, MetresAt(row));
                float nearness = 1 - Math.Min(Vector3.Max(Vector3.Abs(place - middle) - half, default).Length() / lamp.Reach, 1);
                Vector3 own = color * (nearness * nearness * (3 - (2 * nearness)));
                ref Vector3 all = ref light[(row * Side) + column];
                all = isRoom ? Vector3.Max(all, own) : all + (own * (1 - Math.Max(all.X, all.Z)));
            }
        }
    }

    // The rim stays dark: all that lies beyond the map is lit as its rim is.
    static int TexelAt(float metres) => Math.Clamp((int)((metres + Reach) / Texel), 1, Side - 2);

    static float MetresAt(int texel) => ((texel + 0.5f) * Texel) - Reach;
}
