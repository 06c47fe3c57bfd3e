namespace Brisolo;

/// <summary>Windows that swell up and shrink away. The cook stands still while one of them is open.</summary>
public sealed partial class UIManager
{
    const float PopupSeconds = 0.2f;

    readonly List<SceneObject> openPopups = [];

    public int OpenPopupCount
    {
        get
        {
            // A window that went away in any other way must not hold the cook.
            openPopups.RemoveAll(static window => !window.Exists() || !window.ActiveInHierarchy);
            return openPopups.Count;
        }
    }

    public void OpenPopup(CanvasGroup window, SceneObject panel)
    {
        if (!openPopups.Contains(window.Object))
            openPopups.Add(window.Object);
        window.Object.Active = true;
        window.Interactable = true;
        Tweens.Kill(panel);
        panel.LocalScale = Vector3.Zero;
        panel.TweenScale(1, PopupSeconds).RealTime().Id(Kit.TweenId);
    }

    public void ClosePopup(CanvasGroup window, SceneObject panel)
    {
        window.Interactable = false;
        Tweens.Kill(panel);
        panel.TweenScale(0, PopupSeconds).RealTime().Id(Kit.TweenId).OnDone(() => window.Object.Active = false);
    }
}
