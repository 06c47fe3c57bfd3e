namespace Vantrel.Util;

/// <summary>How many items a pool may hold. It grows only when the caller allows it, and never shrinks by itself.</summary>
public abstract partial class PoolBase<T>
{
    /// <summary>The longest array there can be.</summary>
    public const int Limit = 2147483591;

    const int LeastRoom = 4;

    /// <summary>The most items that the pool holds, active and inactive together.</summary>
    public int Capacity { get; private set; }

    public int AvailableCount => Capacity - ActiveCount;

    public int EmptyCount => Capacity - Count;

    /// <summary>The room to reserve for <paramref name="count"/> items: the next power of two.</summary>
    public static int GetOptimalCapacity(int count) =>
        (int)Math.Min(BitOperations.RoundUpToPowerOf2((uint)Math.Max(count, LeastRoom)), Limit);

    /// <summary>Makes items ahead: all of them, or none when they don't fit.</summary>
    public void Prepare(int count, bool increaseCapacity)
    {
        if (count < 1 || !TryMakeRoom(count, increaseCapacity))
            return;
        inactives.EnsureCapacity(GetOptimalCapacity(InactiveCount + count));
        for (int i = 0; i < count; i++)
        {
            if (Generate() is { } item)
                PushInactive(item);
        }
    }

    /// <summary>Destroys the inactive items that no longer fit. A capacity below the active count is refused.</summary>
    public virtual void Resize(int capacity, bool trimExcess)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(capacity);
        if (capacity > Limit)
        {
            Log.Info($"{nameof(Resize)} : {nameof(capacity)} greater than {nameof(Limit)}({capacity}/{Limit})");
            return;
        }

        if (capacity < ActiveCount)
            return;
        bool shrinks = capacity < Capacity;
        Capacity = capacity;
        while (Count > Capacity && PopInactive() is { } item)
            Destroy(item);
        if (shrinks && trimExcess)
            TrimExcess();
    }

    public void TrimExcess()
    {
        actives.TrimExcess();
        inactives.Capacity = GetOptimalCapacity(InactiveCount);
    }

    T? GenerateWithinCapacity(bool increaseCapacity) => TryMakeRoom(1, increaseCapacity) ? Generate() : null;

    bool TryMakeRoom(int count, bool increaseCapacity)
    {
        if (increaseCapacity && EmptyCount < count)
            Resize(Capacity + count, trimExcess: false);
        return EmptyCount >= count;
    }
}
