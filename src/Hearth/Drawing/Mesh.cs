namespace Hearth;

/// <summary>
/// A solid made of triangles, three indices each. Seen from outside they run clockwise: in our axes the cross
/// product of a triangle's first two edges then points outwards. A mesh never changes once made, so that the
/// renderer may keep it on the graphics card.
/// </summary>
public sealed class Mesh(MeshVertex[] vertices, int[] indices)
{
    public MeshVertex[] Vertices { get; } = vertices;

    public int[] Indices { get; } = indices;

    public Bounds Bounds { get; } = Bounds.Of(vertices);

    /// <summary>Whether light passes through any part of it, as through glass.</summary>
    public bool IsClear { get; } = vertices.Any(static vertex => vertex.Color >> 24 < byte.MaxValue);
}
