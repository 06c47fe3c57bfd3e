using System.Numerics;

namespace Hearth;

/// <summary>
/// A shape made of triangles with colours on their corners. It never changes once made, so that the renderer
/// may keep it on the graphics card for as long as it is used.
/// </summary>
public sealed class Mesh
{
    public Mesh(MeshVertex[] vertices, int[] indices)
    {
        Vertices = vertices;
        Indices = indices;
        foreach (ref readonly MeshVertex vertex in vertices.AsSpan())
        {
            Bounds = Bounds.With(vertex.Position);
            IsClear |= vertex.Color >> 24 < byte.MaxValue;
        }
    }

    public MeshVertex[] Vertices { get; }

    /// <summary>Three for each triangle, clockwise for whoever sees its front: (b − a) × (c − a) points outwards.</summary>
    public int[] Indices { get; }

    public Bounds Bounds { get; } = Bounds.Empty;

    /// <summary>Whether light passes through any part of it, as through glass.</summary>
    public bool IsClear { get; }
}
