using static Brisolo.EPopupView;

namespace Brisolo;

/// <summary>The <see cref="WindowStack"/> for those who know a window by its <see cref="EPopupView"/>.</summary>
public sealed class PopupView(WindowStack windows)
{
    /// <summary>Whether any window shows.</summary>
    public bool IsActiveAnyone => windows.Shown.Count > 0;

    public bool IsActiveInterstitialPopup => IsOpen(INTERSTITIAL);

    public UiRect RtCanvas => windows.Object.GetOrAdd<UiRect>();

    public bool IsOpen(EPopupView popupView) => WindowTable.Find(popupView) is { } kind && windows.IsOpen(kind);

    /// <summary>
    /// Opens a window, with <paramref name="isStack"/> at once, else as soon as the screen is free. <paramref name="complete"/>
    /// is called then, also if there is nothing to show. A kind that should have a window and has none is refused: false, and no call.
    /// </summary>
    public bool Open(EPopupView popupView, int stageId = 0, bool isStack = false, Action? complete = null)
    {
        WindowKind? kind = WindowTable.Find(popupView);
        if (kind == null && !IsOnlyAName(popupView))
        {
            Log.Error($"{popupView} has no line in the table of windows.");
            return false;
        }

        if (isStack)
            TakeTurn();
        else
            windows.WhenFree(kind ?? (object)popupView, TakeTurn);
        return true;

        void TakeTurn()
        {
            windows.StopWaiting(popupView);
            if (kind != null)
                windows.Open(kind, window => window.StageId = stageId);
            complete?.Invoke();
        }
    }

    /// <summary>The same after <paramref name="delay"/> seconds of play.</summary>
    public void Open(EPopupView popupView, float delay, int stageId = 0, bool isStack = false, Action? complete = null) =>
        Common.Helper.CheckPlayTime(delay, () => Open(popupView, stageId, isStack, complete));

    /// <summary>Closes a window, or keeps it from opening.</summary>
    public void Close(EPopupView popupView, int stageId = 0)
    {
        if (WindowTable.Find(popupView) is { } kind)
            windows.Close(kind);
        else
            windows.StopWaiting(popupView);
    }

    public void AllClose() => windows.CloseAll();

    /// <summary>Offers and packs: their features pass these kinds, and need no window for them.</summary>
    static bool IsOnlyAName(EPopupView kind) => kind
        is (>= NOADS and <= STARTERPACK_TIMEDEAL)
        or (>= ADSFREEPACK and <= BRIGHTDATA_PUBLICWEBDATA)
        or (>= JEWEL25 and <= JEWEL330_50PERCENT)
        or (>= DRAW_JUNIOR and <= DRAW_SENIOR50)
        or (>= STAFF_PACK_1 and <= STAFF_PACK_3);
}
