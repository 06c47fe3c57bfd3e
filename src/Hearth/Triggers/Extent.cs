using System.Runtime.Intrinsics;

namespace Hearth;

/// <summary>From where to where something reaches over the ground. Written so that a single comparison tells whether two are apart.</summary>
readonly struct Extent(Vector3 min, Vector3 max)
{
    readonly Vector128<float> lows = Vector128.Create(min.X, min.Z, -max.X, -max.Z);
    readonly Vector128<float> highs = Vector128.Create(max.X, max.Z, -min.X, -min.Z);

    internal bool IsApartFrom(in Extent other) => Vector128.GreaterThanAny(lows, other.highs);
}
