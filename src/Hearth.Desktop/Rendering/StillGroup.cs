/*
 * Joins the meshes of several models into one in world space, so that they can be drawn together.
 * Add and Remove only mark the group as changed; Mesh, Shadow and Bounds keep their former state
 * until BuildIfChanged releases the old meshes and merges all models anew.
 */
using System.Runtime.InteropServices;

namespace Hearth.Desktop;

/// <summary>Still models of one neighbourhood, merged into one mesh.</summary>
sealed class StillGroup(bool castsShadow) : IDisposable
{
    const float ShadowTolerance = 0.02f;       // metres: any coarser, and walls would shade themselves

    /// <summary>
    /// Shared by all groups as working space and emptied at each build, so two groups must not be
    /// built at the same time.
    /// </summary>
    static readonly List<MeshVertex> Vertices = [];
    static readonly List<int> Indices = [];

    readonly List<StillModel> models = [];
    ShadowMesh? shadow;
    bool hasChanged;

    internal GpuMesh? Mesh { get; private set; }

    /// <summary>The same, coarsely, for the sun; none when nothing here casts a shadow.</summary>
    internal GpuMesh? Shadow => shadow?.Mesh;

    internal Bounds Bounds { get; private set; }

    internal void Add(StillModel model)
    {
        models.Add(model);
        model.Group = this;
        hasChanged = true;
    }

    internal void Remove(StillModel model)
    {
        models.Remove(model);
        model.Group = null;
        hasChanged = true;
    }

    /// <summary>
    /// Tells whether anything was rebuilt. That is also true for a group that has become empty,
    /// which is left with no mesh and empty bounds.
    /// </summary>
    internal bool BuildIfChanged()
    {
        if (!hasChanged)
            return false;
        hasChanged = false;
        Dispose();
        Vertices.Clear();
        Indices.Clear();
        Bounds = Bounds.Empty;

        // The tallest first: what they hide of the rest then needs no colour.
        models.Sort(static (one, other) => other.Bounds.Max.Y.CompareTo(one.Bounds.Max.Y));
        foreach (StillModel model in models)
        {
            Bounds = Bounds.With(model.Bounds);
            Merge(model.View.Mesh!, model.View.Object.WorldMatrix, model.View.Tint);
        }

        if (Indices.Count == 0)
            return true;
        Mesh = new GpuMesh(CollectionsMarshal.AsSpan(Vertices), CollectionsMarshal.AsSpan(Indices));
        // The shadow gets copies, as its task may read them when the shared lists already hold
        // another group.
        if (castsShadow)
            shadow = new ShadowMesh(Mesh, [.. Vertices], [.. Indices], ShadowTolerance);
        return true;
    }

    public void Dispose()
    {
        Mesh?.Dispose();
        shadow?.Dispose();
        (Mesh, shadow) = (null, null);
    }

    static void Merge(Mesh mesh, in Matrix4x4 place, Color tint)
    {
        // Indices count from the start of their own mesh: after 100 merged vertices, index 3
        // becomes 103.
        int start = Vertices.Count;
        // Normals need the transposed inverse to stay upright on stretched surfaces: at double
        // width, (1, 1, 0) turns into (0.5, 1, 0) before it is normalized.
        Matrix4x4.Invert(place, out Matrix4x4 inverse);
        Matrix4x4 normalPlace = Matrix4x4.Transpose(inverse);
        foreach (MeshVertex vertex in mesh.Vertices)
        {
            Vertices.Add(vertex with
            {
                Position = Vector3.Transform(vertex.Position, place),
                Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, normalPlace)),
                Color = tint == Color.White ? vertex.Color : Tinted(vertex.Color, tint),
            });
        }

        // Mirroring reverses the way triangles run, so corners 0, 1, 2 are written as 0, 2, 1;
        // otherwise culling would drop the front faces.
        bool isMirrored = place.GetDeterminant() < 0;
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            Indices.Add(start + mesh.Indices[i]);
            Indices.Add(start + mesh.Indices[i + (isMirrored ? 2 : 1)]);
            Indices.Add(start + mesh.Indices[i + (isMirrored ? 1 : 2)]);
        }
    }

    static uint Tinted(uint color, Color tint)
    {
        var own = Color.FromBytes(color);
        return new Color(own.R * tint.R, own.G * tint.G, own.B * tint.B, own.A * tint.A).ToBytes();
    }
}
