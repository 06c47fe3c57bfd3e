using System.Collections;

namespace Brisolo;

/// <summary>A window that the player did not ask for waits until the screen is free.</summary>
public sealed partial class WindowStack
{
    const float SettlingSeconds = 0.1f;             // between the camera's return and a window

    readonly Dictionary<WindowKind, Routine> waiting = [];

    public static Wait UntilScreenIsFree { get; } = Wait.Until(static () => IsScreenFree);

    /// <summary>No window shows, the camera is with the cook, and nothing else that covers the restaurant plays.</summary>
    public static bool IsScreenFree => Singletons.followCamera.OrNull() is not { IsEnableFocus: false };

    public bool IsWaiting(WindowKind kind) => waiting.ContainsKey(kind);

    /// <summary>Opens a window as soon as the screen is free, which may be now; it is filled only then. Asking again replaces the first wish.</summary>
    public void OpenWhenFree<T>(Action<T>? fill = null)
        where T : Window
    {
        if (Known<T>() is { } kind)
            OpenWhenFree(kind, window => fill?.Invoke((T)window));
    }

    /// <summary><paramref name="hadTurn"/> is called also when the window then refuses to open, so that nobody waits for ever.</summary>
    public void OpenWhenFree(WindowKind kind, Action<Window>? fill = null, Action? hadTurn = null)
    {
        StopWaiting(kind);
        Routine turn = StartRoutine(WaitForTurn(kind, fill, hadTurn));
        if (!turn.IsDone)
            waiting[kind] = turn;
    }

    protected override void OnStart() => Singletons.followCamera.AddCover(() => shown.Count > 0);

    IEnumerator WaitForTurn(WindowKind kind, Action<Window>? fill, Action? hadTurn)
    {
        while (!IsScreenFree)
        {
            yield return UntilScreenIsFree;
            yield return Yielders.WaitForSeconds(SettlingSeconds);
        }

        waiting.Remove(kind);
        Open(kind, fill);
        hadTurn?.Invoke();
    }

    void StopWaiting(WindowKind kind)
    {
        if (waiting.Remove(kind, out Routine? turn))
            turn.Stop();
    }

    void StopAllWaiting()
    {
        foreach (WindowKind kind in waiting.Keys.ToArray())
            StopWaiting(kind);
    }
}
