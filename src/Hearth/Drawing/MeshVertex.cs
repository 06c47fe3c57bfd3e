using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>
/// A corner of a mesh as the graphics card reads it. <see cref="Color"/> holds red, green, blue and opacity from
/// the lowest byte up. <see cref="Bone"/> is the part of a rig that carries the vertex. <see cref="Dye"/> says
/// which of the wearer's colours replaces its own; 0 keeps it. With a <see cref="Glow"/> of 255 it shines by itself.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public record struct MeshVertex(Vector3 Position, Vector3 Normal, uint Color, byte Bone, byte Dye, byte Glow = 0);
