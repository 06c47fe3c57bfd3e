namespace Brisolo;

/// <summary>A window whose opener is told once when it has gone, or at once when it does not open for him.</summary>
public abstract class CallingBackWindow : Window
{
    Action? _onHideCallback;

    /// <summary>False when it was open already, or has nothing to show.</summary>
    public static bool Show<T>(Action? onHideCallback, Action<T>? fill = null)
        where T : CallingBackWindow
    {
        T? window = uiManager.Windows.IsOpen<T>() ? null : uiManager.Windows.Open(fill);
        if (window == null)
            onHideCallback?.Invoke();
        else
            window._onHideCallback = onHideCallback;
        return window != null;
    }

    protected override void OnClose()
    {
        (Action? told, _onHideCallback) = (_onHideCallback, null);
        told?.Invoke();
    }
}
