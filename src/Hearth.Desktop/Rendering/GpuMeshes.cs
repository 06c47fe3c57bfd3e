namespace Hearth.Desktop;

/// <summary>The meshes that were drawn so far. Content never changes, so each goes to the graphics card once.</summary>
sealed class GpuMeshes : IDisposable
{
    const float ShadowTolerance = 0.03f;       // metres: what moves is round, and its shadow soft

    readonly Dictionary<Mesh, GpuMesh> known = [];
    readonly Dictionary<Mesh, ShadowMesh> shadows = [];

    internal GpuMesh Of(Mesh mesh)
    {
        if (!known.TryGetValue(mesh, out GpuMesh? loaded))
            known[mesh] = loaded = new GpuMesh(mesh.Vertices, mesh.Indices);
        return loaded;
    }

    /// <summary>The mesh as its shadow needs it.</summary>
    internal GpuMesh ShadowOf(Mesh mesh)
    {
        if (!shadows.TryGetValue(mesh, out ShadowMesh? shadow))
            shadows[mesh] = shadow = new ShadowMesh(Of(mesh), mesh.Vertices, mesh.Indices, ShadowTolerance);
        return shadow.Mesh;
    }

    public void Dispose()
    {
        foreach (GpuMesh mesh in known.Values)
            mesh.Dispose();
        foreach (ShadowMesh shadow in shadows.Values)
            shadow.Dispose();
        known.Clear();
        shadows.Clear();
    }
}
