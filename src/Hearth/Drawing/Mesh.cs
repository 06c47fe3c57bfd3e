namespace Hearth;

/// <summary>
/// A solid made of triangles, three indices each. Seen from outside they run clockwise: in our axes the cross
/// product of a triangle's first two edges then points outwards.
/// </summary>
public sealed class Mesh(MeshVertex[] vertices, int[] indices)
{
    public MeshVertex[] Vertices { get; } = vertices;

    public int[] Indices { get; } = indices;

    public Bounds Bounds { get; } = Bounds.Of(vertices);
}
