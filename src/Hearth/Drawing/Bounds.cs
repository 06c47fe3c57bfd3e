using System.Numerics;

namespace Hearth;

/// <summary>The smallest box, in line with the axes, that holds something.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    public static Bounds Of(ReadOnlySpan<MeshVertex> vertices)
    {
        if (vertices.IsEmpty)
            return default;
        (Vector3 min, Vector3 max) = (vertices[0].Position, vertices[0].Position);
        foreach (MeshVertex vertex in vertices)
            (min, max) = (Vector3.Min(min, vertex.Position), Vector3.Max(max, vertex.Position));
        return new Bounds(min, max);
    }
}
