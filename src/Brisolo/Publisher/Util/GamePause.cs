namespace Rv;

/// <summary>Stops the game's time for as long as anybody wants it stopped, in whatever order they let go.</summary>
public static class GamePause
{
    static readonly HashSet<object> Holders = [];

    /// <summary>The speed at which the game goes on afterwards.</summary>
    public static float cacheTimeScale { get; private set; } = 1;

    public static void Set(object holder, bool isPaused)
    {
        if (isPaused && Holders.Add(holder) && Holders.Count == 1)
            (cacheTimeScale, Clock.Scale) = (Clock.Scale, 0);
        else if (!isPaused && Holders.Remove(holder) && Holders.Count == 0)
            Clock.Scale = cacheTimeScale;
    }

    internal static void Reset() => Holders.Clear();
}
