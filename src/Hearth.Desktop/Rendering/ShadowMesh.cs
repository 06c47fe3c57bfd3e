namespace Hearth.Desktop;

/// <summary>
/// The coarse mesh that a shadow is drawn from. It is worked out on the side, so that nothing stutters; until then
/// the whole mesh casts the shadow.
/// </summary>
sealed class ShadowMesh : IDisposable
{
    // One after the other: the game and, without a graphics card, the picture need the processor more.
    static readonly TaskFactory OneByOne = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);

    readonly CancellationTokenSource unwanted = new();
    readonly GpuMesh whole;
    readonly Task<Mesh> making;
    GpuMesh? coarse;

    internal ShadowMesh(GpuMesh whole, MeshVertex[] vertices, int[] indices, float tolerance)
    {
        this.whole = whole;
        making = OneByOne.StartNew(() => CoarseMesh.Of(vertices, indices, tolerance), unwanted.Token);
    }

    internal GpuMesh Mesh
    {
        get
        {
            if (coarse == null && making.IsCompleted)
                coarse = new GpuMesh(making.Result.Vertices, making.Result.Indices);
            return coarse ?? whole;
        }
    }

    /// <summary>Waits until all that were begun are worked out.</summary>
    internal static void AwaitAll() => OneByOne.StartNew(static () => { }).Wait();

    /// <summary>One that still waits for its turn gives it up: those of the next restaurant wait behind it.</summary>
    public void Dispose()
    {
        unwanted.Cancel();
        coarse?.Dispose();
    }
}
