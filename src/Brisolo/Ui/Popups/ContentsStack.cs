namespace Brisolo;

/// <summary>
/// The <see cref="WindowStack"/> for those who know a screen by its <see cref="EContents"/>. A screen hides the one it
/// was opened from, and that one comes back when it closes.
/// </summary>
public static class ContentsStack
{
    public static int Count => Open.Count();

    static WindowStack Windows => uiManager.Windows;

    static IEnumerable<WindowKind> Open =>
        Windows.Shown.Where(static window => window is { IsOpen: true, Kind.Contents: not null }).Select(static window => window.Kind);

    /// <summary>Opens the screen, unless it is open.</summary>
    public static void Push(EContents currentContents)
    {
        if (Open.Any(kind => kind.Contents == currentContents))
            return;
        if (WindowTable.Find(currentContents) is { } screen)
            Windows.Open(screen);
        else
            Log.Error($"{currentContents} has no line in the table of windows.");
    }

    /// <summary>Closes this screen wherever it lies, and never another.</summary>
    public static void Pop(EContents currentContents)
    {
        if (Open.LastOrDefault(kind => kind.Contents == currentContents) is { } screen)
            Windows.Close(screen);
    }
}
