namespace Brisolo;

/// <summary>A window that the player did not ask for waits until the screen is free.</summary>
public sealed partial class WindowStack
{
    const float SettlingSeconds = 0.1f;             // between the camera's return and a window

    readonly Dictionary<object, Routine> waiting = [];     // by window, or by whatever else waits its turn

    public static Wait UntilScreenIsFree { get; } = Wait.Until(static () => IsScreenFree);

    /// <summary>No window shows, the camera is with the cook, and nothing else that covers the restaurant plays.</summary>
    public static bool IsScreenFree => followCamera.OrNull() is not { IsEnableFocus: false };

    public bool IsWaiting(WindowKind kind) => waiting.ContainsKey(kind);

    /// <summary>Opens a window as soon as the screen is free, which may be now; it is filled only then. Asking again replaces the first wish.</summary>
    public void OpenWhenFree<T>(Action<T>? fill = null)
        where T : Window
    {
        if (Known<T>() is { } kind)
            OpenWhenFree(kind, window => fill?.Invoke((T)window));
    }

    public void OpenWhenFree(WindowKind kind, Action<Window>? fill = null) =>
        WhenFree(kind, (Stack: this, kind, fill), static wish => wish.Stack.Open(wish.kind, wish.fill));

    /// <summary>Takes a turn as a window would. Asking again under the same key replaces the first wish.</summary>
    internal void WhenFree(object key, Action act) => WhenFree(key, act, static act => act());

    internal void StopWaiting(object key)
    {
        if (waiting.Remove(key, out Routine turn))
            turn.Stop();
    }

    protected override void OnStart() => followCamera.AddCover(() => shown.Count > 0);

    void WhenFree<TWish>(object key, TWish wish, Action<TWish> act)
    {
        StopWaiting(key);
        Routine turn = StartRoutine(WaitForTurn(key, wish, act));
        if (!turn.IsDone)
            waiting[key] = turn;
    }

    async Steps WaitForTurn<TWish>(object key, TWish wish, Action<TWish> act)
    {
        while (!IsScreenFree)
        {
            await UntilScreenIsFree;
            await Yielders.WaitForSeconds(SettlingSeconds);
        }

        waiting.Remove(key);
        act(wish);
    }

    void StopAllWaiting()
    {
        foreach (object key in waiting.Keys.Where(static key => key is not WindowKind { ComesOnce: true }).ToArray())
            StopWaiting(key);
    }
}
