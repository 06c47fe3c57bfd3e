namespace Zt.Extend;

/// <summary>A field in which one callback waits for one answer.</summary>
static class Slot
{
    /// <summary>Empties the slot before its callback runs, so that the callback may ask again at once.</summary>
    public static T? Take<T>(ref T? slot)
        where T : Delegate => Interlocked.Exchange(ref slot, null);
}
