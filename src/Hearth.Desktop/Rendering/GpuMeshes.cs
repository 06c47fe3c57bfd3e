namespace Hearth.Desktop;

/// <summary>The meshes that were drawn so far. Content never changes, so each goes to the graphics card once.</summary>
sealed class GpuMeshes : IDisposable
{
    readonly Dictionary<Mesh, GpuMesh> known = [];

    internal GpuMesh Of(Mesh mesh)
    {
        if (!known.TryGetValue(mesh, out GpuMesh? loaded))
            known[mesh] = loaded = new GpuMesh(mesh.Vertices, mesh.Indices);
        return loaded;
    }

    public void Dispose()
    {
        foreach (GpuMesh mesh in known.Values)
            mesh.Dispose();
        known.Clear();
    }
}
