using System.Numerics;

namespace Hearth;

public sealed class BallVolume : Volume
{
    public Vector3 Center { get; set; }

    public float Radius { get; set; } = 0.5f;

    public override bool Contains(Vector3 world) =>
        Vector3.DistanceSquared(Object.ToLocal(world), Center) <= Radius * Radius;
}
