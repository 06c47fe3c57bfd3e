namespace Brisolo;

/// <summary>A screen of its own, such as a shop: while it is open, nothing of the restaurant shows or can be used.</summary>
public sealed class FullScreenPopup(SceneObject view, EContents contents) : Popup(view)
{
    static UIManager Ui => Singletons.uiManager;

    public override void Open(int stageId)
    {
        ContentsStack.Push(contents);
        Show(true);
    }

    public override void Close(int stageId)
    {
        ContentsStack.Pop(contents);
        Show(false);
    }

    public override void Leave(int stageId)
    {
        if (IsShown)
            Show(false);
    }

    void Show(bool isOpen)
    {
        View.Active = isOpen;
        Ui.PopupView.SetLayerVisible(!isOpen);
        Singletons.followCamera.Object.Get<Camera>()?.Enabled = !isOpen;
        Singletons.gameManager.ActiveMainLight(!isOpen);
        Ui.ActiveUICanvasGroup(!isOpen, isOnOffJoystick: true);
    }
}
