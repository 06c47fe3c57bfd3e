namespace Brisolo;

/// <summary>A part of the floor that nobody may enter yet. One of the restaurant's goals opens it.</summary>
public sealed class FloorLock : Area
{
    /// <summary>Tells that it is closed.</summary>
    public SceneObject? lockIconObject;

    /// <summary>The pieces of floor, and how they are tinted when they are open and when not.</summary>
    public ModelView[] floorRenderers = [];
    public Color openTint = Color.White;
    public Color lockedTint = "#B9BFC9";

    /// <summary>What keeps everybody out.</summary>
    public SceneObject[] obstacles = [];

    /// <summary>Open from the start.</summary>
    public bool isCreated;

    /// <summary>Opens the floor. A sound plays only when the camera is not following the player, and so can't show it to him.</summary>
    public void OpenFloor()
    {
        if (followCamera is not { IsFollowingMode: true })
            soundManager.PlayFX(SoundId.BuildComplete);
        Show(isOpen: true);
        lockIconObject?.Active = false;
    }

    public void Lock() => Show(isOpen: false);

    protected override void OnWake()
    {
        base.OnWake();
        Show(isCreated);
    }

    void Show(bool isOpen)
    {
        Array.ForEach(floorRenderers, piece => piece.Tint = isOpen ? openTint : lockedTint);
        Array.ForEach(obstacles, thing => thing.Active = !isOpen);
    }
}
