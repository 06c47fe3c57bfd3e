namespace Vantrel.Util.Quadtree;

/// <summary>Items at places in a rectangle, which is quartered until it is <paramref name="depthLimit"/> levels deep.</summary>
public sealed class PointTree<T>(Vector2 center, Vector2 size, int depthLimit)
    where T : notnull
{
    readonly PointNode<T> _rootNode = new(center, size, depth: 1, depthLimit);

    public void Add(T t, Vector2 pos) => _rootNode.Add(t, pos);

    public void Remove(T t) => _rootNode.Remove(t);

    /// <summary>The nearest item in the cell of that place. A nearer one in the next cell is not found.</summary>
    public bool TryGetNearby(Vector2 pos, out T? value) => _rootNode.TryGetNearby(pos, out value);

    /// <summary>The cells stay, and can be filled again.</summary>
    public void Clear() => _rootNode.Clear();
}
