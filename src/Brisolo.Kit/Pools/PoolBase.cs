namespace Vantrel.Util;

/// <summary>
/// Items of one type that are used again instead of being made anew. Each is either active (handed out) or inactive
/// (waiting); the one returned last is handed out first.
/// </summary>
public abstract partial class PoolBase<T> : IPoolBase
    where T : class
{
    readonly HashSet<T> actives = [];
    readonly List<T> inactives = [];
    readonly Func<T, T?> generator;
    readonly Action<T> terminator;

    /// <summary>Makes all <paramref name="capacity"/> items at once.</summary>
    protected PoolBase(T origin, Func<T, T?> generator, Action<T> terminator, int capacity)
    {
        Origin = origin;
        this.generator = generator ?? throw new ArgumentException("PoolBase : generator is null");
        this.terminator = terminator ?? throw new ArgumentException("PoolBase : terminator is null");
        Resize(capacity, trimExcess: false);
        Prepare(Capacity, increaseCapacity: true);
    }

    /// <summary>What the generator makes copies of.</summary>
    public T Origin { get; }

    public int Count => ActiveCount + InactiveCount;

    public int ActiveCount => actives.Count;

    public int InactiveCount => inactives.Count;

    /// <summary>A destroyed component that is still referred to is not null here.</summary>
    public static bool IsTrueNull(T? obj) => obj is null;

    /// <summary>Null when the pool is full and may not grow, or when the generator fails.</summary>
    public T? Get(bool increaseCapacity)
    {
        if ((PopInactive() ?? GenerateWithinCapacity(increaseCapacity)) is not { } item)
            return null;
        actives.Add(item);
        TellGet(item);
        return item;
    }

    /// <summary>An item that is not out, or is not from this pool, is left alone.</summary>
    public void Return(T? item)
    {
        if (item != null && actives.Remove(item))
            PushInactive(item);
    }

    public void ReturnAll() => Array.ForEach(CloneActives(), Return);

    public void Terminate(T? item)
    {
        Return(item);
        if (item != null && inactives.Remove(item))
            Destroy(item);
    }

    /// <summary>Destroys every item. The capacity stays.</summary>
    public virtual void Clear(bool trimExcess)
    {
        Array.ForEach(CloneActives(), Terminate);
        Array.ForEach(CloneInactives(), Terminate);
        if (trimExcess)
            TrimExcess();
    }

    public bool Contains(T? item) => item != null && (actives.Contains(item) || inactives.Contains(item));

    public void SortInactives(Comparison<T> comparison) => inactives.Sort(comparison);

    public IEnumerable<T> GetActives() => actives;

    public IEnumerable<T> GetInactives() => inactives;

    public T[] CloneActives() => [.. actives];

    public T[] CloneInactives() => [.. inactives];

    bool IPoolBase.Contains(object? item) => Contains(item as T);

    void IPoolBase.Return(object? item) => Return(item as T);

    void IPoolBase.Terminate(object? item) => Terminate(item as T);

    void PushInactive(T item)
    {
        TellReturn(item);
        inactives.Add(item);
    }

    T? PopInactive()
    {
        if (inactives is not [.., T top])
            return null;
        inactives.RemoveAt(inactives.Count - 1);
        return top;
    }
}
