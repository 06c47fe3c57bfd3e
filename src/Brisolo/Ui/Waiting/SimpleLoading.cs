namespace Vantrel.Util;

/// <summary>Keeps the player's fingers off the screen while the game waits for an answer: behind a cover, or with a turning icon.</summary>
public static class SimpleLoading
{
    static SimpleLoadingView? _view;

    public static bool IsVisibleFullOfScreen => _view.OrNull() is { IsVisibleFullOfScreen: true };

    public static bool IsVisiblePartsOfScreen => _view.OrNull() is { IsVisiblePartsOfScreen: true };

    static SimpleLoadingView View => _view = _view.OrNull() ?? SimpleLoadingView.Build(new SimpleLoadingSettings());

    public static void ShowFullOfScreen(Action? doneCallback = null) => View.SetFullOfScreen(true, doneCallback);

    public static void HideFullOfScreen(Action? doneCallback = null) => View.SetFullOfScreen(false, doneCallback);

    public static void ShowPartsOfScreen() => View.SetPartsOfScreen(true);

    public static void HidePartsOfScreen() => View.SetPartsOfScreen(false);

    internal static void Reset() => _view = null;
}
