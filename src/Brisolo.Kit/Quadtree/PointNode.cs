namespace Vantrel.Util.Quadtree;

/// <summary>A part of a <see cref="PointTree{T}"/>: four quarters, or at the last depth a cell with items.</summary>
public sealed class PointNode<T>
    where T : notnull
{
    /// <summary>Where the quarters' middles lie, as shares of the size. A place on an edge belongs to the earlier one.</summary>
    static readonly Vector2[] Quarters = [new(-0.25f, -0.25f), new(0.25f, -0.25f), new(-0.25f, 0.25f), new(0.25f, 0.25f)];

    readonly Dictionary<T, Vector2> _dataSet = [];
    readonly PointNode<T>[] _childNodes;

    public PointNode(Vector2 center, Vector2 size, int depth, int depthLimit)
    {
        (Center, Size) = (center, size);
        _childNodes = depth < depthLimit
            ? [.. Quarters.Select(quarter => new PointNode<T>(center + (quarter * size), size / 2, depth + 1, depthLimit))]
            : [];
    }

    public Vector2 Center { get; }

    public Vector2 Size { get; }

    public bool IsLastDepth => _childNodes.Length == 0;

    public bool InBound(Vector2 pos) => Vector2.LessThanOrEqualAll(Vector2.Abs(pos - Center), Size / 2);

    public void Add(T t, Vector2 pos)
    {
        if (CellAt(pos) is { } cell)
            cell._dataSet[t] = pos;
        else
            Log.Error($"[Vantrel.Util.Quadtree.Node.Add] 정보를 추가하지 못했습니다. pos: {pos}");
    }

    public void Remove(T t)
    {
        _dataSet.Remove(t);
        foreach (PointNode<T> child in _childNodes)
            child.Remove(t);
    }

    public bool TryGetNearby(Vector2 pos, out T? value)
    {
        Dictionary<T, Vector2>? near = CellAt(pos)?._dataSet;
        value = near?.Count > 0 ? near.MinBy(item => Vector2.DistanceSquared(item.Value, pos)).Key : default;
        return near?.Count > 0;
    }

    public void Clear()
    {
        _dataSet.Clear();
        foreach (PointNode<T> child in _childNodes)
            child.Clear();
    }

    PointNode<T>? CellAt(Vector2 pos) => IsLastDepth ? this : Array.Find(_childNodes, child => child.InBound(pos))?.CellAt(pos);
}
