using System.Numerics;

namespace Hearth;

/// <summary>Questions about where one can walk.</summary>
public static class Navigation
{
    public const uint AllAreas = uint.MaxValue;

    /// <summary>The bit that stands for a named area in <see cref="NavAgent.AreaMask"/>.</summary>
    public static uint AreaBit(string area) => 1;

    /// <summary>The point of the surface nearest to a place, looked for no farther away than <paramref name="within"/>.</summary>
    public static bool FindNearest(Vector3 from, float within, out Vector3 nearest)
    {
        nearest = from;
        return false;
    }

    /// <summary>The nearest point on the rim of the surface, however far away.</summary>
    public static bool FindNearestEdge(Vector3 from, out Vector3 edge)
    {
        edge = from;
        return false;
    }

    public static bool HasCompletePath(Vector3 from, Vector3 to) => false;

    /// <summary>Fills in the corners of the shortest way, both ends included. False when there is no complete one.</summary>
    public static bool FindPath(Vector3 from, Vector3 to, List<Vector3> corners) => false;
}
