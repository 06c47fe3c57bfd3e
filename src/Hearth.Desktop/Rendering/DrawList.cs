/*
 * Keeps two sets of batches for one pass and hands each call on to both, so that they are cleared,
 * uploaded and disposed of together.
 */
namespace Hearth.Desktop;

/// <summary>What one pass draws: things, and people, who bend.</summary>
sealed class DrawList : IDisposable
{
    internal ModelBatches Things { get; } = new();

    internal ModelBatches People { get; } = new();

    internal bool IsEmpty => Things.IsEmpty && People.IsEmpty;

    internal void Clear()
    {
        Things.Clear();
        People.Clear();
    }

    internal void Upload()
    {
        Things.Upload();
        People.Upload();
    }

    public void Dispose()
    {
        Things.Dispose();
        People.Dispose();
    }
}
