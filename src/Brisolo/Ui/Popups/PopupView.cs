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
    /// is called then, also if the window has nothing to show. A kind without a window is refused: false, and no call.
    /// </summary>
    public bool Open(EPopupView popupView, int stageId = 0, bool isStack = false, Action? complete = null)
    {
        if (WindowTable.Find(popupView) is not { } kind)
        {
            if (!IsOnlyAName(popupView))
                Log.Error($"{popupView} has no line in the table of windows.");
            return false;
        }

        if (isStack)
        {
            windows.Open(kind, Fill);
            complete?.Invoke();
        }
        else
        {
            windows.OpenWhenFree(kind, Fill, complete);
        }

        return true;

        void Fill(Window window) => window.StageId = stageId;
    }

    /// <summary>The same after so many seconds of play.</summary>
    public void Open(EPopupView popupView, float delay, int stageId = 0, bool isStack = false, Action? complete = null) =>
        Common.Helper.CheckPlayTime(delay, () => Open(popupView, stageId, isStack, complete));

    /// <summary>Closes a window, or keeps it from opening.</summary>
    public void Close(EPopupView popupView, int stageId = 0)
    {
        if (WindowTable.Find(popupView) is { } kind)
            windows.Close(kind);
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
