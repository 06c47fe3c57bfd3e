using System.Runtime.CompilerServices;

namespace Hearth.Desktop;

/// <summary>
/// The meshes that were drawn so far. Each goes to the graphics card once, and stays there as long as anybody holds it:
/// floors and walls are made anew for every visit to a stage.
/// </summary>
sealed class GpuMeshes : IDisposable
{
    const float ShadowTolerance = 0.03f;       // metres: what moves is round, and its shadow soft

    readonly ConditionalWeakTable<Mesh, Loaded> known = [];
    readonly List<Loaded> all = [];
    int collectionsSeen;

    internal GpuMesh Of(Mesh mesh) => Load(mesh).Whole;

    /// <summary>The mesh as its shadow needs it.</summary>
    internal GpuMesh ShadowOf(Mesh mesh)
    {
        Loaded loaded = Load(mesh);
        loaded.Shadow ??= new ShadowMesh(loaded.Whole, mesh.Vertices, mesh.Indices, ShadowTolerance);
        return loaded.Shadow.Mesh;
    }

    /// <summary>Frees what belonged to meshes that are gone. Not between gathering a frame and drawing it.</summary>
    internal void DropAbandoned()
    {
        if (collectionsSeen == GC.CollectionCount(0))
            return;
        collectionsSeen = GC.CollectionCount(0);
        for (int i = all.Count - 1; i >= 0; i--)
        {
            if (!all[i].IsAbandoned)
                continue;
            all[i].Dispose();
            all.RemoveAt(i);
        }
    }

    public void Dispose()
    {
        all.ForEach(static loaded => loaded.Dispose());
        all.Clear();
        known.Clear();
    }

    Loaded Load(Mesh mesh)
    {
        if (known.TryGetValue(mesh, out Loaded? loaded))
            return loaded;
        loaded = new Loaded(mesh);
        known.Add(mesh, loaded);
        all.Add(loaded);
        return loaded;
    }

    sealed class Loaded(Mesh mesh) : IDisposable
    {
        readonly WeakReference<Mesh> source = new(mesh);

        internal GpuMesh Whole { get; } = new(mesh.Vertices, mesh.Indices);

        internal ShadowMesh? Shadow { get; set; }

        internal bool IsAbandoned => !source.TryGetTarget(out _);

        public void Dispose()
        {
            Whole.Dispose();
            Shadow?.Dispose();
        }
    }
}
