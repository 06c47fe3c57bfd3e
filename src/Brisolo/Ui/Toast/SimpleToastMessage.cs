namespace Vantrel.Util.STM;

/// <summary>A short notice over everything else. A new one takes the place of the one that shows, whose callback is then never called.</summary>
public static class SimpleToastMessage
{
    static readonly SimpleToastMessageSettings _settings = new();

    static SimpleToastMessageView? _view;

    public static void Show(string? message, Action? doneCallback = null)
    {
        if (string.IsNullOrEmpty(message))
            return;
        if (!_view.Exists())
            _view = SimpleToastMessageView.Build(_settings);
        _view.ItemView.Show(message, doneCallback);
    }
}
