using System.Numerics;
using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>One corner of a mesh, laid out as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct MeshVertex
{
    public Vector3 Position;
    public Vector3 Normal;

    /// <summary>The colour as on screen, see <see cref="Pack"/>.</summary>
    public uint Color;

    /// <summary>The bone of the wearer's rig that moves this corner.</summary>
    public byte Bone;

    /// <summary>Which of the wearer's colours replaces the corner's own; 0 keeps it.</summary>
    public byte Dye;

    readonly short padding;

    public MeshVertex(Vector3 position, Vector3 normal, Color color, byte bone = 0, byte dye = 0)
    {
        Position = position;
        Normal = normal;
        Color = Pack(color);
        Bone = bone;
        Dye = dye;
        padding = 0;
    }

    /// <summary>A colour in four bytes: red lowest, opacity highest.</summary>
    public static uint Pack(Color color) =>
        ToByte(color.R) | (ToByte(color.G) << 8) | (ToByte(color.B) << 16) | (ToByte(color.A) << 24);

    static uint ToByte(float part) => (uint)((Math.Clamp(part, 0, 1) * 255) + 0.5f);
}
