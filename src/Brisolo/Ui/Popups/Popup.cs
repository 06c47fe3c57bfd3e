namespace Brisolo;

/// <summary>A window that <see cref="PopupView"/> opens by its kind. Most only show and hide; features with more to do derive from it.</summary>
public class Popup(SceneObject view)
{
    public SceneObject View { get; } = view;

    /// <summary>Comes a moment after the rest, so that nobody closes by mistake what he has not seen yet.</summary>
    public SceneObject? CloseButton { get; init; }

    public bool IsShown => View.Exists() && View.Active;

    public virtual void Open(int stageId) => View.Active = true;

    public virtual void Close(int stageId) => View.Active = false;

    /// <summary>The restaurant is left, and everything on the screen with it.</summary>
    public virtual void Leave(int stageId)
    {
        if (IsShown)
            Close(stageId);
    }
}
