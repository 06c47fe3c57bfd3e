/*
 * Tells the pool's hooks and the item about each stage, and makes and destroys items. Generate and
 * Destroy log exceptions instead of passing them on. TellGet and TellReturn have no such guard, so
 * theirs reach the caller.
 */
namespace Vantrel.Util;

/// <summary>The four events in an item's life. The pool hears of each first, then the item.</summary>
public abstract partial class PoolBase<T>
{
    protected virtual void OnGenerate(T item) { }

    protected virtual void OnGet(T item) { }

    protected virtual void OnReturn(T item) { }

    protected virtual void OnTerminate(T item) { }

    static void LogFailureOf(Action step)
    {
        try
        {
            step();
        }
        catch (Exception failure)
        {
            Log.Error($"[PoolBase<{typeof(T).Name}>] ", failure);
        }
    }

    /// <summary>Null when it fails; a half-made item is destroyed.</summary>
    T? Generate()
    {
        // If TellGenerate throws, made is set but ready is still null, which marks the item for
        // destruction.
        T? made = null, ready = null;
        LogFailureOf(() =>
        {
            made = generator(Origin);
            if (made != null)
                TellGenerate(made);
            ready = made;
        });
        if (made != null && ready == null)
            Destroy(made);
        return ready;
    }

    void Destroy(T item)
    {
        // Guarded separately, so the terminator runs even when a callback throws.
        LogFailureOf(() => TellTerminate(item));
        LogFailureOf(() => terminator(item));
    }

    /// <summary>
    /// OwnPool is set before the callbacks and cleared after those of TellTerminate, so they can
    /// use it.
    /// </summary>
    void TellGenerate(T item)
    {
        (item as IPoolObject)?.OwnPool = this;
        OnGenerate(item);
        (item as IPoolObject)?.OnGenerate();
    }

    void TellGet(T item)
    {
        OnGet(item);
        (item as IPoolObject)?.OnGet();
    }

    void TellReturn(T item)
    {
        OnReturn(item);
        (item as IPoolObject)?.OnReturn();
    }

    void TellTerminate(T item)
    {
        OnTerminate(item);
        (item as IPoolObject)?.OnTerminate();
        (item as IPoolObject)?.OwnPool = null;
    }
}
