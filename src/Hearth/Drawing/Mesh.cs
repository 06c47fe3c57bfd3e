namespace Hearth;

/// <summary>
/// A solid made of triangles, three indices each. Seen from outside they run clockwise: in our axes the cross
/// product of a triangle's first two edges then points outwards. A mesh never changes once made, so that the
/// renderer may keep it on the graphics card.
/// </summary>
public sealed class Mesh
{
    readonly Lazy<Solid> solid;

    public Mesh(MeshVertex[] vertices, int[] indices) => solid = new Lazy<Solid>(new Solid(vertices, indices));

    /// <summary>A mesh that is put together when somebody first looks at it: a game without a window never does.</summary>
    public Mesh(Func<Mesh> make) => solid = new Lazy<Solid>(() => make().solid.Value, isThreadSafe: false);

    public MeshVertex[] Vertices => solid.Value.Vertices;

    public int[] Indices => solid.Value.Indices;

    public Bounds Bounds => solid.Value.Bounds;

    sealed class Solid(MeshVertex[] vertices, int[] indices)
    {
        internal MeshVertex[] Vertices { get; } = vertices;

        internal int[] Indices { get; } = indices;

        internal Bounds Bounds { get; } = Bounds.Of(vertices);
    }
}
