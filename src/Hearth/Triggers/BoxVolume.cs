using System.Numerics;

namespace Hearth;

/// <summary>A box that turns and grows with its object.</summary>
public sealed class BoxVolume : Volume
{
    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; } = Vector3.One;

    public override bool Contains(Vector3 world)
    {
        Vector3 offset = Vector3.Abs(Object.ToLocal(world) - Center) * 2;
        return offset.X <= Size.X && offset.Y <= Size.Y && offset.Z <= Size.Z;
    }
}
