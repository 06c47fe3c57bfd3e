using Game.Tutorial;

namespace Brisolo;

/// <summary>
/// The one owner of all windows: it builds each when it is first wanted, knows which are open and in which order, and
/// works out from that alone what is hidden and whether the cook may walk. WindowStack.Waiting.cs lets them take turns.
/// </summary>
public sealed partial class WindowStack : Component
{
    const int AboveHud = 10;
    const float DELAY_CLOSE_BUTTON_SHOW = 1;        // seconds

    readonly Dictionary<WindowKind, Window> built = [];
    readonly List<Window> shown = [];
    readonly CoveredGame game = new();

    /// <summary>Everything was closed at once, because the restaurant is left.</summary>
    public event Action? AllClosed;

    /// <summary>The lowest first, with those that are still on their way out.</summary>
    public IReadOnlyList<Window> Shown => shown;

    public Window? Top => shown.FindLast(static window => window.IsOpen);

    public bool HoldsCook => game.Covered.Has(Covers.Steering) || TutorialManager.PointedAt != null;

    public static WindowStack Build(SceneObject parent) => Kit.AddScreen("Popups", AboveHud, parent).Add<WindowStack>();

    public bool IsOpen<T>()
        where T : Window => shown.Exists(static window => window is T { IsOpen: true });

    public bool IsOpen(WindowKind kind) => built.GetValueOrDefault(kind) is { IsOpen: true };

    /// <summary>The window, open or not.</summary>
    public T? Get<T>()
        where T : Window => Known<T>() is { } kind ? Get(kind) as T : null;

    public Window? Get(WindowKind kind) => built.GetValueOrDefault(kind).OrNull() ?? Make(kind);

    /// <summary>Opens a window on top of all others, because the player asked for it. Null when it is refused.</summary>
    public T? Open<T>(Action<T>? fill = null)
        where T : Window => Known<T>() is { } kind ? Open(kind, window => fill?.Invoke((T)window)) as T : null;

    public Window? Open(WindowKind kind, Action<Window>? fill = null)
    {
        StopWaiting(kind);
        return Get(kind) is { } window && (fill == null || Try(window, fill)) && window.CanOpen ? Show(window) : null;
    }

    /// <summary>For the gallery and the tests: opens a window with made-up contents, even if it has nothing to show.</summary>
    public Window? OpenSample(WindowKind kind) => Get(kind) is { } window && Try(window, static window => window.FillWithSample()) ? Show(window) : null;

    public void Close<T>()
        where T : Window
    {
        if (Known<T>() is { } kind)
            Close(kind);
    }

    /// <summary>Closes this window and no other, or keeps it from opening. Closing what is closed does nothing.</summary>
    public void Close(WindowKind kind)
    {
        StopWaiting(kind);
        if (built.GetValueOrDefault(kind) is not { IsOpen: true } window)
            return;
        window.IsOpen = window.Group.Interactable = false;
        window.GoOut();
        Try(window, static window => window.TellClosed());
        Settle();
    }

    /// <summary>Without its way out: the screen is free for another window in the same frame.</summary>
    public void CloseAtOnce(Window window)
    {
        Close(window.Kind);
        Drop(window);
        Settle();
    }

    /// <summary>For what a button at the edge opens: no sheet holds it up, and no window that is still on its way out.</summary>
    public void MakeWay()
    {
        foreach (Window window in shown.FindAll(static window => !window.IsOpen || window.Kind.IsSheet))
        {
            if (window.IsOpen)
                Close(window.Kind);
            Drop(window);
        }

        Settle();
    }

    /// <summary>Clears the screen at once. Nothing of what was open or waited comes back, but for what the player hears only once.</summary>
    public void CloseAll()
    {
        foreach (Window window in shown.AsEnumerable().Reverse().ToArray())
            Close(window.Kind);
        StopAllWaiting();
        shown.ForEach(Drop);
        Settle();
        AllClosed?.Invoke();
    }

    /// <summary>Presses the top window's close button, if that can be pressed yet and no tutorial points elsewhere. False when no window is open.</summary>
    public bool PressClose()
    {
        Window? top = Top;
        if (TutorialManager.PointedAt == null)
            top?.CloseButton.Click();
        return top != null;
    }

    protected override void OnLateFrame()
    {
        // The camera waits for a free screen and holds the cook meanwhile: whoever pays a pad beside a sheet would be stuck.
        if (Top is { Kind.IsSheet: true } sheet && !PlayerSpot.IsPlayerFree && followCamera.IsFocusing)
            Close(sheet.Kind);
        Settle();
        for (int i = 0; i < shown.Count; i++)
            Try(shown[i], static window => window.KeepUp());
    }

    protected override void OnDestroy() => game.LetTimeRun();

    static WindowKind? Known<T>()
    {
        WindowKind? kind = WindowTable.Find<T>();
        if (kind == null)
            Log.Error($"{typeof(T).Name} has no line in the table of windows.");
        return kind;
    }

    static void Drop(Window window)
    {
        window.IsOpen = false;
        window.Motion.Kill();
    }

    // A broken window must not hold the cook for ever.
    static bool Try(Window window, Action<Window> step)
    {
        try
        {
            step(window);
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"The window {window.Object.Name} failed: ", failure);
            Drop(window);
            return false;
        }
    }

    static async Steps ShowLater(SceneObject closeButton)
    {
        closeButton.Active = false;
        await Wait.RealSeconds(DELAY_CLOSE_BUTTON_SHOW);
        closeButton.Active = true;
    }

    Window? Make(WindowKind kind)
    {
        SceneObject place = new SceneObject(kind.Type.Name, Object, active: false).Add<UiRect>().Stretch().Object;
        Window window = kind.AddTo(place);
        if (Try(window, window => window.SetUp(kind)))
            return built[kind] = window;
        place.Destroy();
        return null;
    }

    Window? Show(Window window)
    {
        if (window.Kind.IsSheet && shown.Find(other => other.Kind.IsSheet && other != window) is { } below)
            CloseAtOnce(below);
        if (!window.IsOpen)
            window.ComeIn();
        window.IsOpen = window.Group.Interactable = true;
        window.Object.SiblingIndex = Object.Children.Count - 1;
        shown.Remove(window);
        shown.Add(window);
        Settle();
        if (Try(window, static window => window.TellOpened()) && window.Kind.ClosesLate)
            StartRoutine(ShowLater(window.CloseButton.Object));
        Settle();
        return window.IsOpen ? window : null;
    }

    /// <summary>Forgets the windows that have left, and shows the others down to the first that covers those below it.</summary>
    void Settle()
    {
        Covers covered = Covers.Nothing;
        for (int i = shown.Count - 1; i >= 0; i = Math.Min(i, shown.Count) - 1)
        {
            Window window = shown[i];
            bool hasLeft = !window.Exists() || (!window.IsOpen && window.Motion.HasEnded);
            bool isSeen = !hasLeft && !covered.Has(Covers.Windows);
            if (hasLeft)
                shown.RemoveAt(i);
            if (isSeen)
                covered |= window.Kind.Covers;
            window.OrNull()?.Object.Active = isSeen;
        }

        game.Cover(covered);
    }
}
