using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Things to draw in one pass, sorted by mesh: all that share one are drawn by one call.</summary>
sealed unsafe class ModelBatches : IDisposable
{
    readonly Dictionary<GpuMesh, Batch> known = [];
    readonly List<Batch> used = [];
    readonly Stack<Batch> spare = [];
    Instance[] instances = new Instance[256];
    uint buffer;
    int bufferLength;

    internal bool IsEmpty => used.Count == 0;

    internal void Clear()
    {
        // Last first, so that a frame like the one before gives each mesh the batch that has grown for it.
        for (int i = used.Count - 1; i >= 0; i--)
        {
            used[i].Count = 0;
            spare.Push(used[i]);
        }

        used.Clear();
        known.Clear();
    }

    internal void Add(GpuMesh mesh, in Instance instance)
    {
        if (!known.TryGetValue(mesh, out Batch? batch))
        {
            known[mesh] = batch = spare.TryPop(out Batch? free) ? free : new Batch();
            batch.Mesh = mesh;
            used.Add(batch);
        }

        batch.Add(instance);
    }

    /// <summary>Sends the instances to the graphics card. Afterwards the batches can be drawn any number of times.</summary>
    internal void Upload()
    {
        int total = 0;
        foreach (Batch batch in used)
        {
            batch.Offset = total;
            total += batch.Count;
            if (total > instances.Length)
                Array.Resize(ref instances, 2 * total);
            batch.Instances.CopyTo(instances.AsSpan(batch.Offset));
        }

        if (total == 0)
            return;
        fixed (Instance* first = instances)
        {
            if (total > bufferLength)
            {
                Release();
                bufferLength = instances.Length;
                buffer = Rlgl.LoadVertexBuffer(first, bufferLength * Instance.Size, true);
            }
            else
            {
                Rlgl.UpdateVertexBuffer(buffer, first, total * Instance.Size, 0);
            }
        }
    }

    internal void Draw(MeshParts parts)
    {
        foreach (Batch batch in used)
            batch.Mesh.Draw(parts, buffer, batch.Offset, batch.Count);
    }

    public void Dispose() => Release();

    void Release()
    {
        if (buffer != 0)
            Rlgl.UnloadVertexBuffer(buffer);
    }

    sealed class Batch
    {
        Instance[] instances = new Instance[4];

        internal GpuMesh Mesh { get; set; } = null!;

        internal int Count { get; set; }

        internal int Offset { get; set; }

        internal ReadOnlySpan<Instance> Instances => instances.AsSpan(0, Count);

        internal void Add(in Instance instance)
        {
            if (Count == instances.Length)
                Array.Resize(ref instances, 2 * Count);
            instances[Count++] = instance;
        }
    }
}
