/*
 * Gives access to the window stack; OpenPopup and ClosePopup hand it only the window's Kind, not
 * the window itself.
 */
namespace Brisolo;

/// <summary>The windows.</summary>
public sealed partial class UIManager
{
    public WindowStack Windows { get; private set; } = null!;

    public PopupView PopupView { get; private set; } = null!;

    public UpgradeObjectView UpgradeObjectView => GameFeatures.Get<UpgradeObjectView>();

    public int OpenPopupCount => Windows.Shown.Count;

    public void OpenPopup(Window window) => Windows.Open(window.Kind);

    public void ClosePopup(Window window) => Windows.Close(window.Kind);
}
