namespace Zt.Extend;

/// <summary>Callbacks that wait under a key. All that wait under one key get the same answer, once.</summary>
sealed class Listeners<TCallback>
    where TCallback : Delegate
{
    readonly Dictionary<string, TCallback> waiting = [];

    public void Add(string key, TCallback callback) => waiting[key] = (TCallback)Delegate.Combine(waiting.GetValueOrDefault(key), callback);

    /// <summary>Taken before they are called, so that a callback may ask again at once.</summary>
    public TCallback? Take(string key) => waiting.Remove(key, out TCallback? callback) ? callback : null;
}
