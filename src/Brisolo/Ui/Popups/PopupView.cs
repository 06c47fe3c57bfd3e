using System.Collections;

namespace Brisolo;

/// <summary>
/// Opens and closes the game's windows by their kind. A window that nobody asked for waits until the screen is free.
/// Each feature adds its own windows with <see cref="Add"/>; they belong below <see cref="Layer"/>.
/// </summary>
public sealed class PopupView : Component
{
    const int AboveHud = 10;
    const float SettlingSeconds = 0.1f;             // between the camera's return and a window
    const float DELAY_CLOSE_BUTTON_SHOW = 1;        // seconds

    static readonly Wait UntilScreenIsFree = Wait.Until(static () => IsScreenFree);

    readonly Dictionary<EPopupView, Popup> popups = [];
    readonly Dictionary<EPopupView, Routine> enablePopup = [];
    readonly List<SceneObject> _popupObjects = [];

    CanvasGroup _canvasGroup = null!;

    public SceneObject Layer => Object;

    /// <summary>Whether anything that counts as a window is open.</summary>
    public bool IsActiveAnyone => _popupObjects.Exists(static view => view.Exists() && view.Active);

    public IEnumerable<SceneObject> Shown => _popupObjects.Where(static view => view.Exists() && view.Active);

    static bool IsScreenFree => Singletons.followCamera.OrNull() is not { IsEnableFocus: false };

    public static PopupView Build(SceneObject parent) => Kit.AddScreen("Popups", AboveHud, parent).Add<PopupView>();

    public void Add(EPopupView kind, Popup popup)
    {
        popups[kind] = popup;
        Add(popup.View);
    }

    /// <summary>For views that open by themselves: while one shows, it counts as a window like any other.</summary>
    public void Add(SceneObject view) => _popupObjects.Add(view);

    /// <summary>
    /// Opens a window, with <paramref name="isStack"/> at once, else as soon as the screen is free.
    /// <paramref name="complete"/> is called then, also for kinds that have no window.
    /// </summary>
    public void Open(EPopupView popupView, int stageId = 0, bool isStack = false, Action? complete = null)
    {
        StopOpening(popupView);
        Routine opening = StartRoutine(OpenWhenFree(popupView, stageId, isStack, complete));
        if (!opening.IsDone)
            enablePopup[popupView] = opening;
    }

    /// <summary>The same after so many seconds of play.</summary>
    public void Open(EPopupView popupView, float delay, int stageId = 0, bool isStack = false, Action? complete = null) =>
        Common.Helper.CheckPlayTime(delay, () => Open(popupView, stageId, isStack, complete));

    /// <summary>Closes a window, or keeps it from opening.</summary>
    public void Close(EPopupView popupView, int stageId = 0)
    {
        StopOpening(popupView);
        popups.GetValueOrDefault(popupView)?.Close(stageId);
    }

    public void AllClose()
    {
        foreach (EPopupView kind in enablePopup.Keys.ToArray())
            StopOpening(kind);
        foreach (Popup popup in popups.Values)
            popup.Leave(Singletons.gameManager.StageId);
    }

    /// <summary>Hides the layer of windows behind a screen that fills everything.</summary>
    public void SetLayerVisible(bool isVisible) =>
        (_canvasGroup.Alpha, _canvasGroup.BlocksPresses, _canvasGroup.Interactable) = (isVisible ? 1 : 0, isVisible, isVisible);

    protected override void OnWake() => _canvasGroup = Object.GetOrAdd<CanvasGroup>();

    void StopOpening(EPopupView kind)
    {
        if (enablePopup.Remove(kind, out Routine? opening))
            opening.Stop();
    }

    IEnumerator OpenWhenFree(EPopupView kind, int stageId, bool isStack, Action? complete)
    {
        while (!isStack && !IsScreenFree)
        {
            yield return UntilScreenIsFree;
            yield return Yielders.WaitForSeconds(SettlingSeconds);
        }

        enablePopup.Remove(kind);
        if (popups.TryGetValue(kind, out Popup? popup))
            Show(popup, stageId);
        complete?.Invoke();
    }

    // Whoever waits for the window goes on even if it can't be shown.
    void Show(Popup popup, int stageId)
    {
        try
        {
            popup.Open(stageId);
            if (popup.CloseButton.Exists())
                StartRoutine(ShowLater(popup.CloseButton));
        }
        catch (Exception failure)
        {
            Log.Error($"{popup.View.Name} can't be opened: ", failure);
        }
    }

    static IEnumerator ShowLater(SceneObject closeButton)
    {
        closeButton.Active = false;
        yield return Yielders.WaitForSeconds(DELAY_CLOSE_BUTTON_SHOW);
        closeButton.Active = true;
    }
}
