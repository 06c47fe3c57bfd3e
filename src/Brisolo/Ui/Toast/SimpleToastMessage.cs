namespace Vantrel.Util.STM;

/// <summary>A short notice over everything else. A new one takes the place of the one that shows, whose callback is then never called.</summary>
public static class SimpleToastMessage
{
    static readonly SimpleToastMessageSettings _settings = new();

    static SimpleToastMessageView? _view;

    static SimpleToastMessageItemView Toast => (_view = _view.OrNull() ?? SimpleToastMessageView.Build(_settings)).ItemView;

    public static void Show(string? message, Action? doneCallback = null)
    {
        if (!string.IsNullOrEmpty(message))
            Toast.Show(message, doneCallback);
    }

    public static void SetFont(Typeface? fontAsset, LetterStyle? fontMaterial) => Toast.SetFont(fontAsset, fontMaterial);
}
